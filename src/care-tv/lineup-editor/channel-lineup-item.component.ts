/*
 * Describes the four ways to move one channel as data: icon, target position, whether it is
 * possible, and the output to emit on. The row moves nothing itself; it only reports the channel,
 * and its parent changes the order.
 */
import { Component, computed, input, output } from '@angular/core';
import { TvChannel } from '../lineups/store/lineup.service';
import { injectTexts } from '../texts/texts';
import { injectChannelDetails } from './channel-details';

/** One channel of a line-up, with the buttons that move and remove it. */
@Component({
  selector: 'care-channel-lineup-item',
  templateUrl: './channel-lineup-item.component.html',
  styleUrl: './channel-lineup-item.component.scss',
})
export class ChannelLineupItemComponent {
  readonly channel = input.required<TvChannel>();
  /** Counted from 1. */
  readonly channelPosition = input.required<number>();
  readonly channelsCount = input.required<number>();
  readonly moveToStart = output<TvChannel>();
  readonly moveUp = output<TvChannel>();
  readonly moveDown = output<TvChannel>();
  readonly moveToEnd = output<TvChannel>();
  readonly delete = output<TvChannel>();

  protected readonly t = injectTexts('TV_SUBPAGES.LINEUPS');
  protected readonly details = injectChannelDetails(this.channel);
  /**
   * Positions count from 1 here. Row 1 of 5 gets the targets 1, 0, 2 and 5 with the first two
   * disabled, so the 0 belongs to a button that can't be used. In a list of one channel all four
   * are disabled.
   */
  protected readonly moves = computed(() => {
    const position = this.channelPosition();
    const count = this.channelsCount();
    return [
      { icon: 'icon-go-to-start', toPosition: 1, isDisabled: position === 1, output: this.moveToStart },
      { icon: 'icon-chevron-small-up', toPosition: position - 1, isDisabled: position === 1, output: this.moveUp },
      {
        icon: 'icon-chevron-small-down',
        toPosition: position + 1,
        isDisabled: position === count,
        output: this.moveDown,
      },
      { icon: 'icon-go-to-end', toPosition: count, isDisabled: position === count, output: this.moveToEnd },
    ];
  });
}
