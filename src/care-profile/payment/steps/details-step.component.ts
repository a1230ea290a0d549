import { Component, output } from '@angular/core';
import { ProfileStepComponent } from '../../steps/profile-step.component';
import { injectTexts } from '../../texts/texts';

/** The frame of the steps between the method and the delivery. */
@Component({
  selector: 'care-payment-details-step',
  imports: [ProfileStepComponent],
  template: `
    <care-profile-step
      closeAction="link"
      closeLabel="close-step-enters-customer-details"
      buttonLabel="continue-step-enters-customer-details"
      [buttonText]="t('CHANGE_TO_BANK.BUTTON')"
      (closed)="closed.emit()"
      (continued)="continued.emit()"
    >
      <ng-container step-description><ng-content select="[step-description]" /></ng-container>
      <ng-content />
    </care-profile-step>
  `,
})
export class PaymentDetailsStepComponent {
  readonly closed = output<void>();
  readonly continued = output<void>();

  protected readonly t = injectTexts('PROFILE.PAYMENT.CHANGE_METHOD');
}
