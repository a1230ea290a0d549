import { TestBed } from '@angular/core/testing';
import { CareTrackingService, UserStoreService } from '@care-core';
import { logIn } from '@care-core/testing';
import { SessionContext, WindowRef } from '@front-end-library';
import { openCard } from '@front-end-library/testing';
import { createAction, createReducer, on, props, provideState, Store } from '@ngrx/store';
import { TranslateService } from '@ngx-translate/core';
import { addDays } from 'date-fns';
import { of } from 'rxjs';
import { setUpHome } from '../testing';
import english from '../texts/en.json';
import { BillingFormatterService } from './billing-formatter.service';
import { BillingInvoice } from './billing-invoice';
import { BillingSubpageComponent } from './billing-subpage.component';
import { InvoicesActionTypes, InvoicesState, loadInvoices } from './invoice-store.service';

const loaded = createAction(InvoicesActionTypes.LoadInvoicesSuccess, props<{ invoices: BillingInvoice[] }>());
const reducer = createReducer<InvoicesState>(
  { loading: false, allInvoicesLoaded: false },
  on(loadInvoices, (state, { loadAllInvoices }) => ({ ...state, allInvoicesLoaded: loadAllInvoices })),
  on(loaded, (state, { invoices }) => ({ ...state, invoices })),
);
const secureOpen = vi.fn();

const deliver = (...invoices: BillingInvoice[]) => TestBed.inject(Store).dispatch(loaded({ invoices }));

const anInvoice = (amount: string, days: number, differences: Partial<BillingInvoice> = {}): BillingInvoice => ({
  invoiceGroup: 'OPEN',
  dueDate: addDays(new Date(), days).toISOString(),
  invoiceKey: { invoiceId: '7', periodFrom: '2021-03-01', periodTo: '2021-03-31' },
  customerId: '100',
  billprofileId: '1',
  billprofileLabel: 'Büro',
  isBillprofileActive: true,
  paymentStateText: '',
  amount,
  ...differences,
});
const instalment = { invoiceKey: undefined, instalmentKey: { instalmentNumber: 2 } };

function openPage() {
  const page = openCard(BillingSubpageComponent);
  const texts = (selector: string) =>
    [...(page.find('.container')?.querySelectorAll(selector) ?? [])].map(({ textContent }) => textContent.trim());
  return { ...page, texts, amounts: () => texts('care-invoice-line-mobile .amount') };
}

beforeEach(() => {
  setUpHome(
    provideState('invoices', reducer),
    { provide: WindowRef, useValue: { secureOpen } },
    { provide: CareTrackingService, useValue: { trackPage: vi.fn() } },
  );
  TestBed.inject(TranslateService).setTranslation('en', english, true);
  vi.spyOn(TestBed.inject(UserStoreService), 'selectLegacySessionContext').mockReturnValue(
    of('online' as SessionContext),
  );
  logIn({ vcn: '100' });
});

it('lists instalments only while they are about to fall due, and opens them in the portal', () => {
  const page = openPage();
  deliver();
  expect(page.text('.container')).toContain('You do not have any invoices.');

  deliver(
    anInvoice('invoice', 40),
    anInvoice('soon', 20, instalment),
    anInvoice('later', 40, instalment),
    anInvoice('paid', -9, { ...instalment, invoiceGroup: 'PAID' }),
  );
  expect(page.amounts()).toEqual(['soon', 'invoice']);

  page.press('Open outstanding invoice 2. instalment');
  expect(secureOpen).toHaveBeenCalledWith(expect.stringMatching(/objectKey=100-1.*instalmentPlan/), '_self');
  expect(page.events()).toEqual(['link invoice billing BILLING.SUBPAGE_INVOICES.GROUP_OPEN.TITLE']);
});

it('keeps the chosen billing account when older invoices come', () => {
  const doctors = { billprofileId: '2', billprofileLabel: 'Ärzte' };
  const page = openPage();
  deliver(anInvoice('office', 1), anInvoice('doctors', 2, doctors));
  expect(page.texts('vyn-select-option')).toEqual(['Ärzte', 'Büro']);

  page.find<HTMLElement & { selectCallback(items: object[]): void }>('vyn-select')?.selectCallback([doctors]);
  page.press('Display older invoices');
  deliver(anInvoice('office', 1), anInvoice('doctors', 2, doctors), anInvoice('older', -30, doctors));
  expect(page.amounts()).toEqual(['older', 'doctors']);
  expect(page.find('.button--link')).toBeNull();
});

it.each([
  [new Date(2021, 2, 1), 'March 2021'],
  [new Date(2021, 0, 1), 'Jan - Mar 2021'],
  [new Date(2020, 2, 1), 'Mar 2020 - Mar 2021'],
])('names the period from %s to the end of March 2021 "%s"', (from, text) => {
  expect(TestBed.inject(BillingFormatterService).getInvoicePeriodText(from, new Date(2021, 2, 31))).toBe(text);
});
