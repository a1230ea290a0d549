/*
 * Turns the raw values of the subscription and the router into what the card shows: speeds in
 * written and spoken form, the router's name with its add-on, and its picture. All of it is
 * computed from the inputs, so a value that arrives late replaces its placeholder by itself.
 * describe serves both directions, and compactSpeeds builds on its results.
 */
import { Component, computed, input } from '@angular/core';
import { CARD_KIT, injectIsPhoneView } from '@care-ui';
import { CardState } from '@front-end-library';
import { RouterDeviceType } from '../device/router';
import { Speed } from '../line/speed';
import { injectSpokenSpeed } from '../line/spoken-speed';
import { injectTexts } from '../texts/texts';
import { calculateImageUrl } from './router-picture';

const NOT_AVAILABLE = 'N/A';

/** The subscription with its speeds, and the router. */
@Component({
  selector: 'care-internet-abo-info',
  imports: [CARD_KIT],
  templateUrl: './internet-abo-info.component.html',
  styleUrl: './internet-abo-info.component.scss',
})
export class InternetAboInfoComponent {
  readonly internetAboName = input<string>();
  /** Mbit/s */
  readonly downSpeed = input<string | number>();
  readonly upSpeed = input<string | number>();
  /** False once it is clear that missing speeds won't come. */
  readonly awaitsSpeeds = input(true);
  readonly deviceName = input<string>();
  readonly deviceType = input<RouterDeviceType>();
  readonly hasToolkit = input<boolean>();
  readonly hasFailoverStick = input<boolean>();
  readonly isSmeCustomer = input(false);
  readonly serviceLevel = input<string>();

  private readonly spoken = injectSpokenSpeed();

  protected readonly asTile = injectIsPhoneView();
  protected readonly t = injectTexts('INTERNET_HUB.ABO_INFO');
  /**
   * Either name is enough to end the loading state of the card. The speeds don't count here, as
   * they have loading texts of their own.
   */
  protected readonly currentCardState = computed(() =>
    this.internetAboName() || this.deviceName() ? CardState.DEFAULT : CardState.INITIAL_LOADING,
  );

  protected readonly speeds = computed(() => [
    this.describe(this.downSpeed(), 'max. Download', this.t('LOADING.DOWNLOAD')),
    this.describe(this.upSpeed(), 'max. Upload', this.t('LOADING.UPLOAD')),
  ]);
  /**
   * Equal inputs, such as 1000 and 1000, are merged into one entry with a label for both
   * directions, and so are two missing speeds. The comparison is strict, so a number and a string
   * remain two entries.
   */
  protected readonly compactSpeeds = computed(() =>
    this.downSpeed() === this.upSpeed()
      ? [{ ...this.speeds()[0], label: this.t('MOBILE.MAX_UP_AND_DOWNLOAD') }]
      : this.speeds(),
  );

  /**
   * The booster wins if both add-ons are present. Without a device name the add-on is dropped as
   * well, and only a dash remains.
   */
  protected readonly routerLine = computed(() => {
    const addOn = this.hasToolkit() ? ' + Internet Booster' : this.hasFailoverStick() ? ' + Internet Stick' : '';
    const deviceName = this.deviceName();
    return deviceName ? deviceName + addOn : '-';
  });
  protected readonly routerImageUrl = computed(() =>
    calculateImageUrl(this.deviceType(), { hasFailoverStick: this.hasFailoverStick(), hasToolkit: this.hasToolkit() }),
  );

  private describe(value: string | number | undefined, label: string, loadingText: string) {
    // Only null and undefined count as missing here; a 0 is passed on to be parsed. Whether a
    // speed is known is decided by the parsed number alone.
    const speed = Speed.parse(value ?? '');
    const isKnown = !Number.isNaN(speed.speed);
    // An unknown speed has a loading text only while it is still awaited. Once awaitsSpeeds is
    // false, N/A is all that is left to show.
    return {
      label,
      shown: isKnown ? speed.toString() : NOT_AVAILABLE,
      spoken: isKnown ? this.spoken(speed) : NOT_AVAILABLE,
      loadingText: !isKnown && this.awaitsSpeeds() ? loadingText : undefined,
    };
  }
}
