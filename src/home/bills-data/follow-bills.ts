import { computed, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { UserStoreService } from '@care-core';
import { map, merge } from 'rxjs';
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
    /** Also while no list has come: not knowing of bills is not having none. A failure wins over an earlier list. */
    hasError: toSignal(
      merge(
        bills.selectBillProfiles().pipe(map(() => false)),
        bills.selectLoadInvoiceResidentialError().pipe(map(() => true)),
      ),
      { initialValue: true },
    ),
  };
}
