import { Component, computed, CUSTOM_ELEMENTS_SCHEMA, inject, signal, viewChildren } from '@angular/core';
import { MenuRowComponent, NavigationService } from '@app-shell';
import { injectFocusAfterRender, injectLanguage, ReglevelStepupUrlBuilderService } from '@care-core';
import { WindowRef } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { BillsStoreService } from '../bills-data/bills-store.service';
import { followBills } from '../bills-data/follow-bills';
import { Invoice, isOpen, isOverdue, isPaid } from '../bills-data/invoice.service';
import { BillCardComponent } from './bill-card.component';
import { BillsErrorComponent, BillsErrorState } from './bills-error.component';

const FIRST_PAID_BILLS = 6;
const FURTHER_PAID_BILLS = 10;

/** All bills, those first that need the customer. */
@Component({
  selector: 'kiv-bills',
  imports: [BillCardComponent, BillsErrorComponent, MenuRowComponent, TranslatePipe],
  templateUrl: './bills.component.html',
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
})
export class BillsComponent {
  private readonly focusAfterRender = injectFocusAfterRender();
  private readonly billsStoreService = inject(BillsStoreService);
  private readonly navigationService = inject(NavigationService);
  private readonly stepUpUrls = inject(ReglevelStepupUrlBuilderService);
  private readonly windowRef = inject(WindowRef);
  private readonly language = injectLanguage();
  private readonly cards = viewChildren(BillCardComponent);
  private readonly maxPaidInvoices = signal(FIRST_PAID_BILLS);

  protected readonly bills = followBills();

  protected readonly billsError = computed(() => {
    if (!this.bills.regLevelIsAbove24()) return BillsErrorState.REG_LEVEL_STEP_UP;
    if (this.bills.hasError() && !this.bills.isLoading()) return BillsErrorState.NOT_RETRIEVED;
    return this.bills.invoices().length ? BillsErrorState.NONE : BillsErrorState.NO_BILLS;
  });
  protected readonly hasError = computed(() => this.billsError() !== BillsErrorState.NONE);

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

  protected onBillErrorAction(state: BillsErrorState): void {
    if (state === BillsErrorState.NOT_RETRIEVED) this.billsStoreService.dispatchLoadInvoiceResidential();
    if (state === BillsErrorState.REG_LEVEL_STEP_UP) {
      this.windowRef.secureOpen(`${this.stepUpUrls.createReglevelStepupUrl()}&lang=${this.language()}`);
    }
  }
}

const sortInvoiceByEarliest = (a: Invoice, b: Invoice) => dueDay(a).localeCompare(dueDay(b));
const sortInvoiceByLatest = (a: Invoice, b: Invoice) => sortInvoiceByEarliest(b, a);

const dueDay = ({ dueDate }: Invoice) => dueDate?.slice(0, 'yyyy-mm-dd'.length) ?? '';
