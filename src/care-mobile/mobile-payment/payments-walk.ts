/*
 * Joins a line, the customer's vcn and a request into one card walk.
 */
import { Signal } from '@angular/core';
import { createPhoneNumberModel, injectWithVcn, ItemModel, toApiNumber } from '@care-core';
import { cardWalk, CardWalk } from '@front-end-library';
import { Observable } from 'rxjs';
import { paymentsOf } from './tillo.service';

/** Loads something about a line's payments. */
export function paymentsWalk<Content>(
  mobile: Signal<ItemModel | undefined>,
  request: (vcn: string, msisdn: string) => Observable<Content>,
): CardWalk<Content> {
  // Injected up front, so paymentsWalk must be called while a component is being constructed, not
  // later.
  const withVcn = injectWithVcn();

  return cardWalk({
    // Undefined as long as there is no line.
    subject: () => mobile() && paymentsOf(createPhoneNumberModel(mobile()?.name).apiFormat),
    load: () => withVcn((vcn) => request(vcn, toApiNumber(mobile()?.name ?? ''))),
  });
}
