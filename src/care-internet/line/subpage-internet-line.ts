/*
 * Ties a subpage to the line in its route: the account number becomes a signal, and the matching
 * bundle is followed and boiled down to the product's id, name and navigation texts. Must be
 * called in an injection context.
 */
import { inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { ActivatedRoute } from '@angular/router';
import { ProductType } from '@care-core';
import { subpageItem } from '@care-ui';
import { TranslateService } from '@ngx-translate/core';
import { map } from 'rxjs';
import { InternetBundleService } from './internet-bundle.service';

/** The line that the address names. While the page is open, its internet product is the selected one. */
export function subpageInternetLine() {
  const bundles = inject(InternetBundleService);
  const translate = inject(TranslateService);

  // `requireSync` holds because `paramMap` emits on subscription, so the signal never starts as
  // undefined.
  const accountNumber = toSignal(
    inject(ActivatedRoute).paramMap.pipe(map((parameters) => parameters.get('accountNumber') ?? '')),
    { requireSync: true },
  );
  const product = subpageItem({
    parameter: 'accountNumber',
    find: (accountNumber) =>
      bundles.findInternetBundle(accountNumber).pipe(
        map((bundle) => {
          // Searched by hand because `getInternetItem` would throw; a bundle without an internet
          // item thus counts as missing.
          const item = bundle?.items.find(({ productType }) => productType === ProductType.INTERNET);
          return bundle && item && { id: item.id, aboName: item.name, navText: bundles.getNavigationText(bundle) };
        }),
      ),
    // The city may be a text key, hence the translation; the location brings its own comma.
    owner: ({ navText }) => `${translate.instant(navText.bundleCity)}${navText.bundleLocation}`,
    // The cards say that they know nothing.
    missing: () => undefined,
  });

  return { accountNumber, product };
}
