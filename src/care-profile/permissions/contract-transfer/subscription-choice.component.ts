/*
 * Lets the donor choose one of the contracts and asks the back end whether it can be transferred.
 * The chosen id is resolved to a contract, the button sends that contract's id to the service, and
 * the answer is turned either into an error text or into the step and contract for the parent. The
 * request runs through a card walk, which also supplies the loading state.
 */
import { Component, computed, inject, input, output, signal } from '@angular/core';
import { CarePhoneNumberFormattedPipe } from '@care-core';
import { FadeAndHeightComponent, FieldHintComponent } from '@care-ui';
import { cardWalk } from '@front-end-library';
import { ProfileStepComponent } from '../../steps/profile-step.component';
import { injectTexts } from '../../texts/texts';
import { ContractTransferStep } from './contract-transfer-step';
import { TransferableSubscription } from './take-over.model';
import { TAKE_OVER_ALLOWED, TakeOverErrorCode, TakeOverService } from './take-over.service';

/** The donor picks a contract, and the back end says whether it may go. */
@Component({
  selector: 'care-contract-transfer-subscription-choice',
  imports: [CarePhoneNumberFormattedPipe, FadeAndHeightComponent, FieldHintComponent, ProfileStepComponent],
  templateUrl: './subscription-choice.component.html',
  styles: `
    fieldset {
      display: grid;
      gap: var(--space-2);
    }
  `,
})
export class ContractTransferSubscriptionChoiceComponent {
  readonly subscriptions = input.required<TransferableSubscription[]>();
  readonly onCancel = output<void>();
  readonly onContinueStep = output<ContractTransferStep>();
  readonly onContinueTakeOver = output<TransferableSubscription>();
  /** Why not, as markup. */
  readonly onErrorCode = output<string>();

  private readonly takeOverService = inject(TakeOverService);
  private readonly walk = cardWalk({ subject: () => 'take-over-validation' });

  protected readonly t = injectTexts('PROFILE.PERMISSIONS.CONTRACT_TRANSFER');
  /**
   * Holds the id and not the contract, so the choice survives a reloaded list that still has the
   * contract, and resolves to undefined if the contract is gone.
   */
  protected readonly chosenContract = signal<string | undefined>(undefined);
  protected readonly subscriptionSelected = computed(() =>
    this.subscriptions().find(({ bundleIntegrationId }) => bundleIntegrationId === this.chosenContract()),
  );
  protected readonly isButtonClicked = signal(false);
  protected readonly isLoading = this.walk.isBusy;

  protected takeOverValidation(): void {
    const subscription = this.subscriptionSelected();
    // Set before the check for a selection, so that a click without a choice is noted too. Nothing
    // is sent in that case.
    this.isButtonClicked.set(true);
    if (!subscription) return;

    this.walk.ask({
      send: () => this.takeOverService.getTakeOverValidation(subscription.bundleIntegrationId),
      done: (answer) => this.report(subscription, answer?.code),
      // The request itself failed, so there is no code to explain. The general text gets an empty
      // message for its parameter.
      failed: () => this.onErrorCode.emit(this.t('VALIDATION.ERROR', { message: '' })),
    });
  }

  private report(subscription: TransferableSubscription, code?: string): void {
    // Searching the enum narrows the plain string to a known code, from which the text key is
    // built. "BLOCK_SR_18_TAKEOVER" leads to
    // "VALIDATION.ERROR_CODE.BLOCK_SR_18_TAKEOVER.DESCRIPTION", so a new enum value needs a text
    // under its own name.
    const refusal = Object.values(TakeOverErrorCode).find((refusal) => refusal === code);
    if (refusal) {
      this.onErrorCode.emit(this.t(`VALIDATION.ERROR_CODE.${refusal}.DESCRIPTION`));
    } else if (code === TAKE_OVER_ALLOWED) {
      // Outputs call their listeners synchronously, so the step is handled before the contract
      // arrives.
      this.onContinueStep.emit('CONTRACT_TRANSFER_SUBSCRIPTION_CHOICE');
      this.onContinueTakeOver.emit(subscription);
    }
  }
}
