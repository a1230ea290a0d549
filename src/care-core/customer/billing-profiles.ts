/** Of the billing accounts, as one answer: the subject of the cards that load or change them, and of what was written. */
export const BILLING_PROFILES = 'billing-profiles';

/** Of the names that the customer has given to them, by id: these stand on the bills, too. */
export const BILLING_ACCOUNT_NAMES = 'billing-account-names';
