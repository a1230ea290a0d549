import { Component, computed, inject, input, linkedSignal, output, untracked, ViewEncapsulation } from '@angular/core';
import { CustomerBillingProfileDetail } from '@care-core';
import { CollapsibleComponent, DropdownMenuComponent, DropdownOptionModel } from '@care-ui';
import { TrackerDirective } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { ProfileStepComponent } from '../../steps/profile-step.component';
import { injectTexts } from '../../texts/texts';
import { BillingMethod, isDirectDebit } from '../billing-profile';
import { injectPaymentLabels } from '../payment-labels';

/** Choosing the method that is set already is the way to change only the bank account or the delivery. */
@Component({
  selector: 'care-customer-payment-change-method',
  imports: [CollapsibleComponent, DropdownMenuComponent, ProfileStepComponent, TranslatePipe],
  templateUrl: './change-method.component.html',
  // The open list pushes the rest of the step down.
  styles: 'care-customer-payment-change-method .select__dropdown { position: static; box-shadow: none; }',
  encapsulation: ViewEncapsulation.None,
})
export class CustomerPaymentChangeMethodComponent {
  readonly customerBillingProfileDetailToSend = input.required<CustomerBillingProfileDetail>();
  readonly onCloseConfiguration = output<void>();
  readonly onChangeType = output<CustomerBillingProfileDetail>();

  private readonly labels = injectPaymentLabels();

  protected readonly isDirectDebit = isDirectDebit;
  protected readonly t = injectTexts('PROFILE.PAYMENT.CHANGE_METHOD');
  protected readonly tracker = inject(TrackerDirective).qoxTracker;
  protected readonly paymentType = linkedSignal(
    computed(() => this.customerBillingProfileDetailToSend().billingMethod),
  );
  /** New with each language, so they have to know what was chosen meanwhile. */
  protected readonly paymentOptions = computed((): DropdownOptionModel[] => {
    const chosen = untracked(this.paymentType);
    return Object.values(BillingMethod).map((value) => ({
      value,
      label: this.labels.paymentMethodLabel(value),
      selected: value === chosen,
    }));
  });

  protected onPaymentChangeTypeSelect(value: string | string[] | null): void {
    this.paymentType.set(typeof value === 'string' ? value : this.customerBillingProfileDetailToSend().billingMethod);
  }

  /** Without the focus an open list would close at once, and a button below would slip away from under the press. */
  protected keepFocusOnList(press: Event): void {
    if (press.target instanceof Element && press.target.closest('button')) press.preventDefault();
  }

  protected onNextButtonClicked(): void {
    this.onChangeType.emit({ ...this.customerBillingProfileDetailToSend(), billingMethod: this.paymentType() });
  }
}
