/*
 * Lets the customer register a phone number for news about an incident, or unsubscribe it, as a
 * small state machine. The incident gives the starting state; a press sends a request through the
 * walk, and its outcome sets the next state, from which the template's box follows. Closing that
 * box moves on to the state listed in outcomes. The registered number is kept beside the state, so
 * that a fresh registration can show before the incident itself is replaced.
 */
import { HttpErrorResponse } from '@angular/common/http';
import { Component, computed, inject, input, linkedSignal } from '@angular/core';
import { FormControl, FormGroup, ReactiveFormsModule } from '@angular/forms';
import { NavigationService } from '@app-shell';
import { createPhoneNumberModel, hasErrors, injectWithVcn, PhoneNumberModel, phoneNumberValidator } from '@care-core';
import { CloseIconComponent, CommonPhoneNumberInputComponent } from '@care-ui';
import { backEndAddress, cardWalk, isRefusal } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { keepFocus } from '../detail/keep-focus';
import { onOneLine } from '../detail/on-one-line';
import { OutcomeBoxComponent } from '../detail/outcome-box.component';
import { injectTexts } from '../texts/texts';
import { IncidentDetailModel, IncidentDetailService } from './incident-detail.service';

/** Undefined where no notification is offered. */
type State =
  | undefined
  | 'NOT_SUBSCRIBED'
  | 'SUBSCRIBED'
  | 'SUBSCRIBED_SUCCESS'
  | 'SUBSCRIBED_ERROR'
  | 'UNSUBSCRIBED_SUCCESS'
  | 'UNSUBSCRIBED_ERROR'
  | 'NOT_AUTHORIZED'
  | 'CONFLICT';

/** The boxes that can be closed, and what follows each. */
const outcomes = [
  { state: 'SUBSCRIBED_SUCCESS', kind: 'success', message: 'SUBSCRIBED.SUCCESS', next: 'SUBSCRIBED' },
  { state: 'UNSUBSCRIBED_SUCCESS', kind: 'success', message: 'UNSUBSCRIBED.SUCCESS', next: 'NOT_SUBSCRIBED' },
  { state: 'SUBSCRIBED_ERROR', kind: 'error', message: 'SUBSCRIBED.ERROR', next: 'NOT_SUBSCRIBED' },
  { state: 'UNSUBSCRIBED_ERROR', kind: 'error', message: 'UNSUBSCRIBED.ERROR', next: 'SUBSCRIBED' },
  { state: 'NOT_AUTHORIZED', kind: 'error', message: 'NOT_AUTHORIZED', next: undefined },
] as const;

/** The number that gets an SMS when there is news about a fault. */
@Component({
  selector: 'care-incident-number-registration',
  imports: [
    CloseIconComponent,
    CommonPhoneNumberInputComponent,
    OutcomeBoxComponent,
    ReactiveFormsModule,
    TranslatePipe,
  ],
  templateUrl: './incident-number-registration.component.html',
})
export class IncidentNumberRegistrationComponent {
  readonly incidentDetail = input.required<IncidentDetailModel>();
  readonly srIntegrationId = input.required<string>();

  private readonly incidentDetailService = inject(IncidentDetailService);
  private readonly withVcn = injectWithVcn();
  private readonly navigationService = inject(NavigationService);
  private readonly walk = cardWalk({ subject: this.srIntegrationId });

  protected readonly hasErrors = hasErrors;
  protected readonly t = injectTexts('ACTIVITIES.INCIDENT');
  protected readonly phoneNumberInputErrorMessages = new Map([
    ['phoneNumberValidationError', 'PHONENUMBER.VALIDATION_HINT'],
  ]);
  protected readonly form = new FormGroup({
    phoneNumber: new FormControl<PhoneNumberModel | null>(null, phoneNumberValidator()),
  });

