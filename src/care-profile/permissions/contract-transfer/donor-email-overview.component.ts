/*
 * Shows the donor's e-mail address for editing and decides whether it has to be proved with a
 * code. Events of the form control refresh a snapshot of its state, and that snapshot, compared
 * with the address and status from the parent, settles which way the button leads. Either the
 * shared e-mail entry sends a code, or the step is reported as done.
 */
import { Component, computed, input, output } from '@angular/core';
import { toObservable, toSignal } from '@angular/core/rxjs-interop';
import { CollapsibleComponent } from '@care-ui';
import { VynIcon } from '@design-system';
import { CardButtonComponent } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { switchMap } from 'rxjs';
import { injectEmailEntry } from '../../contact-details/email-entry';
import { ProfileFieldComponent } from '../../steps/profile-field.component';
import { ProfileStepComponent } from '../../steps/profile-step.component';
import { injectTexts } from '../../texts/texts';
import { ContractTransferStep } from './contract-transfer-step';

/** Where the operator writes to the donor. An address that is new or was never confirmed gets a code. */
@Component({
  selector: 'care-contract-transfer-donor-email-overview',
  imports: [
    CardButtonComponent,
    CollapsibleComponent,
    ProfileFieldComponent,
    ProfileStepComponent,
    TranslatePipe,
    VynIcon,
  ],
  templateUrl: './donor-email-overview.component.html',
})
export class ContractTransferDonorEmailOverviewComponent {
  /** The address on record. */
  readonly email = input<string>();
  readonly emailStatus = input<string>();
  readonly onCancel = output<void>();
  /** The address to which the code went. */
  readonly onChangeEmail = output<string>();
  readonly onContinueTakeOver = output<ContractTransferStep>();
  readonly onPostError = output<void>();

  protected readonly t = injectTexts('PROFILE.PERMISSIONS.CONTRACT_TRANSFER.CONTRACT_TRANSFER_DONOR_EMAIL_OVERVIEW');
  /**
   * Field initialisers run from top to bottom, so the inputs and outputs above already exist when
   * the entry receives this component.
   */
  protected readonly entry = injectEmailEntry(this);
  protected readonly control = this.entry.control;

  /**
   * The control itself sits in a signal. When it is replaced, switchMap drops the events of the
   * old one and follows the new one.
   */
  private readonly lastControlEvent = toSignal(toObservable(this.control).pipe(switchMap(({ events }) => events)));
  protected readonly field = computed(() => {
    // Value and flags of a form control are no signals. Without this read the snapshot would
    // change only when the control is replaced.
    this.lastControlEvent();
    const { value, invalid, touched } = this.control();
    return { value, invalid, touched };
  });
  /**
   * A confirmed, unchanged address needs no code. An undefined status does, and so does a changed
   * letter case, since the comparison is exact.
   */
  private readonly isValidationNeeded = computed(
    () => this.emailStatus() !== 'Confirmed' || this.field().value !== this.email(),
  );
  protected readonly isValidationMessageVisible = computed(() => this.isValidationNeeded() || this.field().touched);

  protected showValidationHint(): void {
    this.control().markAsTouched();
  }

  protected continueTakeOver(): void {
    // When a code is sent, this method reports no step.
    if (this.isValidationNeeded()) this.entry.sendTokenToEmail();
    else this.onContinueTakeOver.emit('CONTRACT_TRANSFER_DONOR_EMAIL_OVERVIEW');
  }
}
