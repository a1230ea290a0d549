/*
 * Sets up the test bed for the home page and builds bills and the back end's answer around them.
 * In that answer the position of a list gives its account: the first becomes 50, the second 51.
 */
import { TestBed } from '@angular/core/testing';
import { provideShell } from '@app-shell/testing';
import { provideBillsStore } from './bills-data/bills.store';
import { Invoice } from './bills-data/invoice.service';

/**
 * The caller's providers come last, so they override the shell and the store.
 */
export function setUpHome(...providers: unknown[]): void {
  TestBed.configureTestingModule({ providers: [provideShell(), provideBillsStore(), providers] });
}

/**
 * State and date form the id, so two bills in one test need to differ in one of them.
 */
export const aBill = (paymentState: string, dueDate = '2021-03-05'): Invoice => ({
  invoiceId: `${paymentState}-${dueDate}`,
  paymentState,
  dueDate,
  totalAmount: 45,
  periodText: `${paymentState} ${dueDate}`,
});

/** A billing account for each list. */
export const billsAnswer = (...lists: Invoice[][]) => ({
  customers: [
    { billprofiles: lists.map((invoices, n) => ({ billprofileId: `5${n}`, label: `Account ${n}`, invoices })) },
  ],
});
