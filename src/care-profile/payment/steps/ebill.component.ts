import { Component, inject, output } from '@angular/core';
import { EbillFactoryService } from '@care-core';
import { injectTexts } from '../../texts/texts';
import { PaymentDetailsStepComponent } from './details-step.component';

/** Tells what is left to do in the customer's own e-banking. */
@Component({
  selector: 'care-customer-payment-ebill',
  imports: [PaymentDetailsStepComponent],
  template: `
    <care-payment-details-step (closed)="onCloseConfiguration.emit()" (continued)="onChangeType.emit()">
      <ng-container step-description>{{ t('FIRST_DESCRIPTION') }}</ng-container>
      <p>{{ t('SECOND_DESCRIPTION') }}</p>
      <p>
        {{ t('THIRD_DESCRIPTION') }}
        <a target="_blank" rel="noopener noreferrer" [href]="getButtonUrl()">{{ t('HERE_BUTTON') }}</a>{{
          sentenceEnd()
        }}
      </p>
    </care-payment-details-step>
  `,
})
export class CustomerPaymentEbillComponent {
  readonly onCloseConfiguration = output<void>();
  readonly onChangeType = output<void>();

  protected readonly t = injectTexts('PROFILE.PAYMENT.CHANGE_METHOD.CHANGE_TO_EBILL');
  protected readonly getButtonUrl = inject(EbillFactoryService).createEbillUrl;

  /** In most languages the link ends the sentence, and only the full stop follows it. */
  protected sentenceEnd(): string {
    const text = this.t('FOURTH_DESCRIPTION');
    return text === '.' ? text : ` ${text}`;
  }
}
