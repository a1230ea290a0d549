/*
 * Lets the customer register a mobile number or an e-mail address for the shipping notice, or take
 * the registration back. The card walk loads the current mode from the delivery's endpoint and
 * holds it as a Registration, or undefined when there is none. Saving and deleting are both handed
 * to the walk as orders, whose update turns the answer into the new content. Two form fields stand
 * side by side, but only the one of the chosen channel is checked and sent.
 */
import { Component, computed, inject, input, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { FormControl, FormGroup, ReactiveFormsModule, Validators } from '@angular/forms';
import { createPhoneNumberModel, hasErrors, PhoneNumberModel, swissMobilePhoneNumberValidator } from '@care-core';
import { CloseIconComponent, CommonPhoneNumberInputComponent, FieldHintComponent, LoaderComponent } from '@care-ui';
import { CardState, cardWalk, injectTracker, TrackerDirective } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { map } from 'rxjs';
import { keepFocus } from '../../detail/keep-focus';
import { onOneLine } from '../../detail/on-one-line';
import { OutcomeBoxComponent } from '../../detail/outcome-box.component';
import { uniqueId } from '../../detail/unique-id';
import { injectTexts } from '../../texts/texts';
import { DeviceDelivery } from '../order-detail.model';
import { NotificationMode, NotificationModeType, OrderDetailService } from '../order-detail.service';

type HypePanelState = 'SMS' | 'EMAIL';

/** Where the notice goes, as the texts name it. */
interface Registration {
  /**
   * Decides which of the two other members is set; toRegistration fills only the matching one.
   */
  channel: HypePanelState;
  phoneNumber?: string;
  emailAddress?: string;
}

/**
 * One stretch of the part before the @, without dots, blanks or special characters. String.raw
 * keeps the backslashes for the regular expression.
 */
const LOCAL_RUN = String.raw`[^<>()[\]\\.,;:@"\s]+`;
/**
 * Dots may only stand singly between two stretches, so 'a.b' fits and 'a..b' does not; anything in
 * double quotes is the alternative.
 */
const LOCAL_PART = String.raw`(${LOCAL_RUN}(\.${LOCAL_RUN})*|".+")`;
const DOMAIN = String.raw`(\[\d{1,3}(\.\d{1,3}){3}\]|([a-zA-Z\d-]+\.)+[a-zA-Z]{2,})`;

/** For a device in high demand: the number or address that is told as soon as the shipping date is known. */
@Component({
  selector: 'care-hype-device-notification',
  imports: [
    CloseIconComponent,
    CommonPhoneNumberInputComponent,
    FieldHintComponent,
    LoaderComponent,
    OutcomeBoxComponent,
    ReactiveFormsModule,
    TrackerDirective,
    TranslatePipe,
  ],
  templateUrl: './hype-device-notification.component.html',
  styles: `
    :host {
      position: relative;
    }

    .channels {
      display: flex;
      flex-wrap: wrap;
      column-gap: var(--space-6);
    }
  `,
})
export class HypeDeviceNotificationComponent {
  readonly deviceDelivery = input.required<DeviceDelivery>();

  private readonly orderDetailService = inject(OrderDetailService);

  protected readonly hasErrors = hasErrors;
  protected readonly t = injectTexts('ACTIVITIES.DELIVERY.HYPE_DEVICE');
  protected readonly tracker = injectTracker('subpage', 'activities');
  protected readonly numberId = uniqueId('contact-number-input');
  protected readonly emailId = uniqueId('contact-email-input');
  protected readonly errorMessageKeys = new Map([
    ['swissMobilePhoneNumberValidationError', 'ACTIVITIES.DELIVERY.HYPE_DEVICE.INVALID_PHONE_NUMBER'],
  ]);

  /**
   * An empty URL is treated like a missing one.
   */
  protected readonly endpoint = computed(() => this.deviceDelivery().notificationModeEndpointUrl || undefined);
  protected readonly walk = cardWalk({
    subject: this.endpoint,
    // Only an explicit true counts as registered. A mode that is switched off may still carry a
    // number, which must not be shown as active.
    load: (url) =>
      this.orderDetailService
        .loadHypeDeviceNotificationModeSettings(url)
        .pipe(map((mode) => (mode?.pushNotification === true ? toRegistration(mode) : undefined))),
  });
  protected readonly isLoading = computed(() => this.walk.isBusy() || this.walk.state() === CardState.INITIAL_LOADING);

  protected readonly hypePanelState = signal<HypePanelState>('SMS');
  /**
   * The pattern validator lets an empty value pass, so the e-mail field needs the required
   * validator as well.
   */
  protected readonly form = new FormGroup({
    phoneNumber: new FormControl<PhoneNumberModel | null>(null, swissMobilePhoneNumberValidator()),
    email: new FormControl('', [Validators.required, Validators.pattern(`^${LOCAL_PART}@${DOMAIN}$`)]),
  });

  /** The form has been begun: it stays, whatever the back end says meanwhile. */
  private readonly isBegun = this.walk.ownStep(false);

  constructor() {
    keepFocus(this.walk.state);
    // Typing marks the form dirty and so begun; reset makes it pristine before the change is
    // announced, which sets the flag back to false.
    this.form.valueChanges.pipe(takeUntilDestroyed()).subscribe(() => this.isBegun.set(this.form.dirty));
  }

  protected selectSms(): void {
    this.hypePanelState.set('SMS');
    // The field that is left keeps its value but counts as untouched again, so the customer can
    // switch back and go on.
    this.form.controls.email.markAsUntouched();
  }

  protected selectEmail(): void {
    this.hypePanelState.set('EMAIL');
    this.form.controls.phoneNumber.markAsUntouched();
  }

  protected saveCurrentNotificationMode(url: string): void {
    if (!this.validateInputFields()) return;

    // Read once before the order is placed, so what is sent can't change with the form afterwards.
    const mode = this.getEnteredMode();
    this.walk.order({
      title: this.t('ORDER.ACTIVATE'),
      send: () => this.orderDetailService.updateHypeDeviceNotificationModeSettings(url, mode),
      update: (_, answer) => toRegistration(answer),
    });
  }

  /** The form comes back empty, with the channel that was registered. */
  protected deleteCurrentNotificationMode(url: string, { channel }: Registration): void {
    // The channel comes in as an argument because update empties the content: afterwards the walk
    // no longer knows what was registered.
    this.walk.order({
      title: this.t('ORDER.DEACTIVATE'),
      send: () => this.orderDetailService.deleteHypeDeviceNotificationModeSettings(url),
      update: () => undefined,
      done: () => {
        this.hypePanelState.set(channel);
        this.form.reset();
        this.walk.close();
      },
    });
  }

  /** What the back end has answered or, if that can't be read, what was entered. */
  protected getSavedMessage(): string {
    // toRegistration gives undefined for an answer without a known type. The entered mode always
    // has one, so the fallback yields a registration.
    const saved = this.walk.content() ?? toRegistration(this.getEnteredMode());
    return this.t(saved?.channel === 'EMAIL' ? 'SAVED_EMAIL' : 'SAVED_PHONE_NUMBER', { ...saved });
  }

  protected getRegisteredMessage(registration: Registration): string {
    const key = registration.channel === 'EMAIL' ? 'REGISTERED_EMAIL' : 'REGISTERED_PHONE';
    return this.t(key, { ...registration });
  }

  private validateInputFields(): boolean {
    const { phoneNumber, email } = this.form.controls;
    // Asking the whole form would block saving, since the field of the other channel is usually
    // empty and therefore invalid. Marking the chosen one as touched flags it even if the customer
    // never entered it.
    const chosen = this.hypePanelState() === 'EMAIL' ? email : phoneNumber;
    if (chosen.invalid) chosen.markAsTouched();
    return chosen.valid;
  }

  private getEnteredMode(): NotificationMode {
    const { phoneNumber, email } = this.form.getRawValue();
    const isEmail = this.hypePanelState() === 'EMAIL';
    // The channel that was not chosen is sent as null, even if its field is filled in.
    return {
      pushNotification: true,
      notificationType: isEmail ? NotificationModeType.EMAIL : NotificationModeType.SMS,
      phoneNumber: isEmail ? null : (phoneNumber?.e164Format ?? null),
      emailAddress: isEmail ? email : null,
    };
  }
}

function toRegistration(mode: Partial<NotificationMode> | null): Registration | undefined {
  switch (mode?.notificationType) {
    case NotificationModeType.SMS:
      // The stored form is turned into the readable one: '+41791234567' becomes '+41 79 123 45
      // 67'.
      return {
        channel: 'SMS',
        phoneNumber: onOneLine(createPhoneNumberModel(mode.phoneNumber).internationalFormat ?? ''),
      };
    case NotificationModeType.EMAIL:
      return { channel: 'EMAIL', emailAddress: mode.emailAddress ?? '' };
    default:
      // Reached for a null answer as well as for an unknown type; callers take undefined as no
      // registration.
      console.warn('trying to set with invalid notification type');
      return undefined;
  }
}
