/*
 * Offers three links next to the payment cards, with addresses made from the customer's session
 * context. The context is read once from the user store, turned into links and kept as a signal
 * for the template.
 */
import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { LinkModel, PaymentUrlFactoryService, RiloUrlFactoryService, UserStoreService } from '@care-core';
import { RelatedTopicsComponent, topicsOf } from '@care-ui';
import { SessionContext } from '@front-end-library';
import { map, take } from 'rxjs';

const topic = topicsOf('PROFILE.PAYMENT.RELATED_TOPICS', 'help', 'tile-payment-related-topics');

@Component({
  selector: 'care-payment-related-topics',
  imports: [RelatedTopicsComponent],
  template: `<care-related-topics [linkList]="relatedTopicLinks()" />`,
})
export class PaymentRelatedTopicsComponent {
  private readonly paymentUrlFactoryService = inject(PaymentUrlFactoryService);
  private readonly riloUrlFactoryService = inject(RiloUrlFactoryService);

  /**
   * Undefined until the store has delivered a context, so the list has to cope with that. After
   * take(1) a later context no longer changes the links.
   */
  protected readonly relatedTopicLinks = toSignal(
    inject(UserStoreService)
      .selectLegacySessionContext()
      .pipe(
        take(1),
        map((context) => this.createRelatedTopicLinks(context)),
      ),
  );

  /**
   * Paying later and paying in instalments share the address of the bill overview; only their keys
   * differ.
   */
  private createRelatedTopicLinks(context: SessionContext): LinkModel[] {
    const paymentMethodUrl = this.paymentUrlFactoryService.createPaymentMethodUrl(context);
    const billOverviewUrl = this.riloUrlFactoryService.createBillOverviewUrl(context);
    return [
      topic('SET_BUSINESS_INVOICES', 'redirect-to-business-invoices', paymentMethodUrl),
      topic('PAYING_LATER', 'redirect-to-paying-later', billOverviewUrl),
      topic('PAYING_IN_INSTALMENTS', 'redirect-to-paying-in-instalments', billOverviewUrl),
    ];
  }
}
