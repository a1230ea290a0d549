import { Component, inject, input, output } from '@angular/core';
import { CarePhoneNumberFormattedPipe, injectWithVcn } from '@care-core';
import { LoaderComponent } from '@care-ui';
import { AriaSetFocusOnInitDirective, cardWalk, escapeMarkup } from '@front-end-library';
import { injectTexts } from '../../texts/texts';
import { ContractTransferStep } from './contract-transfer-step';
import { ContractTakeOverContactModel, toIsoDate, TransferableSubscription } from './take-over.model';
import { TakeOverOrder, TakeOverService } from './take-over.service';

/** Sums the transfer up, and orders it. */
@Component({
  selector: 'care-contract-transfer-take-over-confirmation-overview',
  imports: [AriaSetFocusOnInitDirective, CarePhoneNumberFormattedPipe, LoaderComponent],
  templateUrl: './confirmation-overview.component.html',
})
export class ContractTransferTakeOverConfirmationOverviewComponent {
  readonly contractTakeOverContactModel = input.required<ContractTakeOverContactModel>();
  readonly subscriptionTakeOver = input.required<TransferableSubscription>();
  readonly donorEmail = input<string>();
  readonly onBack = output<ContractTransferStep>();
  /** Both outcomes come with their message, as markup. */
  readonly onError = output<string>();
  readonly onSuccess = output<string>();

  private readonly takeOverService = inject(TakeOverService);
  private readonly withVcn = injectWithVcn();
  private readonly transferText = injectTexts('PROFILE.PERMISSIONS.CONTRACT_TRANSFER');
  private readonly outcomeText = injectTexts('PROFILE.PERMISSIONS.CONTRACT_TRANSFER.VALIDATION');
  private readonly walk = cardWalk({ subject: () => 'contract-transfer' });

  protected readonly t = injectTexts(
    'PROFILE.PERMISSIONS.CONTRACT_TRANSFER.SUBSCRIPTION_TAKE_OVER_CONFIRMATION_OVERVIEW',
  );
  protected readonly isLoading = this.walk.isBusy;

  protected onConfirmClicked(): void {
    const order = toOrder(this.contractTakeOverContactModel());
    const { bundleIntegrationId } = this.subscriptionTakeOver();

    this.walk.order({
      title: this.transferText('BUTTON'),
      send: () => this.withVcn((vcn) => this.takeOverService.postTakeOverOrder(order, bundleIntegrationId, vcn)),
      done: () => this.onSuccess.emit(this.successMessage(order)),
      failed: () => this.onError.emit(this.outcomeText('TAKE_OVER_ERROR')),
    });
  }

  /**
   * Leads to the form of the transferee, the step after the named one. A customer who went back while the order runs
   * would never learn its outcome.
   */
  protected onBackButtonClicked(): void {
    if (!this.isLoading()) this.onBack.emit('CONTRACT_TRANSFER_DETAILS_OVERVIEW');
  }

  private successMessage({ takeOverDate, receiverFirstName, receiverLastName }: TakeOverOrder): string {
    return this.outcomeText('TAKE_OVER_SUCCESS', {
      takeOverDate,
      name: escapeMarkup(receiverFirstName),
      surname: escapeMarkup(receiverLastName),
    });
  }
}

const toOrder = (transferee: ContractTakeOverContactModel): TakeOverOrder => ({
  takeOverDate: transferee.takeOverDate ?? '',
  receiverFirstName: transferee.name,
  receiverLastName: transferee.surname,
  receiverBirthday: toIsoDate(transferee.birthday),
  receiverEmail: transferee.email,
  receiverSalutation: transferee.salutation,
});
