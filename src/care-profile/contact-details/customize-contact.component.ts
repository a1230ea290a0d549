import { Component, output, signal } from '@angular/core';
import { CustomerUpdateFieldType } from '@care-core';
import { FadeAndHeightComponent, FieldHintComponent } from '@care-ui';
import { VynIcon } from '@design-system';
import { TrackingDirective } from '@front-end-library';
import { ProfileStepComponent } from '../steps/profile-step.component';
import { injectTexts } from '../texts/texts';

/** Asks which of the two channels is to change. */
@Component({
  selector: 'care-contact-details-customize-contact',
  imports: [FadeAndHeightComponent, FieldHintComponent, ProfileStepComponent, TrackingDirective, VynIcon],
  templateUrl: './customize-contact.component.html',
  styles: `
    fieldset {
      display: grid;
      gap: var(--space-2);
    }
  `,
})
export class ContactDetailsCustomizeContactComponent {
  readonly onCloseConfiguration = output<void>();
  readonly onChangeContact = output<CustomerUpdateFieldType>();

  protected readonly t = injectTexts('PROFILE.CONTACT_DETAILS');
  protected readonly selectedContact = signal<CustomerUpdateFieldType | undefined>(undefined);
  protected readonly isButtonClicked = signal(false);
  protected readonly channels = [
    {
      type: 'PHONE_NUMBER',
      text: 'USE_CASE.PHONENUMBER',
      icon: 'icon-smartphone',
      trackingLabel: 'select-mobile-phone-number',
    },
    {
      type: 'MAIL',
      text: 'USE_CASE.MAIL',
      icon: 'icon-e-mail',
      trackingLabel: 'select-email-address',
    },
  ] as const;

  protected next(): void {
    const contact = this.selectedContact();
    this.isButtonClicked.set(true);
    if (contact) this.onChangeContact.emit(contact);
  }
}
