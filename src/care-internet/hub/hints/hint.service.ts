/*
 * Gathers what is known about a line from several sources, lets calcShowRecommendation pick one
 * hint from it and keeps the result by account number. getHint first looks whether the customer
 * has closed a hint in this session, then answers from the kept choice if there is one, while a
 * fresh choice is still made to replace it. dismiss drops the kept choice and records the removal
 * under the same key with which gather passes the recommendations through Written. A logout, an
 * order or a refresh empties the kept choices.
 */
import { inject, Injectable } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import {
  BundleAdditionalParameters,
  CustomerStoreService,
  FeatureToggle,
  ItemModel,
  loggedOut,
  ordered,
  refreshed,
} from '@care-core';
import { answerKey, WhitelistToggleService, Written } from '@front-end-library';
import { Actions, ofType } from '@ngrx/effects';
import {
  catchError,
  combineLatest,
  filter,
  ignoreElements,
  map,
  merge,
  Observable,
  of,
  switchMap,
  take,
  tap,
} from 'rxjs';
import { InternetDetailsStoreService } from '../../line/internet-details-store.service';
import { AvailableCapabilityModel, LineCapabilityService } from '../../line/line-capability.service';
import { Outage } from '../../line/outage';
import { ServiceStatusService } from '../../line/service-status.service';
import { Speed } from '../../line/speed';
import { calcShowRecommendation, HintType } from './hint-choice';
import { HintHideKey, HintHideService } from './hint-hide.service';

/** What is known of a line before anybody is asked. */
export interface HintLine {
  accountNumber: string;
  internetItem: ItemModel;
  /** The one that stands for the bundle. */
  bundleItem?: ItemModel;
  parameters?: BundleAdditionalParameters;
  accessId: Observable<string>;
  outages: Observable<Outage[]>;
}

/** The choice, together with what its box needs. */
export interface Hint {
  hintToShow?: HintType;
  vcn: string;
  accessId: string;
  recommendation?: Outage;
  availableCapability?: AvailableCapabilityModel;
  maxPossibleDownSpeed?: Speed;
}

/** Chooses the one hint of a line. One that comes too late for its page is there at once on the next visit. */
@Injectable({ providedIn: 'root' })
export class HintService {
  private readonly customers = inject(CustomerStoreService);
  private readonly internetDetails = inject(InternetDetailsStoreService);
  private readonly serviceStatus = inject(ServiceStatusService);
  private readonly lineCapability = inject(LineCapabilityService);
  private readonly toggles = inject(WhitelistToggleService);
  private readonly hintHideService = inject(HintHideService);
  private readonly written = inject(Written);
  /** By account number. */
  private readonly kept = new Map<string, Hint>();

  constructor() {
    inject(Actions)
      .pipe(ofType(loggedOut, ordered, refreshed), takeUntilDestroyed())
      .subscribe(() => this.kept.clear());
  }

  /** Null when the customer wants none. Fails without the recommendations: nobody knows then what matters most. */
  getHint(line: HintLine, isTooLate: () => boolean): Observable<Hint | null> {
    const { accountNumber } = line;
    // A customer who has closed one gets no other in this session.
    if (this.hintHideService.areAllHintsHidden(accountNumber)) return of(null);

    // With a kept choice, the page gets it at once and the fresh one runs only for its side
    // effect: ignoreElements swallows the value, but the tap has stored it by then for the next
    // visit. An error of the fresh choice still reaches the subscriber, after the kept hint.
    const kept = this.kept.get(accountNumber);
    // The tap has to stand before the filter below: a hint for which isTooLate answers true is
    // held back from the page, yet stored all the same. The caller then sees the stream complete
    // without a value.
    const chosen = this.chooseHint(line).pipe(tap((hint) => this.kept.set(accountNumber, hint)));
    return kept ? merge(of(kept), chosen.pipe(ignoreElements())) : chosen.pipe(filter(() => !isTooLate()));
  }

