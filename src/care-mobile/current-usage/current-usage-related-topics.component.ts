/*
 * Builds the list of links next to the current usage of a line. Three sources feed it: the line
 * from the parent, the session context from the user store and a purchase link that is fetched for
 * the phone number. The list is recomputed when one of them changes and stays empty until all
 * three are there.
 */
import { Component, computed, inject, input } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import {
  DashboardUrlFactoryService,
  HelmdeckUrlFactoryService,
  ItemModel,
  LinkModel,
  OutgoingDeepLinkUseCase,
  RiloUrlFactoryService,
  sideAnswer,
  UserStoreService,
} from '@care-core';
import { RelatedTopicsComponent } from '@care-ui';
import { AriaCardLocation } from '@front-end-library';
import { catchError, EMPTY, Observable, of } from 'rxjs';
import { injectHelmdeckLink } from '../lines/helmdeck-link';
import { OptionsAccordion } from '../options/options-accordion';
import { injectTexts } from '../texts/texts';

@Component({
  selector: 'care-current-usage-related-topics',
  imports: [RelatedTopicsComponent],
  template: `<care-related-topics [linkList]="relatedTopicLinks()" [cardLocation]="AriaCardLocation.SUBPAGE" />`,
})
export class CurrentUsageRelatedTopicsComponent {
  /**
   * Optional, as the page may show this card before the line is known.
   */
  readonly mobileProduct = input<ItemModel>();

  private readonly dashboardUrls = inject(DashboardUrlFactoryService);
  private readonly helmdeckUrls = inject(HelmdeckUrlFactoryService);
  private readonly riloUrls = inject(RiloUrlFactoryService);
  private readonly purchaseLinkOf = injectHelmdeckLink(OutgoingDeepLinkUseCase.HELMDECK_ADDITIONAL_PACKAGES);
  private readonly t = injectTexts('USAGES.RELATED_TOPICS');
  /**
   * Undefined until the store first emits, which keeps the list empty.
   */
  private readonly context = toSignal(inject(UserStoreService).selectLegacySessionContext());
  /**
   * Asked for by phone number, so a new line gets its own link. Without a number nothing is
   * requested, and `EMPTY` ends without giving a value.
   */
  private readonly purchaseUrl = sideAnswer(
    () => this.mobileProduct()?.name,
    (phoneNumber) => (phoneNumber === undefined ? EMPTY : this.getPurchaseUrl(phoneNumber)),
  );

  /**
   * Makes the enum available to the template.
   */
  protected readonly AriaCardLocation = AriaCardLocation;
  protected readonly relatedTopicLinks = computed(() => {
    const [line, context, purchaseUrl] = [this.mobileProduct(), this.context(), this.purchaseUrl()];
    // The links appear together or not at all, so none is shown with a half-built address.
    if (!line || !context || !purchaseUrl) return [];

    // The second link extends this address by the name of an accordion, which tells the options
    // page what the link is about.
    const optionsUrl = this.dashboardUrls.getOptionsMobileSubpageUrl(line.bundleIntegrationId);
    return [
      topic('CURRENT_BILLS', 'current-bills', this.riloUrls.createCurrentConnectionsUrl(line.billingProfile, context)),
      topic(
        'MANAGE_ADDITIONAL_PACKAGES',
        'manage-additional-packages',
        `${optionsUrl}/${OptionsAccordion.ADDITIONAL_OPTIONS}`,
      ),
      topic('DATA_PACKAGE', 'buy-datapackages', purchaseUrl),
      topic('INFOS_COUNTRYGROUPS', 'infos-countrygroups', this.t('COUNTRYGROUPS_URL')),
    ];
  });

  /**
   * A failed request falls back to the general address. Passing the error on would leave the
   * purchase link without a value, and the check in `relatedTopicLinks` would then hide the other
   * links too.
   */
  private getPurchaseUrl(phoneNumber: string): Observable<string> {
    return this.purchaseLinkOf(phoneNumber).pipe(catchError(() => of(this.helmdeckUrls.returnHelmdeckBaseUrl())));
  }
}

/**
 * Fills in what the links have in common. The name DATA_PACKAGE becomes the label key
 * USAGES.RELATED_TOPICS.DATA_PACKAGE.
 */
const topic = (name: string, trackingLabel: string, url: string): LinkModel => ({
  labelKey: `USAGES.RELATED_TOPICS.${name}`,
  trackingLocation: 'tile-related-topics',
  trackingProductCategory: 'current-usage',
  trackingLabel,
  url,
});
