/*
 * Shows and changes the forwarding of mailbox messages to at most three e-mail addresses. The walk
 * loads the settings of the mailbox, and the saved addresses, the state of the switch and the
 * messages are all computed from its content. Entering the choose step fills the form from that
 * content. A save validates the form, boils it down to a list of addresses and gives the walk an
 * order with both the request and the content that follows from it. The switch has a shorter way:
 * its order changes the enabled flag and leaves the form alone.
 */
import { NgTemplateOutlet } from '@angular/common';
import { Component, computed, inject, input, linkedSignal, signal } from '@angular/core';
import { FormArray, FormControl, ReactiveFormsModule } from '@angular/forms';
import { getEmailValidator, injectAgentView, injectWithVcn } from '@care-core';
import { CARD_KIT, FieldHintComponent, SwitchTitleComponent } from '@care-ui';
import { VynInputItem } from '@design-system';
import { CardState, cardWalk, injectTracker } from '@front-end-library';
import { of } from 'rxjs';
import { injectTexts } from '../texts/texts';
import { VoxiloService } from '../voxilo.service';
import { areSameEntries, entriesOf, nameChange } from './entries';
import { VoxiloSettingErrorComponent } from './setting-error.component';

/**
 * The length of this list is the limit of addresses: the form makes one control for each name, and
 * the loaded addresses are cut to the same length.
 */
const FIELD_NAMES = ['FIRST_EMAIL', 'SECOND_EMAIL', 'THIRD_EMAIL'] as const;

/** Which addresses get a copy of each new message and fax. */
@Component({
  selector: 'care-voxilo-email-forwarding',
  imports: [
    CARD_KIT,
    FieldHintComponent,
    NgTemplateOutlet,
    ReactiveFormsModule,
    SwitchTitleComponent,
    VoxiloSettingErrorComponent,
    VynInputItem,
  ],
  templateUrl: './email-forwarding.component.html',
})
export class VoxiloEmailForwardingComponent {
  readonly msisdn = input.required<string>();

  private readonly voxiloService = inject(VoxiloService);
  private readonly withVcn = injectWithVcn();

  protected readonly fieldNames = FIELD_NAMES;
  protected readonly t = injectTexts('VOXILO.SETTINGS.FORWARDING');
  protected readonly tracker = injectTracker('tile-voxilo-e-mail-forwarding', 'voxilo-settings');
  protected readonly agentView = injectAgentView();

  protected readonly walk = cardWalk({
    subject: this.msisdn,
    load: (msisdn) => this.voxiloService.getVoxiloEmailForwardingSettings(msisdn),
    rest: () => CardState.PROCESS_START,
  });
  protected readonly emailForwardingEnabled = computed(() => this.walk.content()?.emailForwardingEnabled);
  private readonly deleteMessagesAfter24hours = computed(() => this.walk.content()?.deleteMessagesAfter24hours);
  protected readonly savedEmailAddresses = computed(
    () => this.walk.content()?.emailForwardingAddresses?.slice(0, FIELD_NAMES.length) ?? [],
  );
  /**
   * Set when a save is done. With no address left, it tells the success message whether addresses
   * were removed or just the box was changed.
   */
  private readonly emailsHaveChanged = signal(false);

  protected readonly startMessage = computed(() => {
    if (!this.savedEmailAddresses().length) return this.t('START.INITIAL_DESCRIPTION');
    return this.t(this.emailForwardingEnabled() ? 'START.FORWARDING_FOR' : 'START.NO_FORWARDING_FOR');
  });
  protected readonly successMessage = computed(() => {
    if (this.savedEmailAddresses().length) return this.t('SUCCESS.SAVE_AND_ACTIVATE');
    return this.t(this.emailsHaveChanged() ? 'SUCCESS.NO_MORE_FORWARDING' : 'SUCCESS.SAVED_CHANGES');
  });

  protected readonly form = new FormArray(
    FIELD_NAMES.map(() => new FormControl('', { nonNullable: true, validators: getEmailValidator() })),
  );
  /** What the box shows and a save sends. Unlike the addresses, it outlives a form that was closed. */
  protected readonly deleteMessagesAfter24hoursNewValue = linkedSignal(() => !!this.deleteMessagesAfter24hours());
  protected readonly toggleDeleteMessagesAfter24hrs = (checked: boolean) =>
    this.deleteMessagesAfter24hoursNewValue.set(checked);

  /**
   * Hides the error of a field the customer has not been in. A save marks all fields as touched,
   * so that after it every invalid one shows its error.
   */
  protected inputFieldIsInvalid(index: number): boolean {
    const { invalid, touched, dirty } = this.form.at(index);
    return invalid && (touched || dirty);
  }

  protected allEmailAddressesEmpty(): boolean {
    return !this.form.value.some(Boolean);
  }

  protected toggleEmailForwardingEnabled(emailForwardingEnabled: boolean): void {
    this.walk.order({
      title: this.t(emailForwardingEnabled ? 'ORDER.ACTIVATE' : 'ORDER.DEACTIVATE'),
      send: () =>
        this.withVcn((vcn) =>
          this.voxiloService.toggleVoxiloEmailForwardingSettings(this.msisdn(), vcn, { emailForwardingEnabled }),
        ),
      // The spread keeps the addresses and the delete option, so that switching off and on again
      // loses neither.
      update: (settings) => ({ ...settings, emailForwardingEnabled }),
      done: () => this.walk.close(),
    });
  }

  protected goToChoose(): void {
    // With one saved address the second and third control get undefined and fall back to their
    // default, the empty string. The reset also clears the touched and dirty marks of an earlier
    // attempt.
    this.form.reset(this.savedEmailAddresses());
    this.walk.goTo(CardState.PROCESS_CHOOSE);
  }

  protected saveEmailForwardingSettings(): void {
    this.form.markAllAsTouched();
    if (this.form.invalid) return;

    // Read before the order, whose update replaces the content this list is computed from; the
    // comparison and the analytics need the old list.
    const saved = this.savedEmailAddresses();
    const addresses = entriesOf(this.form.value);
    // Saving an address also switches forwarding on, and saving none switches it off, whatever the
    // switch said before.
    const settings = {
      emailForwardingEnabled: addresses.length > 0,
      deleteMessagesAfter24hours: this.deleteMessagesAfter24hoursNewValue(),
      emailForwardingAddresses: addresses,
    };
    const emailsHaveChanged = !areSameEntries(addresses, saved);
    // A missing delete flag counts as an unticked box. Forwarding that was switched off makes a
    // save of the same addresses a change, because the save switches it on.
    const isUnchanged =
      !emailsHaveChanged &&
      settings.emailForwardingEnabled === this.emailForwardingEnabled() &&
      settings.deleteMessagesAfter24hours === !!this.deleteMessagesAfter24hours();

    this.walk.order({
      title: this.t('ORDER.CHANGE'),
      send: () => {
        this.tracker.track('button', `${nameChange(addresses, saved)}-e-mail-forwarding`);
        // Nothing to send, but the order still has to succeed, so it gets an answer made on the
        // spot. The click is tracked all the same.
        if (isUnchanged) return of({});
        return this.withVcn((vcn) =>
          this.voxiloService.saveVoxiloEmailForwardingSettings(this.msisdn(), vcn, settings),
        );
      },
      // With a and b saved and b and a typed, the old content stays and the card goes on listing a
      // before b.
      update: (before) => (isUnchanged ? before : settings),
      done: () => this.emailsHaveChanged.set(emailsHaveChanged),
    });
  }
}
