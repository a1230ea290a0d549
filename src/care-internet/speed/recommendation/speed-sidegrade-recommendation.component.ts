import { Component, input } from '@angular/core';
import { AccessTechnology } from '../../line/access-technology';
import { injectTexts } from '../../texts/texts';
import { SpeedPictureComponent } from '../speed-picture.component';
import { InternetSpeedRecommendationComponent } from './internet-speed-recommendation.component';
import { isSharedFiber, isStandaloneFiber } from './recommendation-choice';

@Component({
  selector: 'care-speed-sidegrade-recommendation',
  imports: [InternetSpeedRecommendationComponent, SpeedPictureComponent],
  template: `
    <care-internet-speed-recommendation
      trackingLocation="tile-latest-technology"
      trackingLabel="latest-technology"
      [subtitle]="t('SIDEGRADE.SUBTITLE')"
    >
      <p>{{ t(getSidegradeHintKey()) }}</p>
      <care-speed-picture file="Sidegrade.png" alt="Technology Upgrade" />
    </care-internet-speed-recommendation>
  `,
})
export class SpeedSidegradeRecommendationComponent {
  readonly currentTechnology = input.required<AccessTechnology>();
  readonly targetTechnology = input.required<AccessTechnology>();

  protected readonly t = injectTexts('INTERNET_SPEED_SUBPAGE.RECOMMENDATION');

  protected getSidegradeHintKey() {
    const isNewFiberStandard = isStandaloneFiber(this.currentTechnology()) && isSharedFiber(this.targetTechnology());
    return isNewFiberStandard ? 'SIDEGRADE_XGSPON.DESCRIPTION' : 'SIDEGRADE.DESCRIPTION';
  }
}
