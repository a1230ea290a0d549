import { afterNextRender, Component, input, output } from '@angular/core';
import { ProfileFieldComponent } from '../steps/profile-field.component';
import { ProfileStepComponent } from '../steps/profile-step.component';
import { injectTexts } from '../texts/texts';
import { ContactUsesComponent } from './contact-uses.component';
import { injectEmailEntry } from './email-entry';

/** Takes the new e-mail address, or the old one again, and has a code sent to it. */
@Component({
  selector: 'care-contact-details-email-change',
  imports: [ContactUsesComponent, ProfileFieldComponent, ProfileStepComponent],
  template: `
    <care-profile-step
      closeLabel="close-email-input"
      buttonLabel="confirm-email-input"
      [buttonText]="t('USE_CASE.BUTTON.CONFIRM')"
      [isBusy]="entry.isBusy()"
      (closed)="onCloseConfiguration.emit()"
      (continued)="entry.sendTokenToEmail()"
    >
      <ng-container step-description>{{ t('USE_CASE.INITIAL_DESCRIPTION_MAIL') }}</ng-container>
      <care-contact-uses />
      <care-profile-field
        type="email"
        autocomplete="email"
        [control]="entry.control()"
        [label]="t('USE_CASE.MAIL')"
        [errorMessage]="t('VALIDATION.EMAIL')"
      />
    </care-profile-step>
  `,
})
export class ContactDetailsEmailChangeComponent {
  /** The address on record. */
  readonly email = input<string>();
  /** The operator could not send a code to it. */
  readonly isEmailRefused = input(false);
  readonly onCloseConfiguration = output<void>();
  /** The address to which the code went. */
  readonly onChangeEmail = output<string>();
  readonly onPostError = output<void>();

  protected readonly t = injectTexts('PROFILE.CONTACT_DETAILS');
  protected readonly entry = injectEmailEntry(this);

  constructor() {
    // The field checks its control once more when it takes it over.
    afterNextRender(() => {
      if (this.isEmailRefused()) this.entry.refuse();
    });
  }
}
