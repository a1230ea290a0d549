import { Component, computed, inject } from '@angular/core';
import { LinkModel } from '@care-core';
import { RelatedTopicsComponent } from '@care-ui';
import { injectTexts } from '../texts/texts';
import { WebmailUrlFactoryService } from '../webmail-url-factory.service';

@Component({
  selector: 'care-mail-help-related-topics',
  imports: [RelatedTopicsComponent],
  template: `<care-related-topics [linkList]="linkList()" />`,
})
export class MailHelpRelatedTopicsComponent {
  private readonly t = injectTexts('HELP_SUBPAGE.RELATED_TOPICS');
  private readonly urls = inject(WebmailUrlFactoryService);

  protected readonly linkList = computed(() => [
    topic(this.t('WEBMAIL.DESCRIPTION'), 'webmail', this.urls.getWebmailHelpUrl()),
    topic(this.t('COMMUNITY.DESCRIPTION'), 'community', this.urls.getCommunityUrl()),
  ]);
}

const topic = (labelKey: string, trackingLabel: string, url: string): LinkModel => ({
  labelKey,
  trackingLabel,
  trackingProductCategory: 'e-mail-help',
  trackingLocation: 'tile-related-topics',
  url,
});
