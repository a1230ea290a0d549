/*
 * Fetches the billing profiles of a customer number and reduces them to the addresses that bills
 * are sent to. The answer first passes through the changes recorded in Written, so that an order
 * which the back end does not show yet still counts. The addresses are picked out after that.
 */
import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { BILLING_PROFILES, CustomerBillingProfileDetail } from '@care-core';
import { backEndAddress, Written } from '@front-end-library';
import { map, Observable } from 'rxjs';

@Injectable({ providedIn: 'root' })
export class BillingChannelService {
  private readonly http = inject(HttpClient);
  private readonly written = inject(Written);

  /** An answer that is no list fails: it would otherwise say that no bill goes anywhere. */
  getBillDeliveryEmails(vcn: string): Observable<string[]> {
    return this.http
      .get<CustomerBillingProfileDetail[]>(
        backEndAddress`/qox/rir/customerprofiles/v1/customerBillingProfilesDetails?vcn=${vcn}`,
      )
      .pipe(
        map((profiles) => this.written.over(BILLING_PROFILES, profiles)),
        map((profiles) => profiles.flatMap(({ deliveryChannel }) => deliveryChannel?.billingEmailAddress || [])),
      );
  }
}
