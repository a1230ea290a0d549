import { Component, computed, inject, signal, viewChildren } from '@angular/core';
import { MenuRowComponent, NavigationService } from '@app-shell';
import { injectFocusAfterRender } from '@care-core';
import { VynIcon } from '@design-system';
import { TranslatePipe } from '@ngx-translate/core';
import { followBills } from '../bills-data/follow-bills';
import { Invoice, isOpen, isOverdue, isPaid } from '../bills-data/invoice.service';
import { BillCardComponent } from './bill-card.component';
import { MissingBillsComponent } from './missing-bills.component';

const FIRST_PAID_BILLS = 6;
const FURTHER_PAID_BILLS = 10;

/** All bills, those first that need the customer. */
@Component({
  selector: 'kiv-bills',
  imports: [BillCardComponent, MenuRowComponent, MissingBillsComponent, TranslatePipe, VynIcon],
  templateUrl: './bills.component.html',
})
export class BillsComponent {
  private readonly focusAfterRender = injectFocusAfterRender();
  private readonly navigationService = inject(NavigationService);
  private readonly cards = viewChildren(BillCardComponent);
  private readonly maxPaidInvoices = signal(FIRST_PAID_BILLS);

  protected readonly bills = followBills();

  /** An earlier list stays while it is asked for again, and if that fails. */
  protected readonly hasBills = computed(() => {
    const { invoices, regLevelIsAbove24 } = this.bills;
    return regLevelIsAbove24() && invoices().length > 0;
  });

  protected readonly currentCostUrl = computed(() =>
    this.bills.billProfiles().at(0)?.riloLink?.url?.replace('billsAndCosts', 'prebill'),
  );

  protected readonly sections = computed(() => {
    const invoices = this.bills.invoices();
    const overdueInvoices = invoices.filter(isOverdue).sort(sortInvoiceByEarliest);
    const openInvoices = invoices.filter(isOpen).sort(sortInvoiceByEarliest);
    const paidInvoices = invoices.filter(isPaid).sort(sortInvoiceByLatest);
    const max = this.maxPaidInvoices();
    return [
      { title: 'PREWORLD.BILLS_OVERVIEW.OVERDUE_BILLS', invoices: overdueInvoices },
      { title: 'PREWORLD.BILLS_OVERVIEW.OPEN_BILLS', invoices: openInvoices },
      {
        title: 'PREWORLD.BILLS_OVERVIEW.PAID_BILLS',
        invoices: paidInvoices.slice(0, max),
        hasMore: paidInvoices.length > max,
      },
    ].filter((section) => section.invoices.length);
  });

  protected openBillsDetail({ invoiceId, periodText }: Invoice): void {
    void this.navigationService.goToUrlAndSetNavTitle(['preworld/bill-detail', invoiceId], periodText);
  }

  /** The focus goes on with the first of the new ones, which takes the place of the button. */
  protected morePaidInvoices(): void {
    const shown = this.cards().length;
    this.maxPaidInvoices.update((max) => max + FURTHER_PAID_BILLS);
    this.focusAfterRender(() => this.cards().at(shown));
  }
}

const sortInvoiceByEarliest = (a: Invoice, b: Invoice) => dueDay(a).localeCompare(dueDay(b));
const sortInvoiceByLatest = (a: Invoice, b: Invoice) => sortInvoiceByEarliest(b, a);

const dueDay = ({ dueDate }: Invoice) => dueDate?.slice(0, 'yyyy-mm-dd'.length) ?? '';
