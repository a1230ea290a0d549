/*
 * Builds the links for one mobile line and hands them to the shared related-topics card. The list
 * is a computed signal, so it follows both a change of line and a change in the TV eligibility
 * answer.
 */
import { Component, computed, inject, input } from '@angular/core';
import { DashboardUrlFactoryService, ItemModel, sideAnswer } from '@care-core';
import { RelatedTopicsComponent, topicsOf } from '@care-ui';
import { WirelessContractService } from '../contract/wireless-contract.service';
import { OptionsAccordion } from '../options/options-accordion';

const topic = topicsOf('SUBSCRIPTION.RELATED_TOPICS', 'subscription');

@Component({
  selector: 'care-subscription-related-topics',
  imports: [RelatedTopicsComponent],
  template: `<care-related-topics [linkList]="relatedTopicLinks()" cardLocation="SUBPAGE" />`,
})
export class SubscriptionRelatedTopicsComponent {
  readonly mobileProduct = input.required<ItemModel>();

  private readonly urls = inject(DashboardUrlFactoryService);
  private readonly wirelessContractService = inject(WirelessContractService);
  private readonly isTvFluxEligible = sideAnswer(
    () => this.mobileProduct().bundleIntegrationId,
    (id) => this.wirelessContractService.getIsTvFluxEligible(id),
  );

  /**
   * Spreading an empty array adds nothing, so the list holds one topic while isTvFluxEligible() is
   * falsy and two, with the TV topic last, once it is truthy.
   */
  protected readonly relatedTopicLinks = computed(() => [
    topic(
      'MANAGE_ADDITIONAL_PACKAGES',
      'manage-additional-packages',
      this.optionsUrl(OptionsAccordion.ADDITIONAL_OPTIONS),
    ),
    ...(this.isTvFluxEligible()
      ? [topic('MANAGE_TV_FLUX_MOBILE', 'manage-tv-flux', this.optionsUrl(OptionsAccordion.OTHER_OPTIONS))]
      : []),
  ]);

  /**
   * The accordion's enum value becomes the last segment of the path, so changing that value
   * changes these addresses.
   */
  private optionsUrl(accordion: OptionsAccordion): string {
    return `${this.urls.getOptionsMobileSubpageUrl(this.mobileProduct().bundleIntegrationId)}/${accordion}`;
  }
}
