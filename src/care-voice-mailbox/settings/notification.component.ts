/*
 * Manages the mobile numbers that get an SMS about new messages, at most three of them. The kind
 * of mailbox, worked out from its own number, decides how many fields the form has and which
 * validators they carry. The walk loads the settings; beginning a change builds a new form from
 * them, and a save turns the form back into a list of numbers, adds saved numbers that had no
 * field, and orders the change. The switch and the save share one request method, but the switch
 * sends the flag without the numbers.
 */
import { Component, computed, inject, input, signal } from '@angular/core';
import { FormArray, ReactiveFormsModule } from '@angular/forms';
import {
  CarePhoneNumberFormattedPipe,
  CountryCode,
  createPhoneNumberModel,
  hasErrors,
  injectWithVcn,
  liechtensteinMobilePhoneNumberValidator,
  notSamePhoneNumberValidator,
  swissMobilePhoneNumberValidator,
} from '@care-core';
import { CARD_KIT, CollapsibleComponent, CommonPhoneNumberInputComponent, SwitchTitleComponent } from '@care-ui';
import { CardState, cardWalk, injectTracker } from '@front-end-library';
import { Observable, of } from 'rxjs';
import { injectTexts } from '../texts/texts';
import { VoxiloService } from '../voxilo.service';
import { areSameEntries, entriesOf, nameChange } from './entries';
import { createNumberControl, NumberControl } from './number-control';
import { VoxiloNumberListComponent } from './number-list.component';
import { VoxiloSettingErrorComponent } from './setting-error.component';
import { VoxiloSmsNotificationSettings } from './settings.model';

/**
 * The limit for saved numbers. A mobile mailbox shows one field fewer.
 */
const NUM_OF_PHONE_NUMBER_INPUTS = 3;

/** Which mobile numbers get an SMS about a new message. A mobile line always gets one about its own mailbox. */
@Component({
  selector: 'care-voxilo-notification',
  imports: [
    CARD_KIT,
    CarePhoneNumberFormattedPipe,
    CollapsibleComponent,
    CommonPhoneNumberInputComponent,
    ReactiveFormsModule,
    SwitchTitleComponent,
    VoxiloNumberListComponent,
    VoxiloSettingErrorComponent,
  ],
  templateUrl: './notification.component.html',
})
export class VoxiloNotificationComponent {
  readonly msisdn = input.required<string>();

  private readonly voxiloService = inject(VoxiloService);
  private readonly withVcn = injectWithVcn();
  private readonly mailboxNumber = computed(() => createPhoneNumberModel(this.msisdn()));

  protected readonly hasErrors = hasErrors;
  protected readonly t = injectTexts('VOXILO.SETTINGS.NOTIFICATION');
  protected readonly common = injectTexts('VOXILO.SETTINGS');
  protected readonly tracker = injectTracker('tile-voxilo-sms-notification', 'voxilo-settings');
  /**
   * Maps the error key of a validator to the full key of its text. An error of a further validator
   * needs an entry here to get a text of its own.
   */
  protected readonly phoneNumberInputErrorMessages = new Map([
    ['swissMobilePhoneNumberValidationError', 'VOXILO.SETTINGS.NOTIFICATION.CHOOSE.INVALID_PHONE_NUMBER'],
    ['liechtensteinMobilePhoneNumberValidationError', 'VOXILO.SETTINGS.NOTIFICATION.CHOOSE.INVALID_PHONE_NUMBER_FL'],
    ['samePhoneNumberError', 'VOXILO.SETTINGS.NOTIFICATION.CHOOSE.SAME_PHONE_NUMBER_ERROR'],
  ]);

  protected readonly isMobileVoxilo = computed(() => this.mailboxNumber().isMobileNumber);
  protected readonly isLiechtensteinVoxilo = computed(() => this.mailboxNumber().countryCode === CountryCode.LI);
  /**
   * A mailbox that is not from Liechtenstein is treated as Swiss.
   */
  protected readonly countryCode = computed(() => (this.isLiechtensteinVoxilo() ? CountryCode.LI : CountryCode.CH));

