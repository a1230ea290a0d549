import { inject, Injectable } from '@angular/core';
import { DashboardUrlFactoryService, LinkModel } from '@care-core';

@Injectable({ providedIn: 'root' })
export class MobilePaymentUrlBuilderService {
  private readonly urls = inject(DashboardUrlFactoryService);

  buildMobilePaymentRelatedTopicsUrlList(bundleIntegrationId: string): LinkModel[] {
    return [
      {
        labelKey: 'MOBILE_PAYMENT.RELATED_TOPICS.PURCHASES_VALUE_ADDED',
        trackingLabel: 'block-purchases-and-value-added-services',
        trackingProductCategory: 'mobile-payment',
        trackingLocation: 'tile-related-topics',
        url: `/${this.urls.getBarringMobileSubpageUrl(bundleIntegrationId)}`,
      },
    ];
  }
}
