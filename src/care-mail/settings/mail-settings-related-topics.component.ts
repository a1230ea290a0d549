/*
 * Shows the related topics of the mail settings, at present a single link to the set-up of a mail
 * client. Further entries can be made with the same topic function, which already carries the text
 * prefix and the tracking name.
 */
import { Component } from '@angular/core';
import { RelatedTopicsComponent, topicsOf } from '@care-ui';
import { DeepLinkUseCase } from '@front-end-library';

const topic = topicsOf('SETTINGS_SUBPAGE.RELATED_TOPICS', 'e-mail-settings');

@Component({
  selector: 'care-mail-settings-related-topics',
  imports: [RelatedTopicsComponent],
  template: `<care-related-topics [linkList]="linkList" />`,
})
export class MailSettingsRelatedTopicsComponent {
  protected readonly linkList = [
    topic('MAIL_CLIENT_SETUP.DESCRIPTION', 'e-mail-setup', `/vavavezir/d?useCase=${DeepLinkUseCase.MAIL_CLIENT_SETUP}`),
  ];
}
