/*
 * Leads the customer from the overview through entering a new value and its code to the saved
 * change. The current step says which form is open, while the walk's state says whether the card
 * shows that form, a spinner or an outcome. A requested code is remembered as `change`, which the
 * later code is saved with. After an accepted code the card still waits for the store to report
 * whether the new value has shown up. Closing a step leads to a survey, and a wrong code that
 * arrives after that is told on the card itself.
 */
import { Component, computed, effect, inject, input, signal, untracked } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { ActivatedRoute } from '@angular/router';
import { CustomerModel, CustomerStoreService, CustomerUpdateFieldType, injectAgentView } from '@care-core';
import { CARD_KIT, CloseIconComponent, LoaderComponent, StepUpBoxComponent } from '@care-ui';
import { CardState, cardWalk, injectTracker } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { CancelFeedbackSurveyComponent } from '../cancel-feedback/cancel-feedback-survey.component';
import { injectTexts } from '../texts/texts';
import { ContactDetailsStep as Step } from './contact-details-step';
import { ContactChange, CustomerContactChangeService, isWrongCode } from './customer-contact-change.service';
import { ContactDetailsCustomizeContactComponent } from './customize-contact.component';
import { ContactDetailsEmailChangeLastStepComponent } from './email-change-last-step.component';
import { ContactDetailsEmailChangeComponent } from './email-change.component';
import { ContactDetailsOverviewComponent } from './overview.component';
import { ContactDetailsPhoneNumberChangeLastStepComponent } from './phone-number-change-last-step.component';
import { ContactDetailsPhoneNumberChangeComponent } from './phone-number-change.component';
import { UnconfirmedEmailNoticeComponent } from './unconfirmed-email-notice.component';

/** The number and the e-mail address at which the operator reaches the customer. Each changes only with a code. */
@Component({
  selector: 'care-contact-details',
  imports: [
    CancelFeedbackSurveyComponent,
    CARD_KIT,
    CloseIconComponent,
    ContactDetailsCustomizeContactComponent,
    ContactDetailsEmailChangeComponent,
    ContactDetailsEmailChangeLastStepComponent,
    ContactDetailsOverviewComponent,
    ContactDetailsPhoneNumberChangeComponent,
    ContactDetailsPhoneNumberChangeLastStepComponent,
    LoaderComponent,
    StepUpBoxComponent,
    TranslatePipe,
    UnconfirmedEmailNoticeComponent,
  ],
  templateUrl: './contact-details.component.html',
  styles: 'care-step-up-box { padding: 0; border: 0; }',
})
export class ContactDetailsComponent {
  readonly customer = input.required<CustomerModel>();
  /** The page holds the card twice, and this one leaves deep links to the other. */
  readonly isTopUseCase = input(false);

  private readonly contactChangeService = inject(CustomerContactChangeService);
  private readonly customerStoreService = inject(CustomerStoreService);

  protected readonly t = injectTexts('PROFILE.CONTACT_DETAILS');
  protected readonly tracker = injectTracker('tile-change-main-contact', 'my-data');
  protected readonly agentView = injectAgentView();

  /**
   * The subject is a function because a required input cannot be read yet while the fields are
   * initialized.
   */
  protected readonly walk = cardWalk({ subject: () => `contact-details-${this.customer().vcn}` });
  protected readonly currentStep = this.walk.ownStep<Step>('CONTACT_DETAILS_OVERVIEW');
  protected readonly cancelStep = signal<Step>('CONTACT_DETAILS_OVERVIEW');
  /**
   * The first value is a mere filler until a code is requested. Each request sets a new object,
   * and `refuseCode` relies on that identity.
   */
  protected readonly change = signal<ContactChange>({ contactTypeToUpdate: 'MAIL', contactDataToUpdate: '' });
  protected readonly isEmailRefused = signal(false);
  protected readonly hasTokenValidationError = signal(false);

  /** For who has come back to the card or given up; who is still at the code sees it at its field. */
  protected readonly errorMessage = computed(() =>
    isWrongCode(this.walk.error()) ? this.t('USE_CASE.WRONG_VERIFICATION_CODE') : undefined,
  );
  /**
   * The state counts as well: when an outcome such as an error takes over the card, the survey is
   * no longer shown, though the step is still the same.
   */
  protected readonly isFeedbackForm = computed(
    () => this.currentStep() === Step.CONTACT_DETAILS_CANCEL_FEEDBACK_STEP && this.walk.state() === CardState.DEFAULT,
  );
  protected readonly showEmailVericationBanner = computed(() => this.customer().emailStatus === 'Provisional');

  constructor() {
    // `requireSync` fits because the router's parameter map emits on subscription; otherwise this
    // would throw.
    const query = toSignal(inject(ActivatedRoute).queryParamMap, { requireSync: true });
    effect(() => {
      if (query().get('contactType')?.toUpperCase() === 'MAIL' && !this.isTopUseCase()) {
        // `changeEmail` reads the customer. Tracked, every update of the customer would run the
        // effect again and throw the card back to the e-mail entry.
        untracked(() => this.changeEmail());
      }
    });
  }

