import { PageId } from '../native/page-id';

const rootPages: string[] = [
  '',
  PageId.PRE_WORLD,
  PageId.PRODUCTS,
  PageId.HELP,
  PageId.ONBOARDING,
  PageId.NOT_SUPPORTED_CUSTOMER_TYPE,
];

/** A preview counts as the page that it stands for. */
export const getPathFromUrl = (url: string): string =>
  url
    .replace(/[?#].*/, '')
    .replace('/preview', '')
    .replace('/', '');

/** No page lies behind a root page; the native app's tab bar leads from one to the next. */
export const isRootPage = (path: string): boolean => rootPages.includes(path);

/** In an outage everybody wants the help: it opens even if neither user nor customer can be loaded. */
export const needsCustomer = (path: string): boolean =>
  !/^(help|termsandconditions|error|app-settings(?!\/main-number))(\/|$)/.test(path);

const sections = new Map([
  ['products', PageId.PRODUCTS],
  ['dashboard', PageId.PRODUCTS],
  ['help', PageId.HELP],
]);

/** The root page of the tab to which a page belongs. */
export const getRootPage = (path: string): PageId => sections.get(path.split('/')[0]) ?? PageId.PRE_WORLD;
