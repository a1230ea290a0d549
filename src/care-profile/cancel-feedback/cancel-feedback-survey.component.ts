/*
 * Offers four reasons as checkboxes and turns the outcome into one analytics event, whether the
 * customer answers or closes the survey. Both ways meet in one private method, which joins the
 * form's values with the step and the location from the inputs, passes them to the feedback
 * service and then tells the parent that the survey is over. The parent has to remove the survey;
 * it does not hide itself.
 */
import { Component, inject, input, output } from '@angular/core';
import { NonNullableFormBuilder, ReactiveFormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { ProfileStepComponent } from '../steps/profile-step.component';
import { injectTexts } from '../texts/texts';
import { FeedbackService } from './feedback.service';

/**
 * The keys must match the form's controls, since the template uses one `reason` both as control
 * name and as key here.
 */
const CHECKBOXES = {
  lost: { text: 'REASON.DIFFERENT', idPrefix: 'different-' },
  complicated: { text: 'REASON.COMPLEX', idPrefix: 'complicated-' },
  later: { text: 'REASON.LATER', idPrefix: 'later-' },
  others: { text: 'REASON.OTHER', idPrefix: 'others-' },
} as const;

/** Asks why a change was not finished. Its card shows the survey's title and takes the class "feedback". */
@Component({
  selector: 'care-cancel-feedback-survey',
  imports: [ProfileStepComponent, ReactiveFormsModule, TranslatePipe],
  template: `
    <care-profile-step [buttonText]="t('SEND')" (closed)="closeFeedback()" (continued)="submitFeedback()">
      <ng-container step-description>{{ cancelFeedbackDescriptionTextQuery() | translate }}</ng-container>
      <fieldset [formGroup]="reasons">
        <legend class="input-field__label">{{ t('REASON.DESCRIPTION') }}</legend>
        @for (reason of reasonsRandomlyOrdered; track reason) {
          @let checkbox = checkboxes[reason];
          <label class="choice" [for]="checkbox.idPrefix + randomId">
            <input type="checkbox" [id]="checkbox.idPrefix + randomId" [formControlName]="reason" />
            {{ t(checkbox.text) }}
          </label>
        }
      </fieldset>
    </care-profile-step>
  `,
  styles: `
    :host {
      display: block;
    }
  `,
})
export class CancelFeedbackSurveyComponent {
  readonly cancelStep = input.required<string>();
  /** Of the card, for the analytics. */
  readonly location = input.required<string>();
  /** The key of the opening text. */
  readonly cancelFeedbackDescriptionTextQuery = input.required<string>();
  readonly feedbackClosed = output<void>();

  private readonly feedbackService = inject(FeedbackService);

  protected readonly t = injectTexts('PROFILE.CANCEL_FEEDBACK_COMMON');
  protected readonly checkboxes = CHECKBOXES;
  /**
   * Drawn once per instance, so the boxes keep their places while the customer ticks them. It
   * needs `feedbackService` to be initialized above.
   */
  protected readonly reasonsRandomlyOrdered = this.feedbackService.getReasonsInRandomOrder();
  protected readonly reasons = inject(NonNullableFormBuilder).group({
    lost: false,
    complicated: false,
    later: false,
    others: false,
  });
  /**
   * At most five letters. They complete each checkbox id, so that the labels of two surveys on one
   * page are unlikely to share a target.
   */
  protected readonly randomId = Math.random()
    .toString(36)
    .replace(/[^a-z]/g, '')
    .slice(0, 5);

  /**
   * Asks for no minimum: with nothing ticked, the event says
   * `lost:n,complicated:n,later:n,others:n` and the step.
   */
  protected submitFeedback(): void {
    this.submitAndClose({ feedbackAborted: false });
  }

  protected closeFeedback(): void {
    this.submitAndClose({ feedbackAborted: true });
  }

  /**
   * `action: 'button'` counts only for an answer; for a closed survey the service puts
   * `close-survey` in its place and leaves the ticks out.
   */
  private submitAndClose({ feedbackAborted }: { feedbackAborted: boolean }): void {
    this.feedbackService.submitCancelFeedback({
      ...this.reasons.getRawValue(),
      step: this.cancelStep(),
      action: 'button',
      location: this.location(),
      productCategory: 'my-data',
      feedbackAborted,
    });
    this.feedbackClosed.emit();
  }
}
