import { Injectable } from '@angular/core';
import { SessionContext } from '@front-end-library';
import { injectUrl, LANGUAGE } from '../inject-url';
import { injectPortalPage } from './portal-page';

/** The home page of the customer area on the web site. */
@Injectable({ providedIn: 'root' })
export class HomescreenUrlFactoryService {
  private readonly url = injectUrl();
  private readonly page = injectPortalPage();

  readonly createUrl = (context: SessionContext) => this.page(homeScreen(context));
  readonly createHomePageUrl = (context: SessionContext) =>
    this.url(homeScreen(context), { disableDashboard: true, lang: LANGUAGE });
  readonly createBusinessProductUrl = (context: SessionContext) =>
    this.page(homeScreen(context), { subpage: 'business-products' });

  readonly createManageQuadraUrl = (context: SessionContext, accountNumber: string) =>
    this.page(homeScreen(context), {
      subpage: 'quadra-benefit',
      openedByVaVavezir: 'true',
      accountNumber: context === SessionContext.POLD ? accountNumber : null,
    });

  readonly createHomePageUrlWithSelectedWireless = (accountNumber: string, msisdn: string, context: SessionContext) =>
    this.url(homeScreen(context), { accountNumber, lang: LANGUAGE }, selectedWireless(msisdn));
  readonly createPoldOpenUiUrl = (accountNumber: string, msisdn: string) =>
    this.url(
      homeScreen(SessionContext.POLD),
      { accountNumber, openUi: true, lang: LANGUAGE },
      selectedWireless(msisdn),
    );
}

const homeScreen = (context: SessionContext) => `/homescreen/${context}/homeScreen.html`;
const selectedWireless = (msisdn: string) => `/?selectedWireless=${encodeURIComponent(msisdn)}`;
