/*
 * Explains the renaming and offers a button to start it, or says that there is no account when the
 * list is empty. The button passes on the whole list, which leaves the parent to decide whether an
 * account has to be chosen first.
 */
import { Component, input, output } from '@angular/core';
import { CustomerBillingProfileDetail } from '@care-core';
import { CardButtonComponent, TrackingDirective } from '@front-end-library';
import { injectTexts } from '../../texts/texts';

@Component({
  selector: 'care-billing-account-name-overview',
  imports: [CardButtonComponent, TrackingDirective],
  template: `
    @if (customerBillingProfileDetails().length) {
      <p>{{ t('DESCRIPTION') }}</p>
      <qox-card-button
        qoxTracking
        trackingLabel="overview-billing-account-name"
        [buttonText]="t('CHANGE_NAME_BUTTON')"
        (onButtonClick)="onChangeType.emit(customerBillingProfileDetails())"
      />
    } @else {
      <p>{{ t('NO_PROFILE') }}</p>
    }
  `,
  styles: ':host { display: grid; flex: 1; align-content: space-between; gap: var(--space-5); }',
})
export class BillingAccountNameOverviewComponent {
  readonly customerBillingProfileDetails = input.required<CustomerBillingProfileDetail[]>();
  /**
   * Never carries an empty list, since the button exists only while there are accounts.
   */
  readonly onChangeType = output<CustomerBillingProfileDetail[]>();

  protected readonly t = injectTexts('PROFILE.PAYMENT.BILLING_PROFILE_NAME');
}
