import { Component, computed, input, output } from '@angular/core';
import { FieldHintComponent } from '@care-ui';
import { TranslatePipe } from '@ngx-translate/core';
import { ProfileStepComponent } from '../../steps/profile-step.component';
import { injectTexts } from '../../texts/texts';
import { BillEmail } from './bill-email';

/** The frame of the steps that settle the delivery. What stands in the way shows at once, above the button. */
@Component({
  selector: 'care-payment-delivery-step',
  imports: [FieldHintComponent, ProfileStepComponent, TranslatePipe],
  template: `
    <care-profile-step
      closeAction="link"
      buttonLabel="continue-step-enters-customer-details"
      [closeLabel]="closeLabel()"
      [buttonText]="t('NEXT')"
      [isBusy]="!!email()?.isSending()"
      (closed)="closed.emit()"
      (continued)="continued.emit()"
    >
      <ng-container step-description><ng-content select="[step-description]" /></ng-container>
      <ng-content />
      @if (problem(); as key) {
        <div class="input-field invalid" role="alert">
          <care-field-hint><span [innerHTML]="key | translate"></span></care-field-hint>
        </div>
      }
    </care-profile-step>
  `,
})
export class PaymentDeliveryStepComponent {
  /** Missing while bills shall not go by e-mail. */
  readonly email = input<BillEmail>();
  readonly isEmailEditable = input.required<boolean>();
  readonly noCheckboxSelected = input(false);
  readonly closed = output<void>();
  readonly continued = output<void>();

  protected readonly t = injectTexts('PROFILE.CONTACT_DETAILS.USE_CASE.BUTTON');
  protected readonly closeLabel = computed(() =>
    this.isEmailEditable() ? 'close-step-changes-email' : 'close-step-selects-delivery-method',
  );
  protected readonly problem = computed(() => {
    if (this.noCheckboxSelected()) return 'PROFILE.PAYMENT.CHANGE_METHOD.QUICK_ACTIONS.NO_SELECTION';
    if (this.email()?.isInvalid()) return 'PROFILE.CONTACT_DETAILS.VALIDATION.EMAIL';
    return this.email()?.hasSendingFailed() ? 'SHARED_FRONTEND.CARD.PROCESS_ERROR' : undefined;
  });
}