  /** The customer never wants to see this recommendation again. It's no matter if the back end fails to take it. */
  dismiss(accountNumber: string, vcn: string, id: string): void {
    // Otherwise the next getHint would start with the kept choice, which may still carry the
    // dismissed recommendation.
    this.kept.delete(accountNumber);
    const withoutIt = (recommendations: Outage[]) => recommendations.filter((other) => other.id !== id);
    // The removal is recorded only after the back end has answered. The empty error handler is
    // needed because RxJS reports an error without a handler as an unhandled one.
    this.serviceStatus.hideRecommendation(vcn, id).subscribe({
      next: () => this.written.add(recommendationsOf(accountNumber), withoutIt),
      error: () => undefined,
    });
  }

  /**
   * If the vcn or the access id changes before a choice is made, switchMap drops the running
   * questions and asks again. take(1) ends everything with the first choice, so later changes in
   * the stores don't swap the hint under the customer's eyes.
   */
  private chooseHint(line: HintLine): Observable<Hint> {
    return combineLatest([this.customers.selectCustomerVcn(), line.accessId]).pipe(
      switchMap(([vcn, accessId]) =>
        this.gather(line, vcn, accessId).pipe(
          map(({ details, recommendations, availableCapability, outages, ...toggles }) => {
            const recommendation = recommendations.at(0);
            const kilobits = availableCapability?.maxDownSpeed;
            // A maxDownSpeed of 1000000 becomes a Speed of 1000, which is shown as 1 Gbit/s. Both
            // a missing value and 0 give undefined, so no speed of zero is passed on.
            const maxPossibleDownSpeed = kilobits ? new Speed(kilobits / 1000) : undefined;

            const hintToShow = calcShowRecommendation({
              ...toggles,
              bundleId: line.bundleItem?.productId,
              bundleElasticPathId: line.bundleItem?.bundleElasticPathId,
              internetName: line.internetItem.name,
              mainAccessTechnology: line.parameters?.mainAccessTechnology,
              maxPossibleDownSpeed,
              hasOutages: outages.length > 0,
              recommendation,
              showBoosterTeaser: details.internetDetails?.internetBooster?.showTeaser,
              skipped: this.getSkippedHints(line.accountNumber),
            });
            return {
              hintToShow,
              vcn,
              accessId,
              recommendation,
              availableCapability,
              maxPossibleDownSpeed,
            };
          }),
        ),
      ),
      take(1),
    );
  }

  /**
   * combineLatest emits only when each source has answered, so one that stays silent holds back
   * the choice. An error in outages, details or recommendations fails the whole, while the sources
   * wrapped in optional merely become undefined.
   */
  private gather({ accountNumber, parameters, outages }: HintLine, vcn: string, accessId: string) {
    // The capability is asked for by address. Without one, of(undefined) takes its place, because
    // combineLatest would complete without a value if a source ended empty.
    const addressId = parameters?.zorinId;
    return combineLatest({
      outages,
      details: this.internetDetails.getInternetDetails(accountNumber),
      recommendations: this.serviceStatus
        .getPrioritizedRecommendations(vcn, accessId, 'INTERNET')
        .pipe(map((answer) => this.written.over(recommendationsOf(accountNumber), answer))),
      availableCapability: addressId ? optional(this.lineCapability.getAvailableCapability(addressId)) : of(undefined),
      isWhitelistedForTempSpeedup: optional(this.toggles.isVcnInWhitelist(FeatureToggle.TEMP_SPEEDUP_CORONA, vcn)),
      isXGSPONFeatureToggleActive: optional(this.toggles.isFeatureToggleActive(FeatureToggle.XGS_PON_SIDEGRADE)),
    });
  }

  private getSkippedHints(accountNumber: string): HintHideKey[] {
    return Object.values(HintHideKey).filter((key) => this.hintHideService.isHintHiddenPermanently(key, accountNumber));
  }
}

/**
 * Reading in gather and removing in dismiss must share this key, or a removal would be filed where
 * nobody looks for it.
 */
const recommendationsOf = (accountNumber: string) => answerKey<Outage[]>('recommendations', accountNumber);

/**
 * Turns a failure into undefined, so that a side question can't cost the customer the whole hint.
 */
const optional = <T>(answer: Observable<T>) => answer.pipe(catchError(() => of(undefined)));
