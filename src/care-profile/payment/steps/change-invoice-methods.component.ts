/*
 * Lets the customer choose e-mail, post or both, and emits the record with that choice. Two
 * records come in: the one to send holds the changes so far, while the stored one tells whether
 * the method is new and supplies the old address. On the way out, a choice with e-mail first
 * passes through BillEmail, which checks the address and may have a code sent before this step
 * goes on.
 */
import { Component, inject, input, model, OnInit, output, viewChild } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { FormControl, ReactiveFormsModule } from '@angular/forms';
import { BillingPostalAddress, CustomerBillingProfileDetail, UserStoreService } from '@care-core';
import { TrackerDirective, TrackingDirective } from '@front-end-library';
import { take } from 'rxjs';
import { ProfileFieldComponent } from '../../steps/profile-field.component';
import { injectTexts } from '../../texts/texts';
import { BillingMethod, isDirectDebit, placeLineOf, streetLineOf, withDelivery } from '../billing-profile';
import { BillEmail } from './bill-email';
import { PaymentDeliveryStepComponent } from './delivery-step.component';
import { PaperFeeComponent } from './paper-fee.component';

/** As the analytics call them. */
type InvoiceDeliveryMethod = 'mail' | 'e-mail';

/** Bills by e-mail, by post, or both. */
@Component({
  selector: 'care-customer-payment-change-invoice-methods',
  imports: [
    PaperFeeComponent,
    PaymentDeliveryStepComponent,
    ProfileFieldComponent,
    ReactiveFormsModule,
    TrackingDirective,
  ],
  templateUrl: './change-invoice-methods.component.html',
  styleUrl: './change-invoice-methods.component.scss',
})
export class CustomerPaymentChangeInvoiceMethodsComponent implements OnInit {
  readonly customerBillingProfileDetailToSend = input.required<CustomerBillingProfileDetail>();
  /** As it is stored. */
  readonly customerBillingProfileDetail = input.required<CustomerBillingProfileDetail>();
  /** Where bills by post would go. */
  readonly postalAddress = input<BillingPostalAddress>();
  readonly index = input.required<number>();
  /**
   * Two-way, so the parent can both follow and set whether the address field is open.
   */
  readonly isEmailEditable = model(false);
  /** The method with which the customer has been here before. */
  readonly deliveryChosenFor = input<string>();
  /**
   * Matters only for an address left as it was; BillEmail has a code sent to a changed one in any
   * case.
   */
  readonly needsCode = input.required<(address: string) => boolean>();
  readonly onCloseConfiguration = output<void>();
  readonly onChangeType = output<CustomerBillingProfileDetail>();

  /**
   * Not required, as the address field is not there all the time.
   */
  private readonly field = viewChild(ProfileFieldComponent);
  private readonly tracker = inject(TrackerDirective).qoxTracker;

  protected readonly streetLineOf = streetLineOf;
  protected readonly placeLineOf = placeLineOf;
  protected readonly t = injectTexts('PROFILE.PAYMENT.CHANGE_METHOD');
  protected readonly isAgent = toSignal(inject(UserStoreService).isAgent().pipe(take(1)), { initialValue: false });
  /**
   * BillEmail calls inject, so it has to be made in an initialiser like this one and not later in
   * a handler.
   */
  protected readonly email = new BillEmail();
  protected readonly emailCheckbox = new FormControl(false, { nonNullable: true });
  protected readonly mailCheckbox = new FormControl(false, { nonNullable: true });

  /** A new direct debit starts with no delivery, and a new e-bill with e-mail; later the customer's choice holds. */
  ngOnInit(): void {
    const profile = this.customerBillingProfileDetailToSend();
    const { billingMethod, deliveryChannel } = profile;
    const isNewMethod = billingMethod !== this.customerBillingProfileDetail().billingMethod;
    const isEbill = billingMethod === BillingMethod.EBILL;
    // Comes before the early return, because the address is needed as soon as the customer ticks
    // e-mail, even if both boxes start empty.
    this.email.start(profile);
    if (isNewMethod && isDirectDebit(billingMethod) && !this.deliveryChosenFor()) return;

    // Going from a paying-in slip to e-bill ticks e-mail on the first visit, whatever the record
    // says. On a return with deliveryChosenFor already at e-bill, the record's own flag counts, so
    // a box that was cleared stays cleared.
    const isNewEbill = isNewMethod && isEbill && this.deliveryChosenFor() !== billingMethod;
    this.emailCheckbox.setValue(isNewEbill || !!deliveryChannel.billSentByEmailActivated);
    // An e-bill starts without post, even if the record still has it switched on from the method
    // before.
    this.mailCheckbox.setValue(!isEbill && !!deliveryChannel.billSentByPostActivated);
  }

  /**
   * Closing the field puts the retrieved address back, so an address typed and then hidden is not
   * submitted.
   */
  protected toggleEditEmail(editable: boolean): void {
    this.isEmailEditable.set(editable);
    if (editable) this.email.focusField(this.field);
    else this.email.dropTyped();
  }

  /** Only a paying-in slip has to be delivered. */
  protected noCheckboxSelected(): boolean {
    const isSlip = this.customerBillingProfileDetailToSend().billingMethod === BillingMethod.PAYING_IN_SLIP;
    return isSlip && !this.emailCheckbox.value && !this.mailCheckbox.value;
  }

  /**
   * A flag that is missing in the record counts as off: an empty box is then unchanged, a ticked
   * one changed.
   */
  protected trackingLabelOf(method: InvoiceDeliveryMethod, box: FormControl<boolean>, before?: boolean): string {
    const status = box.value === !!before ? 'unchanged' : 'changed';
    return `continue-step-selects-delivery-method,invoice-delivery-method:${method},status:${status}`;
  }

  protected onNextButtonPressed(): void {
    if (this.noCheckboxSelected()) {
      this.tracker().track('view', 'error-step-select-delivery-method,message:choose-delivery-option');
      return;
    }
    // Without e-mail the address plays no part, so an invalid one must not hold the customer back.
    if (!this.emailCheckbox.value) return this.goOn();
    this.email.submit(this.needsCode(), () => {
      // The box may have been cleared while the code was being sent. The step then stays, and the
      // next press goes on without e-mail.
      if (this.emailCheckbox.value) this.goOn();
    });
  }

  /** Who switches e-mail off gives up the address that she has typed. */
  private goOn(): void {
    const billSentByEmailActivated = this.emailCheckbox.value;
    // Taken from the stored record, because the one to send may already hold an address typed on
    // an earlier visit.
    const { billingEmailAddress } = this.customerBillingProfileDetail().deliveryChannel;
    const profile = withDelivery(this.customerBillingProfileDetailToSend(), {
      billSentByPostActivated: this.mailCheckbox.value,
      billSentByEmailActivated,
      billingEmailAddress: billSentByEmailActivated ? this.email.control.value : billingEmailAddress,
    });
    this.onChangeType.emit(profile);
  }
}
