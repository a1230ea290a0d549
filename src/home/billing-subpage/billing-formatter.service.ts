import { Injectable } from '@angular/core';
import { injectLanguage } from '@care-core';
import { injectTexts } from '../texts/texts';

@Injectable({ providedIn: 'root' })
export class BillingFormatterService {
  private readonly language = injectLanguage();
  private readonly t = injectTexts('BILLING.SUBPAGE_INVOICES');

  /** "March 2021", "Jan - Mar 2021" or "Dec 2020 - Feb 2021". */
  getInvoicePeriodText(from: Date, to: Date): string {
    const end = `${this.month(to, 'short')} ${to.getFullYear()}`;
    if (from.getFullYear() !== to.getFullYear()) return `${this.month(from, 'short')} ${from.getFullYear()} - ${end}`;
    if (from.getMonth() !== to.getMonth()) return `${this.month(from, 'short')} - ${end}`;
    return `${this.month(from, 'long')} ${from.getFullYear()}`;
  }

  getInstalmentText(instalmentNumber: number): string {
    return this.t('RATE', { instalmentNumber });
  }

  /** As it stands in a date; alone it is shortened otherwise in German. */
  private month(date: Date, month: 'short' | 'long'): string {
    const parts = new Intl.DateTimeFormat(`${this.language()}-CH`, { day: 'numeric', month }).formatToParts(date);
    return parts.find(({ type }) => type === 'month')?.value ?? '';
  }
}
