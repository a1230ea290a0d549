/*
 * Shows one channel of the pool and reports it when its button is pressed. The visible cells are
 * hidden from screen readers, and the button's label says the same in one text, so nothing is read
 * twice.
 */
import { Component, input, output } from '@angular/core';
import { TvChannel } from '../lineups/store/lineup.service';
import { injectTexts } from '../texts/texts';
import { injectChannelDetails } from './channel-details';

/** A channel that can be added. */
@Component({
  selector: 'care-channel-pool-item',
  template: `
    <div class="cells" aria-hidden="true">
      <img class="logo" [src]="channel().channelLogoUrl" [alt]="t('CHANNEL_LOGO')" />
      <span class="name">
        <span class="row__title">{{ channel().name }}</span>
        <span class="row__second hidden-md-up">{{ details().language }} / {{ details().quality }}</span>
      </span>
      <span class="language hidden-sm-down">{{ details().language }}</span>
      <span class="quality hidden-sm-down">{{ details().quality }}</span>
    </div>
    <button
      type="button"
      class="icon-button"
      [attr.aria-label]="details().spoken + ', ' + t('ADD_CHANNEL')"
      (click)="onAddButtonClick($event)"
    >
      <i class="icon icon-plus-box" aria-hidden="true"></i>
    </button>
  `,
  styleUrl: './channel-pool-item.component.scss',
})
export class ChannelPoolItemComponent {
  readonly channel = input.required<TvChannel>();
  readonly channelSelected = output<TvChannel>();

  protected readonly t = injectTexts('TV_SUBPAGES.LINEUPS.LINEUP_DETAIL');
  /**
   * The signal is passed, not its value. A required input can't be read this early, and the pool
   * tracks its rows by place, so the same row may later get another channel and its texts have to
   * follow.
   */
  protected readonly details = injectChannelDetails(this.channel);

  /** A click that reached the document could close the panel. */
  protected onAddButtonClick(event: Event): void {
    event.stopPropagation();
    this.channelSelected.emit(this.channel());
  }
}
