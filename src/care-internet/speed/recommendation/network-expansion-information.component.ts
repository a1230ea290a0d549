/*
 * Serves two recommendations with one component: a planned expansion shows the description that
 * came with the expansion data, the other case shows fixed texts. The recommendation input alone
 * decides between them, and subtitle, description and tracking names all follow from it.
 */
import { Component, computed, input } from '@angular/core';
import { injectLanguage } from '@care-core';
import { Expansions } from '../../line/line-capability.service';
import { injectTexts } from '../../texts/texts';
import { SpeedPictureComponent } from '../speed-picture.component';
import { InternetSpeedRecommendationComponent } from './internet-speed-recommendation.component';
import { InternetSpeedRecommendation } from './recommendation-choice';

/** The planned expansion of the network, or the offer to be told of one. */
@Component({
  selector: 'care-network-expansion-information',
  imports: [InternetSpeedRecommendationComponent, SpeedPictureComponent],
  template: `
    <care-internet-speed-recommendation
      [trackingLocation]="'tile-' + trackingLabel()"
      [trackingLabel]="trackingLabel()"
      [subtitle]="t(isPlanned() ? 'NETWORK_EXPANSION.SUBTITLE' : 'CHECKER_NETWORK_EXPANSION_FORM.SUBTITLE')"
    >
      <p>{{ isPlanned() ? expansionInformation()?.description : t('CHECKER_NETWORK_EXPANSION_FORM.DESCRIPTION') }}</p>
      <care-speed-picture file="Network_Expansion.png" alt="Network Expansion" />
    </care-internet-speed-recommendation>
  `,
})
export class NetworkExpansionInformationComponent {
  readonly expansions = input<Expansions>();
  readonly recommendation = input.required<InternetSpeedRecommendation>();

  /**
   * The second call reads the language once, at creation, so the field holds a plain value that
   * can index the expansions.
   */
  private readonly language = injectLanguage()();

  protected readonly t = injectTexts('INTERNET_SPEED_SUBPAGE.RECOMMENDATION');
  /**
   * Whatever isn't NETWORK_EXPANSION is treated as the offer to be informed.
   */
  protected readonly isPlanned = computed(
    () => this.recommendation() === InternetSpeedRecommendation.NETWORK_EXPANSION,
  );
  /**
   * The template puts "tile-" in front for the location, which gives "tile-expansion-planned", the
   * same location as in RECOMMENDATION_CARDS.
   */
  protected readonly trackingLabel = computed(() => (this.isPlanned() ? 'expansion-planned' : 'expansion-information'));
  /**
   * Undefined without expansions or without an entry for the language; the paragraph is then
   * empty.
   */
  protected readonly expansionInformation = computed(() => this.expansions()?.[this.language]);
}
