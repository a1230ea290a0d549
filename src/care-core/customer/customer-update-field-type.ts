/** What of a customer's contact details was changed. */
export type CustomerUpdateFieldType = 'MAIL' | 'PHONE_NUMBER';
