/*
 * Holds the billing methods and pure helpers that read a billing profile or derive a changed one.
 * They tolerate missing parts and do not modify their arguments.
 */
import { BillingPostalAddress, CustomerBillingProfileDetail, DeliveryChannel } from '@care-core';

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

/**
 * A name of blanks trims to an empty string, so || falls back to the id where ?? would not.
 */
export const nameOf = (profile: CustomerBillingProfileDetail) =>
  profile.billingProfileName?.trim() || profile.billingProfileIntegrationId;

/**
 * Takes any string, since a profile can also carry a method outside BillingMethod.
 */
export const isDirectDebit = (method: string) => method === BillingMethod.LSV_POST || method === BillingMethod.LSV_BANK;

export const streetLineOf = (address?: BillingPostalAddress) => join(address?.streetName, address?.streetNumber);

export const placeLineOf = (address?: BillingPostalAddress) => join(address?.zipCode, address?.cityName);

/**
 * Fields absent from the changes keep their values, but a key given as undefined overwrites the
 * stored one.
 */
export function withDelivery(
  profile: CustomerBillingProfileDetail,
  changes: DeliveryChannel,
): CustomerBillingProfileDetail {
  return { ...profile, deliveryChannel: { ...profile.deliveryChannel, ...changes } };
}

/**
 * Skips empty parts: Weg and 1 give "Weg 1", Weg alone has no trailing blank.
 */
const join = (...parts: (string | undefined)[]) => parts.filter(Boolean).join(' ');
