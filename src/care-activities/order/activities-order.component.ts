/*
 * Hands one order to the step components and works out what they cannot know alone: which step
 * starts open, and whether the questions about missing details and about a number's transfer still
 * stand. These values are computed from activityDetailModel, so a new model is enough to renew
 * them. The styles are not encapsulated: they reach the step components and the rest of the page,
 * so a broad selector would have effects elsewhere.
 */
import { Component, computed, input, ViewEncapsulation } from '@angular/core';
import { ActivityStatus, checkNullProperty } from '@care-core';
import { ActivitiesActionsMobileComponent } from './actions/activities-actions-mobile.component';
import { ActivitiesActionsComponent } from './actions/activities-actions.component';
import { ActivitiesSubgroupOrderComponent } from './confirmation/activities-subgroup-order.component';
import { ActivitiesSubgroupDeliveryComponent } from './delivery/activities-subgroup-delivery.component';
import { getLastActivityStep } from './expanded-status';
import { OrderDetailModel } from './order-detail.model';
import { ActivitiesGenericStepComponent } from './steps/activities-generic-step.component';
import { ActivitiesSubgroupLaunchComponent } from './steps/activities-subgroup-launch.component';
import { ActivitiesSubgroupMissingComponent } from './steps/activities-subgroup-missing.component';
import { ActivitiesSubgroupTechSupportAppointmentComponent } from './steps/activities-subgroup-tech-support-appointment.component';

/** The steps of an order, the latest on top and open, and below them the ways to help. */
@Component({
  selector: 'care-activities-order',
  imports: [
    ActivitiesActionsComponent,
    ActivitiesActionsMobileComponent,
    ActivitiesGenericStepComponent,
    ActivitiesSubgroupDeliveryComponent,
    ActivitiesSubgroupLaunchComponent,
    ActivitiesSubgroupMissingComponent,
    ActivitiesSubgroupOrderComponent,
    ActivitiesSubgroupTechSupportAppointmentComponent,
  ],
  templateUrl: './activities-order.component.html',
  styleUrl: './activities-order.component.scss',
  encapsulation: ViewEncapsulation.None,
})
export class ActivitiesOrderComponent {
  readonly integrationId = input.required<string>();
  readonly activityDetailModel = input.required<OrderDetailModel>();
  /** Of the list that the order stands in. */
  readonly status = input.required<ActivityStatus>();
  /** Whether the power of attorney for a number may still be asked for. */
  readonly portInSignature = input(false);

  /**
   * Names the step to open. An order with filled port-in and revisable info, for example, gives
   * portinInfo: true and no other flag.
   */
  protected readonly activitiesExpandedStatus = computed(() => getLastActivityStep(this.activityDetailModel()));
  /**
   * The template gets undefined both for info that was never sent and for info that is withdrawn,
   * so one check for presence is enough there.
   */
  protected readonly revisableInfo = computed(() => unlessWithdrawn(this.activityDetailModel().revisableInfo));
  protected readonly portinInfo = computed(() => unlessWithdrawn(this.activityDetailModel().portinInfo));
}

/**
 * A null link, such as reviseOrderProcessUrl: null, withdraws the info, while a missing one does
 * not. The first test keeps undefined away from checkNullProperty. What stands is returned as the
 * same object, not a copy, so the computed values above do not change without need.
 */
const unlessWithdrawn = <Info extends object>(info?: Info) => (info && !checkNullProperty(info) ? info : undefined);
