import { Component, input } from '@angular/core';
import { VynIcon } from '@design-system';
import { BillingInvoice } from './billing-invoice';
import { describeInvoice } from './invoice-line';

@Component({
  selector: 'care-invoice-line-mobile',
  imports: [VynIcon],
  template: `
    <h3 class="sr-only">
      <button type="button" tabindex="-1">{{ line().openAction }}</button>
    </h3>
    <div class="columns" aria-hidden="true">
      <span class="hidden-sm-down">{{ invoice().billprofileLabel }}</span>
      <span class="state">
        @if (line().icon; as icon) {
          <vyn-icon size="3" [iconName]="icon.name" [colorClass]="icon.colorClass" />
        }
        <span>
          {{ line().periodText }}
          <span class="row__second" [class.overdue]="line().isOverdue">{{ invoice().paymentStateText }}</span>
        </span>
      </span>
      <span class="amount figures">{{ invoice().amount }}</span>
    </div>
  `,
  styleUrl: './invoice-columns.scss',
})
export class InvoiceLineMobileComponent {
  readonly invoice = input.required<BillingInvoice>();

  protected readonly line = describeInvoice(this.invoice);
}
