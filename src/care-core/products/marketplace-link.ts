/** The customer's account at the marketplace for business apps. */
export const MARKETPLACE_LINK = 'https://marketplace.tarvelo.example/account';
