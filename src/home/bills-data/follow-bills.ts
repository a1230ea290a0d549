import { computed, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { UserStoreService } from '@care-core';
import { BillsStoreService, reduceBillProfilesToExtendedInvoices } from './bills-store.service';

/** The bills, and whatever speaks against showing them. */
export function followBills() {
  const bills = inject(BillsStoreService);

  const billProfiles = toSignal(bills.selectBillProfiles(), { initialValue: [] });
  return {
    billProfiles,
    invoices: computed(() => reduceBillProfilesToExtendedInvoices(billProfiles())),
    isLoading: toSignal(bills.isLoading(), { requireSync: true }),
    regLevelIsAbove24: toSignal(inject(UserStoreService).selectIsRegLevelAbove24(), { initialValue: true }),
    hasError: toSignal(bills.hasError(), { requireSync: true }),
  };
}
