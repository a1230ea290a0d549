import { Signal } from '@angular/core';
import { toObservable } from '@angular/core/rxjs-interop';
import { createPhoneNumberModel, injectWithVcn, ItemModel, skipEmpty, toApiNumber } from '@care-core';
import { cardWalk, CardWalk } from '@front-end-library';
import { filter, Observable, switchMap } from 'rxjs';

/** Loads something about a line's payments, and anew, without a spinner, when the products have been refreshed. */
export function paymentsWalk<Content>(
  mobile: Signal<ItemModel | undefined>,
  request: (vcn: string, msisdn: string) => Observable<Content>,
): CardWalk<Content> {
  const withVcn = injectWithVcn();
  const line$ = toObservable(mobile).pipe(
    filter((line) => line === mobile()),
    skipEmpty(),
  );

  return cardWalk({
    subject: () => mobile() && paymentsOf(createPhoneNumberModel(mobile()?.name).apiFormat),
    load: () => line$.pipe(switchMap(({ name }) => withVcn((vcn) => request(vcn, toApiNumber(name))))),
  });
}

/** One subject for all the cards: who comes back while a cancellation runs gets the lists as they are after it. */
export const paymentsOf = (msisdn: string | null) => `payments ${msisdn}`;
