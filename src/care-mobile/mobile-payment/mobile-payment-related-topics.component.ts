/*
 * Hands the links built for a line to the shared list of related topics, and adds no logic of its
 * own.
 */
import { Component, computed, inject, input } from '@angular/core';
import { ItemModel } from '@care-core';
import { RelatedTopicsComponent } from '@care-ui';
import { MobilePaymentUrlBuilderService } from './mobile-payment-url-builder.service';

@Component({
  selector: 'care-mobile-payment-related-topics',
  imports: [RelatedTopicsComponent],
  template: `<care-related-topics [linkList]="relatedTopicLinks()" />`,
})
export class MobilePaymentRelatedTopicsComponent {
  readonly mobile = input.required<ItemModel>();

  private readonly mobilePaymentUrlBuilderService = inject(MobilePaymentUrlBuilderService);

  /**
   * Built from the line's bundleIntegrationId, so the links are made anew when the page turns to
   * another line.
   */
  protected readonly relatedTopicLinks = computed(() =>
    this.mobilePaymentUrlBuilderService.buildMobilePaymentRelatedTopicsUrlList(this.mobile().bundleIntegrationId),
  );
}
