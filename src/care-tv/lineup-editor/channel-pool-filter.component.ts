/*
 * Filters the pool of channels by name and collects those that are added. Typed text passes a
 * debounce before it becomes the filter, and an added channel goes into a batch that hides it from
 * the results at once. The batch is emitted when no further channel has followed for a moment, or
 * when the component is destroyed. Clicks and focus changes anywhere in the document open or close
 * the panel.
 */
import { CdkFixedSizeVirtualScroll, CdkVirtualForOf, CdkVirtualScrollViewport } from '@angular/cdk/scrolling';
import { Component, computed, ElementRef, inject, input, OnDestroy, output, signal, viewChild } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { injectIsPhoneView } from '@care-ui';
import { debounceTime, distinctUntilChanged, Subject } from 'rxjs';
import { TvChannel } from '../lineups/store/lineup.service';
import { injectTexts } from '../texts/texts';
import { ChannelPoolItemComponent } from './channel-pool-item.component';

const SEARCH_AFTER_MS = 300;
const HAND_OVER_AFTER_MS = 150;

/** Searches the channels that a line-up doesn't have yet. Those added in quick succession are handed over together. */
@Component({
  selector: 'care-channel-pool-filter',
  imports: [CdkFixedSizeVirtualScroll, CdkVirtualForOf, CdkVirtualScrollViewport, ChannelPoolItemComponent],
  templateUrl: './channel-pool-filter.component.html',
  styleUrl: './channel-pool-filter.component.scss',
  host: {
    '(document:click)': 'openIfInside($event)',
    '(document:focusin)': 'openIfInside($event)',
    '(document:keydown.escape)': 'closeByKeyboard()',
  },
})
export class ChannelPoolFilterComponent implements OnDestroy {
  readonly channelPool = input.required<TvChannel[]>();
  readonly channelsSelected = output<TvChannel[]>();

  private readonly host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly field = viewChild.required<ElementRef<HTMLInputElement>>('field');
  /**
   * Optional, unlike the field, since it may not be in the page when a search runs.
   */
  private readonly viewport = viewChild(CdkVirtualScrollViewport);
  private readonly filterValue = signal('');
  private readonly channelAdded = new Subject<void>();
  /** Added, and not handed over yet. */
  private readonly batch = signal<TvChannel[]>([]);

  protected readonly ROW_HEIGHT = 48;
  protected readonly PANEL_HEIGHT = 256;
  protected readonly t = injectTexts('TV_SUBPAGES.LINEUPS.LINEUP_DETAIL');
  protected readonly isPhone = injectIsPhoneView();
  protected readonly channelPoolFilterUpdate = new Subject<string>();
  protected readonly showSelection = signal(false);
  /**
   * The pool still holds the batched channels until the parent takes them over. They are left out
   * here by reference, so that they can't be added twice in the meantime.
   */
  protected readonly channelPoolFilteredSelection = computed(() =>
    searchFilter(this.filterValue(), this.channelPool()).filter((channel) => !this.batch().includes(channel)),
  );
  /** Rows keep their place, and so the focus, when the next channel moves up into them. */
  protected readonly placeOf = (index: number) => index;

  constructor() {
    this.channelPoolFilterUpdate
      .pipe(debounceTime(SEARCH_AFTER_MS), distinctUntilChanged(), takeUntilDestroyed())
      .subscribe((text) => this.search(text));
    // Each added channel restarts the 150 ms. Destroying the component ends this stream without a
    // last value, which is why ngOnDestroy hands over the rest.
    this.channelAdded.pipe(debounceTime(HAND_OVER_AFTER_MS), takeUntilDestroyed()).subscribe(() => this.handOver());
  }

  ngOnDestroy(): void {
    this.handOver();
  }

  protected channelSelected(channel: TvChannel): void {
    // Rows are tracked by place, so adding a channel removes the last row's element, whichever
    // channel it was. Of 3 results, adding the second leaves the focus on a row that now shows the
    // third; adding the third would lose it. The check must precede the batch update, as the
    // channel drops out of the selection then.
    if (channel === this.channelPoolFilteredSelection().at(-1)) this.catchFocus();
    this.batch.update((batch) => [...batch, channel]);
    this.channelAdded.next();
  }

  protected openIfInside(event: Event): void {
    // The path is fixed when the event is sent, so an element that has left the page since then
    // still counts as inside. An event from elsewhere closes the panel.
    this.showSelection.set(event.composedPath().includes(this.host));
  }

  protected closeByKeyboard(): void {
    // First the focus, then the closing, because the focused button may go with the panel.
    this.catchFocus();
    this.showSelection.set(false);
  }

  private search(text: string): void {
    this.filterValue.set(text);
    this.showSelection.set(true);
    // A new result is read from its top, not from where the previous one was scrolled to.
    this.viewport()?.scrollToIndex(0);
  }

  private handOver(): void {
    if (!this.batch().length) return;

    // Emitted before the batch is replaced, otherwise the parent would get an empty list. The
    // emitted array itself is not changed afterwards.
    this.channelsSelected.emit(this.batch());
    this.batch.set([]);
  }

  /** From a row that is about to go. After a tap it would only call up the phone's keyboard. */
  private catchFocus(): void {
    if (this.host.querySelector('button:focus-visible')) this.field().nativeElement.focus();
  }
}

function searchFilter(text: string, channels: TvChannel[]): TvChannel[] {
  // “TELE” finds “Télé Lac”, as both sides become plain lower case. A lone accent is reduced to
  // nothing and so filters nothing, but a space is searched for like any other character.
  const wanted = normalize(text);
  return wanted ? channels.filter(({ name }) => normalize(name).includes(wanted)) : channels;
}

/** Without capitals and accents. */
const normalize = (text: string) =>
  text
    .toLowerCase()
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '');
