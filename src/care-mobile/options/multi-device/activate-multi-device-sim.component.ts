import { Component, inject } from '@angular/core';
import { injectAgentView, injectIsAgentWhitelisted, OtherLegacyUrlFactoryService, UrlService } from '@care-core';
import { AriaCardLocation, CARD_KIT, injectTracker } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { injectTexts } from '../../texts/texts';

/** Leads to the shop, where a SIM for a further device is ordered. */
@Component({
  selector: 'care-activate-multi-device-sim',
  imports: [CARD_KIT, TranslatePipe],
  template: `
    <qox-card [qoxTracker]="tracker" [agentView]="agentView()">
      <qox-card-title card-title [title]="t('ORDER')" [cardLocation]="AriaCardLocation.ACCORDION" />
      <p card-content>{{ t('DESCRIPTION') }}</p>
      <qox-card-button
        button-section
        qoxTracking
        trackingAction="button"
        trackingLabel="order-a-multi-device-sim"
        [buttonText]="t('ORDER')"
        (onButtonClick)="onOrderMultiDeviceSimButtonClick()"
      />
      @if (isAgentWhitelisted()) {
        <qox-card-agent-info [title]="'AGENT_INFO_TITLE' | translate">
          <p>{{ t('AGENT_INFO_DESCRIPTION') }}</p>
        </qox-card-agent-info>
      }
    </qox-card>
  `,
})
export class ActivateMultiDeviceSimComponent {
  private readonly urls = inject(OtherLegacyUrlFactoryService);
  private readonly urlService = inject(UrlService);

  protected readonly AriaCardLocation = AriaCardLocation;
  protected readonly t = injectTexts('MAIN_DEVICE.MULTI_DEVICE');
  protected readonly tracker = injectTracker('tile-order-a-multi-device-sim', 'options');
  protected readonly agentView = injectAgentView();
  protected readonly isAgentWhitelisted = injectIsAgentWhitelisted();

  protected onOrderMultiDeviceSimButtonClick(): void {
    this.urlService.navigateToUrl(this.urls.createSelectMultiDeviceOptionUrl());
  }
}
