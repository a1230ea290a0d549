import { afterRenderEffect, Component, ElementRef, input, viewChild } from '@angular/core';
import { MenuFlyout, VynIcon } from '@design-system';
import { injectTracker, TrackerDirective, TrackingDirective } from '@front-end-library';
import { ReplaySubject } from 'rxjs';
import { uniqueId } from '../../detail/unique-id';
import { injectTexts } from '../../texts/texts';
import { ActivityActions } from '../order-detail.model';
import { ActivitiesActionsCallbackComponent } from './activities-actions-callback.component';

/** On narrow screens: the question about an order and the survey, behind a menu. */
@Component({
  selector: 'care-activities-actions-mobile',
  imports: [ActivitiesActionsCallbackComponent, TrackerDirective, TrackingDirective, VynIcon],
  templateUrl: './activities-actions-mobile.component.html',
  styles: `
    ul {
      padding: var(--space-1) var(--space-4);
    }

    .context__secondary {
      right: var(--space-2);
      max-width: calc(100% - 2 * var(--space-2));
    }
  `,
})
export class ActivitiesActionsMobileComponent {
  readonly integrationId = input.required<string>();
  readonly activityActions = input.required<ActivityActions>();

  private readonly trigger = viewChild.required<ElementRef<HTMLElement>>('ActivityHelpTrigger');

  protected readonly t = injectTexts('ACTIVITIES.DETAIL');
  protected readonly tracker = injectTracker('activities', 'activities-actions');
  /** A question can come before the code that answers it. */
  protected readonly eventSubject = new ReplaySubject<void>(1);
  protected readonly flyoutId = uniqueId('context');

  private flyout?: MenuFlyout;

  constructor() {
    afterRenderEffect((onCleanup) => {
      const flyout = (this.flyout = new MenuFlyout(this.trigger().nativeElement));
      onCleanup(() => flyout.destroy());
    });
  }

  /** The menu is gone when its question is answered: the customer comes back to the button that opened it. */
  protected ask(): void {
    this.flyout?.close();
    this.trigger().nativeElement.focus();
    this.eventSubject.next();
  }
}