  /**
   * Permission comes first: a number in an incident that allows no notification still gives
   * undefined. An empty number counts as not subscribed.
   */
  private readonly savedState = computed((): State => {
    const { notificationAllowed, notificationRegistration } = this.incidentDetail();
    if (!notificationAllowed) return undefined;
    return notificationRegistration?.value ? 'SUBSCRIBED' : 'NOT_SUBSCRIBED';
  });
  /** A form that has been begun stays, whatever the back end says now. */
  protected readonly incidentState = linkedSignal<State, State>({
    source: this.savedState,
    // If someone has typed half a number in NOT_SUBSCRIBED and the incident arrives with a number,
    // the state stays NOT_SUBSCRIBED. The dirty flag is no signal: it is read only when this runs,
    // so changing it alone triggers nothing. On the first run there is no earlier value and the
    // saved state applies.
    computation: (saved, before) => (before && this.form.dirty ? before.value : saved),
  });
  /**
   * Undefined for the states without an entry in the table: the two resting states, CONFLICT and
   * undefined itself.
   */
  protected readonly outcome = computed(() => outcomes.find(({ state }) => state === this.incidentState()));

  /**
   * Writable, so that a finished registration can put its number here at once; a new incident sets
   * it back to what that incident holds.
   */
  private readonly registeredNumber = linkedSignal(() => this.incidentDetail().notificationRegistration?.value ?? '');
  private readonly registeredModel = computed(() => createPhoneNumberModel(this.registeredNumber()));
  /**
   * A number that can't be put in international format is shown as it was received.
   */
  protected readonly formattedPhoneNumber = computed(() =>
    onOneLine(this.registeredModel().internationalFormat ?? this.registeredNumber()),
  );

  constructor() {
    keepFocus(this.incidentState);
  }

  protected subscribeNotification(medium: string): void {
    // Read once at the press, so the request and the number shown afterwards agree even if the
    // field changes in between.
    const number = this.form.controls.phoneNumber.value;
    // Covers an empty field as well as a wrong number. Touching the controls is what brings out
    // the error, since no request follows.
    if (!number?.isValid) return this.form.markAllAsTouched();

    this.walk.order({
      title: this.t('ORDER.ACTIVATE'),
      send: () =>
        this.withVcn((vcn) =>
          this.incidentDetailService.subscribeIncidentNotification(
            this.srIntegrationId(),
            vcn,
            number.apiFormat,
            medium,
          ),
        ),
      done: () => {
        // Resetting also makes the form pristine, so a later saved state can take over again in
        // incidentState.
        this.form.reset();
        this.registeredNumber.set(number.e164Format);
        this.incidentState.set('SUBSCRIBED_SUCCESS');
      },
      // A conflict gets its own state, as it is left by rebuilding the page and not by closing a
      // box.
      failed: (error) => this.showFailure(error, error.status === 409 ? 'CONFLICT' : 'SUBSCRIBED_ERROR'),
    });
  }

  /** Unlike the registration, this request wants the number with its plus. */
  protected unsubscribeNotification(medium: string): void {
    // A registered '41791234567' goes out as '+41791234567'. If the model yields no such format,
    // the number is sent as received.
    const number = this.registeredModel().e164Format ?? this.registeredNumber();
    this.walk.order({
      title: this.t('ORDER.DEACTIVATE'),
      send: () =>
        this.withVcn((vcn) =>
          this.incidentDetailService.unsubscribeIncidentNotification(this.srIntegrationId(), vcn, number, medium),
        ),
      done: () => {
        this.form.reset();
        this.incidentState.set('UNSUBSCRIBED_SUCCESS');
      },
      failed: (error) => this.showFailure(error, 'UNSUBSCRIBED_ERROR'),
    });
  }

  protected closeWidget(): void {
    // The outcome depends on the state, so its next state is read before the new one is set. After
    // NOT_AUTHORIZED that is undefined, which leaves the box empty.
    this.incidentState.set(this.outcome()?.next);
    this.walk.close();
  }

  protected reloadActivityOnError(): void {
    void this.navigationService.rebuildPage(backEndAddress`/activities/${this.srIntegrationId()}`);
  }

  /** The back end refuses both requests once the fault is over. */
  private showFailure(error: HttpErrorResponse, state: State): void {
    // A refusal outranks the state passed in: a 403 on registering ends in NOT_AUTHORIZED, a 500
    // in SUBSCRIBED_ERROR.
    this.incidentState.set(isRefusal(error) ? 'NOT_AUTHORIZED' : state);
  }
}
