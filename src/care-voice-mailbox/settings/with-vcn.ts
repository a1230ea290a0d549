import { inject } from '@angular/core';
import { CustomerStoreService } from '@care-core';
import { Observable, switchMap } from 'rxjs';

/** Sends a request that names the customer. For one without a number it fails at once. */
export function injectWithVcn() {
  const customerStoreService = inject(CustomerStoreService);
  return <Answer>(send: (vcn: string) => Observable<Answer>) =>
    customerStoreService.requireCustomerVcn().pipe(switchMap(send));
}
