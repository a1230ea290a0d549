import { Component, computed, inject, signal } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { CareTrackingService, CustomerStoreService } from '@care-core';
import { ComponentStatusVisualizerComponent } from '@care-ui';
import { injectTexts } from '../texts/texts';
import {
  BillprofileDropdownItem,
  filterInvoicesByBillprofile,
  groupInvoicesByPaymentState,
  provideUniqueSortedBillprofiles,
} from './billing-invoice';
import { BillprofileDropdownComponent } from './billprofile-dropdown.component';
import { InvoiceStoreService } from './invoice-store.service';
import { InvoicesGroupComponent } from './invoices-group.component';

/** Invoices and instalments by payment state, of all billing accounts or of one. No page places it. */
@Component({
  selector: 'care-billing-subpage',
  imports: [BillprofileDropdownComponent, ComponentStatusVisualizerComponent, InvoicesGroupComponent],
  template: `
    <div class="page container stack stack--wide" [attr.aria-busy]="isLoading()">
      @if (error() && !areAllInvoicesLoaded()) {
        <care-component-status-visualizer status="ERROR" (loadAgain)="loadAllInvoices()" />
      }
      <div class="filter">
        @if (billprofiles().length > 1) {
          <care-billprofile-dropdown
            [billprofiles]="billprofiles()"
            (selectBillprofile)="selectedBillprofile.set($event)"
          />
        }
      </div>
      @if (loadedInvoices()?.length === 0) {
        <care-component-status-visualizer status="EMPTY" [emptyStateLabel]="t('MESSAGES.EMPTY')" />
      }
      @for (group of groups(); track group.titleKey) {
        <care-invoices-group [titleKey]="group.titleKey" [invoices]="group.invoices" [hasGap]="group.hasGap" />
      }
      @if (!areAllInvoicesLoaded()) {
        <button class="button button--link" type="button" (click)="loadAllInvoices()">
          {{ t('LOAD_OLDER_INVOICES') }}
        </button>
      }
    </div>
  `,
  styles: `
    .filter {
      max-width: 24rem;
      min-height: 48px;
    }

    .button {
      justify-self: center;
    }
  `,
})
export class BillingSubpageComponent {
  private readonly invoiceStoreService = inject(InvoiceStoreService);
  private readonly vcns = inject(CustomerStoreService).selectCustomerVcn();
  private readonly vcn = toSignal(this.vcns);

  protected readonly t = injectTexts('BILLING.SUBPAGE_INVOICES');
  protected readonly areAllInvoicesLoaded = toSignal(this.invoiceStoreService.selectAllInvoicesLoaded());
  protected readonly isLoading = toSignal(this.invoiceStoreService.selectIsLoading());
  protected readonly loadedInvoices = toSignal(this.invoiceStoreService.selectInvoices());
  protected readonly error = toSignal(this.invoiceStoreService.selectError());
  protected readonly selectedBillprofile = signal<BillprofileDropdownItem | undefined>(undefined);

  protected readonly billprofiles = computed(() => provideUniqueSortedBillprofiles(this.loadedInvoices() ?? []));
  protected readonly groups = computed(() => {
    const invoices = filterInvoicesByBillprofile(this.loadedInvoices() ?? [], this.selectedBillprofile());
    const { overdue, open, instalment, paid } = groupInvoicesByPaymentState(invoices);
    return [
      { titleKey: 'BILLING.SUBPAGE_INVOICES.GROUP_OVERDUE.TITLE', invoices: overdue, hasGap: true },
      { titleKey: 'BILLING.SUBPAGE_INVOICES.GROUP_OPEN.TITLE', invoices: open, hasGap: true },
      { titleKey: 'BILLING.SUBPAGE_INVOICES.GROUP_INSTALMENT.TITLE', invoices: instalment, hasGap: true },
      { titleKey: 'BILLING.SUBPAGE_INVOICES.GROUP_PAID.TITLE', invoices: paid, hasGap: false },
    ].filter((group) => group.invoices.length);
  });

  constructor() {
    inject(CareTrackingService).trackPage('billing', '');
    this.vcns.pipe(takeUntilDestroyed()).subscribe((vcn) => this.invoiceStoreService.loadReducedInvoices(vcn));
  }

  protected loadAllInvoices(): void {
    const vcn = this.vcn();
    if (vcn) this.invoiceStoreService.loadAllInvoices(vcn);
  }
}
