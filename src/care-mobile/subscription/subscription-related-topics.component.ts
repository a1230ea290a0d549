import { Component, computed, inject, input } from '@angular/core';
import { DashboardUrlFactoryService, ItemModel, LinkModel, sideAnswer } from '@care-core';
import { RelatedTopicsComponent } from '@care-ui';
import { AriaCardLocation } from '@front-end-library';
import { WirelessContractService } from '../contract/wireless-contract.service';
import { OptionsAccordion } from '../options/options-accordion';

@Component({
  selector: 'care-subscription-related-topics',
  imports: [RelatedTopicsComponent],
  template: `<care-related-topics [linkList]="relatedTopicLinks()" [cardLocation]="AriaCardLocation.SUBPAGE" />`,
})
export class SubscriptionRelatedTopicsComponent {
  readonly mobileProduct = input.required<ItemModel>();

  private readonly urls = inject(DashboardUrlFactoryService);
  private readonly wirelessContractService = inject(WirelessContractService);
  private readonly isTvFluxEligible = sideAnswer(this.mobileProduct, ({ bundleIntegrationId }) =>
    this.wirelessContractService.getIsTvFluxEligible(bundleIntegrationId),
  );

  protected readonly AriaCardLocation = AriaCardLocation;
  protected readonly relatedTopicLinks = computed(() => [
    this.topic('MANAGE_ADDITIONAL_PACKAGES', 'manage-additional-packages', OptionsAccordion.ADDITIONAL_OPTIONS),
    ...(this.isTvFluxEligible()
      ? [this.topic('MANAGE_TV_FLUX_MOBILE', 'manage-tv-flux', OptionsAccordion.OTHER_OPTIONS)]
      : []),
  ]);

  private topic(name: string, trackingLabel: string, accordion: OptionsAccordion): LinkModel {
    return {
      labelKey: `SUBSCRIPTION.RELATED_TOPICS.${name}`,
      trackingLocation: 'tile-related-topics',
      trackingProductCategory: 'subscription',
      trackingLabel,
      url: `${this.urls.getOptionsMobileSubpageUrl(this.mobileProduct().bundleIntegrationId)}/${accordion}`,
    };
  }
}
