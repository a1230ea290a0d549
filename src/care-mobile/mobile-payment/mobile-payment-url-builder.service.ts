/*
 * Builds the links to related topics for the payment page, at present a single one to the line's
 * barring page.
 */
import { inject, Injectable } from '@angular/core';
import { DashboardUrlFactoryService, LinkModel } from '@care-core';
import { topicsOf } from '@care-ui';

const topic = topicsOf('MOBILE_PAYMENT.RELATED_TOPICS', 'mobile-payment');

@Injectable({ providedIn: 'root' })
export class MobilePaymentUrlBuilderService {
  private readonly urls = inject(DashboardUrlFactoryService);

  buildMobilePaymentRelatedTopicsUrlList(bundleIntegrationId: string): LinkModel[] {
    // The slash makes the path absolute. The factory's path must come without one, since '//'
    // would start a host name.
    const barringUrl = `/${this.urls.getBarringMobileSubpageUrl(bundleIntegrationId)}`;
    return [topic('PURCHASES_VALUE_ADDED', 'block-purchases-and-value-added-services', barringUrl)];
  }
}
