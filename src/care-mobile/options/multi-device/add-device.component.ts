import { Component, input } from '@angular/core';
import { injectAgentView, OutgoingDeepLinkUseCase } from '@care-core';
import { CARD_KIT } from '@care-ui';
import { cardWalk, injectTracker } from '@front-end-library';
import { injectEncryptedLink } from '../../lines/encrypted-link';
import { injectTexts } from '../../texts/texts';

/** Leads to the portal where a further device joins the line. */
@Component({
  selector: 'care-add-device',
  imports: [CARD_KIT],
  template: `
    <qox-card [qoxTracker]="tracker" [currentState]="walk.state()" [agentView]="agentView()">
      <qox-card-title card-title [title]="t('ADD')" cardLocation="ACCORDION" />
      <p card-content>{{ t('DESCRIPTION') }}</p>
      <qox-card-button
        button-section
        qoxTracking
        trackingLabel="add-additional-device"
        [buttonText]="t('ADD')"
        (onButtonClick)="onAddDeviceButtonClick()"
      />
      <care-card-error card-error [optionalHttpErrorResponse]="walk.error()" (onClose)="walk.close()" />
      <care-agent-info [message]="t('AGENT_INFO_DESCRIPTION')" />
    </qox-card>
  `,
})
export class AddDeviceComponent {
  readonly subscriptionId = input<string>();
  readonly msisdn = input<string>();

  protected readonly t = injectTexts('MAIN_DEVICE.ADD_DEVICE');
  protected readonly tracker = injectTracker('tile-add-additional-device', 'options');
  protected readonly agentView = injectAgentView('SHOW_AGENT_INFO');
  protected readonly walk = cardWalk({ subject: () => this.subscriptionId() ?? '' });

  private readonly openPortal = injectEncryptedLink(this.walk, OutgoingDeepLinkUseCase.DEVICE_MODIFY);

  /** Without a line there is no number to read: the card fails and sends nothing. */
  protected onAddDeviceButtonClick(): void {
    this.openPortal((encrypter, vcn) =>
      encrypter.buildPadrelHttpParams(this.subscriptionId() ?? '', this.msisdn() ?? '', vcn),
    );
  }
}
