import { answerKey } from '@front-end-library';

/** One billing account. It goes back whole, so every copy keeps the fields that are not named here. */
export interface CustomerBillingProfileDetail {
  billingProfileIntegrationId: string;
  /** The customer's own name for it. */
  billingProfileName?: string;
  /** One that the payment page knows, or whatever else the back end has. */
  billingMethod: string;
  bankDetails?: { ibanNumber?: string; accountHolderName?: string };
  deliveryChannel: DeliveryChannel;
}

export interface DeliveryChannel {
  billSentByPostActivated?: boolean;
  billSentByEmailActivated?: boolean;
  billingEmailAddress?: string;
  billingPostalAddress?: BillingPostalAddress;
}

export interface BillingPostalAddress {
  streetName?: string;
  streetNumber?: string;
  zipCode?: string;
  cityName?: string;
}

/** By the id of the billing account. */
export type NamesOnBills = Partial<Record<string, string>>;

/** The subject of the cards that load or change the billing accounts, too. */
export const BILLING_PROFILES = answerKey<CustomerBillingProfileDetail[]>('billing-profiles');

/** As they stand on the bills, which tell them with an answer of their own. */
export const BILLING_ACCOUNT_NAMES = answerKey<NamesOnBills>('billing-account-names');
