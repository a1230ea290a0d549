/*
 * Keeps the details of internet subscriptions by account number and loads them again when the
 * line's bundle changes. A load goes from the account number to the bundle, then to the customer's
 * vcn and the access id, and only with all of these to the details service.
 */
import { inject } from '@angular/core';
import {
  CustomerStoreService,
  KeyedEntry,
  keyedSlice,
  WirelineDrawerDetailsService,
  WirelineInternetDetails,
} from '@care-core';
import { combineLatest, Observable, skip, switchMap } from 'rxjs';
import { AccessIdService } from './access-id.service';
import { InternetBundleService } from './internet-bundle.service';

export type InternetDetailsEntry = KeyedEntry<WirelineInternetDetails, 'accountNumber', 'internetDetails'>;

export const internetDetailsSlice = keyedSlice({
  name: 'internet.internet-details',
  fields: { key: 'accountNumber', data: 'internetDetails' },
  types: {
    request: '[Internet] Request InternetDetails',
    load: '[Internet] Load InternetDetails',
    success: '[Internet] Load InternetDetails Success',
    error: '[Internet] Load InternetDetails Error',
  },
  load: ({ accountNumber }: { accountNumber: string }) => loadInternetDetails(accountNumber),
  // The products are asked anew on the same occasions, and may tell of another plan only after the details have come.
  changes: ({ accountNumber }) => inject(InternetBundleService).findInternetBundle(accountNumber).pipe(skip(1)),
});

/**
 * Takes its services up front, since `inject` would throw inside the operators, which run later.
 */
function loadInternetDetails(accountNumber: string): Observable<WirelineInternetDetails> {
  const bundles = inject(InternetBundleService);
  const accessIds = inject(AccessIdService);
  const customers = inject(CustomerStoreService);
  const details = inject(WirelineDrawerDetailsService);

  // A newer bundle, vcn or access id cancels the request under way through `switchMap`. A missing
  // bundle or internet item makes the stream fail.
  return bundles.getInternetBundle(accountNumber).pipe(
    switchMap((bundle) => {
      const item = bundles.getInternetItem(bundle);
      return combineLatest([customers.requireCustomerVcn(), accessIds.getAccessId(accountNumber, bundle)]).pipe(
        switchMap(([vcn, accessId]) =>
          details.getWirelineInternetDetails(vcn, item, accessId, bundle.bundleAdditionalParameters),
        ),
      );
    }),
  );
}
