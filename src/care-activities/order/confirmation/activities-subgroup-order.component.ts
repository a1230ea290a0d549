/*
 * Shows the confirmation step of an order from the model that getOrderConfirmation builds. The
 * data only comes in; the open or closed state goes both ways between this component and its
 * parent.
 */
import { Component, input, model } from '@angular/core';
import { CommonBoxComponent } from '../../detail/common-box.component';
import { InfoMessagesComponent } from '../../detail/info-messages.component';
import { LabelValueListComponent } from '../../detail/label-value-list.component';
import { LabelValueComponent } from '../../detail/label-value.component';
import { ActivitiesBoxComponent } from '../../document/activities-box.component';
import { OrderConfirmation } from '../order-detail.model';
import { OrderStepComponent } from '../order-step.component';
import { OrderCostsComponent } from './order-costs.component';

/** What was ordered, what it costs and which documents were sent for it. */
@Component({
  selector: 'care-activities-subgroup-order',
  imports: [
    ActivitiesBoxComponent,
    CommonBoxComponent,
    InfoMessagesComponent,
    LabelValueComponent,
    LabelValueListComponent,
    OrderCostsComponent,
    OrderStepComponent,
  ],
  templateUrl: './activities-subgroup-order.component.html',
  styles: `
    .costs {
      display: grid;
      gap: var(--space-5) var(--space-8);
      margin-block: var(--space-2);

      @media (width >= 1024px) {
        grid-template-columns: repeat(2, minmax(0, 1fr));
      }
    }
  `,
})
export class ActivitiesSubgroupOrderComponent {
  readonly orderDetail = input.required<OrderConfirmation>();
  /**
   * Being a model, it can be bound in both directions; without a binding the step starts closed.
   */
  readonly expanded = model(false);

  /** Whether the amount begins with whole francs. */
  protected checkIfaNumber(value?: string): boolean {
    // parseInt reads digits up to the first other character, and both 0 and NaN turn into false:
    // '49.90' gives 49 and so true, '0.95' gives 0 and so false, and a word or a missing value
    // gives NaN and so false.
    return !!Number.parseInt(value ?? '', 10);
  }
}
