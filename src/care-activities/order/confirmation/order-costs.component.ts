import { NgTemplateOutlet } from '@angular/common';
import { Component, CUSTOM_ELEMENTS_SCHEMA, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { injectTexts } from '../../texts/texts';
import { OrderSummaryGroup } from '../order-detail.model';

/** The one-off or the monthly costs of an order: the total and what it is made of. */
@Component({
  selector: 'care-order-costs',
  imports: [NgTemplateOutlet, TranslatePipe],
  templateUrl: './order-costs.component.html',
  styleUrl: './order-costs.component.scss',
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
})
export class OrderCostsComponent {
  readonly group = input.required<OrderSummaryGroup>();
  readonly discount = input<string | null>();

  protected readonly t = injectTexts('ACTIVITIES');
}
