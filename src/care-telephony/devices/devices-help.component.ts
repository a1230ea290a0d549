/*
 * Shows a start card whose button opens the help page for devices in a new tab. It needs no item,
 * since the address does not depend on a number or customer.
 */
import { Component, inject } from '@angular/core';
import { PortalUrlFactoryService } from '@care-core';
import { StartCardComponent } from '@care-ui';
import { WindowRef } from '@front-end-library';
import { injectTexts } from '../texts/texts';

@Component({
  selector: 'care-devices-help',
  imports: [StartCardComponent],
  template: `
    <care-start-card
      trackingLocation="tile-devices-help"
      trackingCategory="telephony-devices"
      [cardTitle]="t('CARD_TITLE')"
      [messageText]="t('MESSAGE_TEXT')"
      [buttonText]="t('BUTTON_TEXT')"
      (buttonClicked)="goToHelpPage()"
    />
  `,
})
export class DevicesHelpComponent {
  private readonly urls = inject(PortalUrlFactoryService);
  private readonly windowRef = inject(WindowRef);

  protected readonly t = injectTexts('TELEPHONY_HUB.SUBPAGES.VOIP_DEVICES.HELP');

  /**
   * Asks for the address at the press and opens it directly, without the portal context that the
   * other two device cards wait for.
   */
  protected goToHelpPage(): void {
    this.windowRef.secureOpen(this.urls.createHelpDeviceUrl(), '_blank');
  }
}
