/*
 * Offers a card whose button opens the online shop in a new window. Residential and SME customers
 * have different shop addresses, both made by the URL factory.
 */
import { Component, inject, input } from '@angular/core';
import { injectAgentView, PortalUrlFactoryService } from '@care-core';
import { AgentInfoComponent, ButtonCardComponent } from '@care-ui';
import { WindowRef } from '@front-end-library';
import { injectTexts } from '../../texts/texts';

@Component({
  selector: 'care-buy-accessories',
  imports: [AgentInfoComponent, ButtonCardComponent],
  template: `
    <care-button-card
      isLink
      trackingLocation="tile-buy-accessories"
      trackingCategory="devices"
      trackingLabel="visit-online-shop"
      [agentView]="agentView()"
      [cardTitle]="t('TITLE')"
      [buttonText]="t('VISIT_ONLINE_SHOP')"
      (buttonClicked)="goToOnlineShop()"
    >
      <p>{{ t('DESCRIPTION') }}</p>
      <care-agent-info [message]="t('AGENT_INFO_DESCRIPTION')" />
    </care-button-card>
  `,
})
export class BuyAccessoriesComponent {
  /**
   * Without this input the customer is taken for a residential one.
   */
  readonly isSmeCustomer = input(false);

  private readonly urls = inject(PortalUrlFactoryService);
  private readonly windowRef = inject(WindowRef);

  protected readonly t = injectTexts('MAIN_DEVICE.BUY_ACCESSORIES');
  protected readonly agentView = injectAgentView();

  protected goToOnlineShop(): void {
    // The address is made at the click, so it follows the value that the input has at that moment.
    const buyAccessoriesUrl = this.isSmeCustomer()
      ? this.urls.createBuyAccessoriesUrlForSmeCustomer()
      : this.urls.createBuyAccessoriesUrlForResCustomer();
    this.windowRef.secureOpen(buyAccessoriesUrl, '_blank');
  }
}
