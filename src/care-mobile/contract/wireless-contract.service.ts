/*
 * Talks to the back end about postpaid lines: it reads the contract, the TV eligibility and the
 * barring summary, and saves barrings. Reading and saving of barrings share a key per line, so
 * that what has been saved can be laid over a summary that is read later. The addresses at the end
 * build on each other, from the subscription to its details to the barrings.
 */
import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { injectLanguage, requireAny, UrlService } from '@care-core';
import { answerKey, backEndAddress, Written } from '@front-end-library';
import { map, Observable, timeout } from 'rxjs';
import { MobileBarring, MobileBarringSummary, withBarrings } from '../call-barring/mobile-barring';
import { WirelessContractModel } from './wireless-contract';

/**
 * In milliseconds, so 20 seconds.
 */
const SAVE_TIMEOUT_MS = 20_000;

@Injectable({ providedIn: 'root' })
export class WirelessContractService {
  private readonly http = inject(HttpClient);
  private readonly language = injectLanguage();
  private readonly urlService = inject(UrlService);
  private readonly written = inject(Written);

  getWirelessContract(assetIntegrationId: string, vcn: string): Observable<WirelessContractModel> {
    // The id is set after the answer is spread, so it is the one asked for even if the answer
    // names another. The store files the contract under this id.
    return this.http
      .get<WirelessContractModel | null>(getWirelessContractUrl(assetIntegrationId), this.getConfigOptions(vcn))
      .pipe(map((contract) => ({ ...requireAny(contract, 'price', 'options', 'otherOptions'), assetIntegrationId })));
  }

  getIsTvFluxEligible(assetIntegrationId: string): Observable<boolean | null> {
    return this.http.get<boolean | null>(`${subscriptionUrl(assetIntegrationId)}/tvflux-eligible-check`);
  }

  getBarringSummary(assetIntegrationId: string, vcn: string): Observable<MobileBarringSummary> {
    return this.http
      .get<MobileBarringSummary | null>(getBarringSummaryUrl(assetIntegrationId), this.getConfigOptions(vcn))
      .pipe(
        map((summary) => {
          // An empty list passes, as a line may have no barrings. A missing answer or a missing
          // list becomes an error, so callers can rely on `barrings` being there.
          if (!summary?.barrings) throw new Error('The answer holds no barrings');
          // Uses the same key as `saveBarrings`; with different keys a saved change would not be
          // found here.
          return this.written.over(barringsOf(assetIntegrationId), summary);
        }),
      );
  }

  /** Any answer is a success, even one that is no JSON. */
  saveBarrings(assetIntegrationId: string, vcn: string, barrings: MobileBarring[]): Observable<unknown> {
    // As JSON, the default, an answer in plain text would turn a successful save into an error.
    // The timeout stands before `onceSaved`, so a save that takes too long arrives there as an
    // error. It does not prove that the server saved nothing.
    return this.http.post(postWirelessContractUrl(assetIntegrationId, vcn), barrings, { responseType: 'text' }).pipe(
      timeout(SAVE_TIMEOUT_MS),
      this.written.onceSaved(barringsOf(assetIntegrationId), (summary: MobileBarringSummary) =>
        withBarrings(summary, barrings),
      ),
    );
  }

  /**
   * Built anew for each request, so a change of language or page is picked up by the next one.
   */
  private getConfigOptions(vcn: string) {
    return {
      headers: { lang: this.language() },
      params: { vcn, returnCancelUrl: this.urlService.href() },
    };
  }
}

const barringsOf = (assetIntegrationId: string) => answerKey<MobileBarringSummary>('barrings', assetIntegrationId);

const subscriptionUrl = (id: string) => backEndAddress`/qox/rir/contracts/v1/wireless-subscriptions/${id}`;

const getWirelessContractUrl = (id: string) => `${subscriptionUrl(id)}/bundle-details`;

const getBarringSummaryUrl = (id: string) => `${getWirelessContractUrl(id)}/barring-summary`;

/**
 * Saving carries the customer number in the address itself, while the reading calls pass it as a
 * parameter.
 */
const postWirelessContractUrl = (id: string, vcn: string) =>
  getWirelessContractUrl(id) + backEndAddress`/barrings?vcn=${vcn}`;
