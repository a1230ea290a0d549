/*
 * Puts the payment details of an account behind a collapsible. The rows that depend on the method
 * are projected into the bill destinations and so come before e-mail and post: the IBAN for a
 * direct debit, the account owner for an e-bill, nothing for other methods. Both parts read the
 * same profile input.
 */
import { Component, inject, input } from '@angular/core';
import { CustomerBillingProfileDetail } from '@care-core';
import { CollapsibleComponent } from '@care-ui';
import { TrackerDirective } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { injectTexts } from '../../texts/texts';
import { BillDestinationsComponent } from '../bill-destinations.component';
import { isDirectDebit } from '../billing-profile';
import { IbanFormatterPipe } from '../iban-formatter.pipe';

@Component({
  selector: 'care-customer-payment-collapsible-content',
  imports: [BillDestinationsComponent, CollapsibleComponent, IbanFormatterPipe, TranslatePipe],
  template: `
    @let profile = customerBillingProfileDetail();
    <care-collapsible
      trackingLabel="additional-information-overview"
      [trackingLocation]="tracker().location()"
      [trackingProductCategory]="tracker().category()"
    >
      <span collapsible-title>{{ 'COMMON.FURTHER_INFORMATION' | translate }}</span>
      <care-bill-destinations collapsible-content [profile]="profile">
        @if (isDirectDebit(profile.billingMethod)) {
          <dt>{{ t('IBAN') }}</dt>
          <dd>{{ profile.bankDetails?.ibanNumber | careIbanFormatter }}</dd>
        } @else if (profile.billingMethod === 'EBill') {
          <dt>{{ t('ACCOUNT_OWNER') }}</dt>
          <dd>{{ profile.bankDetails?.accountHolderName }}</dd>
        }
      </care-bill-destinations>
    </care-collapsible>
  `,
})
export class CustomerPaymentCollapsibleContentComponent {
  /**
   * The bank details may be missing from it; the row of the method then still shows its label.
   */
  readonly customerBillingProfileDetail = input.required<CustomerBillingProfileDetail>();

  protected readonly isDirectDebit = isDirectDebit;
  protected readonly t = injectTexts('PROFILE.PAYMENT');
  /**
   * Injected without the optional flag, so creating this component fails where no TrackerDirective
   * is provided. The template calls its location and category for the tracking of the collapsible.
   */
  protected readonly tracker = inject(TrackerDirective).qoxTracker;
}
