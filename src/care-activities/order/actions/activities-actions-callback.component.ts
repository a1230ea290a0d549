/*
 * Takes a question from clickEvent through a check for a free contact, then opens the dialog or
 * leaves for the feedback page. In the dialog, requestCallback sends the number as an order of the
 * walk and keeps the outcome in CallOutcomes. The walk looks there when it loads, so a success is
 * shown again to a component built anew. The signal showModal holds the wanted state of the
 * dialog, and an effect brings the native element in line with it.
 */
import { afterRenderEffect, Component, computed, ElementRef, inject, input, signal, viewChild } from '@angular/core';
import { takeUntilDestroyed, toObservable } from '@angular/core/rxjs-interop';
import { FormControl, FormGroup, ReactiveFormsModule } from '@angular/forms';
import { CallbackService, hasErrors, PhoneNumberModel, swissMobilePhoneNumberValidator, UrlService } from '@care-core';
import { CloseIconComponent, CommonPhoneNumberInputComponent, LoaderComponent } from '@care-ui';
import {
  AriaSetFocusOnInitDirective,
  CardProcessErrorComponent,
  CardProcessStateComponent,
  CardState,
  cardWalk,
  injectTracker,
} from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { catchError, exhaustMap, first, Observable, of, switchAll, tap } from 'rxjs';
import { onOneLine } from '../../detail/on-one-line';
import { uniqueId } from '../../detail/unique-id';
import { injectTexts } from '../../texts/texts';
import { ActivityActions } from '../order-detail.model';
import { CallOutcomes } from './call-outcomes';

/** Answers a question about an order with a call, if somebody is there for its topic, else with the feedback form. */
@Component({
  selector: 'care-activities-actions-callback',
  imports: [
    AriaSetFocusOnInitDirective,
    CardProcessErrorComponent,
    CardProcessStateComponent,
    CloseIconComponent,
    CommonPhoneNumberInputComponent,
    LoaderComponent,
    ReactiveFormsModule,
    TranslatePipe,
  ],
  templateUrl: './activities-actions-callback.component.html',
  styles: `
    h1 {
      margin-right: var(--space-8);
      font: var(--type-title);
    }

    .content {
      position: relative;
      margin-top: var(--space-3);
    }

    /* Its edges would show around the loader. */
    form[inert] {
      visibility: hidden;
    }
  `,
})
export class ActivitiesActionsCallbackComponent {
  /** Of the order. */
  readonly integrationId = input.required<string>();
  readonly activityActions = input.required<ActivityActions>();
  /** Each emission is one question. */
  readonly clickEvent = input.required<Observable<void>>();

  private readonly callbackService = inject(CallbackService);
  private readonly outcomes = inject(CallOutcomes);
  private readonly urlService = inject(UrlService);
  private readonly tracker = injectTracker('activities', 'activities-actions');
  /**
   * For order "A" this is "question about A". The walk and the outcome store share this key: if
   * they differed, a kept outcome would not be found again.
   */
  private readonly question = computed(() => `question about ${this.integrationId()}`);
  private readonly dialog = viewChild.required<ElementRef<HTMLDialogElement>>('dialog');

  protected readonly hasErrors = hasErrors;
  protected readonly onOneLine = onOneLine;
  protected readonly t = injectTexts('ACTIVITIES.DETAIL.CALLBACK');
  protected readonly numberId = uniqueId('contactNumberInput');
  protected readonly errorMessageKeys = new Map([
    ['swissMobilePhoneNumberValidationError', 'PHONENUMBER.VALIDATION_HINT'],
  ]);

  /** It outlasts the dialog, and knows how a request has ended even when the order was folded meanwhile. */
  protected readonly walk = cardWalk({
    subject: this.question,
    load: (question) => of(this.outcomes.find(question)),
    // A kept outcome makes success the resting state, so the confirmation shows instead of the
    // form. CallOutcomes stops returning it after 600,000 ms, ten minutes, and the form is back at
    // the next load.
    rest: (outcome) => (outcome ? CardState.PROCESS_SUCCESS : CardState.DEFAULT),
  });
  protected readonly showModal = this.walk.ownStep(false);
  protected readonly isLoading = signal(false);
  protected readonly form = new FormGroup({
    numberToCall: new FormControl<PhoneNumberModel | null>(null, swissMobilePhoneNumberValidator()),
  });

