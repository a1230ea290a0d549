import { Component, inject, input } from '@angular/core';
import { injectPortal, ItemModel, TelephonyUrlFactoryService } from '@care-core';
import { StartCardComponent } from '@care-ui';
import { injectTexts } from '../texts/texts';
import { injectBundleAssetNumber } from '../voip-bundle';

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
  readonly telephonyItem = input.required<ItemModel>();

  private readonly urls = inject(TelephonyUrlFactoryService);
  private readonly openPortal = injectPortal();
  private readonly assetNumber = injectBundleAssetNumber(this.telephonyItem);

  protected readonly t = injectTexts('TELEPHONY_HUB.SUBPAGES.VOIP_DEVICES.DEVICE');

  protected goToVoipDevicesUrl(): void {
    this.openPortal((context) => this.urls.createVoipDevicesUrl(this.assetNumber(), context));
  }
}
