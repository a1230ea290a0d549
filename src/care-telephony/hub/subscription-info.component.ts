/*
 * Names the product of a line and lets the customer change it. The address is not loaded with the
 * card: the click asks `injectModifyProductUrl` for it and hands the pending answer to the late
 * link, which opens it.
 */
import { Component, input } from '@angular/core';
import { BundleModel, injectLateLink } from '@care-core';
import { CARD_KIT, injectIsTileView } from '@care-ui';
import { injectTracker } from '@front-end-library';
import { injectTexts } from '../texts/texts';
import { VoipItem } from '../voip-item';
import { injectModifyProductUrl } from './modify-product-url';

@Component({
  selector: 'care-telephony-subscription-info',
  imports: [CARD_KIT],
  template: `
    <qox-card [asTile]="isTileView()">
      <qox-card-title card-title [asTile]="isTileView()" [title]="t('TITLE')" cardLocation="HUB" />
      <p card-content class="card-name" aria-hidden="true" [class.one-line]="isTileView()">
        {{ telephonyItem().name }}
      </p>
      <a card-link [careHubLink]="onClick">{{ t('LINK.EDIT_PRODUCT') }}</a>
    </qox-card>
  `,
})
export class SubscriptionInfoComponent {
  readonly bundle = input.required<BundleModel>();
  readonly telephonyItem = input.required<VoipItem>();

  private readonly modifyProductUrl = injectModifyProductUrl();
  private readonly open = injectLateLink();
  private readonly tracker = injectTracker('tile-hub-subscription', 'telephony-hub');

  protected readonly t = injectTexts('TELEPHONY_HUB.SUBSCRIPTION_INFO');
  protected readonly isTileView = injectIsTileView();

  /**
   * An arrow function, since the template hands it over as a value and `this` must still be the
   * component. The event belongs to the tile, so the other view sends none; it goes out before the
   * address is known, even if that then fails.
   */
  protected readonly onClick = () => {
    if (this.isTileView()) this.tracker.track('link', 'modify-product');
    this.open(this.modifyProductUrl(this.bundle(), this.telephonyItem()));
  };
}
