import { inject } from '@angular/core';
import { ProductStoreService, required } from '@care-core';
import { distinctUntilChanged, map, Observable } from 'rxjs';

/** Answers once the products are there, and fails when the line is none of them. */
export function injectPhoneNumberOfLine(): (bundleIntegrationId: string) => Observable<string> {
  const productStoreService = inject(ProductStoreService);

  return (bundleIntegrationId) =>
    productStoreService.selectMobileProductByBundleIntegrationId(bundleIntegrationId).pipe(
      map((line) => required(line, 'The customer has no such line').name),
      distinctUntilChanged(),
    );
}
