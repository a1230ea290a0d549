/*
 * Shows and changes the settings for direct access to one mailbox. `walk` loads the settings and
 * keeps them as its content, from which the computed values derive; the form is only a draft that
 * `goToChooseStep` fills from them. Toggling and saving both go through `walk.order`, whose
 * `update` writes the new settings into the content, so the display follows without another load.
 */
import { Component, computed, inject, input, signal } from '@angular/core';
import { FormArray, ReactiveFormsModule } from '@angular/forms';
import {
  CarePhoneNumberFormattedPipe,
  hasErrors,
  injectAgentView,
  injectWithVcn,
  notSamePhoneNumberValidator,
  swissPhoneNumberValidator,
} from '@care-core';
import { CARD_KIT, CommonPhoneNumberInputComponent, SwitchTitleComponent } from '@care-ui';
import { CardState, cardWalk, injectTracker } from '@front-end-library';
import { of } from 'rxjs';
import { injectTexts } from '../texts/texts';
import { VoxiloService } from '../voxilo.service';
import { areSameEntries, entriesOf, nameChange } from './entries';
import { createNumberControl, NumberControl } from './number-control';
import { VoxiloNumberListComponent } from './number-list.component';
import { VoxiloSettingErrorComponent } from './setting-error.component';

const NUMBER_OF_INPUTS = 2;

/** Which numbers reach the mailbox without its PIN: its own, and for a pro mailbox two more. */
@Component({
  selector: 'care-voxilo-direct-access',
  imports: [
    CARD_KIT,
    CarePhoneNumberFormattedPipe,
    CommonPhoneNumberInputComponent,
    ReactiveFormsModule,
    SwitchTitleComponent,
    VoxiloNumberListComponent,
    VoxiloSettingErrorComponent,
  ],
  templateUrl: './direct-access.component.html',
})
export class VoxiloDirectAccessComponent {
  readonly msisdn = input.required<string>();
  readonly isVoxiloPro = input.required<boolean>();

  private readonly voxiloService = inject(VoxiloService);
  private readonly withVcn = injectWithVcn();

  protected readonly hasErrors = hasErrors;
  protected readonly t = injectTexts('VOXILO.SETTINGS.DIRECT_ACCESS');
  protected readonly common = injectTexts('VOXILO.SETTINGS');
  protected readonly tracker = injectTracker('tile-voxilo-direct-access', 'voxilo-settings');
  protected readonly agentView = injectAgentView();
  /**
   * The keys have to match the error names that the validators of the form report.
   */
  protected readonly phoneNumberInputErrorMessages = new Map([
    ['swissPhoneNumberValidationError', 'VOXILO.SETTINGS.DIRECT_ACCESS.CHOOSE.INVALID_PHONE_NUMBER'],
    ['samePhoneNumberError', 'VOXILO.SETTINGS.DIRECT_ACCESS.CHOOSE.SAME_PHONE_NUMBER_ERROR'],
  ]);

  protected readonly walk = cardWalk({
    subject: this.msisdn,
    load: (msisdn) => this.voxiloService.getVoxiloDirectAccessSettings(msisdn),
    // The state at rest depends on the kind of mailbox: a pro one can start choosing numbers,
    // another one stays at the default. `isAtRest` therefore has to accept both.
    rest: () => (this.isVoxiloPro() ? CardState.PROCESS_START : CardState.DEFAULT),
  });
  protected readonly isAtRest = computed(
    () => this.walk.state() === CardState.PROCESS_START || this.walk.state() === CardState.DEFAULT,
  );
  /**
   * Undefined until the settings are loaded, which the description treats like switched off.
   */
  protected readonly directAccessEnabled = computed(() => this.walk.content()?.directAccessEnabled);
  private readonly savedDirectAccessNumbers = computed(() => this.walk.content()?.directAccessNumbers ?? []);
  /**
   * The mailbox's own number always comes first and is there even before the settings are loaded.
   */
  protected readonly allNumbers = computed(() => [this.msisdn(), ...this.savedDirectAccessNumbers()]);
  protected readonly description = computed(() =>
    this.t(this.directAccessEnabled() ? 'DESCRIPTION.ACTIVATED' : 'DESCRIPTION.DEACTIVATED'),
  );

  protected readonly ownVoxiloNumber = computed(() => createNumberControl(this.msisdn(), []));
  /** Holds the further numbers. It is made anew each time the customer begins. */
  protected readonly form = signal(new FormArray<NumberControl>([]));

  protected toggleDirectAccess(directAccessEnabled: boolean): void {
    this.walk.order({
      title: this.t(directAccessEnabled ? 'ORDER.ACTIVATE' : 'ORDER.DEACTIVATE'),
      send: () =>
        this.withVcn((vcn) =>
          this.voxiloService.toggleVoxiloDirectAccessSettings(this.msisdn(), vcn, { directAccessEnabled }),
        ),
      // Changes the flag alone, so the saved numbers outlast switching off and on again.
      update: (settings) => ({ ...settings, directAccessEnabled }),
      done: () => this.walk.close(),
    });
  }

  protected goToChooseStep(): void {
    const validators = [swissPhoneNumberValidator(), notSamePhoneNumberValidator(this.msisdn())];
    // Makes two fields however many numbers are saved. With one saved number `at(1)` is undefined,
    // and the second control starts without a number.
    const controls = Array.from({ length: NUMBER_OF_INPUTS }, (_, index) =>
      createNumberControl(this.savedDirectAccessNumbers().at(index), validators),
    );
    this.form.set(new FormArray(controls));
    this.walk.goTo(CardState.PROCESS_CHOOSE);
  }

  /**
   * Sends the numbers of the form, unless a field is invalid. Marking the fields as touched comes
   * first, so that errors also appear in those the customer has not visited.
   */
  protected saveDirectAccessSettings(): void {
    this.form().markAllAsTouched();
    if (this.form().invalid) return;

    const saved = this.savedDirectAccessNumbers();
    const numbers = entriesOf(this.form().value.map(({ apiFormat }) => apiFormat));
    // Saving numbers also switches direct access on.
    const settings = { directAccessEnabled: true, directAccessNumbers: numbers };
    // The same numbers are no change only if access is on already. With access off they still have
    // to be sent, because saving is what turns it on.
    const isUnchanged = this.directAccessEnabled() && areSameEntries(numbers, saved);

    this.walk.order({
      title: this.t('ORDER.CHANGE'),
      send: () => {
        this.tracker.track('button', `${nameChange(numbers, saved)}-direct-access`);
        // Completes the order as a success without a request. The click has been tracked by then,
        // also when nothing changed.
        if (isUnchanged) return of({});
        return this.withVcn((vcn) => this.voxiloService.saveVoxiloDirectAccessSettings(this.msisdn(), vcn, settings));
      },
      // Without a change the content stays the same object. Otherwise the settings that were sent
      // replace it as a whole.
      update: (before) => (isUnchanged ? before : settings),
    });
  }
}
