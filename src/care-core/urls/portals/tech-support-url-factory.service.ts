/*
 * Builds the addresses of the technical support pages in three ways. The repair page is a lookup
 * by language, and the `Assurance` pages are put together at once from their arguments. The guided
 * support needs a round trip first: it reads customer, segment and session context from the
 * stores, deposits them with the product's data, and puts the id from the answer into the address.
 */
import { inject, Injectable } from '@angular/core';
import { SessionContext } from '@front-end-library';
import { combineLatest, map, Observable, switchMap, take } from 'rxjs';
import { CustomerStoreService } from '../../customer/customer-store.service';
import { injectLanguage } from '../../language/language';
import { UserStoreService } from '../../user/user-store.service';
import { ParameterExchangeService } from '../encrypted/parameter-exchange.service';
import { injectUrl } from '../inject-url';
import { pages } from '../web-site/pages';
import { injectPortalPage } from './portal-page';

@Injectable({ providedIn: 'root' })
export class TechSupportUrlFactoryService {
  private readonly customerStoreService = inject(CustomerStoreService);
  private readonly userStoreService = inject(UserStoreService);
  private readonly parameterExchangeService = inject(ParameterExchangeService);
  private readonly language = injectLanguage();
  private readonly url = injectUrl();
  private readonly page = injectPortalPage();

  /** A path only; whoever opens it puts the web site in front. */
  readonly getTechnicalSupportAssuranceUrlMobile = () => pages.mobileRepair[this.language()];

  /**
   * `select` goes with the arguments: "symptom" while only the service is known, "target-system"
   * in the next method, where the symptom is given too.
   */
  readonly getTechnicalSupportUrlWithService = (service: string, context: SessionContext) =>
    this.page(`/techsupport/${context}/app/Assurance`, { select: 'symptom', service });
  readonly getTechnicalSupportUrlWithSymptomId = (service: string, symptomId: string, context: SessionContext) =>
    this.page(`/techsupport/${context}/app/Assurance`, { select: 'target-system', service, symptomId });

  /** Deposits for a minute what the guided support needs to know of the product, and gives its address once. */
  getTechnicalSupportUrlWithServiceAndIntegrationId(
    service: string,
    bundleAssetIntegrationId: string,
    accountNumber?: string | null,
    msisdn?: string | null,
  ): Observable<string> {
    // Waits until all three stores have emitted. `take(1)` then stops listening, so a later change
    // in a store makes no second deposit. A new subscription does start over and deposits again.
    return combineLatest([
      this.customerStoreService.selectCustomer(),
      this.customerStoreService.isSmeCustomer(),
      this.userStoreService.selectLegacySessionContext(),
    ]).pipe(
      take(1),
      switchMap(([{ vcn }, isSme, context]) => {
        // Thrown inside `switchMap`, this reaches the subscriber as an error of the stream, before
        // a request is made.
        if (!vcn) throw new Error('The guided support needs a customer number');
        // `||` turns an empty account or phone number into null, as it does undefined. The
        // language travels in here, so the address below is built with `url`, which adds none.
        const deposit = {
          ostrelAccountNumber: accountNumber || null,
          vcn,
          bundleAssetIntegrationId,
          service: service.toUpperCase(),
          mainSegment: isSme ? 'SME' : 'RES',
          stack: 'N',
          msisdn: msisdn || null,
          language: this.language(),
        };
        return this.parameterExchangeService
          .generateExchangeId(deposit, vcn, 1, 'TENDWISE_START_PARAMS_AGENT', '1')
          .pipe(map(({ exchangeId }) => this.url(`/techsupport/${context}/app/Tendwise`, { pesId: exchangeId })));
      }),
    );
  }
}
