import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { BILLING_ACCOUNT_NAMES, CustomerModel, injectLanguage, required, requireList } from '@care-core';
import { backEndAddress, Written } from '@front-end-library';
import { map, Observable, tap } from 'rxjs';

export interface InvoicesResponse {
  /** Only the first counts. */
  customers?: { billprofiles?: BillProfile[] }[];
}

export interface BillProfile {
  billprofileId: string;
  label?: string;
  /** Its page in the bill portal. */
  riloLink?: { url?: string };
  invoices?: Invoice[];
}

export interface Invoice {
  invoiceId: string;
  /** "open", "overdue" or "paid"; any other belongs to no group. */
  paymentState: string;
  /** Begins with the day, as "2021-03-05". */
  dueDate?: string;
  totalAmount: number | string;
  periodText: string;
  /** Its place in the bill portal. */
  riloLinkUrl?: string;
}

export interface ExtendedInvoice extends Invoice {
  billProfileLabel?: string;
  billProfileId: string;
}

export const isOpen = ({ paymentState }: Invoice) => paymentState === 'open';
export const isOverdue = ({ paymentState }: Invoice) => paymentState === 'overdue';
export const isPaid = ({ paymentState }: Invoice) => paymentState === 'paid';

@Injectable({ providedIn: 'root' })
export class InvoiceService {
  private readonly http = inject(HttpClient);
  private readonly language = injectLanguage();
  private readonly written = inject(Written);

  getInvoicesAppOverviewResResponse(vcn: string): Observable<InvoicesResponse> {
    return this.getInvoices(vcn, {});
  }

  /** Has no caller. */
  getInvoicesResResponse(vcn: string): Observable<InvoicesResponse> {
    return this.getInvoices(vcn, { maxInvoicesPerCustomer: 3 });
  }

  /** Has no caller. */
  getInvoicesSmeResponse({ vcn }: Required<Pick<CustomerModel, 'vcn'>>): Observable<InvoicesResponse> {
    return this.getInvoices(vcn, { maxBillprofiles: 0 });
  }

  /** Has no caller. */
  getInvoicesPredashboardResponse(language: string): Observable<InvoicesResponse> {
    return this.http.get(backEndAddress`/qox/rir/v1/billing/invoices?sessionContext=Online&language=${language}`);
  }

  private getInvoices(vcn: string, limits: Record<string, number>): Observable<InvoicesResponse> {
    return this.http
      .get<InvoicesResponse>(backEndAddress`/qox/rir/v1/billing/customers/${vcn}/invoices`, {
        params: { ...limits, language: this.language() },
      })
      .pipe(
        tap(assertReadable),
        map(({ customers = [], ...answer }) => ({
          ...answer,
          customers: customers.map((customer) => ({
            ...customer,
            billprofiles: customer.billprofiles && this.withNewNames(customer.billprofiles),
          })),
        })),
      );
  }

  private withNewNames(profiles: BillProfile[]): BillProfile[] {
    const labels = Object.fromEntries(profiles.map(({ billprofileId, label }) => [billprofileId, label]));
    const names = this.written.over(BILLING_ACCOUNT_NAMES, labels);
    return profiles.map((profile) => ({ ...profile, label: names[profile.billprofileId] }));
  }
}

/** A bill says how much is to be paid; 0 is an amount too. */
function assertReadable({ customers }: InvoicesResponse): void {
  const invoices = requireList(customers)[0]?.billprofiles?.flatMap((profile) => profile.invoices ?? []) ?? [];
  invoices.forEach(({ totalAmount }) => required(totalAmount, 'A bill has no amount'));
}
