/*
 * Leads one line-up through the steps of its card, from the overview to the choice of what to do,
 * and on to renaming or deleting; editing leaves for another page. The step says which content is
 * meant, while the walk holds the state of the card and carries out the orders. Renaming and
 * deleting send their requests to the store through the walk. A deletion has two parts: the
 * request, and a later confirmation that takes the line-up from the page.
 */
import { Component, DestroyRef, inject, input } from '@angular/core';
import { Router } from '@angular/router';
import { DashboardUrlFactoryService, ItemModel } from '@care-core';
import { CARD_KIT, CloseIconComponent, LoaderComponent } from '@care-ui';
import { cardFlip, CardState, cardWalk, escapeMarkup, injectTracker } from '@front-end-library';
import { of, tap } from 'rxjs';
import { injectTexts } from '../texts/texts';
import { LineupCardManageComponent, LineUpManageType } from './lineup-card-manage.component';
import { LineupCardOverviewComponent } from './lineup-card-overview.component';
import { LineupCardRenameComponent } from './lineup-card-rename.component';
import { LineupStoreService } from './store/lineup-store.service';
import { Lineup } from './store/lineup.service';

type LineupCardStep = 'OVERVIEW' | 'MANAGE_LINEUP' | 'RENAME_LINEUP' | 'DELETE_LINEUP';

const trackingLocations: Record<LineupCardStep, string> = {
  OVERVIEW: 'tile-tv-lineup',
  MANAGE_LINEUP: 'tile-tv-lineup',
  RENAME_LINEUP: 'tile-tv-lineup-rename',
  DELETE_LINEUP: 'tile-tv-lineup-delete',
};

/** One of the customer's own channel lists: leads to its editor, renames it and deletes it. */
@Component({
  selector: 'care-lineup-card',
  imports: [
    CARD_KIT,
    CloseIconComponent,
    LineupCardManageComponent,
    LineupCardOverviewComponent,
    LineupCardRenameComponent,
    LoaderComponent,
  ],
  templateUrl: './lineup-card.component.html',
  styles: `
    /* The loader has no round corners. */
    qox-card {
      overflow: clip;
    }
  `,
})
export class LineupCardComponent {
  readonly lineup = input.required<Lineup>();
  readonly tvItemModel = input.required<ItemModel>();
  readonly accountNumber = input.required<string>();

  private readonly lineUpStoreService = inject(LineupStoreService);
  private readonly urls = inject(DashboardUrlFactoryService);
  private readonly router = inject(Router);
  private readonly destroyRef = inject(DestroyRef);

  protected readonly escapeMarkup = escapeMarkup;
  protected readonly t = injectTexts('TV_SUBPAGES.LINEUPS');

  /** The load only waits for an order of an earlier visit. */
  protected readonly walk = cardWalk({ subject: () => `line-up ${this.lineup().id}`, load: () => of(null) });
  protected readonly currentStep = this.walk.ownStep<LineupCardStep>('OVERVIEW');
  protected readonly flip = cardFlip(this.walk);
  /**
   * The location is a function because the step, and with it the location, changes during the life
   * of the card.
   */
  protected readonly tracker = injectTracker(() => trackingLocations[this.currentStep()], 'lineups');

  /**
   * Null matches no branch, so without a choice the card stays where it is.
   */
  protected onManageSubmitClicked(type: LineUpManageType | null): void {
    if (type === LineUpManageType.EDIT_LINEUP) this.navigateToLineupDetail();
    if (type === LineUpManageType.RENAME_LINEUP) this.currentStep.set('RENAME_LINEUP');
    if (type === LineUpManageType.DELETE_LINEUP) this.proceedToDeleteLineUp();
  }

  protected showLineUpManage(): void {
    // Undoes the flip that proceedToDeleteLineUp makes, for a customer who turns back from
    // deleting.
    this.flip.back();
    this.currentStep.set('MANAGE_LINEUP');
    this.walk.goTo(CardState.DEFAULT);
  }

  protected renameLineUp(name: string): void {
    // An unchanged name needs no request. A change of case alone, as from "news" to "News", is a
    // different name here and is sent.
    if (name === this.lineup().name) return this.closeEditForm();

    this.walk.order({
      title: this.t('LINEUP_CARD.RENAME_ORDER'),
      send: () => {
        this.tracker.track('button', 'save');
        // The spread keeps id and channels, and reads the line-up when the request is sent, not
        // when the form was opened.
        return this.lineUpStoreService.updateLineUp(this.accountNumber(), { ...this.lineup(), name });
      },
    });
  }

  protected deleteLineUp(): void {
    this.walk.order({
      title: this.t('LINEUP_CARD.DELETE_CHECK_ACTION'),
      // The tap runs on success only, so after a failed deletion the line-up stays in the list
      // even when the customer leaves.
      send: () =>
        this.lineUpStoreService
          .deleteLineUp(this.accountNumber(), this.lineup(), this.tvItemModel().id)
          .pipe(tap(() => this.confirmDeletionOnLeaving())),
    });
  }

  /** Takes the line-up, and with it this card, from the page. */
  protected confirmDeletion(): void {
    this.lineUpStoreService.confirmLineUpDeletion(this.lineup());
  }

  protected closeEditForm(): void {
    this.walk.close();
  }

  protected closeErrorCard(): void {
    this.tracker.track('button', 'process_error_close');
    this.walk.close();
  }

  private navigateToLineupDetail(): void {
    void this.router.navigateByUrl(this.urls.getTvRadioLineupsDetailUrl(this.tvItemModel().id, this.lineup().id));
  }

  private proceedToDeleteLineUp(): void {
    this.flip.over();
    this.currentStep.set('DELETE_LINEUP');
    // Nothing is sent yet. The customer is asked first, and deleteLineUp places the order.
    this.walk.goTo(CardState.PROCESS_CHECK);
  }

  /** A customer who leaves without closing the message must not find the line-up again. */
  private confirmDeletionOnLeaving(): void {
    // The answer may come after the card has gone, when it is too late to register for its end. If
    // the customer does close the message, the card's end confirms the same deletion a second
    // time, so the store has to bear the repetition.
    if (this.destroyRef.destroyed) this.confirmDeletion();
    else this.destroyRef.onDestroy(() => this.confirmDeletion());
  }
}
