/** The sections of the profile: the paths of their pages, and the values of the query parameter "accordion". */
export const CustomerProfileAccordion = {
  PERSONAL_DATA: 'personal-data',
  ADDRESSES: 'addresses',
  LOGIN_AND_PASSWORD: 'login-and-password',
  PAYMENT: 'payment',
  PERMISSIONS: 'permissions',
  DATA_PROTECTION: 'data-protection',
} as const;
export type CustomerProfileAccordion = (typeof CustomerProfileAccordion)[keyof typeof CustomerProfileAccordion];
