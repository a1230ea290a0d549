/*
 * Takes a deletion from the question to its outcome: the first click moves the state from OPEN to
 * CONFIRM, and the end of the request moves it to SUCCESS or ERROR. The request is handed to the
 * walk as an order, with what belongs to the request kept in its pipe and what belongs to the view
 * in the callbacks. The parent hears of a success through the output, or, once this component is
 * destroyed, others hear of it through a subject of the service.
 */
import { Component, DestroyRef, inject, input, output } from '@angular/core';
import { ActivitiesService } from '@care-core';
import { CloseIconComponent, LoaderComponent } from '@care-ui';
import { cardWalk } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { tap } from 'rxjs';
import { keepFocus } from '../detail/keep-focus';
import { OutcomeBoxComponent } from '../detail/outcome-box.component';
import { injectTexts } from '../texts/texts';
import { LeadDetailService } from './lead-detail.service';

type LeadDeleteState = 'OPEN' | 'CONFIRM' | 'SUCCESS' | 'ERROR';

/** Deletes a lead after a question. Its loader covers the whole lead, until that is taken away. */
@Component({
  selector: 'care-lead-delete',
  imports: [CloseIconComponent, LoaderComponent, OutcomeBoxComponent, TranslatePipe],
  templateUrl: './lead-delete.component.html',
  styles: `
    .answers {
      display: flex;
      flex-wrap: wrap;
      gap: var(--space-2);
    }

    .answers .button {
      flex: 1 0 auto;
      width: auto;
      min-width: 0;
    }
  `,
})
export class LeadDeleteComponent {
  readonly leadDeleteLink = input.required<string>();
  readonly integrationId = input.required<string>();
  readonly deleteLead = output<void>();

  private readonly activitiesService = inject(ActivitiesService);
  private readonly leadDetailService = inject(LeadDetailService);
  private readonly destroyRef = inject(DestroyRef);

  protected readonly t = injectTexts('ACTIVITIES.LEAD');
  protected readonly walk = cardWalk({ subject: this.integrationId });
  protected readonly leadDeleteState = this.walk.ownStep<LeadDeleteState>('OPEN');

  constructor() {
    keepFocus(this.leadDeleteState);
  }

  protected clickDeleteLead(): void {
    this.leadDeleteState.set('CONFIRM');
  }

  protected clickConfirmDeleteLead(): void {
    this.walk.order({
      title: this.t('DELETE_LEAD.ORDER'),
      send: () =>
        this.leadDetailService.deleteLead(this.leadDeleteLink()).pipe(
          tap(() => {
            // Part of the request's own pipe, so it does not depend on the view being there. A
            // failed request skips both calls. The input can still be read after the component is
            // destroyed and then holds its last value.
            this.activitiesService.noteDeleted(this.integrationId());
            this.announceIfClosed();
          }),
        ),
      done: () => {
        // The state is set first, so a parent that reacts to the output at once finds the outcome
        // in place.
        this.leadDeleteState.set('SUCCESS');
        this.deleteLead.emit();
      },
      failed: () => this.leadDeleteState.set('ERROR'),
    });
  }

  protected clickCancelDeleteLead(): void {
    // A request under way is not taken back by this button: the click has no effect until the walk
    // is idle.
    if (!this.walk.isBusy()) this.walk.close();
  }

  /** Nobody hears the output of a view that is gone. */
  private announceIfClosed(): void {
    // A Subject stores nothing: whoever subscribes after this moment does not learn the id.
    if (this.destroyRef.destroyed) this.leadDetailService.deletedMeanwhile.next(this.integrationId());
  }
}
