import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { backEndAddress } from '@front-end-library';
import { Observable } from 'rxjs';

enum VerificationTokenStatus {
  VALID = 'OK',
}

/** A refused code is no failure: it is any verdict but `VALID`, or none. */
export type TokenVerdict = { tokenIs?: string } | null;

export const isTokenAccepted = (verdict: TokenVerdict) => verdict?.tokenIs === VerificationTokenStatus.VALID;

/** A contact detail changes in two exchanges: a code goes to the new number or address, and comes back with it. */
@Injectable({ providedIn: 'root' })
export class CustomerContactChangeService {
  private readonly http = inject(HttpClient);

  /** `msisdn` in E.164 form. */
  postCustomerPhoneNumberVerificationToken(msisdn: string): Observable<unknown> {
    return this.http.post('/qox/dax/v1/qox_dax_common/deviceverification', { msisdn });
  }

  /** Fails with status 400 for an address that the back end refuses. */
  postCustomerEmailVerificationToken(email: string): Observable<unknown> {
    return this.http.post('/qox/dax/v1/qox_dax_common/customers/email-verification', { email });
  }

  putNewCustomerPhoneNumber(
    newMobileNumber: string,
    verificationToken: string,
    vcn: string,
    integrationId: string,
  ): Observable<TokenVerdict> {
    const url = getCustomerContactUpdateUrl(vcn, integrationId, 'mobile-number');
    return this.http.put<TokenVerdict>(url, { newMobileNumber, verificationToken });
  }

  putNewCustomerEmail(
    newEmail: string,
    verificationToken: string,
    vcn: string,
    integrationId: string,
  ): Observable<TokenVerdict> {
    const url = getCustomerContactUpdateUrl(vcn, integrationId, 'email');
    return this.http.put<TokenVerdict>(url, { newEmail, verificationToken });
  }
}

const getCustomerContactUpdateUrl = (vcn: string, integrationId: string, kind: 'mobile-number' | 'email') =>
  backEndAddress`/qox/rir/customerprofiles/v1/${vcn}/contacts/${integrationId}/${kind}`;
