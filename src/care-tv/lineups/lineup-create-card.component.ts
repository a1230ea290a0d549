/*
 * Asks for a name, creates a line-up from the default channels and opens it in the editor. The
 * load fetches the list of line-ups first; the awaited ones are followed beside it, to tell
 * whether there is room for another. The order runs in a fixed sequence: channel ids, creation,
 * navigation. If the creation ends without a line-up to open, the form just closes.
 */
import { Component, computed, ElementRef, inject, input, viewChild } from '@angular/core';
import { Router } from '@angular/router';
import { DashboardUrlFactoryService, injectFocusAfterRender, ItemModel, requireBavn, sideAnswer } from '@care-core';
import { CARD_KIT, CloseIconComponent } from '@care-ui';
import { VynLoadingSpinner } from '@design-system';
import { CardState, cardWalk, injectTracker } from '@front-end-library';
import { EMPTY, map, Observable, of, switchMap, take } from 'rxjs';
import { injectTexts } from '../texts/texts';
import { LineupCardRenameComponent } from './lineup-card-rename.component';
import { LineupStoreService } from './store/lineup-store.service';
import { Lineup } from './store/lineup.service';

type LineupCreateCardStep = 'OVERVIEW' | 'CHOOSE_NAME';

/** Creates a line-up with all channels and opens it in the editor. It offers nothing before the list is known. */
@Component({
  selector: 'care-lineup-create-card',
  imports: [CARD_KIT, CloseIconComponent, LineupCardRenameComponent, VynLoadingSpinner],
  templateUrl: './lineup-create-card.component.html',
  styles: `
    .loader {
      min-height: 160px;
    }
  `,
})
export class LineupCreateCardComponent {
  readonly accountNumber = input<string>();
  readonly tvItem = input.required<ItemModel>();
  /** For so many more than the list has. */
  readonly room = input.required<number>();

  private readonly lineUpStoreService = inject(LineupStoreService);
  private readonly urls = inject(DashboardUrlFactoryService);
  private readonly router = inject(Router);
  private readonly focusAfterRender = injectFocusAfterRender();
  private readonly description = viewChild<ElementRef<HTMLElement>>('description');

  protected readonly t = injectTexts('TV_SUBPAGES.LINEUPS');
  protected readonly tracker = injectTracker('tile-tv-lineup', 'lineups');

  protected readonly walk = cardWalk({
    subject: () => this.tvItem().id,
    load: () => this.lineUpStoreService.followLineUpList(requireBavn(this.accountNumber())),
  });
  protected readonly currentStep = this.walk.ownStep<LineupCreateCardStep>('OVERVIEW');
  protected readonly awaited = sideAnswer(this.accountNumber, (accountNumber) =>
    accountNumber ? this.lineUpStoreService.getAwaitedLineUps(accountNumber) : EMPTY,
  );
  /**
   * The room is what the list leaves free, so awaited line-ups are set against it. With room for
   * two, one awaited leaves the card open and two make it full; with room for none it is full at
   * once.
   */
  protected readonly isFull = computed(() => (this.awaited()?.length ?? 0) >= this.room());

  protected onButtonClicked(): void {
    this.tracker.track('button', 'next');
    this.currentStep.set('CHOOSE_NAME');
  }

  protected closeCreateForm(): void {
    this.walk.close();
    // The form that had the focus goes when the walk closes, so the focus moves to the description
    // after rendering.
    this.focusAfterRender(this.description);
  }

  protected closeError(): void {
    this.tracker.track('button', 'process_error_close');
    this.walk.close();
  }

  protected createLineUpAndNavigateToDetailPage(accountNumber: string, name: string): void {
    const itemId = this.tvItem().id;
    this.walk.order({
      title: this.t('NEW_LINEUP_CARD.TITLE'),
      send: () => {
        this.tracker.track('button', 'save');
        // The ids must be known first, as they are part of the new line-up. If they can't be had,
        // nothing is created.
        return this.getDefaultChannelIds(accountNumber).pipe(
          switchMap((channelIds) => this.lineUpStoreService.createLineUp(accountNumber, { name, channelIds }, itemId)),
        );
      },
      done: (created) => (created ? this.openEditor(created) : this.closeCreateForm()),
    });
  }

  /** When their first load has failed, each try asks for them again. */
  private getDefaultChannelIds(accountNumber: string): Observable<string[]> {
    // The first answer alone decides: if it is empty, the channels are requested anew. The second
    // take lets a single list through; a later one would make the caller's switchMap create
    // another line-up.
    return this.lineUpStoreService.getDefaultChannels(accountNumber).pipe(
      take(1),
      switchMap((channels) =>
        channels.length ? of(channels) : this.lineUpStoreService.followDefaultChannels(accountNumber, true),
      ),
      take(1),
      map((channels) => channels.map(({ identifier }) => identifier)),
    );
  }

  /** Not in place of another page that the customer has already asked for. */
  private openEditor({ id }: Lineup): void {
    // The line-up has been created all the same; the card just closes without opening it.
    if (this.router.currentNavigation()) return this.walk.close();

    // The spinner covers the time until the editor is there. The walk is closed even if the
    // navigation fails, or the card would keep spinning.
    this.walk.goTo(CardState.SPINNER);
    void this.router
      .navigateByUrl(this.urls.getTvRadioLineupsDetailUrl(this.tvItem().id, id))
      .finally(() => this.walk.close());
  }
}
