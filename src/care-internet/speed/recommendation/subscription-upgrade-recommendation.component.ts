import { Component, input } from '@angular/core';
import { Speed } from '../../line/speed';
import { injectSpokenSpeed } from '../../line/spoken-speed';
import { injectTexts } from '../../texts/texts';
import { SpeedPictureComponent } from '../speed-picture.component';
import { InternetSpeedRecommendationComponent } from './internet-speed-recommendation.component';

@Component({
  selector: 'care-subscription-upgrade-recommendation',
  imports: [InternetSpeedRecommendationComponent, SpeedPictureComponent],
  template: `
    <care-internet-speed-recommendation
      trackingLocation="tile-faster-internet"
      trackingLabel="faster-internet"
      [subtitle]="t('SUBTITLE')"
    >
      <p>{{ t('DESCRIPTION_1') }}</p>
      <p>
        <span aria-hidden="true">{{ t('DESCRIPTION_2', { speed: maxDownSpeed().toString() }) }}</span>
        <span class="sr-only">{{ t('DESCRIPTION_2', { speed: spoken(maxDownSpeed()) }) }}</span>
      </p>
      <care-speed-picture file="Subscription_Upgrade.png" alt="Subscription Upgrade" />
    </care-internet-speed-recommendation>
  `,
})
export class SubscriptionUpgradeRecommendationComponent {
  readonly maxDownSpeed = input.required<Speed>();

  protected readonly t = injectTexts('INTERNET_SPEED_SUBPAGE.RECOMMENDATION.SUBSCRIPTION_UPGRADE');
  protected readonly spoken = injectSpokenSpeed();
}
