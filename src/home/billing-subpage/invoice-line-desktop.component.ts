import { Component, input } from '@angular/core';
import { VynIcon } from '@design-system';
import { BillingInvoice } from './billing-invoice';
import { describeInvoice } from './invoice-line';

@Component({
  selector: 'care-invoice-line-desktop',
  imports: [VynIcon],
  template: `
    <h3 class="sr-only">
      <button type="button" tabindex="-1">{{ line().openAction }}</button>
    </h3>
    <div class="columns" aria-hidden="true" [class.inactive]="!invoice().isBillprofileActive">
      <span>{{ invoice().billprofileLabel }}</span>
      <span>{{ line().periodText }}</span>
      <span class="state" [class.overdue]="line().isOverdue">
        @if (line().icon; as icon) {
          <vyn-icon size="2" [iconName]="icon.name" [colorClass]="icon.colorClass" />
        }
        {{ invoice().paymentStateText }}
      </span>
      <span class="amount figures">{{ invoice().amount }}</span>
      <vyn-icon size="3" iconName="icon-chevron-right" colorClass="int-blue" />
    </div>
  `,
  styleUrl: './invoice-columns.scss',
})
export class InvoiceLineDesktopComponent {
  readonly invoice = input.required<BillingInvoice>();

  protected readonly line = describeInvoice(this.invoice);
}
