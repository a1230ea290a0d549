import { inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { UserStoreService } from '@care-core';
import { BillsStoreService } from './bills-store.service';

/** The bills, and whatever speaks against showing them. */
export function followBills() {
  const bills = inject(BillsStoreService);

  return {
    billProfiles: toSignal(bills.selectBillProfiles(), { initialValue: [] }),
    invoices: toSignal(bills.selectInvoices(), { initialValue: [] }),
    isLoading: toSignal(bills.isLoading(), { requireSync: true }),
    regLevelIsAbove24: toSignal(inject(UserStoreService).selectIsRegLevelAbove24(), { initialValue: true }),
    hasError: toSignal(bills.hasError(), { requireSync: true }),
  };
}
