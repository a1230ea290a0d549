/*
 * Lets the customer give the mailbox a new PIN, typed twice. There is nothing to load, so the walk
 * gets no load function. The form is made anew for another mailbox and after a successful save,
 * and both reveal flags depend on it, so they fall back to hidden at the same moments. A failed
 * save leaves the form alone, and the customer can try again with what was typed.
 */
import { Component, ElementRef, inject, input, linkedSignal, viewChild } from '@angular/core';
import {
  AbstractControl,
  FormControl,
  FormGroup,
  ReactiveFormsModule,
  ValidationErrors,
  Validators,
} from '@angular/forms';
import {
  CareVoxiloNumberFormattedPipe,
  getValidationClass,
  injectAgentView,
  injectWithVcn,
  setFocus,
} from '@care-core';
import { CARD_KIT, FieldHintComponent } from '@care-ui';
import { CardState, cardWalk, injectTracker } from '@front-end-library';
import { injectTexts } from '../texts/texts';
import { VoxiloService } from '../voxilo.service';
import { VoxiloRevealPinComponent } from './reveal-pin.component';

/** A new PIN for the mailbox. It goes from the form to the back end, and nowhere else. */
@Component({
  selector: 'care-voxilo-pin',
  imports: [CARD_KIT, CareVoxiloNumberFormattedPipe, FieldHintComponent, ReactiveFormsModule, VoxiloRevealPinComponent],
  templateUrl: './pin.component.html',
})
export class VoxiloPinComponent {
  readonly msisdn = input.required<string>();

  private readonly voxiloService = inject(VoxiloService);
  private readonly withVcn = injectWithVcn();
  private readonly startMessage = viewChild.required<ElementRef<HTMLElement>>('startMessage');
  private readonly newPinField = viewChild.required<ElementRef<HTMLElement>>('newPinField');
  private readonly confirmField = viewChild.required<ElementRef<HTMLElement>>('confirmField');

  protected readonly getValidationClass = getValidationClass;
  protected readonly t = injectTexts('VOXILO.SETTINGS.PIN');
  protected readonly tracker = injectTracker('tile-voxilo-pin', 'voxilo-settings');
  protected readonly agentView = injectAgentView();

  protected readonly walk = cardWalk({ subject: this.msisdn, rest: () => CardState.PROCESS_START });
  /**
   * Writable, yet bound to the mailbox: when the input names another number, the PIN typed for the
   * former one is dropped.
   */
  protected readonly formGroup = linkedSignal({ source: this.msisdn, computation: createFormGroup });
  protected readonly showPin = linkedSignal({ source: this.formGroup, computation: () => false });
  protected readonly showConfirmPin = linkedSignal({ source: this.formGroup, computation: () => false });

  /**
   * An empty field counts as invalid at once, any other error only after the field was touched.
   */
  protected isNewPinInvalid(): boolean {
    const { value, touched, invalid } = this.formGroup().controls.newPin;
    return !value || (touched && invalid);
  }

  /**
   * The mismatch sits on the group, not on this control, because it takes both values to find it.
   */
  protected isConfirmPinInvalid(): boolean {
    const { value, touched } = this.formGroup().controls.confirmNewPin;
    return !value || (touched && this.formGroup().hasError('mismatch'));
  }

  protected goToSetPin(): void {
    this.walk.goTo(CardState.PROCESS_CHOOSE);
  }

  protected goToStart(): void {
    this.walk.close();
    setFocus(this.startMessage());
  }

  protected savePin(): void {
    // The Enter key saves without leaving the field.
    this.formGroup().markAllAsTouched();
    // Needs the touched marks set above: an untouched 123 would pass this check and be sent. The
    // first field goes first, so that with two bad fields the focus lands on the upper one.
    if (this.isNewPinInvalid()) return this.newPinField().nativeElement.focus();
    if (this.isConfirmPinInvalid()) return this.confirmField().nativeElement.focus();

    const { newPin } = this.formGroup().getRawValue();
    this.walk.order({
      title: this.t('ORDER'),
      send: () => this.withVcn((vcn) => this.voxiloService.setNewVoxiloPin(this.msisdn(), newPin, vcn)),
      spinner: false,
      // Runs after a success and forgets the PIN; the new group also hides both fields again.
      done: () => this.formGroup.set(createFormGroup()),
    });
  }
}

/**
 * Four to eight digits. The PIN stays a string throughout, so 01234567 keeps its leading zero. The
 * length and pattern rules let an empty value pass, which is why it needs to be required as well.
 */
function createFormGroup() {
  const validators = [
    Validators.required,
    Validators.minLength(4),
    Validators.maxLength(8),
    Validators.pattern('^[0-9]*$'),
  ];
  return new FormGroup(
    {
      newPin: new FormControl('', { nonNullable: true, validators }),
      confirmNewPin: new FormControl('', { nonNullable: true }),
    },
    pinMatcher,
  );
}

/**
 * Two empty, untouched fields count as equal, so a fresh form has no mismatch; 1234 against 1235
 * has one.
 */
function pinMatcher(form: AbstractControl): ValidationErrors | null {
  const confirmation = form.get('confirmNewPin');
  const isLeftEmpty = confirmation?.touched && !confirmation.value;
  return isLeftEmpty || confirmation?.value !== form.get('newPin')?.value ? { mismatch: true } : null;
}
