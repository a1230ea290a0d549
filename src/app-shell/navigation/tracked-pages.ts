/**
 * Gives the module and path under which the analytics count a page, looked up by the translation
 * key of its title. The keys have the form that `getRouteKeyTitle` returns: with `TITLES.` in
 * front, or bare as for a route that sets `keepKey`. The record is partial, so whoever looks up a
 * key must expect `undefined`.
 */
interface TrackedPage {
  readonly module: string;
  readonly path: string;
}

/**
 * Fills in only the module, so the path has to begin with `home` itself: `home('home/bills')`
 * gives module `home` and path `home/bills`.
 */
const home = (path: string): TrackedPage => ({ module: 'home', path });

/** The pages that the analytics know, by the key of their title. */
export const trackedPages: Partial<Record<string, TrackedPage>> = {
  'TITLES.HOME': home('home'),
  'TITLES.PROFILE': home('home/profile'),
  'TITLES.MY_PROFILE': home('home/profile/my-profile'),
  'PROFILE.PERSONAL_DATA.TITLE': home('home/profile/my-profile/personal-data'),
  'PROFILE.ADDRESSES.TITLE': home('home/profile/my-profile/addresses'),
  'PROFILE.PAYMENT.TITLE': home('home/profile/my-profile/payment'),
  'PROFILE.LOGIN_AND_PASSWORD.TITLE': home('home/profile/my-profile/login-password'),
  'PROFILE.PERMISSIONS.TITLE': home('home/profile/my-profile/permissions'),
  'PROFILE.DATA_PROTECTION.TITLE': home('home/profile/my-profile/data-protection'),
  'TITLES.MAIN_NUMBER': home('home/main-number'),
  'TITLES.LANGUAGE': home('home/profile/language'),
  'TITLES.TARVELO_APPS': home('home/profile/tarvelo_apps'),
  'TITLES.IMPRINT': home('home/profile/imprint'),
  'TITLES.FEEDBACK': home('home/feedback'),
  'TITLES.BILLS': home('home/bills'),
  'TITLES.BILL_DETAIL': home('home/bills/bill-detail '), // the analytics know it with the blank
  'TITLES.PRODUCTS': { module: 'products', path: 'products' },
  'TITLES.HELP': { module: 'help', path: 'help' },
  'TITLES.ACTIVITIES': home('home/profile/activities'),
};
