import { NgTemplateOutlet } from '@angular/common';
import { Component, computed, ElementRef, inject, input, viewChild } from '@angular/core';
import { injectFocusAfterRender } from '@care-core';
import { CARD_KIT, injectIsPhoneView } from '@care-ui';
import { cardFlip, CardState, cardWalk, injectTracker } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { combineLatest } from 'rxjs';
import { InternetDeviceService } from '../../device/internet-device.service';
import { injectIsWhitelistedQrCode } from '../../device/qr-code-whitelist';
import { RouterStoreService } from '../../device/router-store.service';
import { WlanKeys } from '../../device/wlan';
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
  private readonly internetDeviceService = inject(InternetDeviceService);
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
  protected readonly wlanKeys = this.walk.ownStep<WlanKeys | undefined>(undefined);
  protected readonly canShowWlanKeys = computed(() => !!this.walk.content()?.wlans.length);
  protected readonly flip = cardFlip(this.walk);

  protected showWlanPasswords(): void {
    const content = this.walk.content();
    if (!content) return;

    this.walk.ask({
      send: () => this.internetDeviceService.getWlanKeys(content.router.identifier),
      errorState: CardState.INITIAL_ERROR,
      done: (wlanKeys) => {
        this.wlanKeys.set(wlanKeys);
        this.flip.over();
        this.focusAfterRender(this.firstParagraph);
        this.tracker.track('view', 'show-passwords');
      },
    });
  }

  protected hideWlanPasswords(event?: Event): void {
    // A tap that reached the card around the button would fetch them again.
    event?.stopPropagation();
    this.wlanKeys.set(undefined);
    this.flip.back();
    this.focusAfterRender(this.firstParagraph);
  }

  /** The whole tile can be tapped, unless it waits or shows its error. */
  protected tapFlipCard(): void {
    if (!this.asTile() || this.walk.state() !== CardState.DEFAULT) return;

    this.tracker.track('button', this.wlanKeys() ? 'hide-passwords' : 'show-passwords');
    if (!this.wlanKeys()) this.showWlanPasswords();
  }
}
