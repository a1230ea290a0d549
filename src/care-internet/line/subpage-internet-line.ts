import { inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { ActivatedRoute } from '@angular/router';
import { ProductStoreService } from '@care-core';
import { subpageItem } from '@care-ui';
import { catchError, filter, map, startWith, switchMap, take } from 'rxjs';
import { InternetBundleService } from './internet-bundle.service';

/** The line that the address names. While the page is open, its internet product is the selected one. */
export function subpageInternetLine() {
  const bundles = inject(InternetBundleService);
  const nextLoadOfProducts = inject(ProductStoreService).isLoading().pipe(filter(Boolean), take(1));

  const accountNumber = toSignal(
    inject(ActivatedRoute).paramMap.pipe(map((parameters) => parameters.get('accountNumber') ?? '')),
    { requireSync: true },
  );
  const product = subpageItem({
    parameter: 'accountNumber',
    find: (accountNumber) =>
      bundles.getInternetBundle(accountNumber).pipe(
        map((bundle) => ({
          id: bundles.getInternetItemId(bundle),
          aboName: bundles.getInternetProductName(bundle),
          navText: bundles.getNavigationText(bundle),
        })),
        catchError((_, search) =>
          nextLoadOfProducts.pipe(
            switchMap(() => search),
            startWith(undefined),
          ),
        ),
      ),
    // The cards say that they know nothing.
    missing: () => undefined,
  });

  return { accountNumber, product };
}
