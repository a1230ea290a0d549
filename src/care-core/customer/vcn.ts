import { inject, Signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { Observable, switchMap } from 'rxjs';
import { required } from '../http/required';
import { CustomerStoreService } from './customer-store.service';

/** The number of the selected customer. One with a low registration level has none. */
export function injectVcn(): Signal<string | undefined> {
  return toSignal(inject(CustomerStoreService).selectCustomerVcn());
}

/** Sends a request that names the customer. For one without a number it fails at once. */
export function injectWithVcn() {
  const customerStoreService = inject(CustomerStoreService);
  return <Answer>(send: (vcn: string) => Observable<Answer>) =>
    customerStoreService.requireCustomerVcn().pipe(switchMap(send));
}

/** The same check for a card that is given the number. */
export function requireVcn(vcn: string | null | undefined): string {
  return required(vcn, 'The customer has no vcn');
}
