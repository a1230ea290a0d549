import { parseISO } from 'date-fns';

/** An invoice or one instalment of one. */
export interface BillingInvoice {
  invoiceGroup: 'OVERDUE' | 'OPEN' | 'INSTALMENT' | 'PAID';
  dueDate: string;
  invoiceKey?: { invoiceId: string; periodFrom: string; periodTo: string };
  instalmentKey?: { instalmentNumber: number };
  customerId: string;
  billprofileId: string;
  billprofileLabel: string;
  isBillprofileActive: boolean;
  paymentStateText: string;
  amount: string | number;
}

export interface BillprofileDropdownItem {
  billprofileId: string;
  billprofileLabel: string;
  isActive: boolean;
  isReceived: boolean;
}

type GroupedInvoices = Record<'overdue' | 'open' | 'instalment' | 'paid', BillingInvoice[]>;

export function provideUniqueSortedBillprofiles(invoices: BillingInvoice[]): BillprofileDropdownItem[] {
  return invoices
    .filter((invoice) => invoice === invoices.find(({ billprofileId }) => billprofileId === invoice.billprofileId))
    .map(({ billprofileId, billprofileLabel, isBillprofileActive }) => ({
      billprofileId,
      billprofileLabel,
      isActive: isBillprofileActive,
      isReceived: false,
    }))
    .sort((a, b) => a.billprofileLabel.localeCompare(b.billprofileLabel));
}

export const filterInvoicesByBillprofile = (invoices: BillingInvoice[], item?: BillprofileDropdownItem) =>
  invoices.filter(({ billprofileId }) => !item || billprofileId === item.billprofileId);

export function groupInvoicesByPaymentState(invoices: BillingInvoice[]): GroupedInvoices {
  const inGroup = (group: BillingInvoice['invoiceGroup']) =>
    invoices.filter(({ invoiceGroup }) => invoiceGroup === group);
  return {
    overdue: inGroup('OVERDUE').sort(sortByOldestDueDate),
    open: inGroup('OPEN')
      .filter(({ instalmentKey, dueDate }) => !instalmentKey || shouldShowOpenInstalmentWithDueDate(dueDate))
      .sort(sortByOldestDueDate),
    instalment: inGroup('INSTALMENT').sort(sortByNewestPeriodTo),
    paid: inGroup('PAID')
      .filter(({ instalmentKey }) => !instalmentKey)
      .sort(sortByNewestPeriodTo),
  };
}

/** A day without a time is that day on this device; `Date` alone would take it for one in UTC. */
export const readDate = (text: string) => (/^\d{4}-\d\d-\d\d$/.test(text) ? parseISO(text) : new Date(text));

function shouldShowOpenInstalmentWithDueDate(dueDate: string): boolean {
  const today = new Date();
  return new Date(today.getFullYear(), today.getMonth() + 1, today.getDate()) > readDate(dueDate);
}

const sortByOldestDueDate = (a: BillingInvoice, b: BillingInvoice) => compareDates(a.dueDate, b.dueDate);

const sortByNewestPeriodTo = ({ invoiceKey: a }: BillingInvoice, { invoiceKey: b }: BillingInvoice) =>
  a && b ? compareDates(b.periodTo, a.periodTo) : 0;

const compareDates = (a: string, b: string) => readDate(a).getTime() - readDate(b).getTime();
