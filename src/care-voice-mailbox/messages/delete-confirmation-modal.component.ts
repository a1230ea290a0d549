import {
  afterRenderEffect,
  booleanAttribute,
  Component,
  computed,
  effect,
  ElementRef,
  inject,
  input,
  output,
  signal,
  viewChild,
} from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { LoaderComponent } from '@care-ui';
import { cardWalk } from '@front-end-library';
import { Actions, ofType } from '@ngrx/effects';
import { injectTexts } from '../texts/texts';
import { VoxiloMessageOutcomeComponent } from './message-outcome.component';
import { injectMessagesTracker, MessageKind } from './message-workflow';
import { VoxiloMessageState } from './message.model';
import { MessagesStoreService } from './messages-store.service';
import { archiveMessageError } from './messages.actions';
import { messagesSubject } from './messages.store';

/** Asks before a whole group of messages is deleted, and says how that ended. */
@Component({
  selector: 'care-voxilo-delete-confirmation-modal',
  imports: [LoaderComponent, VoxiloMessageOutcomeComponent],
  template: `
    <dialog
      #dialog
      class="modal"
      [class.has-outcome]="outcome()"
      [attr.aria-label]="t('DELETE_ALL')"
      (cancel)="cancel($event)"
    >
      @if (outcome(); as outcome) {
        <care-voxilo-message-outcome [outcome]="outcome" [text]="text()" (closed)="onClose()" />
      } @else {
        <h2 tabindex="-1">{{ text() }}</h2>
        <div class="answers" [inert]="isDeleting()">
          <button type="button" class="button" [disabled]="isWaiting()" (click)="deleteMessages()">
            {{ t('DELETE_CONFIRMATION.YES_DELETE') }}
          </button>
          <button type="button" class="button button--secondary" (click)="leave()">
            {{ t('DELETE_CONFIRMATION.NO_KEEP') }}
          </button>
        </div>
        @if (isDeleting()) {
          <care-loader [isFullscreenFixed]="true" />
        }
      }
    </dialog>
  `,
  styles: `
    .has-outcome {
      padding: 0;
    }

    .answers {
      display: grid;
      gap: var(--space-3);
      margin-top: var(--space-5);
    }
  `,
})
export class VoxiloDeleteConfirmationModalComponent {
  readonly showModal = input(false, { transform: booleanAttribute });
  /** The group: ARCHIVED, or any other state for the current messages. */
  readonly currentMessageState = input.required<VoxiloMessageState>();
  readonly msisdn = input.required<string>();
  readonly archivedMessagesNumber = input.required<number>();
  readonly newReadMessagesNumber = input.required<number>();
  /** What the group held when the customer chose to delete it. */
  readonly shownIds = input.required<string[]>();
  readonly onDoClose = output<void>();

  private readonly messagesStoreService = inject(MessagesStoreService);
  private readonly dialog = viewChild.required<ElementRef<HTMLDialogElement>>('dialog');
  private readonly isArchive = computed(() => this.currentMessageState() === VoxiloMessageState.ARCHIVED);
  private readonly kind = computed((): MessageKind => (this.isArchive() ? 'archived' : 'new'));
  private readonly tracker = injectMessagesTracker(this.kind);

  protected readonly t = injectTexts('VOXILO.MESSAGES');
  protected readonly isDeleting = signal(false);
  /** Until what is under way has ended: a message that is yet to be archived would be deleted with the others. */
  protected readonly isWaiting = cardWalk({ subject: () => messagesSubject(this.msisdn()) }).isBusy;
  /** Unset while the question stands. */
  protected readonly outcome = signal<Outcome | undefined>(undefined);
  protected readonly text = computed(() => {
    const group = this.isArchive() ? '_ARCHIVED' : '';
    const outcome = this.outcome();
    return this.t(
      outcome ? `VALIDATION.BULK_DELETE${group}_${outcome}` : `DELETE_CONFIRMATION.BULK${group}_ARE_YOU_SURE`,
    );
  });

  constructor() {
    afterRenderEffect(() => {
      const dialog = this.dialog().nativeElement;
      if (this.showModal()) dialog.showModal();
      else dialog.close();
    });
    effect(() => {
      const messagesLeft = this.isArchive() ? this.archivedMessagesNumber() : this.newReadMessagesNumber();
      if (this.isDeleting() && messagesLeft === 0) this.end('SUCCESS');
    });
    effect((onCleanup) => {
      const failures = this.messagesStoreService
        .getMessageBulkUpdatingErrors(this.msisdn())
        .subscribe(() => this.end('ERROR'));
      onCleanup(() => failures.unsubscribe());
    });
    // The customer wants to keep that message, and its row tells why it is still among the others.
    inject(Actions)
      .pipe(ofType(archiveMessageError), takeUntilDestroyed())
      .subscribe(({ msisdn, error }) => {
        const isAsking = !this.isDeleting() && !this.outcome();
        const isShown = msisdn === this.msisdn() && this.shownIds().some((id) => id === error.messageId);
        if (isAsking && isShown) this.leave();
      });
  }

  protected deleteMessages(): void {
    if (this.isDeleting()) return;
    this.isDeleting.set(true);
    this.tracker.track('button', `delete-all-${this.kind()}-messages`);

    const { ARCHIVED, NEW, READ } = VoxiloMessageState;
    const title = this.t(this.isArchive() ? 'ORDER.DELETE_ALL_ARCHIVED' : 'ORDER.DELETE_ALL');
    const states = this.isArchive() ? [ARCHIVED] : [NEW, READ];
    this.messagesStoreService.deleteMessageBulk(this.msisdn(), states, title, this.shownIds());
  }

  protected onClose(): void {
    this.messagesStoreService.clearErrorsFromStore(this.msisdn());
    this.leave();
  }

  /** The Escape key. A browser that is asked twice closes the dialog whatever we say. */
  protected cancel(event: Event): void {
    if (this.isDeleting() && event.cancelable) event.preventDefault();
    else if (this.outcome()) this.onClose();
    else this.leave();
  }

  /** Closing gives the focus back; a dialog that is only taken away does not. */
  protected leave(): void {
    this.dialog().nativeElement.close();
    this.onDoClose.emit();
  }

  private end(outcome: Outcome): void {
    this.isDeleting.set(false);
    this.outcome.set(outcome);
  }
}

type Outcome = 'SUCCESS' | 'ERROR';