  constructor() {
    // The required input has no value yet in the constructor; toObservable reads it later, in an
    // effect. If the input is replaced, switchAll moves to the new stream. While a check runs,
    // exhaustMap drops further questions, so a double click causes one check and one redirect at
    // most.
    toObservable(this.clickEvent)
      .pipe(
        switchAll(),
        exhaustMap(() => this.isContactAvailable()),
        takeUntilDestroyed(),
      )
      .subscribe((isAvailable) => this.callbackOrRedirect(isAvailable));

    // Waits for rendering because the dialog element must exist, and runs again when showModal
    // changes.
    afterRenderEffect(() => {
      const dialog = this.dialog().nativeElement;
      // Stops when wish and element agree, as on the first run with false and a closed dialog.
      // Past this line they differ, so an open dialog has to close and a closed one has to open.
      if (this.showModal() === dialog.open) return;
      if (dialog.open) return dialog.close();

      dialog.showModal();
      // When the outcome is shown there may be no enabled input, and the focus then stays where
      // showModal has put it.
      dialog.querySelector<HTMLElement>('input:enabled')?.focus();
    });
  }

  protected requestCallback(): void {
    const number = this.form.controls.numberToCall.value;
    // An untouched control holds null, which the second test catches whatever the validator says
    // about it.
    if (this.form.invalid || !number?.isValid) return;

    const { callbackTopic = '', callbackSubtopic = '' } = this.activityActions();
    // Read once, before sending: the answer may come when the input already names another order,
    // and the outcome belongs to the one asked about.
    const question = this.question();
    this.walk.order({
      title: this.t('TITLE'),
      send: () =>
        this.callbackService.requestCallback(number.e164Format, callbackTopic, callbackSubtopic).pipe(
          tap(() => {
            // The number goes out in international form, such as +41791234567, but is kept in
            // national form.
            this.outcomes.keep(question, { phoneNumber: number.nationalFormat });
            this.tracker.track('button', `callback_${callbackTopic}_${callbackSubtopic}`);
          }),
        ),
      // The same lookup as in load, so it finds what the tap above has kept.
      update: () => this.outcomes.find(question),
    });
  }

  /** The next question begins with the form. */
  protected resetState(): void {
    // Must come before the reload: load asks the store again, and an entry still there would bring
    // the confirmation back.
    this.outcomes.forget(this.question());
    this.walk.reload();
  }

  /** The escape key does what the close icon in sight does. */
  protected dismiss(): void {
    // Without an outcome only the dialog is hidden. The typed number and a request under way are
    // left alone.
    if (this.walk.state() === 'PROCESS_SUCCESS' || this.walk.state() === 'PROCESS_ERROR') this.resetState();
    else this.showModal.set(false);
  }

  private isContactAvailable(): Observable<boolean> {
    const { callbackTopic, callbackSubtopic } = this.activityActions();
    // Without both topics there is nothing to check: the feedback page follows with no request and
    // no loader.
    if (!callbackTopic || !callbackSubtopic) return of(false);

    this.isLoading.set(true);
    // Ending after the first value is what frees exhaustMap for the next question. An error, or a
    // stream that ends without a value, becomes false here inside the inner stream. Further out it
    // would end the subscription, and later questions would go unanswered.
    return this.callbackService.isContactAvailable(callbackTopic, callbackSubtopic).pipe(
      first(),
      catchError(() => of(false)),
    );
  }

  private callbackOrRedirect(isContactAvailable: boolean): void {
    // Reached after failed checks too, since those arrive as false, so the loader cannot get stuck
    // on an error.
    this.isLoading.set(false);
    if (isContactAvailable) this.showModal.set(true);
    else this.redirect();
  }

  private redirect(): void {
    // Tracked before the navigation, which may unload the page.
    this.tracker.track('link', 'feedback_link');
    this.urlService.navigateToUrl(this.activityActions().feedbackLink ?? '');
  }
}
