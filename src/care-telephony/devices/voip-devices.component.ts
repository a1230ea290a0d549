/*
 * Puts three start cards side by side on one subpage and reports the page view. Only the device
 * card receives the item; the other two lead to addresses that do not depend on it.
 */
import { Component, inject } from '@angular/core';
import { CareTrackingService } from '@care-core';
import { SubpageComponent } from '@care-ui';
import { subpageVoipItem } from '../voip-item';
import { DevicesHelpComponent } from './devices-help.component';
import { SipcredentialsComponent } from './sipcredentials.component';
import { TelephonyDeviceComponent } from './telephony-device.component';

/** The ways to the portals that know the telephones of a home. */
@Component({
  selector: 'care-voip-devices',
  imports: [DevicesHelpComponent, SipcredentialsComponent, SubpageComponent, TelephonyDeviceComponent],
  template: `
    <care-subpage [item]="item()">
      @if (item(); as item) {
        <div class="card-grid">
          <care-telephony-device [telephonyItem]="item" />
          <care-sipcredentials />
          <care-devices-help />
        </div>
      }
    </care-subpage>
  `,
})
export class VoipDevicesComponent {
  /**
   * The three cards wait for this, as the template builds the grid only once there is an item.
   */
  protected readonly item = subpageVoipItem('TELEPHONY_HUB.SUBPAGES.VOIP_DEVICES.PAGE_TITLE');

  constructor() {
    // Runs in the constructor, so a page view is counted once for each time the page is built,
    // even if no item ever arrives.
    inject(CareTrackingService).trackPage('dashboard', 'telephony/devices');
  }
}
