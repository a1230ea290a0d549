/*
 * Puts together the links beside a line's usage: bills, options, data packages and country groups.
 * Their addresses come from different sources, namely two URL factories, a deep link and the
 * translated texts. The list is computed from the line and the session context and stays empty
 * until both are there.
 */
import { Component, computed, inject, input } from '@angular/core';
import {
  DashboardUrlFactoryService,
  injectSessionContext,
  ItemModel,
  OutgoingDeepLinkUseCase,
  RiloUrlFactoryService,
} from '@care-core';
import { RelatedTopicsComponent, topicsOf } from '@care-ui';
import { helmdeckPage } from '../lines/helmdeck-link';
import { OptionsAccordion } from '../options/options-accordion';
import { injectTexts } from '../texts/texts';

const topic = topicsOf('USAGES.RELATED_TOPICS', 'current-usage');

@Component({
  selector: 'care-current-usage-related-topics',
  imports: [RelatedTopicsComponent],
  template: `<care-related-topics [linkList]="relatedTopicLinks()" cardLocation="SUBPAGE" />`,
})
export class CurrentUsageRelatedTopicsComponent {
  /**
   * Optional, so the component can be created before the line is known.
   */
  readonly mobileProduct = input<ItemModel>();

  private readonly dashboardUrls = inject(DashboardUrlFactoryService);
  private readonly riloUrls = inject(RiloUrlFactoryService);
  private readonly t = injectTexts('USAGES.RELATED_TOPICS');
  private readonly context = injectSessionContext();
  /**
   * The line's name is read through a function, because the input has no value yet while fields
   * are being initialised.
   */
  private readonly buyData = helmdeckPage(
    OutgoingDeepLinkUseCase.HELMDECK_ADDITIONAL_PACKAGES,
    () => this.mobileProduct()?.name,
  );

  protected readonly relatedTopicLinks = computed(() => {
    // Both signals are read before the early return, so the list depends on both from its first
    // run and is rebuilt when either arrives.
    const [line, context] = [this.mobileProduct(), this.context()];
    if (!line || !context) return [];

    const optionsUrl = this.dashboardUrls.getOptionsMobileSubpageUrl(line.bundleIntegrationId);
    return [
      topic('CURRENT_BILLS', 'current-bills', this.riloUrls.createCurrentConnectionsUrl(line.billingProfile, context)),
      topic(
        'MANAGE_ADDITIONAL_PACKAGES',
        'manage-additional-packages',
        `${optionsUrl}/${OptionsAccordion.ADDITIONAL_OPTIONS}`,
      ),
      topic('DATA_PACKAGE', 'buy-datapackages', this.buyData),
      topic('INFOS_COUNTRYGROUPS', 'infos-countrygroups', this.t('COUNTRYGROUPS_URL')),
    ];
  });
}
