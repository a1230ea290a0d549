import { Component, inject } from '@angular/core';
import { injectAgentView, OtherLegacyUrlFactoryService, UrlService } from '@care-core';
import { AgentInfoComponent, ButtonCardComponent } from '@care-ui';
import { injectTexts } from '../../texts/texts';

/** Leads to the shop, where a SIM for a further device is ordered. */
@Component({
  selector: 'care-activate-multi-device-sim',
  imports: [AgentInfoComponent, ButtonCardComponent],
  template: `
    <care-button-card
      trackingLocation="tile-order-a-multi-device-sim"
      trackingCategory="options"
      trackingLabel="order-a-multi-device-sim"
      [agentView]="agentView()"
      cardLocation="ACCORDION"
      [cardTitle]="t('ORDER')"
      [buttonText]="t('ORDER')"
      (buttonClicked)="onOrderMultiDeviceSimButtonClick()"
    >
      <p>{{ t('DESCRIPTION') }}</p>
      <care-agent-info [message]="t('AGENT_INFO_DESCRIPTION')" />
    </care-button-card>
  `,
})
export class ActivateMultiDeviceSimComponent {
  private readonly urls = inject(OtherLegacyUrlFactoryService);
  private readonly urlService = inject(UrlService);

  protected readonly t = injectTexts('MAIN_DEVICE.MULTI_DEVICE');
  protected readonly agentView = injectAgentView();

  protected onOrderMultiDeviceSimButtonClick(): void {
    this.urlService.navigateToUrl(this.urls.createSelectMultiDeviceOptionUrl());
  }
}
