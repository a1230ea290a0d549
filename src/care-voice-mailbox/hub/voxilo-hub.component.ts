import { Component, input } from '@angular/core';
import { CarePhoneNumberFormattedPipe } from '@care-core';
import { HubComponent } from '@care-ui';
import { TranslatePipe } from '@ngx-translate/core';
import { VoxiloModel } from '../mailboxes/voxilo.model';
import { VoxiloActiveGreetingsComponent } from './active-greetings.component';
import { VoxiloHubLinksComponent } from './hub-links.component';
import { VoxiloUnreadMessagesComponent } from './unread-messages.component';

/** One mailbox at a glance, and the ways to its pages. */
@Component({
  selector: 'care-voxilo-hub',
  imports: [
    CarePhoneNumberFormattedPipe,
    HubComponent,
    TranslatePipe,
    VoxiloActiveGreetingsComponent,
    VoxiloHubLinksComponent,
    VoxiloUnreadMessagesComponent,
  ],
  template: `
    @let msisdn = voxiloProduct().msisdn;

    <care-hub adobeTargetLabel="voxilo-hub">
      <div hub-content class="hub-header">
        <h2 class="figure">{{ msisdn.phoneNumber | carePhoneNumberFormatted }}</h2>
        <p>{{ voxiloProduct().type | translate }}</p>
      </div>
      <div hub-content class="hub-columns">
        <div class="hub-widgets">
          @if (voxiloProduct().type === 'VOXILO.TYPE.PRO') {
            <care-voxilo-unread-messages [msisdn]="msisdn.phoneNumber" [msisdnHash]="msisdn.phoneNumberHash" />
          }
          <care-voxilo-active-greetings [msisdn]="msisdn.phoneNumber" [msisdnHash]="msisdn.phoneNumberHash" />
        </div>
        <h3 class="sr-only">{{ 'HUB.FURTHER_INFORMATION_AND_SETTINGS' | translate }}</h3>
        <care-voxilo-hub-links [voxiloInfo]="voxiloProduct()" />
      </div>
    </care-hub>
  `,
})
export class VoxiloHubComponent {
  readonly voxiloProduct = input.required<VoxiloModel>();
}
