import { Component, inject } from '@angular/core';
import {
  EXTERNAL_SITES,
  injectAgentView,
  injectIsAgentWhitelisted,
  injectPortal,
  TelephonyUrlFactoryService,
} from '@care-core';
import { StartCardComponent } from '@care-ui';
import { CardAgentInfoComponent } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { injectTexts } from '../texts/texts';

/** Only the customer may change the credentials, no agent. */
@Component({
  selector: 'care-sipcredentials',
  imports: [CardAgentInfoComponent, StartCardComponent, TranslatePipe],
  template: `
    <care-start-card
      trackingLocation="tile-sip-credentials"
      trackingCategory="telephony-devices"
      [agentView]="agentView()"
      [cardTitle]="t('CARD_TITLE')"
      [messageText]="t('MESSAGE_TEXT')"
      [buttonText]="t('BUTTON_TEXT')"
      (buttonClicked)="goToSipPage()"
    >
      @if (isAgentWhitelisted()) {
        <qox-card-agent-info [title]="'AGENT_INFO_TITLE' | translate">
          <p [innerHTML]="t('AGENT_INFO_DESCRIPTION', { helpora })"></p>
        </qox-card-agent-info>
      }
    </care-start-card>
  `,
})
export class SipcredentialsComponent {
  private readonly urls = inject(TelephonyUrlFactoryService);
  private readonly openPortal = injectPortal();

  protected readonly t = injectTexts('TELEPHONY_HUB.SUBPAGES.VOIP_DEVICES.SIPCREDENTIALS');
  protected readonly agentView = injectAgentView();
  protected readonly isAgentWhitelisted = injectIsAgentWhitelisted();
  protected readonly helpora = inject(EXTERNAL_SITES).helpora;

  protected goToSipPage(): void {
    this.openPortal((context) => this.urls.createSipCredentialsUrl(context));
  }
}
