/*
 * Shows a start card that leads to the SIP credentials in the portal. The agent view is handed to
 * the card, together with a note for agents as its content. The address depends only on the portal
 * context, so no item is needed.
 */
import { Component, inject } from '@angular/core';
import { injectAgentView, injectPortal, TelephonyUrlFactoryService } from '@care-core';
import { AgentInfoComponent, StartCardComponent } from '@care-ui';
import { injectTexts } from '../texts/texts';

/** Only the customer may change the credentials, no agent. */
@Component({
  selector: 'care-sipcredentials',
  imports: [AgentInfoComponent, StartCardComponent],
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
      <care-agent-info [message]="t('AGENT_INFO_DESCRIPTION')" />
    </care-start-card>
  `,
})
export class SipcredentialsComponent {
  private readonly urls = inject(TelephonyUrlFactoryService);
  private readonly openPortal = injectPortal();

  protected readonly t = injectTexts('TELEPHONY_HUB.SUBPAGES.VOIP_DEVICES.SIPCREDENTIALS');
  protected readonly agentView = injectAgentView();

  /**
   * The address can be made only once `openPortal` supplies the context, hence a callback instead
   * of a finished address.
   */
  protected goToSipPage(): void {
    this.openPortal((context) => this.urls.createSipCredentialsUrl(context));
  }
}
