/*
 * Lists the topics related to a device, which is a single link to the options page of the same
 * line.
 */
import { Component, computed, inject, input } from '@angular/core';
import { DashboardUrlFactoryService } from '@care-core';
import { RelatedTopicsComponent, topicsOf } from '@care-ui';
import { OptionsAccordion } from '../../options/options-accordion';

const topic = topicsOf('MAIN_DEVICE.RELATED_TOPICS', 'devices');

@Component({
  selector: 'care-device-related-topics',
  imports: [RelatedTopicsComponent],
  template: `<care-related-topics [linkList]="relatedTopicLinks()" cardLocation="SUBPAGE" />`,
})
export class DeviceRelatedTopicsComponent {
  readonly bundleIntegrationId = input.required<string>();

  private readonly urls = inject(DashboardUrlFactoryService);

  protected readonly relatedTopicLinks = computed(() => {
    // The name of the accordion is added as the last path segment. The links are computed anew
    // when the bundle id changes.
    const optionsUrl = this.urls.getOptionsMobileSubpageUrl(this.bundleIntegrationId());
    return [
      topic('MANAGE_MULTIDEVICE', 'manage-multidevice', `${optionsUrl}/${OptionsAccordion.MULTI_DEVICE_OPTIONS}`),
    ];
  });
}
