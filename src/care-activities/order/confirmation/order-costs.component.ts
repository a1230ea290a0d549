import { NgTemplateOutlet } from '@angular/common';
import { Component, input } from '@angular/core';
import { VynIcon } from '@design-system';
import { TranslatePipe } from '@ngx-translate/core';
import { injectTexts } from '../../texts/texts';
import { OrderSummaryGroup } from '../order-detail.model';

/** The one-off or the monthly costs of an order: the total and what it is made of. */
@Component({
  selector: 'care-order-costs',
  imports: [NgTemplateOutlet, TranslatePipe, VynIcon],
  templateUrl: './order-costs.component.html',
  styleUrl: './order-costs.component.scss',
})
export class OrderCostsComponent {
  readonly group = input.required<OrderSummaryGroup>();
  readonly discount = input<string | null>();

  protected readonly t = injectTexts('ACTIVITIES');
}
