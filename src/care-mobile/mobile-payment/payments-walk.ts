import { Signal } from '@angular/core';
import { createPhoneNumberModel, injectWithVcn, ItemModel, toApiNumber } from '@care-core';
import { cardWalk, CardWalk } from '@front-end-library';
import { Observable } from 'rxjs';

/** Loads something about a line's payments. */
export function paymentsWalk<Content>(
  mobile: Signal<ItemModel | undefined>,
  request: (vcn: string, msisdn: string) => Observable<Content>,
): CardWalk<Content> {
  const withVcn = injectWithVcn();

  return cardWalk({
    subject: () => mobile() && paymentsOf(createPhoneNumberModel(mobile()?.name).apiFormat),
    load: () => withVcn((vcn) => request(vcn, toApiNumber(mobile()?.name ?? ''))),
  });
}

/** One subject for all cards: coming back during a cancellation, the customer gets the lists as they are after it. */
export const paymentsOf = (msisdn: string | null) => `payments ${msisdn}`;
