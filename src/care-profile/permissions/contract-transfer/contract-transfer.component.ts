import { Component, computed, inject, input, signal } from '@angular/core';
import {
  CustomerModel,
  CustomerStoreService,
  injectAgentView,
  ItemModel,
  ProductStoreService,
  required,
} from '@care-core';
import { CARD_KIT } from '@care-ui';
import { CardState, cardWalk } from '@front-end-library';
import { map, Observable, tap } from 'rxjs';
import { CustomerContactChangeService, isTokenAccepted } from '../../contact-details/customer-contact-change.service';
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
  private readonly customerStoreService = inject(CustomerStoreService);

  protected readonly t = injectTexts('PROFILE.PERMISSIONS.CONTRACT_TRANSFER');
  private readonly contactTexts = injectTexts('PROFILE.CONTACT_DETAILS');
  protected readonly agentView = injectAgentView();

  protected readonly walk = cardWalk({
    subject: () => 'contract-transfer',
    load: (_, again) => this.loadSubscriptions(again),
  });
  /** Apart from the card's own walk, so that a late answer cannot disturb a transfer that has begun anew. */
  protected readonly emailUpdate = cardWalk({ subject: () => 'donor-email' });
  protected readonly currentStep = this.walk.ownStep<ContractTransferStep>('CONTRACT_TRANSFER_OVERVIEW');
  protected readonly subscriptions = computed(() => this.walk.content() ?? []);
  protected readonly subscriptionToTakeOver = signal<TransferableSubscription | undefined>(undefined);
  protected readonly contractTakeOverContactModel = signal<ContractTakeOverContactModel | undefined>(undefined);
  protected readonly newDonorEmail = signal('');
  protected readonly hasTokenValidationError = signal(false);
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
    this.hasTokenValidationError.set(false);
    this.currentStep.set('CONTRACT_TRANSFER_DONOR_EMAIL_VALIDATION');
  }

  protected updateContact(code: string): void {
    const email = this.newDonorEmail();
    const isAwaited = () =>
      this.currentStep() === 'CONTRACT_TRANSFER_DONOR_EMAIL_VALIDATION' && this.newDonorEmail() === email;

    this.hasTokenValidationError.set(false);
    this.emailUpdate.order({
      title: this.contactTexts(email === this.customer()?.email ? 'VALIDATION.VALIDATE_EMAIL' : 'ORDER.MAIL'),
      send: () => this.saveDonorEmail(email, code),
      done: (isAccepted) => {
        if (!isAwaited()) return;
        if (isAccepted) this.currentStep.set('CONTRACT_TRANSFER_TAKE_OVER_CONFIRMATION_OVERVIEW');
        else this.hasTokenValidationError.set(true);
      },
      failed: () => {
        if (isAwaited()) this.setValidationError();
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

  /** Says whether the code was accepted. The store hears of it even when the customer has left. */
  private saveDonorEmail(email: string, code: string): Observable<boolean> {
    const { vcn, integrationId } = this.customer() ?? {};
    if (!vcn || !integrationId) throw new Error('The customer has no contact record');

    return this.customerContactChangeService.putNewCustomerEmail(email, code, vcn, integrationId).pipe(
      map(isTokenAccepted),
      tap((isAccepted) => {
        if (isAccepted) this.customerStoreService.dispatchUpdateCustomer(vcn, 'MAIL', email);
      }),
    );
  }
}

function isTransferable(item: ItemModel): item is TransferableSubscription {
  return !!item.bundleIntegrationId && !isPlurioMobileSubscription(item.description);
}

const isPlurioMobileSubscription = (description?: string) => !!description?.toLowerCase().includes('plurio');
