import { Component, computed, inject, input, signal } from '@angular/core';
import { CARD_KIT, QrCodeComponent } from '@care-ui';
import { VynButton } from '@design-system';
import { CardState, cardWalk, DocumentRef } from '@front-end-library';
import { of } from 'rxjs';
import { InternetDeviceService } from '../../device/internet-device.service';
import { injectIsWhitelistedQrCode } from '../../device/qr-code-whitelist';
import { Router } from '../../device/router';
import { Wlan, WlanKey } from '../../device/wlan';
import { generate } from '../../device/wlan-qr-code';
import { injectTexts } from '../../texts/texts';
import { wlanSubject } from '../wlan-change';
import { WlanNameComponent } from '../wlan-name.component';
import { injectWlanTracker } from '../wlan-tracker';

type WlanPasswordShowStep = 'OVERVIEW' | 'SHOW_PASSWORD';

/** The password of a WLAN, to read, copy or scan. It is fetched when the customer asks, and kept until a change. */
@Component({
  selector: 'care-wlan-password-show',
  imports: [CARD_KIT, QrCodeComponent, WlanNameComponent, VynButton],
  templateUrl: './wlan-password-show.component.html',
  styleUrl: './wlan-password-show.component.scss',
})
export class WlanPasswordShowComponent {
  readonly wlan = input.required<Wlan>();
  /** How many of the router's WLANs before this one have its name. */
  readonly namesakesBefore = input(0);
  readonly accountNumber = input.required<string>();
  readonly internetRouter = input<Router>();
  readonly parentTrackingLocation = input<string>();

  private readonly devices = inject(InternetDeviceService);
  private readonly document = inject(DocumentRef).nativeDocument;

  protected readonly t = injectTexts('WLAN_SUBPAGE.WLAN_PASSWORD_SHOW');
  protected readonly tHub = injectTexts('INTERNET_HUB.WLAN_PASSWORDS');
  protected readonly tracker = injectWlanTracker('tile-wlan-password', this.parentTrackingLocation);
  protected readonly isWhitelistedQrCode = injectIsWhitelistedQrCode();

  /** The load fetches nothing: it waits for a change from an earlier visit, which would outdate the password. */
  protected readonly walk = cardWalk({
    subject: () => wlanSubject(this.accountNumber(), this.wlan()),
    load: () => of(undefined),
  });
  protected readonly step = this.walk.ownStep<WlanPasswordShowStep>('OVERVIEW');
  /** After a change the customer stays with the card that made it. */
  protected readonly overviewTakesFocus = signal(true);

  private readonly keys = this.walk.ownStep<WlanKey[]>([]);
  /** The passwords come in the order of the WLANs, and say of theirs only the name. */
  protected readonly key = computed(() => {
    const namesakes = this.keys().filter(({ ssid }) => ssid === this.wlan().ssid);
    return (namesakes[this.namesakesBefore()] ?? namesakes[0])?.key;
  });
  protected readonly qrText = computed(() => {
    const { ssid, encryptionType, broadcastEnabled } = this.wlan();
    return generate(ssid, encryptionType, this.key(), !broadcastEnabled);
  });

  forgetPassword(): void {
    this.overviewTakesFocus.set(false);
    this.walk.close();
  }

  protected showPassword(): void {
    if (this.key()) this.revealPassword();
    else this.loadPassword();
  }

  protected hidePassword(): void {
    this.overviewTakesFocus.set(true);
    this.step.set('OVERVIEW');
  }

  protected copyToClipboard(key: string): void {
    if (!this.document.queryCommandSupported('copy')) return;

    const focused = this.document.activeElement;
    const field = Object.assign(this.document.createElement('textarea'), { value: key });
    field.style.position = 'fixed';
    this.document.body.append(field);
    try {
      field.select();
      this.document.execCommand('copy');
      this.tracker.track('button', 'copy-to-clipboard-success');
    } catch (error) {
      console.error('Could not copy to clipboard', error);
      this.tracker.track('button', 'copy-to-clipboard-failed');
    } finally {
      field.remove();
      if (focused instanceof HTMLElement) focused.focus();
    }
  }

  private loadPassword(): void {
    const router = this.internetRouter();
    if (!router) return this.walk.goTo(CardState.INITIAL_ERROR);

    this.walk.ask({
      send: () => this.devices.getWlanKeys(router.identifier),
      errorState: CardState.INITIAL_ERROR,
      done: ({ keys }) => {
        this.keys.set(keys);
        this.revealPassword();
      },
    });
  }

  private revealPassword(): void {
    this.step.set('SHOW_PASSWORD');
    this.tracker.track('view', 'view-password');
  }
}
