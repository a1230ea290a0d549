/*
 * Shows a fixed message that points to technical support. It has no inputs, and its texts come
 * from the SPEED_PROBLEM group, which RECOMMENDATION_CARDS also names for the buttons of
 * POOR_SPEED and WRONG_TECHNOLOGY.
 */
import { Component } from '@angular/core';
import { injectTexts } from '../../texts/texts';
import { SpeedPictureComponent } from '../speed-picture.component';
import { InternetSpeedRecommendationComponent } from './internet-speed-recommendation.component';

@Component({
  selector: 'care-speed-problem-recommendation',
  imports: [InternetSpeedRecommendationComponent, SpeedPictureComponent],
  template: `
    <care-internet-speed-recommendation
      trackingLocation="tile-optimization"
      trackingLabel="optimization"
      [subtitle]="t('SUBTITLE')"
    >
      <p>{{ t('DESCRIPTION') }}</p>
      <care-speed-picture file="Speed_Problem.png" alt="Technical Support" />
    </care-internet-speed-recommendation>
  `,
})
export class SpeedProblemRecommendationComponent {
  protected readonly t = injectTexts('INTERNET_SPEED_SUBPAGE.RECOMMENDATION.SPEED_PROBLEM');
}
