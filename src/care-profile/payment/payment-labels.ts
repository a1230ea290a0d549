import { DeliveryChannel } from '@care-core';
import { injectTexts } from '../texts/texts';
import { BillingMethod } from './billing-profile';

/** How payment and delivery are called; they follow the language. */
export function injectPaymentLabels() {
  const t = injectTexts('PROFILE.PAYMENT');

  return {
    /** Empty for a method that the app does not know. */
    paymentMethodLabel(method: string): string {
      const key = METHOD_KEYS.get(method);
      return key ? t(key) : '';
    },
    paymentDeliveryLabel({ billSentByEmailActivated: email, billSentByPostActivated: post }: DeliveryChannel): string {
      if (email) return t(post ? 'DELIVERY_METHODS.POST_AND_EMAIL' : 'DELIVERY_METHODS.EMAIL');
      return t(post ? 'DELIVERY_METHODS.POST' : 'DELIVERY_METHODS.EMPTY');
    },
  };
}

const METHOD_KEYS = new Map<string, `TYPE.${'DIRECT_DEBIT' | 'LSV' | 'EBILL' | 'PAYING_IN_SLIP'}`>([
  [BillingMethod.LSV_POST, 'TYPE.DIRECT_DEBIT'],
  [BillingMethod.LSV_BANK, 'TYPE.LSV'],
  [BillingMethod.EBILL, 'TYPE.EBILL'],
  [BillingMethod.PAYING_IN_SLIP, 'TYPE.PAYING_IN_SLIP'],
]);
