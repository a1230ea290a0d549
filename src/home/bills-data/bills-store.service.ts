import { inject, Injectable } from '@angular/core';
import { Store } from '@ngrx/store';
import { filter, map, Observable, skipWhile, switchMap, take } from 'rxjs';
import { billsFeature, loadBills } from './bills.store';
import { BillProfile, ExtendedInvoice } from './invoice.service';

@Injectable({ providedIn: 'root' })
export class BillsStoreService {
  private readonly store = inject(Store);

  dispatchLoadInvoiceResidential(): void {
    this.store.dispatch(loadBills());
  }

  isLoading(): Observable<boolean> {
    return this.store.select(billsFeature.selectLoading);
  }

  waitForLoading(): Observable<boolean> {
    return this.isLoading().pipe(
      filter((isLoading) => !isLoading),
      take(1),
    );
  }

  /** Not knowing of any bills doesn't mean that there are none. A failure leaves an earlier list. */
  hasError(): Observable<boolean> {
    return this.store.select(billsFeature.selectInvoiceResidential).pipe(map((answer) => !answer?.customers));
  }

  /** Waits for the first answer that has customers, then follows each. When the customer leaves, the list is empty. */
  selectBillProfiles(): Observable<BillProfile[]> {
    return this.waitForLoading().pipe(
      switchMap(() => this.store.select(billsFeature.selectInvoiceResidential)),
      skipWhile((answer) => !answer?.customers),
      filter((answer) => !answer || !!answer.customers),
      map((answer) => answer?.customers?.[0]?.billprofiles ?? []),
    );
  }

  selectInvoices(): Observable<ExtendedInvoice[]> {
    return this.selectBillProfiles().pipe(map(reduceBillProfilesToExtendedInvoices));
  }
}

function reduceBillProfilesToExtendedInvoices(profiles: BillProfile[]): ExtendedInvoice[] {
  return profiles.flatMap(({ invoices, label, billprofileId }) =>
    (invoices ?? []).map((invoice) => ({ ...invoice, billProfileLabel: label, billProfileId: billprofileId })),
  );
}
