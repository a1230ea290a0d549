import { Component, inject, input } from '@angular/core';
import { ItemModel, sideAnswer } from '@care-core';
import { CardSpotLightDirective, TrackingDirective } from '@front-end-library';
import { PromotionService } from '../benefits/promotion.service';
import { SubscriptionRelatedTopicsComponent } from '../subscription-related-topics.component';
import { SUBSCRIPTION_CARDS } from './subscription-cards';

@Component({
  selector: 'care-residential-customer-subscription',
  imports: [CardSpotLightDirective, SUBSCRIPTION_CARDS, SubscriptionRelatedTopicsComponent, TrackingDirective],
  templateUrl: './residential-customer-subscription.component.html',
  host: { class: 'card-grid' },
})
export class ResidentialCustomerSubscriptionComponent {
  readonly mobileProducts = input.required<ItemModel>();

  private readonly promotionService = inject(PromotionService);

  protected readonly promotionsAndBenefits = sideAnswer(
    this.mobileProducts,
    (line) => this.promotionService.getPromotionsAndBenefits(line),
    { subject: ({ id }) => id },
  );
}
