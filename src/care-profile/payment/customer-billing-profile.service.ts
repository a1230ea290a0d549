/*
 * Loads the billing profiles of a customer, stores a changed one and has the code from an e-mail
 * checked. Loaded profiles pass through readProfile, so later code can count on an id and on bank
 * details that are not null. A save sends the whole new profile along with flags that are worked
 * out from the old one.
 */
import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { CustomerBillingProfileDetail } from '@care-core';
import { backEndAddress } from '@front-end-library';
import { map, Observable } from 'rxjs';
import { TokenVerdict } from '../contact-details/customer-contact-change.service';
import { BillingMethod, NOT_SUPPORTED_METHOD } from './billing-profile';

@Injectable({ providedIn: 'root' })
export class CustomerBillingProfileService {
  private readonly http = inject(HttpClient);

  getCustomerBillingProfile(vcn: string): Observable<CustomerBillingProfileDetail[]> {
    const url = backEndAddress`/qox/rir/customerprofiles/v1/customerBillingProfilesDetails?vcn=${vcn}`;
    // An error thrown by readProfile becomes an error of the observable, so one incomplete profile
    // fails the whole list.
    return this.http.get<CustomerBillingProfileDetail[]>(url).pipe(map((profiles) => profiles.map(readProfile)));
  }

  putCustomerBillingProfile(
    oldProfile: CustomerBillingProfileDetail,
    newProfile: CustomerBillingProfileDetail,
  ): Observable<unknown> {
    const id = newProfile.billingProfileIntegrationId;
    // A missing delivery channel counts as no paper. From false to true only
    // changedFromNoPaperToPaper is set, from true to false only its counterpart, and with equal
    // values neither.
    const [hadPaper, hasPaper] = [oldProfile, newProfile].map((one) => !!one.deliveryChannel?.billSentByPostActivated);
    const url = backEndAddress`/qox/rir/customerprofiles/v1/updateBillingProfilesDetails?billingProfileIntegrationId=${id}`;
    const params = {
      changedFromNoPaperToPaper: !hadPaper && hasPaper,
      changedFromPaperToNoPaper: hadPaper && !hasPaper,
      changedFromEBillToLSVBank:
        oldProfile.billingMethod === BillingMethod.EBILL && newProfile.billingMethod === BillingMethod.LSV_BANK,
    };
    // The body is a list even for one profile. HttpClient appends the flags with & because the
    // address already has a query.
    return this.http.put(url, [newProfile], { params });
  }

  putValidateTokenSentByEmail(emailId: string, verificationToken: string, profileId: string): Observable<TokenVerdict> {
    const url = backEndAddress`/qox/rir/customerprofiles/v1/validateTokenForBillingEmail?billingProfileIntegrationId=${profileId}`;
    return this.http.put<TokenVerdict>(url, { emailId, verificationToken });
  }
}

/** Only an account whose delivery is not shown may come without it. */
function readProfile(profile: CustomerBillingProfileDetail): CustomerBillingProfileDetail {
  const isComplete = !!profile.deliveryChannel || profile.billingMethod === NOT_SUPPORTED_METHOD;
  if (!profile.billingProfileIntegrationId || !isComplete) throw new Error('A billing profile is incomplete');
  // Null becomes an empty object in a copy; the received profile is not altered. Undefined stays
  // as it came.
  return profile.bankDetails === null ? { ...profile, bankDetails: {} } : profile;
}
