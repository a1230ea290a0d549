/*
 * Offers the accounts in a select and emits the chosen one when the customer continues. Only the
 * id is remembered; selectedProfile looks it up in the current input each time. So an account that
 * was loaded anew is passed on in its latest form, and one that is gone disables the button again.
 */
import { Component, computed, input, output, signal } from '@angular/core';
import { CustomerBillingProfileDetail } from '@care-core';
import { VynSelect, VynSelectOption } from '@design-system';
import { ProfileStepComponent } from '../../steps/profile-step.component';
import { injectTexts } from '../../texts/texts';
import { nameOf } from '../billing-profile';

@Component({
  selector: 'care-billing-account-name-choose-account',
  imports: [ProfileStepComponent, VynSelect, VynSelectOption],
  template: `
    @let selected = selectedProfile();
    <care-profile-step
      buttonLabel="choose-billing-account-name"
      [buttonText]="t('CONTACT_DETAILS.USE_CASE.BUTTON.NEXT')"
      [isButtonDisabled]="!selected"
      (closed)="onCloseConfiguration.emit()"
      (continued)="selected && onChangeType.emit(selected)"
    >
      <ng-container step-description>{{ t('PAYMENT.BILLING_PROFILE_NAME.SELECT_ACCOUNT') }}</ng-container>
      <vyn-select
        [label]="t('PAYMENT.PAYMENT_AND_DELIVERY.SUBTITLE')"
        [placeholder]="t('PAYMENT.BILLING_PROFILE_NAME.CHOOSE')"
        [changeCallback]="onBillingAccountNameSelected"
      >
        @for (profile of customerBillingProfileDetails(); track profile.billingProfileIntegrationId) {
          <vyn-select-option [value]="profile.billingProfileIntegrationId">{{ nameOf(profile) }}</vyn-select-option>
        }
      </vyn-select>
    </care-profile-step>
  `,
})
export class BillingAccountChooseAccountComponent {
  readonly customerBillingProfileDetails = input.required<CustomerBillingProfileDetail[]>();
  readonly onCloseConfiguration = output<void>();
  readonly onChangeType = output<CustomerBillingProfileDetail>();

  /**
   * Typed unknown because the select hands over its values untyped. An id that matches no account
   * simply leaves selectedProfile undefined.
   */
  private readonly selectedId = signal<unknown>(undefined);

  protected readonly nameOf = nameOf;
  protected readonly t = injectTexts('PROFILE');
  protected readonly selectedProfile = computed(() =>
    this.customerBillingProfileDetails().find((profile) => profile.billingProfileIntegrationId === this.selectedId()),
  );

  /**
   * An arrow function, because the select receives it as a bare callback and this would be lost
   * with a method. Only the first value counts; an empty list sets undefined and so clears the
   * choice.
   */
  protected readonly onBillingAccountNameSelected = ([id]: unknown[]) => this.selectedId.set(id);
}
