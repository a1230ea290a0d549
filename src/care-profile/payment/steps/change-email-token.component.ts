/*
 * Asks for the code that was mailed to the new address for bills, and hands the record on
 * unchanged once the server has accepted it. A press first checks the form of the code locally and
 * then sends it through the walk, whose busy state locks the button. A code that the server
 * refuses becomes an error on the field, whereas a failed request shows a general message below
 * it.
 */
import { Component, inject, input, output, viewChild } from '@angular/core';
import { FormControl, Validators } from '@angular/forms';
import { CustomerBillingProfileDetail } from '@care-core';
import { FieldHintComponent } from '@care-ui';
import { CardButtonComponent, cardWalk, TrackerDirective } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { isTokenAccepted } from '../../contact-details/customer-contact-change.service';
import { TOKEN_VALIDATOR_REGEX } from '../../profile-validators';
import { ProfileFieldComponent } from '../../steps/profile-field.component';
import { ProfileStepComponent } from '../../steps/profile-step.component';
import { injectTexts } from '../../texts/texts';
import { CustomerBillingProfileService } from '../customer-billing-profile.service';

/** Has the code checked that went to the new address for bills. */
@Component({
  selector: 'care-customer-payment-change-email-token',
  imports: [CardButtonComponent, FieldHintComponent, ProfileFieldComponent, ProfileStepComponent, TranslatePipe],
  template: `
    @let email = customerBillingProfileDetailToSend().deliveryChannel.billingEmailAddress;
    <care-profile-step
      closeAction="link"
      closeLabel="close-step-email-verification"
      [buttonText]="buttonTexts('NEXT')"
      [isButtonDisabled]="walk.isBusy()"
      [isBusy]="walk.isBusy()"
      (closed)="onCloseConfiguration.emit()"
      (continued)="onNextButtonPressed()"
    >
      <span step-description class="verbatim">{{ t('DESCRIPTION', { email }) }}</span>
      <care-profile-field
        inputMode="numeric"
        autocomplete="one-time-code"
        [control]="verificationCode"
        [label]="t('VERIFICATION_CODE')"
        [errorMessage]="t('TOKEN_ERROR')"
        (left)="trackInvalidEmailToken()"
      />
      <p class="text-small text-quiet">{{ t('LOWER_DESCRIPTION') }}</p>
      <qox-card-button isLink [buttonText]="t('INCORRECT_MAIL')" (onButtonClick)="onIncorrectMail.emit()" />
      @if (walk.error()) {
        <div class="input-field invalid" role="alert">
          <care-field-hint>{{ 'SHARED_FRONTEND.CARD.PROCESS_ERROR' | translate }}</care-field-hint>
        </div>
      }
    </care-profile-step>
  `,
})
export class CustomerPaymentChangeEmailTokenComponent {
  /**
   * Already holds the new address, which still counts as unconfirmed until onChangeType emits.
   */
  readonly customerBillingProfileDetailToSend = input.required<CustomerBillingProfileDetail>();
  readonly onCloseConfiguration = output<void>();
  readonly onIncorrectMail = output<void>();
  /** The record whose address is confirmed now. */
  readonly onChangeType = output<CustomerBillingProfileDetail>();

  private readonly customerBillingProfileService = inject(CustomerBillingProfileService);
  private readonly tracker = inject(TrackerDirective).qoxTracker;
  /**
   * Can be read only once the view exists, which holds for refuse, as it runs after a press.
   */
  private readonly field = viewChild.required(ProfileFieldComponent);

  protected readonly t = injectTexts('PROFILE.PAYMENT.CHANGE_METHOD.CHANGE_EMAIL');
  protected readonly buttonTexts = injectTexts('PROFILE.CONTACT_DETAILS.USE_CASE.BUTTON');
  protected readonly walk = cardWalk({ subject: () => 'code-for-bills' });
  /**
   * An error set by hand lasts until the value changes, because Angular then runs these validators
   * again.
   */
  protected readonly verificationCode = new FormControl('', {
    nonNullable: true,
    validators: [Validators.required, Validators.pattern(TOKEN_VALIDATOR_REGEX)],
  });

  /**
   * An empty or malformed code is tracked as an error and never reaches the server.
   */
  protected onNextButtonPressed(): void {
    const { value: code, valid } = this.verificationCode;
    this.tracker().track('view', `continue-step-email-verification,e-mail-token:${valid ? 'success' : 'error'}`);
    // The Enter key doesn't leave the field, and only a field that was left shows its error.
    if (code) this.verificationCode.markAsTouched();
    if (!valid) return;

    // Taken before the request starts, so the record emitted later is the very one whose address
    // and id were checked, even if the input changes meanwhile.
    const profile = this.customerBillingProfileDetailToSend();
    const { billingProfileIntegrationId: id, deliveryChannel } = profile;
    const email = deliveryChannel.billingEmailAddress ?? '';
    this.walk.ask({
      // The code is sent without outer blanks, but refuse gets it as typed, since it compares it
      // with the field.
      send: () => this.customerBillingProfileService.putValidateTokenSentByEmail(email, code.trim(), id),
      done: (verdict) => (isTokenAccepted(verdict) ? this.onChangeType.emit(profile) : this.refuse(code)),
    });
  }

  /**
   * Runs when the field is left. An empty field counts as invalid too, as a code is required.
   */
  protected trackInvalidEmailToken(): void {
    if (this.verificationCode.invalid)
      this.tracker().track('view', 'error-step-email-verification,message:invalid-token');
  }

  /**
   * The customer can go on typing while the request runs. If 111111 is refused after she has
   * changed it to 222222, the verdict no longer fits the field and is dropped. Otherwise the field
   * is marked and gets the focus for another try.
   */
  private refuse(code: string): void {
    if (this.verificationCode.value !== code) return;
    this.verificationCode.setErrors({ incorrect: true });
    this.field().focus();
  }
}
