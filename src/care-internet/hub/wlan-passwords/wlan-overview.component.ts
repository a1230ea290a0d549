import { NgTemplateOutlet } from '@angular/common';
import { Component, computed, effect, ElementRef, inject, input, untracked, viewChild } from '@angular/core';
import { injectFocusAfterRender } from '@care-core';
import { CARD_KIT, injectIsPhoneView } from '@care-ui';
import { cardFlip, CardState, cardWalk, injectTracker } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { combineLatest } from 'rxjs';
import { injectIsWhitelistedQrCode } from '../../device/qr-code-whitelist';
import { RouterStoreService } from '../../device/router-store.service';
import { WlanStoreService } from '../../device/wlan-store.service';
import { injectTexts } from '../../texts/texts';
import { WlanKeyRowComponent } from './wlan-key-row.component';

/** The WLANs of the router. Their passwords are fetched when the customer asks, and forgotten when they are hidden. */
@Component({
  selector: 'care-wlan-overview',
  imports: [CARD_KIT, NgTemplateOutlet, TranslatePipe, WlanKeyRowComponent],
  templateUrl: './wlan-overview.component.html',
  styleUrl: './wlan-overview.component.scss',
})
export class WlanOverviewComponent {
  readonly accountNumber = input.required<string>();

  private readonly routers = inject(RouterStoreService);
  private readonly wlanStoreService = inject(WlanStoreService);
  private readonly focusAfterRender = injectFocusAfterRender();
  /** On the front of a tile it is the button. */
  private readonly firstParagraph = viewChild<ElementRef<HTMLElement>>('firstParagraph');

  protected readonly asTile = injectIsPhoneView();
  protected readonly t = injectTexts('INTERNET_HUB.WLAN_PASSWORDS');
  protected readonly tracker = injectTracker('tile-wlan-passwords', 'internet-hub');
  protected readonly isWhitelistedQrCode = injectIsWhitelistedQrCode();

  protected readonly walk = cardWalk({
    subject: this.accountNumber,
    load: (accountNumber, again) =>
      combineLatest({
        wlans: this.wlanStoreService.followWlans(accountNumber, again),
        router: this.routers.followRouter(accountNumber),
      }),
  });
  private readonly isOpen = this.walk.ownStep(false);
  /** Its subject is its own: as a card of the line it would get nothing new while the passwords show. */
  protected readonly passwords = cardWalk({
    subject: () => (this.isOpen() ? `passwords of ${this.accountNumber()}` : undefined),
    load: () => this.routers.getWlanKeys(this.accountNumber()),
  });
  protected readonly areShown = computed(() => !!this.passwords.content());
  protected readonly state = computed(() => {
    if (!this.isOpen()) return this.walk.state();
    return this.areShown() || this.passwords.error() ? this.passwords.state() : CardState.SPINNER;
  });
  protected readonly canShowWlanKeys = computed(() => !!this.walk.content()?.wlans.length);
  protected readonly flip = cardFlip(this.walk);

  constructor() {
    effect(() => {
      if (this.areShown()) untracked(() => this.turnOver());
    });
  }

  protected showWlanPasswords(): void {
    if (this.walk.content()) this.isOpen.set(true);
  }

  protected hideWlanPasswords(event?: Event): void {
    // A tap that reached the card around the button would fetch them again.
    event?.stopPropagation();
    this.isOpen.set(false);
    this.flip.back();
    this.focusAfterRender(this.firstParagraph);
  }

  /** The whole tile can be tapped, unless it waits or shows its error. */
  protected tapFlipCard(): void {
    if (!this.asTile() || this.state() !== CardState.DEFAULT) return;

    this.tracker.track('button', this.areShown() ? 'hide-passwords' : 'show-passwords');
    if (!this.areShown()) this.showWlanPasswords();
  }

  private turnOver(): void {
    this.flip.over();
    this.focusAfterRender(this.firstParagraph);
    this.tracker.track('view', 'show-passwords');
  }
}
