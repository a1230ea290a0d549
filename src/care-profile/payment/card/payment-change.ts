import { computed, signal, WritableSignal } from '@angular/core';
import { CustomerBillingProfileDetail } from '@care-core';
import { withDelivery } from '../billing-profile';

/** A change of payment and delivery while the customer goes through its steps. */
export class PaymentChange {
  /** The working copy. */
  readonly customerBillingProfileDetailToSend: WritableSignal<CustomerBillingProfileDetail>;
  /** The method for which the delivery was chosen; missing on the first way through the steps. */
  readonly deliveryChosenFor = signal<string | undefined>(undefined);

  /** Bills shall go to an address that the operator did not know. */
  readonly hasSelectedAndChangedMail = computed(() => {
    const { billSentByEmailActivated, billingEmailAddress } = this.delivery();
    return !!billSentByEmailActivated && this.isNew(billingEmailAddress);
  });
  readonly waitsForCode = computed(
    () => this.hasSelectedAndChangedMail() && this.needsCode(this.delivery().billingEmailAddress),
  );

  private readonly delivery = computed(() => this.customerBillingProfileDetailToSend().deliveryChannel);
  private readonly confirmedAddresses = signal<(string | undefined)[]>([]);

  constructor(
    private readonly stored: CustomerBillingProfileDetail,
    private readonly contactEmail: () => string | undefined,
  ) {
    this.customerBillingProfileDetailToSend = signal(stored);
  }

  readonly needsCode = (address: string | undefined): boolean =>
    this.isNew(address) && !this.confirmedAddresses().includes(address);

  /** An address without its code must not slip in while e-mail is off: later it could be switched on unchecked. */
  chooseDelivery(profile: CustomerBillingProfileDetail): void {
    const { billSentByEmailActivated, billingEmailAddress } = profile.deliveryChannel;
    const slipsIn = !billSentByEmailActivated && this.needsCode(billingEmailAddress);
    this.customerBillingProfileDetailToSend.set(
      slipsIn
        ? withDelivery(profile, { billingEmailAddress: this.stored.deliveryChannel.billingEmailAddress })
        : profile,
    );
    this.deliveryChosenFor.set(profile.billingMethod);
  }

  confirmAddress({ deliveryChannel }: CustomerBillingProfileDetail): void {
    this.confirmedAddresses.update((addresses) => [...addresses, deliveryChannel.billingEmailAddress]);
  }

  private isNew(address: string | undefined): boolean {
    return address !== this.stored.deliveryChannel.billingEmailAddress && address !== this.contactEmail();
  }
}
