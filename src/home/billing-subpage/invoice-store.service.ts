import { inject, Injectable } from '@angular/core';
import { skipEmpty } from '@care-core';
import { createAction, props, Store } from '@ngrx/store';
import { Observable } from 'rxjs';
import { BillingInvoice } from './billing-invoice';

export enum InvoicesActionTypes {
  LoadInvoices = '[Invoices] Load Invoices',
  LoadInvoicesSuccess = '[Invoices] Invoices load success',
  LoadInvoicesError = '[Invoices] Invoices load fail',
}

export const loadInvoices = createAction(
  InvoicesActionTypes.LoadInvoices,
  props<{ vcn: string; loadAllInvoices: boolean }>(),
);

export interface InvoicesState {
  invoices?: BillingInvoice[];
  loading: boolean;
  allInvoicesLoaded: boolean;
  error?: unknown;
}

/** Reads the slice "invoices". As long as nobody registers it, there are no invoices and nothing loads. */
@Injectable({ providedIn: 'root' })
export class InvoiceStoreService {
  private readonly store = inject<Store<{ invoices?: InvoicesState }>>(Store);

  loadReducedInvoices(vcn: string): void {
    this.store.dispatch(loadInvoices({ vcn, loadAllInvoices: false }));
  }

  loadAllInvoices(vcn: string): void {
    this.store.dispatch(loadInvoices({ vcn, loadAllInvoices: true }));
  }

  selectInvoices(): Observable<BillingInvoice[]> {
    return this.store.select(({ invoices }) => invoices?.invoices).pipe(skipEmpty());
  }

  selectAllInvoicesLoaded(): Observable<boolean> {
    return this.store.select(({ invoices }) => !!invoices?.allInvoicesLoaded);
  }

  selectError(): Observable<unknown> {
    return this.store.select(({ invoices }) => invoices?.error);
  }

  selectIsLoading(): Observable<boolean> {
    return this.store.select(({ invoices }) => !!invoices?.loading);
  }
}
