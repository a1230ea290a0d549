import { inject, Injectable } from '@angular/core';
import { SessionContext } from '@front-end-library';
import { map, Observable } from 'rxjs';
import { ParameterExchangeService } from '../encrypted/parameter-exchange.service';
import { RETURN_URL } from '../inject-url';
import { injectPortalPage } from './portal-page';
import { injectQualifyOrderUrl } from './qualify-order-url';

/** Most of these pages fetch the customer's numbers from a deposit; their addresses carry only its id. */
@Injectable({ providedIn: 'root' })
export class InternetUrlFactoryService {
  private readonly page = injectPortalPage();
  private readonly parameterExchangeService = inject(ParameterExchangeService);

  readonly createBusinessInternetOverviewUrl = (vcn: string, context: SessionContext) =>
    this.deposit({ cust: vcn }, vcn, (exchangeId) =>
      this.page(`/internet/${context}/app/BusinessInternetServices?mode=overview`, { exchangeId }),
    );
  readonly createBusinessInternetAccountOverviewUrl = (vcn: string, number: string, context: SessionContext) =>
    this.deposit({ cust: vcn, number }, vcn, (exchangeId) =>
      this.page(`/internet/${context}/app/BusinessInternetServices?mode=overview`, { exchangeId }),
    );

  readonly createInternetSettingsUrl = (id: string, isNumber: boolean, context: SessionContext, vcn: string) =>
    this.deposit(isNumber ? { number: id } : { bundle: id }, vcn, (exchangeId) =>
      this.page(`/internet/${context}/app/InternetService`, { exchangeId }),
    );
  readonly createFixedIpUrl = (accountNumber: string, context: SessionContext, vcn: string) =>
    this.deposit({ account_number: accountNumber }, vcn, (exchangeId) =>
      this.page(`/internet/${context}/app/IpRanges`, { exchangeId, backlink: RETURN_URL }),
    );

  readonly createRouterBackupUrl = (context: SessionContext) =>
    this.page(`/internet/${context}/app/RouterBackupRestore?mode=showBackups`, { backlink: RETURN_URL });
  readonly createAboUrl = injectQualifyOrderUrl();

  private deposit(
    payload: Record<string, string>,
    vcn: string,
    toUrl: (exchangeId: string) => string,
  ): Observable<string> {
    return this.parameterExchangeService
      .generateExchangeId(payload, vcn)
      .pipe(map(({ exchangeId }) => toUrl(exchangeId)));
  }
}