  protected changeContact(contactType: CustomerUpdateFieldType): void {
    if (contactType === 'MAIL') this.changeEmail();
    else this.begin(Step.CONTACT_DETAILS_PHONE_NUMBER_CHANGE);
  }

  protected changeEmail(isRefused = false): void {
    // Set on each call, so that an entry opened anew does not inherit an earlier refusal.
    this.isEmailRefused.set(isRefused);
    this.begin(Step.CONTACT_DETAILS_EMAIL_CHANGE);
  }

  /** Without the contact record nothing can be saved, so nobody shall get as far as a code. */
  protected begin(step: Step): void {
    const { vcn, integrationId } = this.customer();
    this.walk.close();
    this.currentStep.set(step);
    // Without a `vcn` the step stays open and no error is raised here: that customer is asked to
    // have the identity checked first.
    if (vcn && !integrationId) this.walk.goTo(CardState.PROCESS_ERROR);
  }

  /** A code is on its way to the new value. */
  protected updateContactDataToUpdate(contactTypeToUpdate: CustomerUpdateFieldType, contactDataToUpdate: string): void {
    this.change.set({ contactTypeToUpdate, contactDataToUpdate });
    this.hasTokenValidationError.set(false);
    this.currentStep.set(
      contactTypeToUpdate === 'MAIL'
        ? Step.CONTACT_DETAILS_EMAIL_CHANGE_LAST_STEP
        : Step.CONTACT_DETAILS_PHONE_NUMBER_CHANGE_LAST_STEP,
    );
  }

  /** Confirms the address on record. One that the back end refuses can be corrected. */
  protected sendTokenToEmail(): void {
    const { vcn, integrationId, email = '' } = this.customer();
    // Takes the way through `begin`, which handles both gaps, so no code is requested that could
    // not be used.
    if (!vcn || !integrationId) return this.changeEmail();

    this.walk.ask({
      send: () => this.contactChangeService.postCustomerEmailVerificationToken(email),
      spinner: false,
      done: () => this.updateContactDataToUpdate('MAIL', email),
      failed: ({ status }) => {
        // Only status 400 concerns the address itself and reopens the entry with the refusal.
        // Other failures stay with the walk and its error state.
        if (status === 400) this.changeEmail(true);
      },
    });
  }

  protected updateContact(code: string): void {
    // Kept for the callbacks, since the signal may hold another change by the time the answer
    // comes.
    const change = this.change();
    // Lowered before each attempt, so that a second wrong code is a change from false to true
    // again and marks the field once more.
    this.hasTokenValidationError.set(false);
    const { contactTypeToUpdate, contactDataToUpdate } = change;
    // A code for the address already on record only confirms it, so the order gets the title of a
    // validation instead of a change.
    const isOnRecord = contactDataToUpdate === this.customer().email;
    this.walk.order({
      title: this.t(isOnRecord ? 'VALIDATION.VALIDATE_EMAIL' : `ORDER.${contactTypeToUpdate}`),
      send: () => this.contactChangeService.saveContact(change, code, this.customer()),
      spinner: false,
      done: () => this.waitUntilShown(change),
      failed: (error) => {
        // Read when the answer comes, not when the code is sent. At the overview the error is left
        // in place, and `errorMessage` words it for the customer.
        const hasGivenUp = this.currentStep() === Step.CONTACT_DETAILS_OVERVIEW;
        if (isWrongCode(error) && !hasGivenUp) this.refuseCode(change);
      },
    });
  }

  protected showFeedbackForm(): void {
    // Has to run before the next line overwrites the step, or the survey would report itself as
    // the step given up.
    this.cancelStep.set(this.currentStep());
    this.currentStep.set(Step.CONTACT_DETAILS_CANCEL_FEEDBACK_STEP);
  }

  protected setValidationError(): void {
    this.walk.goTo(CardState.PROCESS_ERROR);
  }

  private waitUntilShown(change: ContactChange): void {
    // Puts back the change that was accepted, in case another was begun meanwhile, so that the
    // outcome names the right value.
    this.change.set(change);
    this.walk.ask({
      send: () => this.customerStoreService.selectUpdateOutcome(),
      done: (isShown) => {
        this.walk.close();
        // A warning is not a refusal: the code was accepted, but the new value has not shown up in
        // the customer's data.
        this.walk.goTo(isShown ? CardState.PROCESS_SUCCESS : CardState.PROCESS_WARNING);
      },
    });
  }

  /** A code for another number or address, asked for meanwhile, is not the wrong one. */
  private refuseCode(change: ContactChange): void {
    this.walk.goTo(CardState.DEFAULT);
    // Compares the objects, not their contents: if a new code was requested meanwhile, even for
    // the same address, the entry for it is not marked as wrong.
    this.hasTokenValidationError.set(this.change() === change);
  }
}
