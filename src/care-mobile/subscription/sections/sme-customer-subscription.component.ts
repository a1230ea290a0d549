import { Component, inject, input } from '@angular/core';
import { injectVcn, ItemModel, sideAnswer } from '@care-core';
import { IsPermittedDirective } from '@front-end-library';
import { PromotionService } from '../benefits/promotion.service';
import { SUBSCRIPTION_CARDS } from './subscription-cards';

/** Not everybody in a business may get a new phone, or cancel. */
@Component({
  selector: 'care-sme-customer-subscription',
  imports: [IsPermittedDirective, SUBSCRIPTION_CARDS],
  templateUrl: './sme-customer-subscription.component.html',
  host: { class: 'card-grid' },
})
export class SmeCustomerSubscriptionComponent {
  readonly mobileProducts = input.required<ItemModel>();

  private readonly promotionService = inject(PromotionService);

  protected readonly vcn = injectVcn();
  protected readonly promotionsAndBenefits = sideAnswer(
    this.mobileProducts,
    (line) => this.promotionService.getPromotionsAndBenefits(line),
    { subject: ({ id }) => id },
  );
}
