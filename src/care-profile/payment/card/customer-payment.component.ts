/*
 * Runs the card in which a customer changes how one account is paid and how its bills arrive. What
 * the steps enter is collected in a PaymentChange, built from the stored profile and measured
 * against it, while currentStep moves on by retrieveNextStep. manageLastStep turns the finished
 * profile into an order: a document is created first where the method needs one, then
 * BillingProfilesService saves the listed changes and keeps the document. A document kept there
 * holds the card in its warning state until retrieveUpdatedPaymentData gives it up and asks the
 * page to reload.
 */
import { Component, computed, ElementRef, inject, input, linkedSignal, output, untracked } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { saveDocument } from '@app-shell';
import {
  BILLING_PROFILES,
  CustomerBillingProfileDetail,
  CustomerStoreService,
  ScrollEasing,
  ScrollService,
  ScrollSpeed,
} from '@care-core';
import { CARD_KIT } from '@care-ui';
import { CardState, cardWalk, injectTracker } from '@front-end-library';
import { Observable, of, switchMap, tap } from 'rxjs';
import { injectTexts } from '../../texts/texts';
import { BillingMethod, nameOf, NOT_SUPPORTED_METHOD } from '../billing-profile';
import { BillingProfilesService } from '../billing-profiles.service';
import { CustomerPaymentChangeBankAccountComponent } from '../steps/change-bank-account.component';
import { CustomerPaymentChangeEmailTokenComponent } from '../steps/change-email-token.component';
import { CustomerPaymentChangeIbanComponent } from '../steps/change-iban.component';
import { CustomerPaymentChangeInvoiceMethodsComponent } from '../steps/change-invoice-methods.component';
import { CustomerPaymentChangeMethodComponent } from '../steps/change-method.component';
import { CustomerPaymentConfirmChangeMethodComponent } from '../steps/confirm-change-method.component';
import { CustomerPaymentConfirmInvoiceMethodEmailComponent } from '../steps/confirm-invoice-method-email.component';
import { CustomerPaymentEbillComponent } from '../steps/ebill.component';
import { CustomerBillingDocumentGenerationService } from './customer-billing-document-generation.service';
import { CustomerPaymentStep, retrieveNextStep } from './customer-payment-step';
import { CustomerPaymentOverviewComponent } from './overview.component';
import { listedChanges, PaymentChange } from './payment-change';

const scrollingOptions = {
  speed: ScrollSpeed.Speed_400,
  easing: ScrollEasing.EaseOutCubic,
  offset: 100,
  updateURL: false,
} as const;

/** How the bills of one account are paid and delivered. Without an account it shows how the page's load stands. */
@Component({
  selector: 'care-customer-payment',
  imports: [
    CARD_KIT,
    CustomerPaymentChangeBankAccountComponent,
    CustomerPaymentChangeEmailTokenComponent,
    CustomerPaymentChangeIbanComponent,
    CustomerPaymentChangeInvoiceMethodsComponent,
    CustomerPaymentChangeMethodComponent,
    CustomerPaymentConfirmChangeMethodComponent,
    CustomerPaymentConfirmInvoiceMethodEmailComponent,
    CustomerPaymentEbillComponent,
    CustomerPaymentOverviewComponent,
  ],
  templateUrl: './customer-payment.component.html',
})
export class CustomerPaymentComponent {
  readonly customerBillingProfileDetail = input<CustomerBillingProfileDetail>();
  /** Its place among the cards of the page. */
  readonly index = input(0);
  readonly inputCardState = input<CardState>('DEFAULT');
  /** The page shall load the accounts again. */
  readonly onSuccessChangePayment = output<void>();

  private readonly billingProfiles = inject(BillingProfilesService);
  private readonly documentGenerationService = inject(CustomerBillingDocumentGenerationService);
  private readonly scrollService = inject(ScrollService);
  private readonly element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  /**
   * Undefined until the store has emitted, which is why its readers use ?. or an empty object
   * instead.
   */
  private readonly customer = toSignal(inject(CustomerStoreService).selectCustomer());

  protected readonly NOT_SUPPORTED_METHOD = NOT_SUPPORTED_METHOD;
  protected readonly openPdfDocument = saveDocument;
  protected readonly t = injectTexts('PROFILE.PAYMENT');
  protected readonly tracker = injectTracker('tile-payment-delivery', 'change-payment');

