import { TestBed } from '@angular/core/testing';
import { ActivatedRoute, convertToParamMap } from '@angular/router';
import { CustomerStoreService } from '@care-core';
import { logIn } from '@care-core/testing';
import { answer, openCard, requestsTo } from '@front-end-library/testing';
import { TranslateService } from '@ngx-translate/core';
import { of } from 'rxjs';
import { BillDetailComponent } from '../bill-detail/bill-detail.component';
import { BillsStoreService } from '../bills-data/bills-store.service';
import { BillsWidgetComponent } from '../bills-widget/bills-widget.component';
import { aBill, billsAnswer, setUpHome } from '../testing';
import { BillsComponent } from './bills.component';

const load = () => TestBed.inject(BillsStoreService).dispatchLoadInvoiceResidential();

function loadBills(body: object | number): void {
  load();
  answer('/customers/100/invoices?language=en', body);
}

beforeEach(() => {
  const paramMap = of(convertToParamMap({ invoiceId: 'open-2021-03-05' }));
  setUpHome({ provide: ActivatedRoute, useValue: { paramMap } });
  logIn({ vcn: '100', bavn: '9100' });
});

describe('the row on the home page', () => {
  it.each([
    [['open', 'paid'], '1 Outstanding invoice', 'icon-bill'],
    [['open', 'open'], '2 Outstanding invoices', 'icon-bill'],
    [['open', 'open', 'open', 'overdue', 'overdue'], '2 Overdue invoices', 'icon-exclamation-mark-circle'],
    [['paid', 'OPEN'], 'All invoices paid', 'icon-check-mark-2-circle'],
    [[], 'Display all bills', 'icon-bill'],
  ])('sums up %j as "%s" with %s', (states, text, icon) => {
    loadBills(billsAnswer(states.map((state) => aBill(state))));
    const row = openCard(BillsWidgetComponent);
    expect([row.text('a'), row.icons()[0]]).toEqual([text, icon]);
  });

  it('claims nothing while it loads again; a failure leaves what was known', () => {
    loadBills(billsAnswer([aBill('paid')]));
    load();
    const row = openCard(BillsWidgetComponent);
    expect(row.find('vyn-loading-spinner')).not.toBeNull();
    answer('/invoices', 500);
    expect(row.text('a')).toBe('All invoices paid');
  });
});

describe('the list', () => {
  it('begins with what falls due first, and with what was paid last', () => {
    loadBills(
      billsAnswer(
        [aBill('overdue', '2021-03-05'), aBill('paid', '2021-02-28')],
        [aBill('overdue', '2021-02-28'), aBill('paid', '2021-03-05'), aBill('PAID'), aBill('open')],
      ),
    );
    const list = openCard(BillsComponent);
    expect(list.text('.sheets')).toBe(
      'Overdue bills overdue 2021-02-28 45.— Account 1 overdue 2021-03-05 45.— Account 0 ' +
        'Outstanding bills open 2021-03-05 45.— Account 1 ' +
        'Paid bills paid 2021-03-05 45.— Account 1 paid 2021-02-28 45.— Account 0',
    );
    const [overdue, paid] = ['icon-exclamation-mark-circle', 'icon-check-mark-2-circle'];
    expect(list.icons('kiv-bill-card > :first-child')).toEqual([overdue, overdue, 'icon-bill', paid, paid]);
  });

  it.each([
    [{ customers: [] }, 'as soon as the first bill'],
    [{}, 'Try again'],
    [500, 'Try again'],
    [billsAnswer([aBill('paid'), { ...aBill('overdue'), totalAmount: '' }]), 'Try again'],
  ])('meets %j with "%s"', (body, text) => {
    loadBills(body);
    expect(openCard(BillsComponent).text('kiv-bills-error')).toContain(text);
  });
});

it.each([
  ['de', '5. März 2021'],
  ['fr', '5 mars 2021'],
  ['en', '5 March 2021'],
  ['it', '5 marzo 2021'],
])('writes the due date in %s as "%s"', (language, date) => {
  loadBills(billsAnswer([aBill('open')]));
  TestBed.inject(TranslateService).use(language);
  expect(openCard(BillDetailComponent).text('.head')).toContain(date);
});

it('drops the bills with their customer, and asks once for the next one’s', () => {
  loadBills(billsAnswer([aBill('open')]));
  loadBills(billsAnswer([aBill('open')]));
  const [list, detail] = [openCard(BillsComponent), openCard(BillDetailComponent)];
  expect(detail.find('.head')).not.toBeNull();

  TestBed.inject(CustomerStoreService).setCustomerVcn('101');
  expect([list.find('kiv-bill-card'), list.find('kiv-bills-error'), detail.find('.head')]).toEqual([null, null, null]);
  expect(requestsTo('/customers/101/invoices').map(({ cancelled }) => cancelled)).toEqual([false]);
});
