import { Component, inject, input, output } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { CareDatePipe, CustomerModel, CustomerStoreService } from '@care-core';
import { CardButtonComponent, TrackingDirective } from '@front-end-library';
import { injectTexts } from '../texts/texts';

@Component({
  selector: 'care-customer-information-overview',
  imports: [CardButtonComponent, CareDatePipe, TrackingDirective],
  template: `
    <ul class="text-quiet">
      <li class="one-line">
        {{ t('NAME') }} : <b>{{ isCompany() ? customer().givenName : customer().familyName }}</b>
      </li>
      @if (!isCompany()) {
        <li class="one-line">
          {{ t('FIRST_NAME') }} : <b>{{ customer().givenName }}</b>
        </li>
      }
      <li>
        {{ t('BIRTH_DATE') }} : <b>{{ (customer().birthDate | careDate) || customer().birthDate }}</b>
      </li>
    </ul>
    <qox-card-button
      qoxTracking
      trackingLabel="selects-name-change"
      [buttonText]="t('BUTTON')"
      (onButtonClick)="onChangeType.emit()"
    />
  `,
  host: { class: 'stack' },
})
export class CustomerInformationOverviewComponent {
  readonly customer = input.required<CustomerModel>();
  readonly onChangeType = output<void>();

  protected readonly t = injectTexts('PROFILE.PERSONAL_DATA.CUSTOMER_INFORMATION');
  /** Its name stands where people have their first name. */
  protected readonly isCompany = toSignal(inject(CustomerStoreService).isCompany());
}
