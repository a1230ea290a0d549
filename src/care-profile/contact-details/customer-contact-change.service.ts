import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { CustomerModel, CustomerStoreService, CustomerUpdateFieldType } from '@care-core';
import { backEndAddress } from '@front-end-library';
import { Observable, tap } from 'rxjs';

enum VerificationTokenStatus {
  VALID = 'OK',
}

/** A refused code comes as a good answer: it is any verdict but `VALID`, or none. */
export type TokenVerdict = { tokenIs?: string } | null;

export const isTokenAccepted = (verdict: TokenVerdict) => verdict?.tokenIs === VerificationTokenStatus.VALID;

class WrongCodeError extends Error {}

export const isWrongCode = (error: unknown) => error instanceof WrongCodeError;

/** The number or address to which a code went. */
export interface ContactChange {
  contactTypeToUpdate: CustomerUpdateFieldType;
  contactDataToUpdate: string;
}

/** A contact detail changes in two exchanges: a code goes to the new number or address, and comes back with it. */
@Injectable({ providedIn: 'root' })
export class CustomerContactChangeService {
  private readonly http = inject(HttpClient);
  private readonly customerStoreService = inject(CustomerStoreService);

  /** `msisdn` in E.164 form. */
  postCustomerPhoneNumberVerificationToken(msisdn: string): Observable<unknown> {
    return this.http.post('/qox/dax/v1/qox_dax_common/deviceverification', { msisdn });
  }

  /** Fails with status 400 for an address that the back end refuses. */
  postCustomerEmailVerificationToken(email: string): Observable<unknown> {
    return this.http.post('/qox/dax/v1/qox_dax_common/customers/email-verification', { email });
  }

  /**
   * Fails for a wrong code, too, so that a customer who has left learns of it. The store hears of the change even then,
   * and asks for itself after a failure: the change may have been made, and only its answer lost.
   */
  saveContact(
    { contactTypeToUpdate, contactDataToUpdate }: ContactChange,
    code: string,
    { vcn, integrationId }: Partial<CustomerModel> = {},
  ): Observable<unknown> {
    if (!vcn || !integrationId) throw new Error('The customer has no contact record');

    const verdict =
      contactTypeToUpdate === 'MAIL'
        ? this.putNewCustomerEmail(contactDataToUpdate, code, vcn, integrationId)
        : this.putNewCustomerPhoneNumber(contactDataToUpdate, code, vcn, integrationId);
    return verdict.pipe(
      tap({ error: () => this.customerStoreService.dispatchRenewCustomer() }),
      tap((verdict) => {
        if (!isTokenAccepted(verdict)) throw new WrongCodeError();
        this.customerStoreService.dispatchUpdateCustomer(vcn, contactTypeToUpdate, contactDataToUpdate);
      }),
    );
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