  protected readonly walk = cardWalk({
    // Without an account it goes when the page has loaded: it may not be the one to tell of a failed order.
    subject: () => (this.customerBillingProfileDetail() ? BILLING_PROFILES : 'billing-profiles-to-come'),
    rest: () => this.restingState(),
  });
  /** Left open by the last change, here or in a card that is gone. */
  protected readonly pdfDocument = computed(() => {
    // Mandates are kept in the service under the account's id, so one outlives this card and shows
    // up in the card of its own account alone.
    const id = this.customerBillingProfileDetail()?.billingProfileIntegrationId;
    return id && this.billingProfiles.mandates()[id];
  });

  protected readonly currentStep = this.walk.ownStep<CustomerPaymentStep>('CUSTOMER_PAYMENT_OVERVIEW');
  /**
   * Compared as text, so a reload that brings a new object with equal content does not count as a
   * change. A new account name does not count either, as paymentOf leaves it out. Without an
   * account the text is '{}'.
   */
  private readonly storedPayment = computed(() => JSON.stringify(paymentOf(this.customerBillingProfileDetail())));
  /** Starts from what is stored. One that the customer has begun goes on, whatever is stored meanwhile. */
  protected readonly change = linkedSignal<string, PaymentChange | undefined>({
    source: this.storedPayment,
    // The step is read untracked: were it a dependency, each move between steps would run this
    // again. So only a new stored payment gets here, and it replaces the change on the overview
    // but leaves a begun one as it is.
    computation: (_, previous) =>
      untracked(() => (this.currentStep() === 'CUSTOMER_PAYMENT_OVERVIEW' ? this.startChange() : previous?.value)),
  });

  protected readonly subtitle = computed(() => {
    const profile = this.customerBillingProfileDetail();
    return profile && `${this.t('PAYMENT_AND_DELIVERY.SUBTITLE')}: ${nameOf(profile)}`;
  });

  /** Goes on from the step that was shown, so a second press skips nothing. */
  protected proceedToNextStep(
    from: CustomerPaymentStep,
    change: PaymentChange,
    profile?: CustomerBillingProfileDetail,
  ): void {
    // Has to come first: the method and waitsForCode below are both computed from what was
    // entered. If the profile brings an e-mail address that is neither stored, nor the contact
    // address, nor confirmed yet, waitsForCode is true at once and can steer the next step.
    if (profile) change.enter(profile);
    const { billingMethod } = change.customerBillingProfileDetailToSend();
    this.currentStep.set(retrieveNextStep(from, billingMethod, change.waitsForCode()));
    this.scrollToTopOfComponent();
  }

  /** Without its mandate a direct debit from a bank is not saved. */
  protected manageLastStep(profile: CustomerBillingProfileDetail): void {
    const { billingProfileIntegrationId: id, billingMethod } = profile;
    // The changes are listed against the profile that the service passes in, not against the one
    // this card was showing. The mandate is kept only once the save has emitted, so a failed save
    // leaves the earlier one in place. For methods without a mandate it is undefined, which
    // replaces one left from a former change.
    const save = (mandate: Blob | undefined) =>
      this.billingProfiles
        .save(id, (stored) => listedChanges(stored, profile))
        .pipe(tap(() => this.billingProfiles.keepMandate(id, mandate)));
    this.walk.order({
      title: this.titleOf(profile),
      // The document comes first and switchMap waits for it: if its creation fails, save is not
      // called and the order fails as a whole.
      send: () => this.createPdfForLsvBank$(profile).pipe(switchMap(save)),
      done: () => {
        // These two methods are not finished with the saved order, so the card goes on to the
        // warning state instead of staying with the plain success.
        const needsMore = billingMethod === BillingMethod.LSV_BANK || billingMethod === BillingMethod.EBILL;
        if (needsMore) this.walk.goTo(CardState.PROCESS_WARNING);
        this.trackChangePaymentMethodResult(profile);
      },
      failed: () => this.tracker.track('view', 'confirmation-error'),
    });
    this.scrollToTopOfComponent();
  }

