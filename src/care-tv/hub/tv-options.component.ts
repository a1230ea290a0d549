/*
 * Decides how many booked options fit on the card and whether a line is needed for their total.
 * The limit follows the phone view, so the selection adapts when that or the options change.
 */
import { Component, computed, inject, input } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { UserStoreService } from '@care-core';
import { CARD_KIT, injectIsPhoneView } from '@care-ui';
import { injectTracker } from '@front-end-library';
import { injectTexts } from '../texts/texts';

const MAX_OPTIONS_TO_DISPLAY_DESKTOP = 5;
const MAX_OPTIONS_TO_DISPLAY_MOBILE = 3;

/** The booked TV options. When they don't all fit, the last line tells how many there are. */
@Component({
  selector: 'care-tv-options',
  imports: [CARD_KIT],
  templateUrl: './tv-options.component.html',
  styles: `
    .refused {
      cursor: not-allowed;
    }
  `,
})
export class TvOptionsComponent {
  readonly options = input<string[]>([]);
  readonly adjustOptionsLink = input<string>();

  protected readonly t = injectTexts('TV_HUB.TV_OPTIONS');
  protected readonly tracker = injectTracker('tile-tv-options', 'tv-hub');
  protected readonly isMobilePresentationStyle = injectIsPhoneView();
  protected readonly isAgent = toSignal(inject(UserStoreService).isAgent());

  private readonly lines = computed(() =>
    this.isMobilePresentationStyle() ? MAX_OPTIONS_TO_DISPLAY_MOBILE : MAX_OPTIONS_TO_DISPLAY_DESKTOP,
  );
  protected readonly hasMoreOptionItems = computed(() => this.options().length > this.lines());
  /**
   * One line is given up for the total. With 7 options on a desktop, 4 are shown and the fifth
   * line is left for the number; with exactly 5 nothing is cut. A phone shows 2 of 4, but all of
   * 3.
   */
  protected readonly optionsToDisplay = computed(() =>
    this.hasMoreOptionItems() ? this.options().slice(0, this.lines() - 1) : this.options(),
  );
}
