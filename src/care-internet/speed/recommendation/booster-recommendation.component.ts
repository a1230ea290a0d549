/*
 * Tells the customer about the booster and, where it is known, the highest speed the line would
 * reach with it. The speed arrives as part of the booster input, is parsed into a Speed, and goes
 * into the second paragraph in a written and a spoken form.
 */
import { Component, computed, input } from '@angular/core';
import { WirelineInternetDetails } from '@care-core';
import { Speed } from '../../line/speed';
import { injectSpokenSpeed } from '../../line/spoken-speed';
import { injectTexts } from '../../texts/texts';
import { SpeedPictureComponent } from '../speed-picture.component';
import { InternetSpeedRecommendationComponent } from './internet-speed-recommendation.component';

/**
 * The written speed is hidden from screen readers and the spoken one from the eye, so both spans
 * must be kept in step.
 */
@Component({
  selector: 'care-booster-recommendation',
  imports: [InternetSpeedRecommendationComponent, SpeedPictureComponent],
  template: `
    <care-internet-speed-recommendation
      trackingLocation="tile-increase-speed"
      trackingLabel="increase-speed"
      [subtitle]="t('SUBTITLE')"
    >
      <p>{{ t('DESCRIPTION_1') }}</p>
      <care-speed-picture file="Toolkit_Recommendation.png" alt="Internet Booster" />
      @let speed = maxSpeedWithBooster();
      @if (speed.speedInMbit) {
        <p>
          <span aria-hidden="true">{{ t('DESCRIPTION_2', { speed: speed.toString() }) }}</span>
          <span class="sr-only">{{ t('DESCRIPTION_2', { speed: spoken(speed) }) }}</span>
        </p>
      }
    </care-internet-speed-recommendation>
  `,
})
export class BoosterRecommendationComponent {
  readonly internetBooster = input<WirelineInternetDetails['internetBooster']>();

  protected readonly t = injectTexts('INTERNET_SPEED_SUBPAGE.RECOMMENDATION.INTERNET_BOOSTER');
  protected readonly spoken = injectSpokenSpeed();
  /**
   * A missing booster or maximum falls back to 0, and the template leaves the second paragraph out
   * when speedInMbit is 0.
   */
  protected readonly maxSpeedWithBooster = computed(() =>
    Speed.parse(this.internetBooster()?.maxSpeedWithBooster ?? 0),
  );
}