  /**
   * The change is not reset here, so what was entered so far is still there when the customer goes
   * through the steps again.
   */
  protected resetBackToProcess(): void {
    this.currentStep.set('CUSTOMER_PAYMENT_CHANGE_METHOD');
    this.scrollToTopOfComponent();
  }

  protected backToMailChange(): void {
    this.currentStep.set('CUSTOMER_PAYMENT_CHANGE_INVOICE_METHODS');
  }

  protected resetCardStatus(): void {
    this.backToOverview();
    this.scrollToTopOfComponent();
  }

  /**
   * The mandate has to go before the card closes, since restingState answers with the warning as
   * long as there is one. The page is told last, when the card is back at rest.
   */
  protected retrieveUpdatedPaymentData(): void {
    const profile = this.customerBillingProfileDetail();
    if (profile) this.billingProfiles.keepMandate(profile.billingProfileIntegrationId, undefined);
    this.backToOverview();
    this.onSuccessChangePayment.emit();
  }

  /**
   * The change is replaced by hand because its linked signal runs again only when the stored
   * payment differs. After a cancelled change nothing stored is different, and the old entries
   * would turn up again on the next way through.
   */
  private backToOverview(): void {
    this.walk.close();
    this.change.set(this.startChange());
  }

  /**
   * PaymentChange gets functions instead of values, so a begun change is compared with the newest
   * stored profile and contact address. Should the input become empty meanwhile, the profile from
   * the start is used, and the change never has to do without one.
   */
  private startChange(): PaymentChange | undefined {
    const profile = this.customerBillingProfileDetail();
    if (!profile) return undefined;
    return new PaymentChange(
      () => this.customerBillingProfileDetail() ?? profile,
      () => this.customer()?.email,
    );
  }

  /**
   * An open mandate outranks whatever the page passes in. After that, DEFAULT without an account
   * becomes INITIAL_ERROR, because there would be nothing to show; every other state passes
   * through unchanged, with or without an account.
   */
  private restingState(): CardState {
    if (this.pdfDocument()) return CardState.PROCESS_WARNING;

    const state = this.inputCardState();
    return state === CardState.DEFAULT && !this.customerBillingProfileDetail() ? CardState.INITIAL_ERROR : state;
  }

  /** One of several accounts is named. */
  private titleOf(profile: CustomerBillingProfileDetail): string {
    const order = this.t('PAYMENT_AND_DELIVERY.ORDER');
    return this.billingProfiles.profiles().length > 1 ? `${order} – ${nameOf(profile)}` : order;
  }

  /**
   * For other methods it emits undefined once instead of completing empty: the switchMap in
   * manageLastStep needs a value, or the save would never start.
   */
  private createPdfForLsvBank$(profile: CustomerBillingProfileDetail): Observable<Blob | undefined> {
    if (profile.billingMethod !== BillingMethod.LSV_BANK) return of(undefined);
    const { vcn, phoneNumber } = this.customer() ?? {};
    return this.documentGenerationService.postCustomerBillingDocumentGeneration(profile, vcn, phoneNumber);
  }

  /**
   * Post and e-mail both on gives 'mail,e-mail', e-mail alone gives 'e-mail'. With e-mail off the
   * result is 'mail', whatever the flag for post says.
   */
  private trackChangePaymentMethodResult({ billingMethod, deliveryChannel }: CustomerBillingProfileDetail): void {
    const withEmail = deliveryChannel.billSentByPostActivated ? 'mail,e-mail' : 'e-mail';
    const delivery = deliveryChannel.billSentByEmailActivated ? withEmail : 'mail';
    this.tracker.track('view', `confirmation,payment-method:${billingMethod},invoice-delivery-method:${delivery}`);
  }

  private scrollToTopOfComponent(): void {
    this.scrollService.animate({ anchor: this.element, options: scrollingOptions });
  }
}

/** All that the steps write. */
function paymentOf({ billingMethod, bankDetails, deliveryChannel }: Partial<CustomerBillingProfileDetail> = {}) {
  // The default {} of the parameter lets a missing profile through, with all three fields
  // undefined. A field added to the steps has to be added here too, or a change of it in the store
  // goes unnoticed.
  return { billingMethod, bankDetails, deliveryChannel };
}
