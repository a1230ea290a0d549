import { Injectable } from '@angular/core';
import { SessionContext } from '@front-end-library';
import { injectPortalPage } from './portal-page';

/** The home page of the customer area on the web site. */
@Injectable({ providedIn: 'root' })
export class HomescreenUrlFactoryService {
  private readonly page = injectPortalPage();

  readonly createUrl = (context: SessionContext) => this.page(`/homescreen/${context}/homeScreen.html`);
  readonly createHomePageUrl = (context: SessionContext) =>
    this.page(`/homescreen/${context}/homeScreen.html?disableDashboard=true`);
  readonly createBusinessProductUrl = (context: SessionContext) =>
    this.page(`/homescreen/${context}/homeScreen.html`, { subpage: 'business-products' });

  readonly createManageQuadraUrl = (context: SessionContext, accountNumber: string) =>
    this.page(`/homescreen/${context}/homeScreen.html`, {
      subpage: 'quadra-benefit',
      openedByVaVavezir: 'true',
      accountNumber: context === SessionContext.POLD ? accountNumber : null,
    });

  readonly createHomePageUrlWithSelectedWireless = (accountNumber: string, msisdn: string, context: SessionContext) =>
    this.page(
      `/homescreen/${context}/homeScreen.html?accountNumber=${encodeURIComponent(accountNumber)}`,
      {},
      selectedWireless(msisdn),
    );
  readonly createPoldOpenUiUrl = (accountNumber: string, msisdn: string) =>
    this.page(
      `/homescreen/${SessionContext.POLD}/homeScreen.html?accountNumber=${encodeURIComponent(accountNumber)}&openUi=true`,
      {},
      selectedWireless(msisdn),
    );
}

const selectedWireless = (msisdn: string) => `/?selectedWireless=${encodeURIComponent(msisdn)}`;
