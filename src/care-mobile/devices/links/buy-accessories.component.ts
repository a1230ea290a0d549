import { Component, inject, input } from '@angular/core';
import { injectAgentView, injectIsAgentWhitelisted, PortalUrlFactoryService } from '@care-core';
import { AriaCardLocation, CARD_KIT, injectTracker, WindowRef } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { injectTexts } from '../../texts/texts';

@Component({
  selector: 'care-buy-accessories',
  imports: [CARD_KIT, TranslatePipe],
  template: `
    <qox-card [qoxTracker]="tracker" [agentView]="agentView()">
      <qox-card-title card-title [title]="t('TITLE')" [cardLocation]="AriaCardLocation.SUBPAGE" />
      <p card-content>{{ t('DESCRIPTION') }}</p>
      <qox-card-button
        button-section
        isLink
        qoxTracking
        trackingAction="button"
        trackingLabel="visit-online-shop"
        [buttonText]="t('VISIT_ONLINE_SHOP')"
        (onButtonClick)="goToOnlineShop()"
      />
      @if (isAgentWhitelisted()) {
        <qox-card-agent-info [title]="'AGENT_INFO_TITLE' | translate">
          <p>{{ t('AGENT_INFO_DESCRIPTION') }}</p>
        </qox-card-agent-info>
      }
    </qox-card>
  `,
})
export class BuyAccessoriesComponent {
  readonly isSmeCustomer = input(false);

  private readonly urls = inject(PortalUrlFactoryService);
  private readonly windowRef = inject(WindowRef);

  protected readonly AriaCardLocation = AriaCardLocation;
  protected readonly t = injectTexts('MAIN_DEVICE.BUY_ACCESSORIES');
  protected readonly tracker = injectTracker('tile-buy-accessories', 'devices');
  protected readonly agentView = injectAgentView();
  protected readonly isAgentWhitelisted = injectIsAgentWhitelisted();

  protected goToOnlineShop(): void {
    const buyAccessoriesUrl = this.isSmeCustomer()
      ? this.urls.createBuyAccessoriesUrlForSmeCustomer()
      : this.urls.createBuyAccessoriesUrlForResCustomer();
    this.windowRef.secureOpen(buyAccessoriesUrl, '_blank');
  }
}
