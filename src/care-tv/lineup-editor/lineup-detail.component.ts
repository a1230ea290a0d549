/*
 * Loads the line-up named by the route together with the default channels, and keeps an editable
 * draft of it. The channels still on offer are derived from the draft, so the two lists cannot
 * disagree. Adding, removing and moving all pass through one method, which replaces the draft and
 * then hands it to the saver; the saver calls back into this component to send it. The state for
 * the save bar comes from the draft, the saver and a stored error, in that order. Where no line-up
 * can be shown, the customer is led to the overview.
 */
import { Component, computed, DestroyRef, effect, inject, linkedSignal, untracked } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { ActivatedRoute, Router } from '@angular/router';
import { DashboardUrlFactoryService, requireBavn, sideAnswer, ViewStateStoreService } from '@care-core';
import { CARD_KIT, SubpageComponent } from '@care-ui';
import { cardWalk, SESSION_END } from '@front-end-library';
import { combineLatest, isEmpty, map, Observable, take, takeUntil, tap } from 'rxjs';
import { LineupStoreService } from '../lineups/store/lineup-store.service';
import { Lineup, LineupDraft, TvChannel } from '../lineups/store/lineup.service';
import { injectTexts } from '../texts/texts';
import { subpageTvProduct, trackTvPage } from '../tv-product';
import { ChannelLineupComponent } from './channel-lineup.component';
import { ChannelPoolFilterComponent } from './channel-pool-filter.component';
import { LineupSaveBarComponent } from './lineup-save-bar.component';
import { LineupEditState, LineupSaver } from './lineup-saver';

const TITLE_KEY = 'TV_SUBPAGES.LINEUPS.LINEUP_DETAIL.TITLE';
const NOT_SAVED_KEY = 'TV_SUBPAGES.LINEUPS.LINEUP_DETAIL.NOT_SAVED';
const NEW_CHANNELLIST_ID = 'new';

/** The editor of one line-up. Each edit that leaves a channel is saved at once. */
@Component({
  selector: 'care-lineup-detail',
  imports: [CARD_KIT, ChannelLineupComponent, ChannelPoolFilterComponent, LineupSaveBarComponent, SubpageComponent],
  templateUrl: './lineup-detail.component.html',
  styleUrl: './lineup-detail.component.scss',
})
export class LineupDetailComponent {
  private readonly lineUpStoreService = inject(LineupStoreService);
  private readonly viewStateStoreService = inject(ViewStateStoreService);
  private readonly sessionEnd = inject(SESSION_END);
  private readonly urls = inject(DashboardUrlFactoryService);
  private readonly router = inject(Router);
  private readonly destroyRef = inject(DestroyRef);
  /**
   * The route's parameters are there on subscription, so the signal has a value from the start and
   * the fields below need not deal with undefined.
   */
  private readonly parameters = toSignal(inject(ActivatedRoute).paramMap, { requireSync: true });
  private readonly lineupId = computed(() => this.parameters().get('lineupId') ?? '');

  protected readonly t = injectTexts('TV_SUBPAGES.LINEUPS.LINEUP_DETAIL');
  protected readonly product = subpageTvProduct(TITLE_KEY);

  /**
   * Product 7 and line-up "new" give "7/new". As this is a string, a new product object with the
   * same id counts as no change, and the saver lives on.
   */
  private readonly subject = computed(() => {
    const product = this.product();
    return product && `${product.id}/${this.lineupId()}`;
  });

  protected readonly walk = cardWalk({
    subject: this.subject,
    load: (_, again) => {
      const accountNumber = requireBavn(this.product()?.accountNumber);
      return combineLatest({
        lineUp: this.loadLineUp(accountNumber, this.lineupId()),
        channels: this.lineUpStoreService.followDefaultChannels(accountNumber, again),
      });
    },
  });

  /**
   * Undefined while the load runs, and also when it has found no line-up. Whoever needs to tell
   * the two apart must look at the content as well, as the effect below does.
   */
  private readonly storedLineUp = computed(() => this.walk.content()?.lineUp);
  /** After each save it is the record that was sent. */
  protected readonly lineUpDraft = linkedSignal(this.storedLineUp);
  /**
   * Without a draft the set is empty and nothing is held back. With the channels a, b, c and a
   * draft of b, the pool is a, c: it keeps the order of the default list.
   */
  protected readonly channelPool = computed(() => {
    const inDraft = new Set(this.lineUpDraft()?.channelIds);
    return this.walk.content()?.channels.filter(({ identifier }) => !inDraft.has(identifier)) ?? [];
  });

  /**
   * Reading the subject ties one saver to one line-up. The rest is untracked, because a saver made
   * anew for a mere change in the product would forget its state and the pending creation of a new
   * line-up.
   */
  protected readonly saver = computed(() => {
    this.subject();
    return untracked(() => this.createSaver());
  });

