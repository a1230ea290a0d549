import { Component, input, output } from '@angular/core';
import { CarePhoneNumberFormattedPipe, CustomerModel } from '@care-core';
import { VynTextTruncate } from '@design-system';
import { CardButtonComponent, TrackingDirective } from '@front-end-library';
import { injectTexts } from '../texts/texts';

@Component({
  selector: 'care-contact-details-overview',
  imports: [CardButtonComponent, CarePhoneNumberFormattedPipe, TrackingDirective, VynTextTruncate],
  template: `
    <dl>
      <dt>{{ t('PHONENUMBER') }}</dt>
      <dd>{{ (customer().phoneNumber | carePhoneNumberFormatted) || t('CONTACT_NOT_SPECIFIED') }}</dd>
      <dt>{{ t('MAIL') }}</dt>
      <dd>
        <vyn-text-truncate>{{ customer().email || t('CONTACT_NOT_SPECIFIED') }}</vyn-text-truncate>
      </dd>
    </dl>
    <qox-card-button
      qoxTracking
      trackingLabel="start-main-contact-change"
      [buttonText]="t('USE_CASE.ADJUST')"
      (onButtonClick)="onChangeContact.emit()"
    />
  `,
  host: { class: 'stack' },
})
export class ContactDetailsOverviewComponent {
  readonly customer = input.required<CustomerModel>();
  readonly onChangeContact = output<void>();

  protected readonly t = injectTexts('PROFILE.CONTACT_DETAILS');
}
