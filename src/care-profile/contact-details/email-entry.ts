import { inject, linkedSignal, OutputEmitterRef, Signal } from '@angular/core';
import { FormControl, Validators } from '@angular/forms';
import { cardWalk } from '@front-end-library';
import { EMAIL_VALIDATOR_REGEX } from '../profile-validators';
import { CustomerContactChangeService } from './customer-contact-change.service';

interface EmailStep {
  /** The address on record, with which the field starts. */
  email: Signal<string | undefined>;
  /** The address to which the code went. */
  onChangeEmail: OutputEmitterRef<string>;
  onPostError: OutputEmitterRef<void>;
}

/** For a step that takes the contact address and has a code sent to it. An address that is refused shows as invalid. */
export function injectEmailEntry(step: EmailStep) {
  const contactChangeService = inject(CustomerContactChangeService);
  const walk = cardWalk({ subject: () => 'code-by-email' });
  const validators = [Validators.required, Validators.pattern(EMAIL_VALIDATOR_REGEX)];
  const createControl = (email = '') => new FormControl(email, { nonNullable: true, validators });
  /** Follows the address on record until the customer types another one. */
  const control = linkedSignal<string | undefined, ReturnType<typeof createControl>>({
    source: step.email,
    computation: (email, previous) => (previous?.value.dirty ? previous.value : createControl(email)),
  }).asReadonly();

  /** Until the next edit. */
  function refuse(): void {
    control().markAsTouched();
    control().setErrors({ incorrect: true });
  }

  function sendTokenToEmail(): void {
    const email = control().value;
    control().markAsTouched();
    if (control().invalid) return;

    walk.ask({
      send: () => contactChangeService.postCustomerEmailVerificationToken(email),
      done: () => {
        if (control().value === email) step.onChangeEmail.emit(email);
      },
      failed: ({ status }) => {
        if (status !== 400) step.onPostError.emit();
        else if (control().value === email) refuse();
      },
    });
  }

  return { control, refuse, sendTokenToEmail, isBusy: walk.isBusy };
}