  protected readonly walk = cardWalk({
    subject: this.msisdn,
    load: (msisdn) => this.voxiloService.getVoxiloSmsNotificationSettings(msisdn),
    rest: () => CardState.PROCESS_START,
  });
  protected readonly smsNotificationsEnabled = computed(() => this.walk.content()?.smsNotificationsEnabled);
  /**
   * Keeps up to three numbers even where the form has two fields, because a save must put the
   * third one back.
   */
  protected readonly savedPhoneNumbers = computed(
    () => this.walk.content()?.smsNotificationNumbers?.slice(0, NUM_OF_PHONE_NUMBER_INPUTS) ?? [],
  );
  protected readonly startMessage = computed(() => {
    if (!this.savedPhoneNumbers().length) return this.t('START.INITIAL_DESCRIPTION');
    return this.t(this.smsNotificationsEnabled() ? 'START.NOTIFICATIONS_FOR' : 'START.NO_NOTIFICATION_FOR');
  });

  /** Holds the fields that are shown. It is made anew each time the customer begins. */
  protected readonly form = signal(new FormArray<NumberControl>([]));

  protected allPhoneNumbersEmpty(): boolean {
    return this.form().value.every(({ isValidEmpty }) => isValidEmpty);
  }

  protected toggleSmsNotificationsEnabled(smsNotificationsEnabled: boolean): void {
    this.walk.order({
      title: this.t(smsNotificationsEnabled ? 'ORDER.ACTIVATE' : 'ORDER.DEACTIVATE'),
      // Sends the flag without the numbers, while the update below keeps the numbers in the card's
      // content.
      send: () => this.send({ smsNotificationsEnabled }),
      update: (settings) => ({ ...settings, smsNotificationsEnabled }),
      done: () => this.walk.close(),
    });
  }

  protected goToChoose(): void {
    // The form is set before the step is shown, so the step opens with the saved numbers and
    // without leftovers of an earlier attempt.
    this.form.set(this.createForm());
    this.walk.goTo(CardState.PROCESS_CHOOSE);
  }

  protected saveNotificationSettings(): void {
    this.form().markAllAsTouched();
    if (this.form().invalid) return;

    const saved = this.savedPhoneNumbers();
    // One item for each field, empty ones included, so its length tells where the saved numbers
    // without a field begin. Example for a mobile mailbox with A, B and C saved: clearing the
    // first field gives an empty item and B, the slice from index 2 adds C, and B and C are sent.
    // Dropping the empty items before the slice would shift that index and bring B in again.
    const typed = this.form().value.map(({ apiFormat }) => apiFormat);
    // A saved number that has no field goes back as it came.
    const numbers = entriesOf([...typed, ...saved.slice(typed.length)]);
    const settings = { smsNotificationsEnabled: numbers.length > 0, smsNotificationNumbers: numbers };
    // The order of the numbers does not count, but the flag does: the same numbers saved while
    // notifications are off switch them on.
    const isUnchanged =
      settings.smsNotificationsEnabled === this.smsNotificationsEnabled() && areSameEntries(numbers, saved);

    this.walk.order({
      title: this.t('ORDER.CHANGE'),
      send: () => {
        // Reported for an unchanged save too, which goes by the name of update because both lists
        // are equally long.
        this.tracker.track('button', `${nameChange(numbers, saved)}-sms-notification`);
        return isUnchanged ? of({}) : this.send(settings);
      },
      update: (before) => (isUnchanged ? before : settings),
    });
  }

  private createForm(): FormArray<NumberControl> {
    // A mobile mailbox refuses its own number.
    const validators = [
      this.isLiechtensteinVoxilo() ? liechtensteinMobilePhoneNumberValidator() : swissMobilePhoneNumberValidator(),
      ...(this.isMobileVoxilo() ? [notSamePhoneNumberValidator(this.msisdn())] : []),
    ];
    // Two fields for a mobile mailbox, three for a landline one.
    const length = NUM_OF_PHONE_NUMBER_INPUTS - (this.isMobileVoxilo() ? 1 : 0);
    // Past the end of the saved numbers the index finds undefined, and the control starts out
    // empty.
    return new FormArray(
      Array.from({ length }, (_, index) => createNumberControl(this.savedPhoneNumbers().at(index), validators)),
    );
  }

  private send(settings: VoxiloSmsNotificationSettings): Observable<unknown> {
    return this.withVcn((vcn) => this.voxiloService.saveVoxiloSmsNotificationSettings(this.msisdn(), vcn, settings));
  }
}
