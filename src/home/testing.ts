import { HttpTestingController } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { provideShell } from '@app-shell/testing';
import { provideBillsStore } from './bills-data/bills.store';
import { Invoice } from './bills-data/invoice.service';

export function setUpHome(...providers: unknown[]): void {
  TestBed.configureTestingModule({ providers: [provideShell(), provideBillsStore(), providers] });
}

/** Those that still wait for their answer. */
export const requestsTo = (piece: string) =>
  TestBed.inject(HttpTestingController)
    .match(({ urlWithParams }) => urlWithParams.includes(piece))
    .filter(({ cancelled }) => !cancelled);

/** Answers the one open request with a body, or fails it with a status. */
export function answer(piece: string, body: object | number): void {
  const [request, ...others] = requestsTo(piece);
  if (!request || others.length) throw new Error(`Not exactly one request to "${piece}"`);
  if (typeof body === 'number') request.flush(null, { status: body, statusText: 'Failed' });
  else request.flush(body);
}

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
