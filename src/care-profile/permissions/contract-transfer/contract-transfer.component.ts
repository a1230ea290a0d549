import { Component, computed, inject, input, signal } from '@angular/core';
import { CustomerModel, injectAgentView, ItemModel, ProductStoreService, required } from '@care-core';
import { CARD_KIT } from '@care-ui';
import { CardState, cardWalk } from '@front-end-library';
import { map, Observable } from 'rxjs';
import { CustomerContactChangeService, isWrongCode } from '../../contact-details/customer-contact-change.service';
import { injectTexts } from '../../texts/texts';
import { ContractTransferTakeOverConfirmationOverviewComponent } from './confirmation-overview.component';
import { ContractTransferStep, retrieveNextStep } from './contract-transfer-step';
import { ContractTransferDetailsOverviewComponent } from './details-overview.component';
import { ContractTransferDonorEmailOverviewComponent } from './donor-email-overview.component';
import { ContractTransferDonorEmailValidationComponent } from './donor-email-validation.component';
import { ContractTransferNoSubscriptionsComponent } from './no-subscriptions.component';
import { ContractTransferSubscriptionChoiceComponent } from './subscription-choice.component';
import { ContractTransferTakeOverContactComponent } from './take-over-contact.component';
import { ContractTransferTakeOverDateComponent } from './take-over-date.component';
import { ContractTakeOverContactModel, TransferableSubscription } from './take-over.model';

/** The customer, the donor, hands a mobile contract to another person. The card keeps what its steps collect. */
@Component({
  selector: 'care-contract-transfer',
  imports: [
    CARD_KIT,
    ContractTransferDetailsOverviewComponent,
    ContractTransferDonorEmailOverviewComponent,
    ContractTransferDonorEmailValidationComponent,
    ContractTransferNoSubscriptionsComponent,
    ContractTransferSubscriptionChoiceComponent,
    ContractTransferTakeOverConfirmationOverviewComponent,
    ContractTransferTakeOverContactComponent,
    ContractTransferTakeOverDateComponent,
  ],
  templateUrl: './contract-transfer.component.html',
})
export class ContractTransferComponent {
  readonly customer = input<CustomerModel>();

  private readonly productStoreService = inject(ProductStoreService);
  private readonly customerContactChangeService = inject(CustomerContactChangeService);

  protected readonly t = injectTexts('PROFILE.PERMISSIONS.CONTRACT_TRANSFER');
  private readonly contactTexts = injectTexts('PROFILE.CONTACT_DETAILS');
  protected readonly agentView = injectAgentView();

  protected readonly walk = cardWalk({
    subject: () => 'contract-transfer',
    load: (_, again) => this.loadSubscriptions(again),
  });
  /** Only in its step: a late answer cannot disturb a transfer that has begun anew, and the page tells a failure. */
  protected readonly emailUpdate = cardWalk({
    subject: () =>
      this.currentStep() === 'CONTRACT_TRANSFER_DONOR_EMAIL_VALIDATION'
        ? `donor-email ${this.newDonorEmail()}`
        : undefined,
  });
  protected readonly currentStep = this.walk.ownStep<ContractTransferStep>('CONTRACT_TRANSFER_OVERVIEW');
  protected readonly subscriptions = computed(() => this.walk.content() ?? []);
  protected readonly subscriptionToTakeOver = signal<TransferableSubscription | undefined>(undefined);
  protected readonly contractTakeOverContactModel = signal<ContractTakeOverContactModel | undefined>(undefined);
  protected readonly newDonorEmail = signal('');
  protected readonly hasTokenValidationError = computed(() => isWrongCode(this.emailUpdate.error()));
  /** Markup. */
  protected readonly validationMessage = signal('');

  protected changeContractTransferStep(step: ContractTransferStep): void {
    const hasNothingToOffer = step === 'CONTRACT_TRANSFER_OVERVIEW' && !this.subscriptions().length;
    this.currentStep.set(hasNothingToOffer ? 'CONTRACT_TRANSFER_NO_SUBSCRIPTIONS' : retrieveNextStep(step));
  }

  protected closeTransferProcess(): void {
    this.walk.close();
  }

  /** A code is on its way to this address. */
  protected updateDonorEmail(email: string): void {
    this.newDonorEmail.set(email);
    this.currentStep.set('CONTRACT_TRANSFER_DONOR_EMAIL_VALIDATION');
  }

  protected updateContact(code: string): void {
    const email = this.newDonorEmail();
    const change = { contactTypeToUpdate: 'MAIL', contactDataToUpdate: email } as const;
    this.emailUpdate.order({
      title: this.contactTexts(email === this.customer()?.email ? 'VALIDATION.VALIDATE_EMAIL' : 'ORDER.MAIL'),
      send: () => this.customerContactChangeService.saveContact(change, code, this.customer()),
      done: () => this.currentStep.set('CONTRACT_TRANSFER_TAKE_OVER_CONFIRMATION_OVERVIEW'),
      failed: (error) => {
        if (!isWrongCode(error)) this.setValidationError();
      },
    });
  }

  protected setValidationError(message = ''): void {
    this.validationMessage.set(message);
    this.walk.goTo(CardState.PROCESS_ERROR);
  }

  protected setValidationSuccess(message: string): void {
    this.validationMessage.set(message);
    this.walk.goTo(CardState.PROCESS_SUCCESS);
  }

  private loadSubscriptions(again: boolean): Observable<TransferableSubscription[]> {
    if (again) this.productStoreService.reloadProducts();
    return this.productStoreService
      .selectUnwrappedMobileSubscriptions()
      .pipe(map((items) => required(items, 'The products could not be loaded').filter(isTransferable)));
  }
}

function isTransferable(item: ItemModel): item is TransferableSubscription {
  return !!item.bundleIntegrationId && !isPlurioMobileSubscription(item.description);
}

const isPlurioMobileSubscription = (description?: string) => !!description?.toLowerCase().includes('plurio');
