/** Of the billing accounts, as one answer: the subject of the cards that load or change them, and of what was written. */
export const BILLING_PROFILES = 'billing-profiles';
