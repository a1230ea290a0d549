/*
 * Pairs each section of the profile with its content inside the common frame. The components share
 * one pattern: the page passes `isExpanded` down, the frame reports a tap, and the section passes
 * it on as `onAccordionExpanded`. None of them keeps the open state, so the page has to answer
 * that event for its own record to follow. Customer and session context come in as inputs only
 * where the content takes them from here.
 */
import { Component, input, output } from '@angular/core';
import { CustomerModel } from '@care-core';
import { SessionContext } from '@front-end-library';
import { AddressOverviewComponent } from '../addresses/address-overview.component';
import { AddressesWidgetComponent } from '../addresses/addresses-widget.component';
import { ContactDetailsComponent } from '../contact-details/contact-details.component';
import { DataProtectionWidgetComponent } from '../data-protection/data-protection-widget.component';
import { IdentityLoginAndPasswordContainerComponent } from '../identity/identity-login-and-password-container.component';
import { PaymentPageComponent } from '../payment/payment-page.component';
import { PermissionsComponent } from '../permissions/permissions.component';
import { CustomerIdComponent } from '../personal-data/customer-id.component';
import { CustomerInformationComponent } from '../personal-data/customer-information.component';
import { ProfileAccordionComponent } from './profile-accordion.component';

@Component({
  selector: 'care-personal-data-accordion',
  imports: [ContactDetailsComponent, CustomerIdComponent, CustomerInformationComponent, ProfileAccordionComponent],
  template: `
    <care-profile-accordion section="PERSONAL_DATA" [isExpanded]="isExpanded()" (expanded)="onAccordionExpanded.emit()">
      @let customer = this.customer();
      @let sessionContext = this.sessionContext();
      @if (customer && sessionContext) {
        <div class="card-grid">
          <care-contact-details [customer]="customer" />
          <care-customer-information [customer]="customer" />
          <care-customer-id [customer]="customer" [sessionContext]="sessionContext" />
        </div>
      }
    </care-profile-accordion>
  `,
})
export class PersonalDataAccordionComponent {
  /**
   * Undefined while the page has no customer yet, which is why the input isn't required.
   */
  readonly customer = input<CustomerModel>();
  readonly sessionContext = input<SessionContext>();
  readonly isExpanded = input(false);
  readonly onAccordionExpanded = output<void>();
}

/**
 * Unlike the personal data, this content doesn't wait for the customer: the widget gets undefined
 * until one is known. The overview beside it takes no customer, as it fetches what it needs on a
 * click.
 */
@Component({
  selector: 'care-addresses-accordion',
  imports: [AddressesWidgetComponent, AddressOverviewComponent, ProfileAccordionComponent],
  template: `
    <care-profile-accordion section="ADDRESSES" [isExpanded]="isExpanded()" (expanded)="onAccordionExpanded.emit()">
      <div class="card-grid">
        <care-addresses-widget [customer]="customer()" />
        <care-address-overview />
      </div>
    </care-profile-accordion>
  `,
})
export class AddressesAccordionComponent {
  readonly customer = input<CustomerModel>();
  /**
   * Closed unless the page says otherwise.
   */
  readonly isExpanded = input(false);
  readonly onAccordionExpanded = output<void>();
}

/**
 * Takes no customer, since nothing is handed to the payment page but its fixed use case.
 */
@Component({
  selector: 'care-payment-accordion',
  imports: [PaymentPageComponent, ProfileAccordionComponent],
  template: `
    <care-profile-accordion section="PAYMENT" [isExpanded]="isExpanded()" (expanded)="onAccordionExpanded.emit()">
      <care-payment-page spotLightUseCase="manageBillingProfile" />
    </care-profile-accordion>
  `,
})
export class PaymentAccordionComponent {
  readonly isExpanded = input(false);
  readonly onAccordionExpanded = output<void>();
}

/**
 * Needs neither customer nor session context from the page, so it can be shown before the identity
 * is checked.
 */
@Component({
  selector: 'care-login-and-password-accordion',
  imports: [IdentityLoginAndPasswordContainerComponent, ProfileAccordionComponent],
  template: `
    <care-profile-accordion
      section="LOGIN_AND_PASSWORD"
      [isExpanded]="isExpanded()"
      (expanded)="onAccordionExpanded.emit()"
    >
      <care-identity-login-and-password-accordion-content-container />
    </care-profile-accordion>
  `,
})
export class LoginAndPasswordAccordionComponent {
  readonly isExpanded = input(false);
  readonly onAccordionExpanded = output<void>();
}

/**
 * Hands both values on as they are, undefined included, so the content has to cope with their
 * absence. A check like that of the personal data would hold back the whole content instead.
 */
@Component({
  selector: 'care-permissions-accordion',
  imports: [PermissionsComponent, ProfileAccordionComponent],
  template: `
    <care-profile-accordion section="PERMISSIONS" [isExpanded]="isExpanded()" (expanded)="onAccordionExpanded.emit()">
      <care-permissions [customer]="customer()" [sessionContext]="sessionContext()" />
    </care-profile-accordion>
  `,
})
export class PermissionsAccordionComponent {
  readonly customer = input<CustomerModel>();
  readonly sessionContext = input<SessionContext>();
  readonly isExpanded = input(false);
  readonly onAccordionExpanded = output<void>();
}

/**
 * The widget gets no inputs; the grid around it gives its card the same layout as in the other
 * sections with cards.
 */
@Component({
  selector: 'care-data-protection-accordion',
  imports: [DataProtectionWidgetComponent, ProfileAccordionComponent],
  template: `
    <care-profile-accordion
      section="DATA_PROTECTION"
      [isExpanded]="isExpanded()"
      (expanded)="onAccordionExpanded.emit()"
    >
      <div class="card-grid"><care-data-protection-widget /></div>
    </care-profile-accordion>
  `,
})
export class DataProtectionAccordionComponent {
  /**
   * Has to match the section the page compares with, or the wrong frame opens.
   */
  readonly isExpanded = input(false);
  readonly onAccordionExpanded = output<void>();
}
