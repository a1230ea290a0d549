/*
 * Shows a short preview of a line-up, its number of channels and a button that asks the parent for
 * the manage step. The names come from the default channels in the store, while the number is
 * counted on the line-up itself and so does not depend on that answer. When it replaces another
 * step, it can take over the focus after its first rendering.
 */
import { afterNextRender, Component, ElementRef, inject, input, output, viewChild } from '@angular/core';
import { sideAnswer } from '@care-core';
import { CardButtonComponent, TrackingDirective } from '@front-end-library';
import { injectTexts } from '../texts/texts';
import { LineupStoreService } from './store/lineup-store.service';
import { Lineup } from './store/lineup.service';

const PREVIEW_LENGTH = 3;

/** The first channels of a line-up, and how many it has. */
@Component({
  selector: 'care-lineup-card-overview',
  imports: [CardButtonComponent, TrackingDirective],
  template: `
    @let count = lineup().channelIds.length;

    @if (previewChannels()?.length) {
      <ol>
        @for (channel of previewChannels(); track $index) {
          <li>{{ $index + 1 }}. {{ channel.name }}</li>
        }
      </ol>
    }
    <p #sentence tabindex="-1" qoxTracking trackingMode="view" trackingLabel="show-lineup">
      {{ t('LINEUP_CHANNEL_TEXT') }}
      <strong>{{ count }} {{ t(count === 1 ? 'CHANNELS_TEXT' : 'CHANNELS_PLURAL_TEXT') }}</strong>
    </p>
    <qox-card-button
      qoxTracking
      trackingLocation="tile-tv-lineup"
      trackingLabel="manage"
      [buttonText]="t('MANAGE_LINEUP')"
      (onButtonClick)="manageButtonClicked.emit()"
    />
  `,
  host: { class: 'stack' },
})
export class LineupCardOverviewComponent {
  readonly lineup = input.required<Lineup>();
  readonly accountNumber = input.required<string>();
  /** The step that had the focus has just gone. */
  readonly takesFocus = input(false);
  readonly manageButtonClicked = output<void>();

  private readonly lineUpStoreService = inject(LineupStoreService);
  private readonly sentence = viewChild.required<ElementRef<HTMLElement>>('sentence');

  protected readonly t = injectTexts('TV_SUBPAGES.LINEUPS.LINEUP_CARD');
  /**
   * Asks again when the account or the line-up changes. A line-up of ten channels asks for its
   * first three ids, one of two channels for both.
   */
  protected readonly previewChannels = sideAnswer(
    () => ({ accountNumber: this.accountNumber(), ids: this.lineup().channelIds.slice(0, PREVIEW_LENGTH) }),
    ({ accountNumber, ids }) => this.lineUpStoreService.getDefaultChannels(accountNumber, ids),
  );

  constructor() {
    // In the constructor neither the inputs nor the sentence exist yet, and reading them would
    // throw. The focus is taken once; a later change of the input moves nothing.
    afterNextRender(() => this.takesFocus() && this.sentence().nativeElement.focus({ preventScroll: true }));
  }
}
