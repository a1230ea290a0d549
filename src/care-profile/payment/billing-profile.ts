/** In the order in which they are offered. */
export const BillingMethod = {
  LSV_POST: 'LSVPost',
  LSV_BANK: 'LSVBank',
  EBILL: 'EBill',
  PAYING_IN_SLIP: 'PaymentSlip',
} as const;
export type BillingMethod = (typeof BillingMethod)[keyof typeof BillingMethod];

/** A method that only the call centre can change. */
export const NOT_SUPPORTED_METHOD = 'NotSupportedByOnlineChannels';

/** One billing account. It goes back whole, so every copy keeps the fields that are not named here. */
export interface CustomerBillingProfileDetail {
  billingProfileIntegrationId: string;
  /** The customer's own name for it. */
  billingProfileName?: string;
  /** A `BillingMethod`, or whatever else the back end knows. */
  billingMethod: string;
  bankDetails?: { ibanNumber?: string; accountHolderName?: string };
  deliveryChannel: DeliveryChannel;
}

export interface DeliveryChannel {
  billSentByPostActivated?: boolean;
  billSentByEmailActivated?: boolean;
  billingEmailAddress?: string;
  billingPostalAddress?: PostalAddress;
}

interface PostalAddress {
  streetName?: string;
  streetNumber?: string;
  zipCode?: string;
  cityName?: string;
}

export const nameOf = (profile: CustomerBillingProfileDetail) =>
  profile.billingProfileName?.trim() || profile.billingProfileIntegrationId;

export const isDirectDebit = (method: string) => method === BillingMethod.LSV_POST || method === BillingMethod.LSV_BANK;

export const streetLineOf = (address?: PostalAddress) => join(address?.streetName, address?.streetNumber);

export const placeLineOf = (address?: PostalAddress) => join(address?.zipCode, address?.cityName);

export function withDelivery(
  profile: CustomerBillingProfileDetail,
  changes: DeliveryChannel,
): CustomerBillingProfileDetail {
  return { ...profile, deliveryChannel: { ...profile.deliveryChannel, ...changes } };
}

const join = (...parts: (string | undefined)[]) => parts.filter(Boolean).join(' ');
