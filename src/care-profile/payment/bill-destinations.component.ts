/*
 * Renders a definition list with one row for each delivery channel that is switched on. The postal
 * row also depends on the billing method: for an e-bill it is left out even when the flag for post
 * is set. With no channel on and nothing projected, the list is empty.
 */
import { Component, input } from '@angular/core';
import { CustomerBillingProfileDetail } from '@care-core';
import { VynTextTruncate } from '@design-system';
import { injectTexts } from '../texts/texts';
import { placeLineOf, streetLineOf } from './billing-profile';

/** Where the bills go, as labels and values. Those that are projected stand first. */
@Component({
  selector: 'care-bill-destinations',
  imports: [VynTextTruncate],
  template: `
    @let delivery = profile().deliveryChannel;
    <dl>
      <ng-content />
      @if (delivery.billSentByEmailActivated) {
        <dt>{{ t('EMAIL') }}</dt>
        <dd>
          <vyn-text-truncate>{{ delivery.billingEmailAddress }}</vyn-text-truncate>
        </dd>
      }
      @if (delivery.billSentByPostActivated && profile().billingMethod !== 'EBill') {
        <dt>{{ t('POST_OFFICE') }}</dt>
        <dd>{{ streetLineOf(delivery.billingPostalAddress) }}<br />{{ placeLineOf(delivery.billingPostalAddress) }}</dd>
      }
    </dl>
  `,
  styles: ':host { display: block; min-width: 0; }',
})
export class BillDestinationsComponent {
  readonly profile = input.required<CustomerBillingProfileDetail>();

  /**
   * A template reaches only members of its class, so the imported functions are handed through.
   * Both accept a missing address and then give an empty line.
   */
  protected readonly streetLineOf = streetLineOf;
  protected readonly placeLineOf = placeLineOf;
  protected readonly t = injectTexts('PROFILE.PAYMENT');
}
