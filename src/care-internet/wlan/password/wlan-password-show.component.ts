/*
 * Moves between two steps, an overview and the shown password, and keeps a separate walk for each.
 * Opening the second step gives the password walk a subject, which makes it fetch the keys; the
 * content then feeds the text, the QR code and the copy button. Closing the outer walk from the
 * parent leads back to the overview.
 */
import { Component, computed, inject, input, signal } from '@angular/core';
import { CARD_KIT, QrCodeComponent } from '@care-ui';
import { VynButton } from '@design-system';
import { CardState, cardWalk, DocumentRef } from '@front-end-library';
import { map, Observable } from 'rxjs';
import { injectIsWhitelistedQrCode } from '../../device/qr-code-whitelist';
import { RouterStoreService } from '../../device/router-store.service';
import { findPassword, Wlan } from '../../device/wlan';
import { generate } from '../../device/wlan-qr-code';
import { injectTexts } from '../../texts/texts';
import { wlanSubject } from '../wlan-change';
import { WlanNameComponent } from '../wlan-name.component';
import { injectWlanTracker } from '../wlan-tracker';

type WlanPasswordShowStep = 'OVERVIEW' | 'SHOW_PASSWORD';

/** The password of a WLAN, to read, copy or scan. It is fetched whenever the customer asks. */
@Component({
  selector: 'care-wlan-password-show',
  imports: [CARD_KIT, QrCodeComponent, WlanNameComponent, VynButton],
  templateUrl: './wlan-password-show.component.html',
  styleUrl: './wlan-password-show.component.scss',
})
export class WlanPasswordShowComponent {
  readonly wlan = input.required<Wlan>();
  /** All WLANs of the router. */
  readonly wlans = input.required<Wlan[]>();
  readonly accountNumber = input.required<string>();
  readonly parentTrackingLocation = input<string>();

  private readonly routers = inject(RouterStoreService);
  private readonly document = inject(DocumentRef).nativeDocument;

  protected readonly t = injectTexts('WLAN_SUBPAGE.WLAN_PASSWORD_SHOW');
  protected readonly tHub = injectTexts('INTERNET_HUB.WLAN_PASSWORDS');
  /**
   * The input is handed over as a signal and not read, as inputs have no value yet while fields
   * are initialised.
   */
  protected readonly tracker = injectWlanTracker('tile-wlan-password', this.parentTrackingLocation);
  protected readonly isWhitelistedQrCode = injectIsWhitelistedQrCode();

  private readonly subject = computed(() => wlanSubject(this.accountNumber(), this.wlan()));
  protected readonly walk = cardWalk({ subject: this.subject });
  protected readonly step = this.walk.ownStep<WlanPasswordShowStep>('OVERVIEW');
  /** Its subject is its own: as a card of the WLAN it would get nothing new while the step is open. */
  protected readonly password = cardWalk({
    // Undefined in the overview, so hiding drops the subject and the next press sets it again,
    // which fetches anew instead of showing the old password.
    subject: () => (this.step() === 'SHOW_PASSWORD' ? `password of ${this.subject()}` : undefined),
    load: () => this.loadPassword(),
  });
  /** An open WLAN has an empty one. */
  protected readonly isShown = computed(() => this.password.content() !== undefined);
  protected readonly state = computed(() => {
    if (this.step() === 'OVERVIEW') return this.walk.state();
    // An error has to end the spinner too, or a failed first fetch would spin on.
    return this.isShown() || this.password.error() ? this.password.state() : CardState.SPINNER;
  });
  /** After a change the customer stays with the card that made it. */
  protected readonly overviewTakesFocus = signal(true);

  /**
   * The last argument is the reverse of broadcastEnabled: a WLAN that broadcasts its name passes
   * false.
   */
  protected readonly qrText = computed(() => {
    const { ssid, encryptionType, broadcastEnabled } = this.wlan();
    return generate(ssid, encryptionType, this.password.content(), !broadcastEnabled);
  });

  /**
   * For the parent, once the password has changed. The focus flag is set before the walk closes,
   * so that the returning overview finds it already false.
   */
  forgetPassword(): void {
    this.overviewTakesFocus.set(false);
    this.walk.close();
  }

  protected showPassword(): void {
    this.step.set('SHOW_PASSWORD');
  }

  protected hidePassword(): void {
    this.overviewTakesFocus.set(true);
    this.step.set('OVERVIEW');
  }

  /**
   * The copy command takes the current selection, so the key is put into a short-lived text field
   * and selected there.
   */
  protected copyToClipboard(key: string): void {
    if (!this.document.queryCommandSupported('copy')) return;

    // Read before select() moves the focus, so that it can be given back at the end.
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
      // Runs after success and failure alike, so the password doesn't stay in the page.
      field.remove();
      if (focused instanceof HTMLElement) focused.focus();
    }
  }

  /**
   * The keys of the whole account arrive together. All WLANs are passed along because names can
   * repeat, and then the one WLAN isn't enough to find its key.
   */
  private loadPassword(): Observable<string> {
    return this.routers
      .getWlanKeys(this.accountNumber())
      .pipe(map(({ keys }) => findPassword(keys, this.wlans(), this.wlan())));
  }
}
