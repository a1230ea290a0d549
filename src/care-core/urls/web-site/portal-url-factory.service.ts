import { inject, Injectable } from '@angular/core';
import { SessionContext, SystemEnvironmentService } from '@front-end-library';
import { EXTERNAL_SITES } from '../external-sites';
import { injectUrl, LANGUAGE, RETURN_URL } from '../inject-url';
import { orderPortal } from '../portals/qualify-order-url';
import { pages } from './pages';

/** Shops, offers and help on the public web site, in the customer's language. */
@Injectable({ providedIn: 'root' })
export class PortalUrlFactoryService {
  private readonly systemEnvironmentService = inject(SystemEnvironmentService);
  private readonly sites = inject(EXTERNAL_SITES);
  private readonly url = injectUrl();

  readonly getSubscriptionRetentionDeviceUrl = (isSme: boolean) =>
    isSme ? this.createSubscriptionRetentionUrlForSmeCustomer() : this.createSubscriptionRetentionUrlForResCustomer();
  readonly createSubscriptionRetentionUrlForResCustomer = () =>
    this.url(pages.devices, { category: 'mobilePhones_RES', useCase: 'RETENTION' });
  readonly createSubscriptionRetentionUrlForSmeCustomer = () =>
    this.url(pages.businessDevices, { category: 'mobilePhones', useCase: 'RETENTION' });
  readonly createPrepaidNewDeviceUrl = () =>
    this.url(pages.prepaidDevices, { category: 'mobilePhones_RES', sortCriteria: 'popularity' });

  readonly createAddProductQuadraMobileUrl = () => this.url(pages.mobilePlans, { useCase: 'ACTIVATION' });
  readonly createAddProductSmeQuadraMobileUrl = () => this.url(pages.businessMobilePlans, { useCase: 'ACTIVATION' });
  readonly createAddProductQuadraHomeUrl = (context: SessionContext) =>
    this.url(orderPortal(context, false), { keepLogin: true, lang: LANGUAGE });
  readonly createAddProductSmeQuadraHomeUrl = (context: SessionContext) =>
    this.url(orderPortal(context, true), { lang: LANGUAGE, returnUrl: RETURN_URL });
  readonly createAddProductQuadraMobilePrepaid = () =>
    this.url(this.systemEnvironmentService.isProductionEnvironment() ? pages.prepaidOffer : pages.prepaidOfferOnTest);

  readonly createPrepaidTarifDetailsUrl = () => this.url(pages.prepaidTariff, {}, 'tab-tarifdetails');
  readonly createPreToPostpaidUrl = () => this.url(pages.mobilePlans);
  readonly createBasicFeeUrl = () => this.url(pages.basicService);

  readonly createBuyAccessoriesUrlForResCustomer = () => this.url(pages.accessories);
  readonly createBuyAccessoriesUrlForSmeCustomer = () => this.url(pages.businessAccessories);
  readonly createBuyInternetAccessoriesUrlForResCustomer = () => this.url(pages.internetAccessories);

  readonly createVoxiloActivationHelpUrl = () => this.url(pages.voxiloActivationHelp);
  readonly createHelpDeviceUrl = () => this.url(pages.deviceHelp);
  readonly createVaVavezirAssistantUrl = () => this.url(pages.assistant);

  readonly createRoVovaruvUrl = () => this.url(pages.roVovaruv);
  readonly createTarveloAcademyUrl = () => this.url(pages.academy);
  readonly createFilvaneUrl = () => this.url(pages.filvane);

  /** Has no caller. */
  readonly createTakeOverSmePortalPageUrl = () => this.url(pages.businessTakeOver);
  readonly createOffice365Url = () => this.url(pages.office365);
  readonly createOffice365OrderUrl = () => this.url(pages.office365Order);
  readonly createDodurevoRezaUrl = () => this.url(pages.dodurevoReza);
  readonly createDodurevoRezaLoginUrl = () => this.url(pages.dodurevoRezaLogin);
  readonly createHostingUrl = () => this.url(pages.hosting);
  readonly createHostingOrderUrl = () => this.url(pages.hostingOrder);
  readonly createHostingLoginUrl = () => this.sites.hostingLogin;
}
