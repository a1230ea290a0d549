import { Component, inject, input, OnInit } from '@angular/core';
import { CustomerModel, WelcomeMessageService } from '@care-core';
import { TranslatePipe } from '@ngx-translate/core';

/** From this length on a name does not fit into the greeting. */
const COMPANY_NAME_LENGTH = 30;

interface Organization {
  fullName: string;
  addressPostCode: string;
  addressCity: string;
  isHeadquarter?: boolean;
}

/** Greets a company by its name and place. */
@Component({
  selector: 'care-welcome-message-company',
  imports: [TranslatePipe],
  template: `
    {{ welcomeMessage | translate }} <br />
    {{ welcomeSubMessageForOrganization | translate: welcomeOrganizationParams }}
    @if (welcomeOrganizationParams?.isHeadquarter) {
      ({{ 'WELCOME.ORGANIZATION.HEADQUARTER' | translate }})
    }
  `,
})
export class WelcomeMessageCompanyComponent implements OnInit {
  readonly customer = input<CustomerModel | null>();

  protected readonly welcomeMessage = inject(WelcomeMessageService).getWelcomeMessageFirstLine();
  protected welcomeSubMessageForOrganization = 'WELCOME.TARVELO';
  protected welcomeOrganizationParams?: Organization;

  ngOnInit(): void {
    const customer = this.customer();
    if (!customer?.givenName || customer.givenName.length >= COMPANY_NAME_LENGTH) return;

    this.welcomeSubMessageForOrganization = 'WELCOME.ORGANIZATION.TARVELO';
    this.welcomeOrganizationParams = {
      fullName: customer.givenName,
      addressPostCode: customer.address.postCode,
      addressCity: customer.address.city,
      isHeadquarter: customer.isHeadquarter,
    };
  }
}
