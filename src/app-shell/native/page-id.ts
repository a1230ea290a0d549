/** The pages that the native app can name; they are the paths of the root routes too. */
export enum PageId {
  PRE_WORLD = 'preworld',
  PRODUCTS = 'products',
  HELP = 'help',
  TERMS_AND_CONDITIONS = 'termsandconditions',
  ONBOARDING = 'onboarding',
  NOT_SUPPORTED_CUSTOMER_TYPE = 'notsupportedcustomertype',
}

const startPages = [
  PageId.PRE_WORLD,
  PageId.PRODUCTS,
  PageId.HELP,
  PageId.ONBOARDING,
  PageId.NOT_SUPPORTED_CUSTOMER_TYPE,
];

export const PageIdParser = {
  /** The page that the native app named in any letter case; the home page when it named none. */
  fromString: (text?: string | null): PageId =>
    startPages.find((pageId) => pageId === text?.toLowerCase()) ?? PageId.PRE_WORLD,
};
