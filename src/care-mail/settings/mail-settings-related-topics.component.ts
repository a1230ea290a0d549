import { Component } from '@angular/core';
import { LinkModel } from '@care-core';
import { RelatedTopicsComponent } from '@care-ui';
import { DeepLinkUseCase } from '@front-end-library';

@Component({
  selector: 'care-mail-settings-related-topics',
  imports: [RelatedTopicsComponent],
  template: `<care-related-topics [linkList]="linkList" />`,
})
export class MailSettingsRelatedTopicsComponent {
  protected readonly linkList: LinkModel[] = [
    {
      labelKey: 'SETTINGS_SUBPAGE.RELATED_TOPICS.MAIL_CLIENT_SETUP.DESCRIPTION',
      trackingLabel: 'e-mail-setup',
      trackingProductCategory: 'e-mail-settings',
      trackingLocation: 'tile-related-topics',
      url: `/vavavezir/d?useCase=${DeepLinkUseCase.MAIL_CLIENT_SETUP}`,
    },
  ];
}
