import { computed, signal, WritableSignal } from '@angular/core';
import { CustomerBillingProfileDetail } from '@care-core';
import { BillingMethod } from '../billing-profile';

/** A change of payment and delivery while the customer goes through its steps. */
export class PaymentChange {
  /** The method for which the delivery was chosen; missing on the first way through the steps. */
  readonly deliveryChosenFor = signal<string | undefined>(undefined);

  /** For the steps: also what was typed for a method that isn't chosen any more. */
  readonly entered: WritableSignal<CustomerBillingProfileDetail>;
  /** For the summary and the order. */
  readonly customerBillingProfileDetailToSend = computed((): CustomerBillingProfileDetail => ({
    ...this.stored(),
    ...listedChanges(this.stored(), this.entered()),
  }));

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
    private readonly stored: () => CustomerBillingProfileDetail,
    private readonly contactEmail: () => string | undefined,
  ) {
    this.entered = signal(stored());
  }

  readonly needsCode = (address: string | undefined): boolean =>
    this.isNew(address) && !this.confirmedAddresses().includes(address);

  enter(profile: CustomerBillingProfileDetail): void {
    this.entered.set(profile);
  }

  chooseDelivery(profile: CustomerBillingProfileDetail): void {
    this.enter(profile);
    this.deliveryChosenFor.set(profile.billingMethod);
  }

  confirmAddress({ deliveryChannel }: CustomerBillingProfileDetail): void {
    this.confirmedAddresses.update((addresses) => [...addresses, deliveryChannel.billingEmailAddress]);
  }

  private isNew(address: string | undefined): boolean {
    return address !== this.stored().deliveryChannel.billingEmailAddress && address !== this.contactEmail();
  }
}

/**
 * What the summary lists. An account and an address that were typed for another method must not slip into this one, nor
 * one for e-mails while e-mail is off.
 */
export function listedChanges(
  stored: CustomerBillingProfileDetail,
  { billingMethod, bankDetails, deliveryChannel }: CustomerBillingProfileDetail,
): Partial<CustomerBillingProfileDetail> {
  const { billSentByPostActivated, billSentByEmailActivated, billingEmailAddress, billingPostalAddress } =
    deliveryChannel;
  const isBankDebit = billingMethod === BillingMethod.LSV_BANK;
  const isPostalDebit = billingMethod === BillingMethod.LSV_POST;
  return {
    billingMethod,
    ...(isBankDebit && { bankDetails }),
    ...(isPostalDebit && { bankDetails: { ...stored.bankDetails, ibanNumber: bankDetails?.ibanNumber } }),
    deliveryChannel: {
      ...stored.deliveryChannel,
      billSentByPostActivated,
      billSentByEmailActivated,
      ...(billSentByEmailActivated && { billingEmailAddress }),
      ...(isBankDebit && { billingPostalAddress }),
    },
  };
}
