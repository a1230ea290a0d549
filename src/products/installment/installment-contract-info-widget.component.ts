/*
 * Shows purchase date, term and end of one instalment contract as the lines of a hub card. The
 * texts come from the widget's own section of the text table, and the dates are formatted before
 * they are filled in.
 */
import { Component, input } from '@angular/core';
import { formatDate } from '@care-core';
import { CARD_KIT } from '@care-ui';
import { InstallmentProduct } from './installment.service';
import { injectTexts } from './texts/texts';

@Component({
  selector: 'care-installment-contract-info-widget',
  imports: [CARD_KIT],
  template: `
    <qox-card>
      <qox-card-title card-title [title]="t('TITLE')" cardLocation="HUB" />
      <ul card-content class="bullet-list">
        <li>{{ t('DATE_OF_PURCHASE', { dateOfPurchase: day(product().purchaseDate) }) }}</li>
        <li>{{ t('TERM', { months: product().durationMonths }) }}</li>
        <li>{{ t('END_OF_CONTRACT', { contractEndDate: day(product().contractEndDate) }) }}</li>
      </ul>
    </qox-card>
  `,
})
export class InstallmentContractInfoWidgetComponent {
  /**
   * The type promises both dates, since `toInstallmentProduct` throws for a contract that lacks
   * one.
   */
  readonly product = input.required<InstallmentProduct>();

  protected readonly t = injectTexts('INSTALLMENT_HUB.CONTRACT_INFO_WIDGET');

  /** What is no date shows as it came. */
  protected readonly day = (text: string) => formatDate(text) || text;
}
