import { Component, inject, input } from '@angular/core';
import { injectSessionContext, RiloUrlFactoryService } from '@care-core';
import { TrackingDirective, WindowRef } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { injectTexts } from '../texts/texts';
import { BillingInvoice } from './billing-invoice';
import { InvoiceLineDesktopComponent } from './invoice-line-desktop.component';
import { InvoiceLineMobileComponent } from './invoice-line-mobile.component';

/** The invoices of one payment state. Each opens in the bill portal. */
@Component({
  selector: 'care-invoices-group',
  imports: [InvoiceLineDesktopComponent, InvoiceLineMobileComponent, TrackingDirective, TranslatePipe],
  templateUrl: './invoices-group.component.html',
  styleUrl: './invoice-columns.scss',
  styles: `
    .entries {
      display: grid;
      gap: 1px;
      margin-top: var(--space-2);
    }

    .apart {
      gap: var(--space-2);

      > * {
        border-radius: var(--radius-sheet);
      }
    }

    .entry {
      position: relative;
      background: var(--sheet);
      cursor: pointer;
    }
  `,
})
export class InvoicesGroupComponent {
  readonly titleKey = input.required<string>();
  readonly invoices = input.required<BillingInvoice[]>();
  readonly hasGap = input(false);

  private readonly urls = inject(RiloUrlFactoryService);
  private readonly windowRef = inject(WindowRef);
  private readonly context = injectSessionContext();

  protected readonly t = injectTexts('BILLING.SUBPAGE_INVOICES.COLUMN_TITLES');

  protected createRiloLinkUrl({ invoiceKey, instalmentKey, customerId, billprofileId }: BillingInvoice): string {
    const context = this.context();
    if (!context) return '';
    if (invoiceKey)
      return this.urls.createBillOverviewInvoiceUrl(context, customerId, billprofileId, invoiceKey.invoiceId);
    return instalmentKey ? this.urls.createBillOverviewInstalmentUrl(context, customerId, billprofileId) : '';
  }

  protected openRilo(url: string): void {
    if (url) this.windowRef.secureOpen(url, '_self');
  }
}
