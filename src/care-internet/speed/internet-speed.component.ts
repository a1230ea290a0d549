/*
 * Loads what the line carries and what the subscription allows, and turns them into one download
 * and one upload sticker. The bundle gives the line's speeds, the internet details give the
 * plan's, and getLineSpeedFigures combines them into the speeds shown. cardWalk holds the loading
 * for the current account number, and the stickers are derived from its content.
 */
import { Component, computed, inject, input } from '@angular/core';
import { CARD_KIT } from '@care-ui';
import { VynStickerCircle } from '@design-system';
import { cardWalk, injectTracker, WindowRef } from '@front-end-library';
import { combineLatest, map } from 'rxjs';
import { InternetBundleService } from '../line/internet-bundle.service';
import { InternetDetailsStoreService } from '../line/internet-details-store.service';
import { injectSpokenSpeed } from '../line/spoken-speed';
import { injectTexts } from '../texts/texts';
import { getAccessSpeeds, getLineSpeedFigures } from './line-speed-figures';

/** The speed that the customer can use at the address. */
@Component({
  selector: 'care-internet-speed',
  imports: [CARD_KIT, VynStickerCircle],
  templateUrl: './internet-speed.component.html',
  styleUrl: './internet-speed.component.scss',
})
export class InternetSpeedComponent {
  readonly accountNumber = input.required<string>();
  readonly customerAddress = input('');

  private readonly bundles = inject(InternetBundleService);
  private readonly details = inject(InternetDetailsStoreService);
  private readonly windowRef = inject(WindowRef);

  protected readonly t = injectTexts('INTERNET_SPEED_SUBPAGE.INTERNET_SPEED');
  protected readonly spoken = injectSpokenSpeed();
  protected readonly tracker = injectTracker('tile-your-address', 'internet-speed');

  protected readonly walk = cardWalk({
    subject: this.accountNumber,
    // Figures appear once both sources have answered, and are computed anew when either emits
    // again. A missing line or plan speed throws in the mapping and so fails the load. Only the
    // details are told of a repeated load through again. With a line of 80, bonding of 40 and a
    // plan of 100, the sum of 120 is capped at 100.
    load: (accountNumber, again) =>
      combineLatest([
        this.bundles.getInternetBundle(accountNumber).pipe(map(getAccessSpeeds)),
        this.details.followInternetDetails(accountNumber, again),
      ]).pipe(map(([access, details]) => getLineSpeedFigures(access, details))),
  });

  protected readonly stickers = computed(() => {
    const internetSpeeds = this.walk.content();
    // Without content there are no stickers, rather than stickers with empty speeds.
    if (!internetSpeeds) return [];
    return [
      { ...DOWNLOAD, speed: internetSpeeds.effectiveDownSpeed },
      { ...UPLOAD, speed: internetSpeeds.effectiveUpSpeed },
    ];
  });

  protected handleGoToSpeedExplanation(): void {
    this.windowRef.secureOpen(this.t('SPEED_EXPLANATION.URL'), '_self');
  }
}

/**
 * Declared below the class, which works because stickers reads it only when computed, after the
 * module has been evaluated.
 */
const DOWNLOAD = {
  word: 'Download',
  hint: 'ANNOUNCEMENT_DOWNLOAD',
  left: 0,
  ink: 'tl-navy',
  fill: 'tl-white',
} as const;
const UPLOAD = { word: 'Upload', hint: 'ANNOUNCEMENT_UPLOAD', left: 55, ink: 'tl-white', fill: 'tl-navy' } as const;
