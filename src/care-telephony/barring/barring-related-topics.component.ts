import { Component, computed, inject, input } from '@angular/core';
import { injectSessionContext, TelephonyUrlFactoryService } from '@care-core';
import { RelatedTopicsComponent, topicsOf } from '@care-ui';
import { VoipItem } from '../voip-item';

const topic = topicsOf('TELEPHONY_HUB.SUBPAGES.CALL_BARRING_SUBPAGE.REVIREVIDI.RELATED_TOPICS', 'telephony-barring');

/** The settings for inbound calls that only the portal has. */
@Component({
  selector: 'care-barring-related-topics',
  imports: [RelatedTopicsComponent],
  template: `<care-related-topics [linkList]="relatedTopicLinks()" cardLocation="ACCORDION" />`,
})
export class BarringRelatedTopicsComponent {
  readonly item = input.required<VoipItem>();

  private readonly urls = inject(TelephonyUrlFactoryService);
  private readonly context = injectSessionContext();

  protected readonly relatedTopicLinks = computed(() => {
    const context = this.context();
    if (!context) return [];

    const { bavn, phoneNumber } = this.item();
    const settingsUrl = (section: string) => this.urls.createVoipPhoneNumberSettingsUrl(phoneNumber, context, section);
    return [
      topic('MANUAL_BARRING', 'manual-barring', this.urls.createVoipCallBlockingUrl(context, bavn)),
      topic('SPOOFING_LIST', 'spoofing-list', settingsUrl('spoofingList')),
      topic('BUSY_LINE', 'busy-line', settingsUrl('busyLine')),
      topic('ON_HOLD_MUSIC', 'on-hold-music', settingsUrl('onHoldMusic')),
    ];
  });
}
