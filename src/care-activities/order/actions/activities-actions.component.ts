/*
 * Shows a survey link and a question button, each only if its address is given, and tracks clicks
 * on them. The button does not answer anything itself: it emits into eventSubject, which goes as a
 * whole to the callback component in the deferred block. As feedbackLink governs both the button
 * and that block, the answering code is not loaded without it. The callback component stands
 * outside the bar, so hiding the bar does not hide its dialog.
 */
import { Component, input } from '@angular/core';
import { injectTracker, TrackerDirective, TrackingDirective } from '@front-end-library';
import { ReplaySubject } from 'rxjs';
import { injectTexts } from '../../texts/texts';
import { ActivityActions } from '../order-detail.model';
import { ActivitiesActionsCallbackComponent } from './activities-actions-callback.component';

/** On wide screens: the survey and the question about an order, side by side. */
@Component({
  selector: 'care-activities-actions',
  imports: [ActivitiesActionsCallbackComponent, TrackerDirective, TrackingDirective],
  template: `
    @let actions = activityActions();
    <div class="action-bar hidden-md-down" [qoxTracker]="tracker">
      @if (actions.surveyLink) {
        <a
          class="text-link"
          target="_blank"
          rel="noopener noreferrer"
          qoxTracking
          trackingLabel="survey_link"
          [href]="actions.surveyLink"
        >
          {{ t('SURVEY') }}
        </a>
      }
      <span class="text-quiet" aria-hidden="true">|</span>
      @if (actions.feedbackLink) {
        <button
          type="button"
          class="text-link"
          qoxTracking
          trackingAction="link"
          trackingLabel="feedback_button"
          (click)="eventSubject.next()"
        >
          {{ t('QUESTIONS_ABOUT_ORDER') }}
        </button>
      }
    </div>
    @if (actions.feedbackLink) {
      @defer (on immediate) {
        <care-activities-actions-callback
          [integrationId]="integrationId()"
          [activityActions]="actions"
          [clickEvent]="eventSubject"
        />
      }
    }
  `,
})
export class ActivitiesActionsComponent {
  readonly integrationId = input.required<string>();
  readonly activityActions = input.required<ActivityActions>();

  protected readonly t = injectTexts('ACTIVITIES.DETAIL');
  /**
   * Uses the same two names as the callback component, so feedback_button from here and
   * feedback_link from there are reported under one heading.
   */
  protected readonly tracker = injectTracker('activities', 'activities-actions');
  /** A question can come before the code that answers it. */
  protected readonly eventSubject = new ReplaySubject<void>(1);
}
