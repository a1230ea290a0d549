import { Component, output } from '@angular/core';
import { TrackingDirective } from '@front-end-library';
import { ProfileStepComponent } from '../../steps/profile-step.component';
import { injectTexts } from '../../texts/texts';

/** The frame of the steps between the method and the delivery. */
@Component({
  selector: 'care-payment-details-step',
  imports: [ProfileStepComponent, TrackingDirective],
  template: `
    <care-profile-step closeAction="link" closeLabel="close-step-enters-customer-details" (closed)="closed.emit()">
      <ng-container step-description><ng-content select="[step-description]" /></ng-container>
      <ng-content />
      <button
        type="submit"
        class="button"
        qoxTracking
        trackingAction="button"
        trackingLabel="continue-step-enters-customer-details"
        (click)="continued.emit()"
      >
        {{ t('CHANGE_TO_BANK.BUTTON') }}
      </button>
    </care-profile-step>
  `,
})
export class PaymentDetailsStepComponent {
  readonly closed = output<void>();
  readonly continued = output<void>();

  protected readonly t = injectTexts('PROFILE.PAYMENT.CHANGE_METHOD');
}
