import { Component, computed, inject, input, output } from '@angular/core';
import { FormControl, Validators } from '@angular/forms';
import { cardWalk, TrackingDirective } from '@front-end-library';
import { EMAIL_VALIDATOR_REGEX } from '../profile-validators';
import { ProfileFieldComponent } from '../steps/profile-field.component';
import { ProfileStepComponent } from '../steps/profile-step.component';
import { injectTexts } from '../texts/texts';
import { ContactUsesComponent } from './contact-uses.component';
import { CustomerContactChangeService } from './customer-contact-change.service';

/** Takes the new e-mail address, or the old one again, and has a code sent to it. */
@Component({
  selector: 'care-contact-details-email-change',
  imports: [ContactUsesComponent, ProfileFieldComponent, ProfileStepComponent, TrackingDirective],
  template: `
    <care-profile-step closeLabel="close-email-input" (closed)="onCloseConfiguration.emit()">
      <ng-container step-description>{{ t('USE_CASE.INITIAL_DESCRIPTION_MAIL') }}</ng-container>
      <care-contact-uses />
      <care-profile-field
        type="email"
        autocomplete="email"
        [control]="control()"
        [label]="t('USE_CASE.MAIL')"
        [errorMessage]="t('VALIDATION.EMAIL')"
      />
      <button
        type="submit"
        class="button"
        qoxTracking
        trackingAction="button"
        trackingLabel="confirm-email-input"
        (click)="sendTokenToEmail()"
      >
        {{ t('USE_CASE.BUTTON.CONFIRM') }}
      </button>
    </care-profile-step>
  `,
})
export class ContactDetailsEmailChangeComponent {
  /** The address on record. */
  readonly email = input<string>();
  readonly onCloseConfiguration = output<void>();
  /** The address to which the code went. */
  readonly onChangeEmail = output<string>();
  readonly onPostError = output<void>();

  private readonly contactChangeService = inject(CustomerContactChangeService);
  private readonly walk = cardWalk({ subject: () => 'code-by-email' });

  protected readonly t = injectTexts('PROFILE.CONTACT_DETAILS');
  protected readonly control = computed(
    () =>
      new FormControl(this.email() ?? '', {
        nonNullable: true,
        validators: [Validators.required, Validators.pattern(EMAIL_VALIDATOR_REGEX)],
      }),
  );

  protected sendTokenToEmail(): void {
    const control = this.control();
    const email = control.value;
    control.markAsTouched();
    if (control.invalid) return;

    this.walk.order({
      send: () => this.contactChangeService.postCustomerEmailVerificationToken(email),
      done: () => this.onChangeEmail.emit(email),
      failed: ({ status }) => {
        if (status !== 400) this.onPostError.emit();
        else if (control.value === email) control.setErrors({ incorrect: true });
      },
    });
  }
}
