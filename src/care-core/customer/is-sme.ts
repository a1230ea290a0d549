import { inject, Signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { CustomerStoreService } from './customer-store.service';

/** Whether the customer is a small business; undefined until the customer is there. */
export function injectIsSme(): Signal<boolean | undefined> {
  return toSignal(inject(CustomerStoreService).isSmeCustomer());
}
