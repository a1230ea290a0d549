import { Component } from '@angular/core';
import { SubpageComponent } from '@care-ui';
import { CardSpotLightDirective } from '@front-end-library';
import { subpageMail } from '../subpage-mail';
import { injectMailAccount } from '../messaging-service/mail-account';
import { MailClientSetupAssistantComponent } from './mail-client-setup-assistant.component';
import { MailHelpRelatedTopicsComponent } from './mail-help-related-topics.component';

/** Needs no answer: until the service is known, it counts as not migrated. */
@Component({
  selector: 'care-mail-help-subpage',
  imports: [
    CardSpotLightDirective,
    MailClientSetupAssistantComponent,
    MailHelpRelatedTopicsComponent,
    SubpageComponent,
  ],
  template: `
    <care-subpage [item]="item()">
      <div class="card-grid">
        <care-mail-client-setup-assistant
          qoxCardSpotLight
          useCase="mailClientSetup"
          [migrated]="!!account.messagingService()?.migrated"
        />
        <care-mail-help-related-topics />
      </div>
    </care-subpage>
  `,
})
export class MailHelpSubpageComponent {
  protected readonly item = subpageMail('HELP_SUBPAGE.NAVIGATION.TITLE', 'email/help');
  protected readonly account = injectMailAccount();
}
