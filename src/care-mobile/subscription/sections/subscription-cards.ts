import { PromotionComponent } from '../benefits/promotion.component';
import { QuadraPackageComponent } from '../benefits/quadra-package.component';
import { CancellationComponent } from '../contract/cancellation.component';
import { CurrentSubscriptionComponent } from '../contract/current-subscription.component';
import { SubscriptionDetailComponent } from '../contract/subscription-detail.component';
import { TemporaryDisconnectionComponent } from '../contract/temporary-disconnection.component';
import { RetentionComponent } from '../new-phone/retention.component';

/** The cards that both kinds of customers can have. */
export const SUBSCRIPTION_CARDS = [
  CancellationComponent,
  CurrentSubscriptionComponent,
  PromotionComponent,
  QuadraPackageComponent,
  RetentionComponent,
  SubscriptionDetailComponent,
  TemporaryDisconnectionComponent,
] as const;
