import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { CustomerStoreService } from '@care-core';
import { AriaSetFocusOnInitDirective } from '@front-end-library';
import { combineLatest, take } from 'rxjs';
import { WelcomeMessageCompanyComponent } from './welcome-message-company.component';
import { WelcomeMessageIndividualComponent } from './welcome-message-individual.component';

/** The greeting of the home page, in the colour and type of its place. */
@Component({
  selector: 'care-welcome-message',
  imports: [AriaSetFocusOnInitDirective, WelcomeMessageCompanyComponent, WelcomeMessageIndividualComponent],
  template: `
    <h1 class="welcome-message">
      @if (greeted()?.isCompanyCustomer) {
        <care-welcome-message-company [customer]="greeted()?.customer" />
      } @else {
        <care-welcome-message-individual
          qoxAriaSetFocusOnInit
          [customer]="greeted()?.customer"
          [segment]="greeted()?.segment"
        />
      }
      @if (greeted()?.isSmeCustomer) {
        <img class="velmar-image" src="assets/velmar_2x.png" alt="" aria-hidden="true" />
      }
    </h1>
  `,
  styles: `
    :host {
      display: block;
    }

    .welcome-message {
      color: inherit;
      font: inherit;
      hyphens: manual;
    }

    .velmar-image {
      height: 1.75rem;
      vertical-align: bottom;
    }
  `,
})
export class WelcomeMessageComponent {
  private readonly customers = inject(CustomerStoreService);

  protected readonly greeted = toSignal(
    combineLatest({
      customer: this.customers.selectCustomer(),
      isCompanyCustomer: this.customers.isCompany(),
      isSmeCustomer: this.customers.isSmeCustomer(),
      segment: this.customers.selectCustomerSegment(),
    }).pipe(take(1)),
  );
}
