/*
 * Lays out a payment card for each billing account, one card for the accounts' names, and the
 * related topics. While there is no list, a single payment card without an account stands in and
 * shows the state of the load. The cards don't update each other: each reports through
 * onSuccessChangePayment, and the page then retrieves the data again and hands it down.
 */
import { Component, input } from '@angular/core';
import { CardSpotLightDirective, DeepLinkUseCase } from '@front-end-library';
import { injectBillingProfilesBase } from './billing-profiles-base';
import { CustomerPaymentComponent } from './card/customer-payment.component';
import { BillingAccountNameComponent } from './names/billing-account-name.component';
import { PaymentRelatedTopicsComponent } from './payment-related-topics.component';

/**
 * Tracking by id keeps a card's instance when the same account comes back. If the list went
 * missing during a reload, the else branch would replace these cards and their entries would be
 * lost.
 */
@Component({
  selector: 'care-payment-page',
  imports: [
    BillingAccountNameComponent,
    CardSpotLightDirective,
    CustomerPaymentComponent,
    PaymentRelatedTopicsComponent,
  ],
  template: `
    @let profiles = base.customerBillingProfileDetails();
    @if (profiles) {
      <!-- A card outlives a reload: it may hold entries, a running order or the mandate. -->
      @for (profile of profiles; track profile.billingProfileIntegrationId) {
        <care-customer-payment
          qoxCardSpotLight
          [useCase]="spotLightUseCase()"
          [customerBillingProfileDetail]="profile"
          [index]="$index"
          (onSuccessChangePayment)="base.retrievePaymentData()"
        />
      }
    } @else {
      <care-customer-payment
        class="list-to-come"
        qoxCardSpotLight
        [useCase]="spotLightUseCase()"
        [currentState]="base.currentCardState()"
        [inputCardState]="base.currentCardState()"
        (onSuccessChangePayment)="base.retrievePaymentData()"
      />
    }
    <care-billing-account-name
      [inputCardState]="profiles ? 'DEFAULT' : base.currentCardState()"
      [customerBillingProfileDetails]="profiles"
      (onSuccessChangePayment)="base.retrievePaymentData()"
    />
    <care-payment-related-topics />
  `,
  host: { class: 'card-grid' },
})
export class PaymentPageComponent {
  /** The deep link that highlights a payment card; none unless given. */
  readonly spotLightUseCase = input<DeepLinkUseCase>();

  /**
   * An empty list still counts as a list: it gives no payment card, and the name card gets
   * DEFAULT.
   */
  protected readonly base = injectBillingProfilesBase();
}
