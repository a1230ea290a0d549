import { Component, inject } from '@angular/core';
import { CareTrackingService } from '@care-core';
import { SubpageComponent } from '@care-ui';
import { injectTexts } from '../texts/texts';
import { subpageVoipItem } from '../voip-item';
import { OutgoingNumberComponent } from './outgoing-number.component';

/** Which calls reach a number, and what called parties see. */
@Component({
  selector: 'care-barring-subpage',
  imports: [OutgoingNumberComponent, SubpageComponent],
  template: `
    <care-subpage [item]="item()">
      @if (item(); as item) {
        <h2>{{ t('SUBHEADINGS.OUTGOING_CALLS') }}</h2>
        <div class="card-grid">
          <care-outgoing-number [item]="item" />
        </div>
      }
    </care-subpage>
  `,
})
export class BarringSubpageComponent {
  protected readonly t = injectTexts('TELEPHONY_HUB.SUBPAGES.CALL_BARRING_SUBPAGE');
  protected readonly item = subpageVoipItem('TELEPHONY_HUB.SUBPAGES.CALL_BARRING_SUBPAGE.TITLE');

  constructor() {
    inject(CareTrackingService).trackPage('dashboard', 'telephony/call-barring');
  }
}
