/** What of a customer's contact details was changed. */
export enum CustomerUpdateFieldType {
  MAIL = 'MAIL',
  PHONE_NUMBER = 'PHONE_NUMBER',
}
