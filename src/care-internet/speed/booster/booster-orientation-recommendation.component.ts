/*
 * Lists the directions for the booster, each with the speed to expect there. The account number
 * drives the request, `orientationInfos` holds its answer, and `lines` makes readable text of it.
 * The template tells four cases apart: no answer yet, several directions, one direction, or none.
 */
import { Component, computed, inject, input } from '@angular/core';
import { sideAnswer } from '@care-core';
import { VynIcon, VynLoadingSpinner } from '@design-system';
import { InternetDeviceService } from '../../device/internet-device.service';
import { OrientationType } from '../../device/toolkit';
import { SpeedUnit } from '../../line/speed';
import { injectTexts } from '../../texts/texts';
import { SpeedPictureComponent } from '../speed-picture.component';

/**
 * The names that have a text under `DIRECTION.`; `UNKNOWN` is left out because it isn't a
 * direction to recommend.
 */
type Direction = Exclude<keyof typeof OrientationType, 'UNKNOWN'>;

/** The directions in which the booster receives best. */
@Component({
  selector: 'care-booster-orientation-recommendation',
  imports: [SpeedPictureComponent, VynIcon, VynLoadingSpinner],
  template: `
    <h3>{{ t('TITLE') }}</h3>
    <care-speed-picture file="Toolkit_Recommendation.png" alt="Internet Booster" />
    <p>{{ t('DESCRIPTION') }}:</p>
    @let entries = lines();
    @if (!entries) {
      <vyn-loading-spinner />
    } @else if (entries.length > 1) {
      <ol class="bullet-list">
        @for (entry of entries; track $index) {
          <li>{{ entry }}</li>
        }
      </ol>
    } @else if (entries.length) {
      <ul class="bullet-list">
        <li>{{ entries[0] }}</li>
      </ul>
    } @else {
      <div class="info-box info-box--inset">
        <vyn-icon iconName="icon-information-circle" size="3" />
        <p>{{ t('NOT_AVAILABLE') }}</p>
      </div>
    }
  `,
  styles: `
    h3 {
      font: var(--type-strong);
    }

    ol {
      list-style: decimal;
    }
  `,
  host: { class: 'stack' },
})
export class BoosterOrientationRecommendationComponent {
  readonly accountNumber = input.required<string>();

  private readonly devices = inject(InternetDeviceService);
  /**
   * A failure gives an empty list and not undefined, which would leave the spinner turning. The
   * template then says that no recommendation is available.
   */
  private readonly orientationInfos = sideAnswer(
    this.accountNumber,
    (accountNumber) => this.devices.getToolkitOrientationInfo(accountNumber),
    { ifFailed: () => [] },
  );

  protected readonly t = injectTexts('INTERNET_SPEED_SUBPAGE.INTERNET_BOOSTER_INFORMATION.ORIENTATION_RECOMMENDATION');
  /**
   * Stays undefined until there is an answer, which the template takes as loading. The order of
   * the service is kept, and it matters, because several entries are shown as a numbered list.
   */
  protected readonly lines = computed(() =>
    this.orientationInfos()?.map(({ direction, speed }) => {
      // The lookup gives the name that completes the text key. North-east with a speed of 150 ends
      // up as 'North-East (maximum 150 Mbit/s)'.
      const name = this.t(`DIRECTION.${OrientationType[direction] as Direction}`);
      return `${name} (${this.t('MAXIMUM')} ${speed} ${SpeedUnit.MBITS})`;
    }),
  );
}
