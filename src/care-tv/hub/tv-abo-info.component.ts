/*
 * Prepares the texts of a subscription card for the eye and for screen readers. It loads nothing
 * itself: state, error and texts arrive as inputs, and the computed values follow them. While the
 * channels text is missing, the visible parts are empty strings and the spoken text stays
 * undefined.
 */
import { HttpErrorResponse } from '@angular/common/http';
import { Component, computed, input, output } from '@angular/core';
import { CARD_KIT, injectIsPhoneView } from '@care-ui';
import { CardState, injectTracker } from '@front-end-library';
import { injectTexts } from '../texts/texts';

/** What the TV subscription includes. */
@Component({
  selector: 'care-tv-abo-info',
  imports: [CARD_KIT],
  templateUrl: './tv-abo-info.component.html',
  styles: '.total { color: var(--ink); font: var(--type-title); }',
})
export class TvAboInfoComponent {
  readonly currentState = input<CardState>();
  readonly error = input<HttpErrorResponse>();
  readonly errorClosed = output<void>();
  readonly tvAboName = input<string>();
  /** All channels, a comma, those in HD. */
  readonly channelsText = input<string>();
  readonly replayText = input<string>();
  readonly recordingText = input<string>();
  readonly isNetflixIncluded = input(false);

  protected readonly t = injectTexts('TV_HUB');
  protected readonly tracker = injectTracker('tile-tv-subscription', 'tv-hub');
  protected readonly isPhone = injectIsPhoneView();

  protected readonly channelTexts = computed(() => extractChannelTexts(this.channelsText() ?? ''));
  protected readonly channelsTextSr = computed(() => this.channelsText()?.replaceAll('+', ` ${this.t('ARIA.PLUS')}`));
  /**
   * “120h replay” is spoken as 120, the translated word for hours, then “replay”. The space after
   * the h belongs to the match, so it is put back.
   */
  protected readonly recordingTextSr = computed(() =>
    this.recordingText()?.replace(/(\d+)h\s/, `$1 ${this.t('ARIA.HOURS')} `),
  );
}

function extractChannelTexts(text: string) {
  const comma = text.indexOf(',');
  // Only the first comma splits: “200+, 120 in HD” gives “200+” and “120 in HD”.
  return comma > 0
    ? { channelsTotalText: text.slice(0, comma), channelsInHdText: text.slice(comma + 1).trim() }
    : { channelsTotalText: text, channelsInHdText: '' };
}
