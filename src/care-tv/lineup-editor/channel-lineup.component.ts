/*
 * Shows a line-up and lets the user reorder it by dragging or by buttons. The ids from the parent
 * are turned into channels with the help of the account's default channels. A move changes the
 * local copy at once and then reports the new order, whereas a removal is only reported and shows
 * when the parent passes on new ids. Before either, the focus wish is noted.
 */
import { CdkDrag, CdkDragDrop, CdkDragHandle, CdkDropList, moveItemInArray } from '@angular/cdk/drag-drop';
import { CdkFixedSizeVirtualScroll, CdkVirtualForOf, CdkVirtualScrollViewport } from '@angular/cdk/scrolling';
import { NgTemplateOutlet } from '@angular/common';
import { Component, computed, inject, input, linkedSignal, output, signal } from '@angular/core';
import { sideAnswer } from '@care-core';
import { injectIsPhoneView } from '@care-ui';
import { TrackingDirective } from '@front-end-library';
import { EMPTY } from 'rxjs';
import { pickChannels } from '../lineups/store/default-channels.store';
import { LineupStoreService } from '../lineups/store/lineup-store.service';
import { TvChannel } from '../lineups/store/lineup.service';
import { injectTexts } from '../texts/texts';
import { ChannelLineupItemComponent } from './channel-lineup-item.component';
import { injectKeepFocus } from './keep-focus';
import { getRowHeight } from './row-height';

const THRESHOLD_VIRTUALSCROLL = 60;

/** The channels of a line-up in their order. Of a long one only the rows in view are in the page. */
@Component({
  selector: 'care-channel-lineup',
  imports: [
    CdkDrag,
    CdkDragHandle,
    CdkDropList,
    CdkFixedSizeVirtualScroll,
    CdkVirtualForOf,
    CdkVirtualScrollViewport,
    ChannelLineupItemComponent,
    NgTemplateOutlet,
    TrackingDirective,
  ],
  templateUrl: './channel-lineup.component.html',
  styleUrl: './channel-lineup.component.scss',
})
export class ChannelLineupComponent {
  readonly accountNumber = input<string>();
  readonly channelIds = input.required<string[]>();
  /** The ids of all rows, in their new order. */
  readonly channelMoved = output<string[]>();
  readonly channelDeleted = output<TvChannel>();

  private readonly lineUpStoreService = inject(LineupStoreService);
  private readonly keepFocusAt = injectKeepFocus();
  private readonly defaultChannels = sideAnswer(this.accountNumber, (accountNumber) =>
    accountNumber ? this.lineUpStoreService.getDefaultChannels(accountNumber) : EMPTY,
  );

  protected readonly rowHeight = getRowHeight();
  protected readonly t = injectTexts('TV_SUBPAGES.LINEUPS.HEADERS');
  /**
   * Writable, so that a move shows immediately. As soon as the ids or the default channels change,
   * it is worked out anew and the local order gives way to theirs.
   */
  protected readonly channels = linkedSignal(() => pickChannels(this.defaultChannels() ?? [], this.channelIds()));
  protected readonly isVirtual = computed(() => this.channels().length >= THRESHOLD_VIRTUALSCROLL);
  protected readonly isMobile = injectIsPhoneView();
  protected readonly isDragging = signal(false);
  protected readonly idOf = (_index: number, { identifier }: TvChannel) => identifier;

  /** The drop list counts only the rows that are in the page. */
  protected onChannelDrop({ item, previousIndex, currentIndex }: CdkDragDrop<unknown, unknown, number>): void {
    // The row's data is its index in the whole list. If row 70 is drawn as number 5 and dropped at
    // number 7, the target is 70 + 7 - 5 = 72.
    this.moveChannel(item.data, item.data + currentIndex - previousIndex);
  }

  protected moveChannel(source: number, target: number): void {
    // moveItemInArray changes its array in place. The copy keeps the signal's current value intact
    // and gives it a new reference, without which it would notify nobody.
    const channels = [...this.channels()];
    // An index outside the list finds no channel, so such a move ends here without an event.
    if (source === target || !channels[source] || !channels[target]) return;

    moveItemInArray(channels, source, target);
    // Has to come before the rows are drawn again, while the pressed button still has the focus
    // and can be found.
    this.keepFocusAt(target);
    this.channels.set(channels);
    this.channelMoved.emit(channels.map(({ identifier }) => identifier));
  }

  protected onDeleteClicked(channel: TvChannel, index: number): void {
    // After the removal the last index is length - 2. Removing row 3 of 4, counted from 0, leads
    // to row 2; removing the only row gives -1, for which no focus is kept.
    this.keepFocusAt(Math.min(index, this.channels().length - 2));
    this.channelDeleted.emit(channel);
  }
}
