/*
 * Asks the back end whether the contact centre can call about a topic, and files the request for
 * such a call. Both methods fill in the segment and language themselves, from the customer store
 * and the app. Filing also needs the customer number and one of the customer's own phone numbers,
 * which is picked from the products. Errors of the back end are not caught here, so callers have
 * to handle them.
 */
import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { backEndAddress, CustomerSegment, LocationRef } from '@front-end-library';
import { combineLatest, map, Observable, of, switchMap, take } from 'rxjs';
import { CustomerStoreService } from '../customer/customer-store.service';
import { injectLanguage } from '../language/language';
import { isPostPaid } from '../products/product-item';
import { ProductStoreService } from '../products/product-store.service';

/**
 * The posted body is checked against this shape by "satisfies", so a field that is added here must
 * be filled in there too.
 */
interface CallbackRequest {
  topic: string;
  subtopic: string;
  source: string;
  eventCategory: 'contact';
  segment: CustomerSegment;
  /** One of the customer's own numbers; the call goes to `numberToCall`. */
  phoneNumber: string | null;
  numberToCall: string;
  vcn: string;
  language: string;
}

/**
 * Joined to the address outside the backEndAddress template, which escapes the values put into it;
 * the slashes of this path have to stay as they are.
 */
const baseUrl = '/qox/dax/call-me-back/v1';

/** Has the contact centre call the customer. */
@Injectable({ providedIn: 'root' })
export class CallbackService {
  private readonly http = inject(HttpClient);
  private readonly language = injectLanguage();
  private readonly locationRef = inject(LocationRef);
  private readonly customerStoreService = inject(CustomerStoreService);
  private readonly productStoreService = inject(ProductStoreService);

  /** A topic that is bound to a `language` is offered only to those who use the app in it. */
  isContactAvailable(topic: string, subtopic: string, language?: string): Observable<boolean> {
    // Without a language the topic is open to all. The refusal costs no request.
    if (language && language !== this.language()) return of(false);

    // One question for the first known segment. An empty answer, or one without the flag, counts
    // as not available.
    return this.customerStoreService.selectCustomerSegment().pipe(
      take(1),
      switchMap((segment) =>
        this.http.get<{ contactAvailable?: boolean } | null>(
          baseUrl +
            backEndAddress`/contact-available?topic=${topic}&subtopic=${subtopic}&segment=${segment}&language=${this.language()}`,
        ),
      ),
      map((response) => !!response?.contactAvailable),
    );
  }

  /** Files one request, whatever the stores say later. */
  requestCallback(numberToCall: string, topic: string, subtopic: string): Observable<unknown> {
    // Waits until all three values are there, and an error of one, such as a lacking customer
    // number, ends the wait at once. take(1) has to stand before switchMap: otherwise a later
    // change in a store would abandon the running post and file a second one. Nothing is sent
    // before somebody subscribes, and each subscription files a request of its own.
    return combineLatest([
      this.customerStoreService.requireCustomerVcn(),
      this.customerStoreService.selectCustomerSegment(),
      this.getAnyCustomerMobileOrVoipPhoneNumberOrNull(),
    ]).pipe(
      take(1),
      switchMap(([vcn, segment, phoneNumber]) =>
        this.http.post(`${baseUrl}/call-me-back`, {
          topic,
          subtopic,
          source: this.locationRef.nativeLocation.href,
          eventCategory: 'contact',
          segment,
          phoneNumber,
          numberToCall,
          vcn,
          language: this.language(),
        } satisfies CallbackRequest),
      ),
    );
  }

  /**
   * Emits again whenever the products change; requestCallback uses the first value.
   */
  private getAnyCustomerMobileOrVoipPhoneNumberOrNull(): Observable<string | null> {
    return combineLatest([
      this.productStoreService.selectUnwrappedMobileSubscriptions(),
      this.productStoreService.selectVoipItems(),
    ]).pipe(
      map(([mobiles, voipItems]) => {
        // Prepaid numbers are passed over. With a prepaid mobile and a landline "41443334455", the
        // result is the landline.
        const postpaid = mobiles?.find(({ productType }) => isPostPaid(productType));
        // Only a missing postpaid name leads on to the landlines, of which the first with a
        // non-empty description is taken. Null means that neither has a number, and the request is
        // filed all the same.
        return postpaid?.name ?? voipItems.find(({ description }) => description)?.description ?? null;
      }),
    );
  }
}
