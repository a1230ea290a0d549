/*
 * Shows the contract that was selected, with its description and its formatted number, before the
 * donor goes on with the transfer. The component keeps no state: the selection comes in from the
 * parent, and closing or continuing the step leaves it as an output.
 */
import { Component, input, output } from '@angular/core';
import { CarePhoneNumberFormattedPipe, ItemModel } from '@care-core';
import { ProfileStepComponent } from '../../steps/profile-step.component';
import { injectTexts } from '../../texts/texts';
import { ContractTransferStep } from './contract-transfer-step';

/** Which contract goes, and what becomes of its settings. */
@Component({
  selector: 'care-contract-transfer-details-overview',
  imports: [CarePhoneNumberFormattedPipe, ProfileStepComponent],
  template: `
    <care-profile-step [buttonText]="t('BUTTON')" (closed)="onCancel.emit()" (continued)="continueTakeOver()">
      <ng-container step-description>{{ t('DESCRIPTION') }}</ng-container>
      <p>
        {{ subscriptionSelected()?.description }}<br />
        <strong>{{ subscriptionSelected()?.name | carePhoneNumberFormatted }}</strong>
      </p>
      <p class="text-small text-quiet">{{ t('SUB_DESCRIPTION') }}</p>
    </care-profile-step>
  `,
})
export class ContractTransferDetailsOverviewComponent {
  /**
   * May be undefined. The template reads it with optional chaining, so the step can also render
   * without a selection.
   */
  readonly subscriptionSelected = input<ItemModel>();
  readonly onCancel = output<void>();
  readonly onContinueTakeOver = output<ContractTransferStep>();

  protected readonly t = injectTexts('PROFILE.PERMISSIONS.CONTRACT_TRANSFER.SUBSCRIPTION_TAKE_OVER_DETAILS');

  protected continueTakeOver(): void {
    // Names the step being left, not the one to open.
    this.onContinueTakeOver.emit('CONTRACT_TRANSFER_DETAILS_OVERVIEW');
  }
}
