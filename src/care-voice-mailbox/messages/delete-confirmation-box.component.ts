import { Component, computed, inject, input, output } from '@angular/core';
import { CarePhoneNumberFormattedPipe } from '@care-core';
import { LoaderComponent } from '@care-ui';
import { AriaSetFocusOnInitDirective } from '@front-end-library';
import { injectTexts } from '../texts/texts';
import { VoxiloMessageOutcomeComponent } from './message-outcome.component';
import { MessageWorkflowStep } from './message-workflow';
import { MessageAction } from './messages.actions';

/** Stands in the place of a message's row: the question before it is deleted, or what went wrong. */
@Component({
  selector: 'care-voxilo-delete-confirmation-box',
  imports: [AriaSetFocusOnInitDirective, LoaderComponent, VoxiloMessageOutcomeComponent],
  template: `
    @switch (currentMessageWorkflowStep()) {
      @case ('DELETE_CONFIRMATION') {
        <div class="question">
          <p qoxAriaSetFocusOnInit>{{ t('DELETE_CONFIRMATION.SINGLE_ARE_YOU_SURE', parameters()) }}</p>
          <div class="buttons" [inert]="isLoading()">
            <button type="button" class="button" (click)="onDoDeleteMessage.emit()">
              {{ t('DELETE_CONFIRMATION.YES_DELETE') }}
            </button>
            <button type="button" class="button button--secondary" (click)="onDoNotDeleteMessage.emit()">
              {{ t('DELETE_CONFIRMATION.NO_KEEP') }}
            </button>
          </div>
        </div>
        @if (isLoading()) {
          <care-loader [isFullscreenFixed]="true" />
        }
      }
      @case ('ERROR') {
        <care-voxilo-message-outcome outcome="ERROR" [text]="errorText()" (closed)="onDoClose.emit()" />
      }
    }
  `,
  styles: `
    :host {
      display: block;
      border-radius: inherit;
    }

    .question {
      display: grid;
      gap: var(--space-4);
      padding: var(--inset);
    }

    p {
      color: var(--ink);
      font-weight: 600;
    }
  `,
})
export class VoxiloDeleteConfirmationBoxComponent {
  readonly caller = input.required<string>();
  readonly currentMessageWorkflowStep = input.required<MessageWorkflowStep>();
  readonly action = input<MessageAction>();
  readonly isLoading = input(false);
  readonly onDoDeleteMessage = output<void>();
  readonly onDoNotDeleteMessage = output<void>();
  readonly onDoClose = output<void>();

  private readonly phoneNumber = inject(CarePhoneNumberFormattedPipe);

  protected readonly t = injectTexts('VOXILO.MESSAGES');
  /** The number stays on one line. */
  protected readonly parameters = computed(() => ({
    caller: this.phoneNumber.transform(this.caller(), true).replace(/ (?=\d)/g, '\u00a0'),
  }));
  protected readonly errorText = computed(() =>
    this.t(this.action() === 'delete' ? 'VALIDATION.DELETE_ERROR' : 'VALIDATION.ARCHIVE_ERROR', this.parameters()),
  );
}
