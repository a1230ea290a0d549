/*
 * Requests the form for a direct debit and returns it as a PDF blob. A private function maps the
 * billing profile to the request body, which the interfaces describe; the caller adds vcn and
 * mobile. Nothing is stored here, and a failed or empty answer reaches the subscriber as an error,
 * so an order can wait for the form before it saves.
 */
import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { CustomerBillingProfileDetail } from '@care-core';
import { map, Observable } from 'rxjs';

interface BillingProfileDocumentGeneration {
  vcn?: string;
  billProfileId: string;
  accountOwner: DocumentGenerationAccountOwner;
  accountDetails: DocumentGenerationAccountDetails;
}

interface DocumentGenerationAccountOwner {
  fullName?: string;
  address: DocumentGenerationAddress;
  email?: string;
  mobile?: string;
}

interface DocumentGenerationAccountDetails {
  bankName: string;
  bankOfficeAddress: DocumentGenerationAddress;
  iban?: string;
}

interface DocumentGenerationAddress {
  streetNameAndHouseNumber?: string;
  zipCode?: string;
  city?: string;
}

/** The mandate for a direct debit, which the customer signs and sends to the bank. */
@Injectable({ providedIn: 'root' })
export class CustomerBillingDocumentGenerationService {
  private readonly http = inject(HttpClient);

  /**
   * The body is built at the call, but HttpClient sends it on subscription, and once more for each
   * further subscription.
   */
  postCustomerBillingDocumentGeneration(
    profile: CustomerBillingProfileDetail,
    vcn: string | undefined,
    mobile: string | undefined,
  ): Observable<Blob> {
    const body = getBillingProfileDocumentGeneration(profile, vcn, mobile);
    // The default response type would parse the PDF as JSON. An array buffer also lets the length
    // be checked before the blob is made.
    return this.http.post('/qox/dax/v1/document-generation/dda', body, { responseType: 'arraybuffer' }).pipe(
      map((bytes) => {
        // A successful status is not enough: a missing body or one of zero bytes counts as a
        // failure too.
        if (!bytes?.byteLength) throw new Error('The mandate is empty');
        return new Blob([bytes], { type: 'application/pdf' });
      }),
    );
  }
}

/** The street name holds the house number by now. The customer fills in the bank by hand. */
function getBillingProfileDocumentGeneration(
  { billingProfileIntegrationId, bankDetails, deliveryChannel }: CustomerBillingProfileDetail,
  vcn: string | undefined,
  mobile: string | undefined,
): BillingProfileDocumentGeneration {
  // Without a postal address these three are undefined, and JSON leaves such keys out of the
  // request.
  const { streetName, zipCode, cityName } = deliveryChannel.billingPostalAddress ?? {};
  return {
    vcn,
    billProfileId: billingProfileIntegrationId,
    accountOwner: {
      fullName: bankDetails?.accountHolderName,
      address: { streetNameAndHouseNumber: streetName, zipCode, city: cityName },
      email: deliveryChannel.billingEmailAddress,
      mobile,
    },
    accountDetails: {
      bankName: '',
      bankOfficeAddress: { streetNameAndHouseNumber: '', zipCode: '', city: '' },
      iban: bankDetails?.ibanNumber,
    },
  };
}
