import { computed, inject, Signal } from '@angular/core';
import { IconName } from '@design-system';
import { injectTexts } from '../texts/texts';
import { BillingFormatterService } from './billing-formatter.service';
import { BillingInvoice, readDate } from './billing-invoice';

const icons: Partial<Record<string, { name: IconName; colorClass: string }>> = {
  OPEN: { name: 'icon-bill', colorClass: 'navy' },
  PAID: { name: 'icon-check-mark-2-circle', colorClass: 'int-green' },
  OVERDUE: { name: 'icon-exclamation-mark-circle', colorClass: 'int-red' },
  INSTALMENT: { name: 'icon-bill', colorClass: 'navy' },
};

/** What the line of an invoice says, in both of its layouts. */
export function describeInvoice(invoice: Signal<BillingInvoice>) {
  const formatter = inject(BillingFormatterService);
  const t = injectTexts('BILLING.SUBPAGE_INVOICES');

  function getPeriodText({ invoiceKey, instalmentKey }: BillingInvoice): string {
    if (invoiceKey)
      return formatter.getInvoicePeriodText(readDate(invoiceKey.periodFrom), readDate(invoiceKey.periodTo));
    return instalmentKey ? formatter.getInstalmentText(instalmentKey.instalmentNumber) : '';
  }

  return computed(() => {
    const { invoiceGroup } = invoice();
    const periodText = getPeriodText(invoice());
    return {
      periodText,
      openAction: t(`GROUP_${invoiceGroup}.OPEN_ACTION`, { periodText }),
      icon: icons[invoiceGroup],
      isOverdue: invoiceGroup === 'OVERDUE',
    };
  });
}
