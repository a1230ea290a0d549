/*
 * Shows a start card that leads to the device settings in the portal. The address needs both the
 * `bavn` of the given item and the context that `openPortal` supplies.
 */
import { Component, inject, input } from '@angular/core';
import { injectPortal, TelephonyUrlFactoryService } from '@care-core';
import { StartCardComponent } from '@care-ui';
import { injectTexts } from '../texts/texts';
import { VoipItem } from '../voip-item';

@Component({
  selector: 'care-telephony-device',
  imports: [StartCardComponent],
  template: `
    <care-start-card
      trackingLocation="tile-devices-settings"
      trackingCategory="telephony-devices"
      [cardTitle]="t('CARD_TITLE')"
      [messageText]="t('MESSAGE_TEXT')"
      [buttonText]="t('BUTTON_TEXT')"
      (buttonClicked)="goToVoipDevicesUrl()"
    />
  `,
})
export class TelephonyDeviceComponent {
  readonly telephonyItem = input.required<VoipItem>();

  private readonly urls = inject(TelephonyUrlFactoryService);
  private readonly openPortal = injectPortal();

  protected readonly t = injectTexts('TELEPHONY_HUB.SUBPAGES.VOIP_DEVICES.DEVICE');

  /**
   * Reads the item inside the callback, so the address belongs to the item that is set when the
   * context arrives.
   */
  protected goToVoipDevicesUrl(): void {
    this.openPortal((context) => this.urls.createVoipDevicesUrl(this.telephonyItem().bavn, context));
  }
}
