/*
 * Step with nothing to fill in: it shows a single text, sets no button text, and passes the
 * closing of the step on to the parent as its only output.
 */
import { Component, output } from '@angular/core';
import { ProfileStepComponent } from '../../steps/profile-step.component';
import { injectTexts } from '../../texts/texts';

@Component({
  selector: 'care-contract-transfer-no-subscriptions',
  imports: [ProfileStepComponent],
  template: `
    <care-profile-step (closed)="onCancel.emit()">
      <ng-container step-description>{{ t('DESCRIPTION') }}</ng-container>
    </care-profile-step>
  `,
})
export class ContractTransferNoSubscriptionsComponent {
  readonly onCancel = output<void>();

  protected readonly t = injectTexts('PROFILE.PERMISSIONS.CONTRACT_TRANSFER.NO_SUBSCRIPTIONS');
}
