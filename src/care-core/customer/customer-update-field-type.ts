/** What of a customer's contact details was changed. */
export const CustomerUpdateFieldType = {
  MAIL: 'MAIL',
  PHONE_NUMBER: 'PHONE_NUMBER',
} as const;
export type CustomerUpdateFieldType = (typeof CustomerUpdateFieldType)[keyof typeof CustomerUpdateFieldType];
