/*
 * Asks the back end whether a toggle is on and turns the answer into a boolean. The public methods
 * differ in the address they build and in whether an expired whitelist counts as a yes; all of
 * them go through ask, which keeps one shared observable per address. The end of the session or
 * the customer's return empties that store, so the next call sends a new request.
 */
import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { map, merge, Observable, shareReplay } from 'rxjs';
import { backEndAddress } from '../platform/back-end-address';
import { CUSTOMER_BACK } from './freshness';
import { SESSION_END } from './session-end';

interface WhitelistAnswer {
  status?: boolean;
  /** The feature is open to everybody by now. */
  expired?: boolean;
}

/** Which features are on, for all or for single customers. Answers hold until the customer is back, failures don't. */
@Injectable({ providedIn: 'root' })
export class WhitelistToggleService {
  private readonly http = inject(HttpClient);
  /**
   * The key is the whole address with its query, so answers for different customers stay apart.
   * The value is the observable and not its result, which lets callers join a request that is
   * still under way.
   */
  private readonly answers = new Map<string, Observable<WhitelistAnswer>>();

  constructor() {
    // Clearing only forgets the observables. Whoever has subscribed to one already still gets its
    // answer, while later callers get a new request.
    merge(inject(SESSION_END), inject(CUSTOMER_BACK))
      .pipe(takeUntilDestroyed())
      .subscribe(() => this.answers.clear());
  }

  isFeatureToggleActive(toggle: string): Observable<boolean> {
    return this.ask(backEndAddress`/qox/dax/v1/qox_dax_common/whitelists/${toggle}`).pipe(map(isListed));
  }

  isVcnInWhitelist(toggle: string, vcn: string): Observable<boolean> {
    return this.askForVcn(toggle, vcn).pipe(map(isListed));
  }

  isVcnInWhitelistOrWhitelistExpired(toggle: string, vcn: string): Observable<boolean> {
    return this.askForVcn(toggle, vcn).pipe(map(isListedOrExpired));
  }

  isBavnInWhitelistOrWhitelistExpired(toggle: string, bavn: string): Observable<boolean> {
    return this.ask(backEndAddress`/qox/dax/v1/qox_dax_common/whitelists/${toggle}?bavn=${bavn}`).pipe(
      map(isListedOrExpired),
    );
  }

  private askForVcn(toggle: string, vcn: string): Observable<WhitelistAnswer> {
    return this.ask(backEndAddress`/qox/dax/v1/qox_dax_common/whitelists/${toggle}?vcn=${vcn}`);
  }

  private ask(address: string): Observable<WhitelistAnswer> {
    const known = this.answers.get(address);
    if (known) return known;

    // After a failure the next subscriber sends the request again.
    const answer = this.http.get<WhitelistAnswer>(address).pipe(shareReplay(1));
    // Nothing has been sent at this point: the request starts with the first subscriber. Storing
    // it now makes a second caller share it even before the answer is there.
    this.answers.set(address, answer);
    return answer;
  }
}

/**
 * A missing status counts as not listed.
 */
const isListed = ({ status }: WhitelistAnswer) => !!status;
/**
 * With status false and expired true this gives true, where isListed gives false.
 */
const isListedOrExpired = ({ status, expired }: WhitelistAnswer) => !!status || !!expired;
