import { Component, computed, input } from '@angular/core';
import { OutgoingDeepLinkUseCase } from '@care-core';
import { CARD_KIT } from '@care-ui';
import { cardWalk, injectTracker } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { MobileDevice } from '../../devices/sims/device-config';
import { injectEncryptedLink } from '../../lines/encrypted-link';
import { injectTexts } from '../../texts/texts';

const flavours = [
  { name: 'MultiDevice', icon: 'icon-devices', key: 'MULTI_DEVICE.FLAVOUR.SMARTPHONE' },
  { name: 'Wearable', icon: 'icon-wearable-watch', key: 'MULTI_DEVICE.FLAVOUR.WEARABLE' },
  { name: 'Tracker', icon: 'icon-map-pointer', key: 'MULTI_DEVICE.FLAVOUR.TRACKER' },
] as const;

/** A further device of the line, and the way to the portal where it is removed. */
@Component({
  selector: 'care-remove-device',
  imports: [CARD_KIT, TranslatePipe],
  templateUrl: './remove-device.component.html',
})
export class RemoveDeviceComponent {
  readonly subscriptionId = input<string>();
  readonly msisdn = input<string>();
  readonly deviceModel = input.required<MobileDevice>();

  protected readonly t = injectTexts('MAIN_DEVICE');
  protected readonly tracker = injectTracker(() => `tile-option-multi-device-${this.getDeviceName()}`, 'options');
  protected readonly walk = cardWalk({ subject: () => this.deviceModel().iccid });

  protected readonly getDeviceName = computed(() => this.deviceModel().getDisplayName(this.t('UNKNOWN_DEVICE')));
  protected readonly flavour = computed(() => flavours.find(({ name }) => name === this.deviceModel().serviceFlavour));
  protected readonly isESim = computed(() => this.deviceModel().simCardType === 'eSIM');
  protected readonly hasDevice = computed(() => !!(this.deviceModel().deviceModel || this.deviceModel().deviceBrand));

  private readonly openPortal = injectEncryptedLink(this.walk, OutgoingDeepLinkUseCase.DEVICE_UNPAIRING);

  protected onRemoveDeviceButtonClick(): void {
    this.openPortal((encrypter, vcn) =>
      encrypter.buildPadrelHttpParams(this.subscriptionId() ?? '', this.msisdn() ?? '', vcn, this.deviceModel().iccid),
    );
  }
}
