/*
 * Fetches the licence figures of an account and the list of subscriptions, and turns the raw
 * answers into checked types. The DTO types admit that fields or the whole body may be missing,
 * and the mapping functions deal with that, so that callers don't have to. Nothing is cached here:
 * each subscription to a returned Observable sends a request.
 */
import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { required } from '@care-core';
import { backEndAddress } from '@front-end-library';
import { map, Observable } from 'rxjs';

export interface InternetSecurityLicence {
  licencesInUse: number;
  licencesMax: number;
}

interface InternetSecuritySubscriptionInfo {
  /** How many devices the subscription covers. */
  licencesMax: number;
  /** Per month. */
  price: string;
}

@Injectable({ providedIn: 'root' })
export class InternetSecurityService {
  private readonly http = inject(HttpClient);

  /**
   * Incomplete figures surface as an error of the Observable, so callers handle them in the same
   * place as a failed request.
   */
  getLicenceInformation(accountNumber: string): Observable<InternetSecurityLicence> {
    return this.http
      .get<LicenceDto>(backEndAddress`/qox/rir/contracts/v1/internet-security/${accountNumber}/licences`)
      .pipe(map(mapInternetSecurityLicenceDto));
  }

  /** The smallest subscription comes first. */
  getSubscriptionInformation(): Observable<InternetSecuritySubscriptionInfo[]> {
    return this.http
      .get<SubscriptionsDto>('/qox/rir/contracts/v1/internet-security/subscription-info')
      .pipe(map(mapInternetSecuritySubscriptionsDto));
  }
}

type LicenceDto = Partial<InternetSecurityLicence> | null;

/**
 * Both figures have to be there, but zero is a valid value for either: 0 of 5 passes.
 */
function mapInternetSecurityLicenceDto(answer: LicenceDto): InternetSecurityLicence {
  return {
    licencesInUse: required(answer?.licencesInUse, 'The licences in use are missing'),
    licencesMax: required(answer?.licencesMax, 'The number of licences is missing'),
  };
}

type SubscriptionsDto = { subscriptionInfos?: { licencesMax: number; price: number | string }[] } | null;

/**
 * A missing body or list gives an empty array. Sorting works on the new array from `map`, so the
 * answer itself stays untouched, and it compares numbers: 10, 3, 5 become 3, 5, 10. Prices become
 * strings without being formatted, so 9.9 is passed on as '9.9'.
 */
function mapInternetSecuritySubscriptionsDto(answer: SubscriptionsDto): InternetSecuritySubscriptionInfo[] {
  return (answer?.subscriptionInfos ?? [])
    .map(({ licencesMax, price }) => ({ licencesMax, price: price.toString() }))
    .sort((one, other) => one.licencesMax - other.licencesMax);
}