  /** Of a save that failed after the customer had left, for one. */
  private readonly storedError = sideAnswer(this.lineupId, (id) => this.lineUpStoreService.getLineUpError(id));
  /**
   * A state from this visit outranks the stored error: once a new save has begun, an old failure
   * no longer shows.
   */
  protected readonly currentState = computed(() => {
    if (!this.lineUpDraft()) return LineupEditState.INITIALIZING;
    return this.saver().state() ?? (this.storedError() ? LineupEditState.SAVE_ERROR : LineupEditState.INITIALIZED);
  });

  constructor() {
    trackTvPage('lineups', this.subject);
    effect(() => {
      const product = this.product();
      // The content is checked first because a line-up is also missing while the load runs;
      // without that check the page would be left at once.
      if (product && this.walk.content() && !this.storedLineUp()) untracked(() => this.showOverview(product.id));
    });
  }

  /** They go to the top, in the order in which they were picked. */
  protected addChannelsToDraft(channels: TvChannel[]): void {
    // The set drops double picks, and the filter drops those already in the draft, which keep
    // their place. With a draft of a, b and the picks c, a, c the result is c, a, b.
    const picked = [...new Set(channels.map(({ identifier }) => identifier))];
    this.edit((channelIds) => [...picked.filter((id) => !channelIds.includes(id)), ...channelIds]);
  }

  protected deleteChannelFromDraft({ identifier }: TvChannel): void {
    this.edit((channelIds) => channelIds.filter((id) => id !== identifier));
  }

  /**
   * Takes the whole list in its new order, not one move.
   */
  protected moveLineupChannel(channelIds: string[]): void {
    this.edit(() => channelIds);
  }

  /** In place of the address of a line-up that doesn't exist, or not yet. */
  private showOverview(itemId: string): void {
    void this.router.navigateByUrl(this.urls.getTvRadioLineupsOverviewUrl(itemId), { replaceUrl: true });
  }

  private edit(change: (channelIds: string[]) => string[]): void {
    const before = this.lineUpDraft();
    if (!before) return;

    // A new object is needed, since a signal that gets the same one tells nobody. The spread keeps
    // the id, if there is one, by which the saver tells an update from a creation.
    const draft = { ...before, channelIds: change(before.channelIds) };
    this.lineUpDraft.set(draft);
    this.saver().autoSaveDraft(draft);
  }

  private loadLineUp(accountNumber: string, lineupId: string): Observable<LineupDraft | undefined> {
    if (lineupId !== NEW_CHANNELLIST_ID) return this.lineUpStoreService.getLoadedLineUpById(accountNumber, lineupId);

    // The router has decoded the name already.
    const name = this.parameters().get('lineUpName') || this.t('LINEUP_NAME');
    // The list only has to arrive; its content is not used. Taking it once matters, as each
    // further empty draft would reset the linked signal and wipe out the edits made so far.
    return this.lineUpStoreService.followLineUpList(accountNumber).pipe(
      take(1),
      map(() => ({ name, channelIds: [] })),
    );
  }

  private createSaver(): LineupSaver {
    // Product id and account number are fixed with the saver, so a draft that is sent late still
    // goes to the account it was made for.
    const { id = '', accountNumber } = this.product() ?? {};
    return new LineupSaver((draft) => this.save(requireBavn(accountNumber), draft, id), this.destroyRef);
  }

  private save(accountNumber: string, draft: LineupDraft, itemId: string): Observable<Lineup> {
    this.viewStateStoreService.removeNotificationHeader();
    const outcome = this.lineUpStoreService.createOrUpdateLineUp(accountNumber, draft, itemId);
    // An edit changes only the list. Until a list shows it, the edit covers what another device changes.
    const ended = () => this.lineUpStoreService.renewLineUpList(accountNumber);
    // This second subscription, beside the saver's, outlives the page and newer edits, and ends
    // with the session. A first value gives false, and nothing more happens here; an outcome that
    // completes without a line-up gives true and leads to the overview. The list is renewed in
    // both cases, and after an error too.
    outcome.pipe(isEmpty(), tap({ next: ended, error: ended }), takeUntil(this.sessionEnd)).subscribe({
      // The overview says that it will appear. Only with its id could the next edit be saved.
      next: (isAwaited) => isAwaited && !this.destroyRef.destroyed && this.showOverview(itemId),
      error: () => this.tellIfLeft(draft),
    });
    return outcome;
  }

  /** The save bar goes with the page. */
  private tellIfLeft({ name }: LineupDraft): void {
    // A running navigation counts as having left, although the page still stands. Otherwise the
    // save bar shows the failure, and a header would tell it twice.
    if (!this.destroyRef.destroyed && !this.router.currentNavigation()) return;

    this.viewStateStoreService.showNotificationHeader({
      notificationType: 'ERROR',
      messageKey: NOT_SAVED_KEY,
      messageParameters: { name },
    });
  }
}
