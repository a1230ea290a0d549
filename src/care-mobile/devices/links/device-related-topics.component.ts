import { Component, computed, inject, input } from '@angular/core';
import { DashboardUrlFactoryService, LinkModel } from '@care-core';
import { RelatedTopicsComponent } from '@care-ui';
import { AriaCardLocation } from '@front-end-library';
import { OptionsAccordion } from '../../options/options-accordion';

@Component({
  selector: 'care-device-related-topics',
  imports: [RelatedTopicsComponent],
  template: `<care-related-topics [linkList]="relatedTopicLinks()" [cardLocation]="AriaCardLocation.SUBPAGE" />`,
})
export class DeviceRelatedTopicsComponent {
  readonly bundleIntegrationId = input.required<string>();

  private readonly urls = inject(DashboardUrlFactoryService);

  protected readonly AriaCardLocation = AriaCardLocation;
  protected readonly relatedTopicLinks = computed((): LinkModel[] => [
    {
      labelKey: 'MAIN_DEVICE.RELATED_TOPICS.MANAGE_MULTIDEVICE',
      trackingLabel: 'manage-multidevice',
      trackingProductCategory: 'devices',
      trackingLocation: 'tile-related-topics',
      url: `${this.urls.getOptionsMobileSubpageUrl(this.bundleIntegrationId())}/${OptionsAccordion.MULTI_DEVICE_OPTIONS}`,
    },
  ]);
}
