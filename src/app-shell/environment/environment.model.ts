import { ExternalSites, Language } from '@care-core';
import { Environment as SystemEnvironment } from '@front-end-library';

/** Settings that are fixed when the app is built. */
export interface Environment {
  readonly production: boolean;
  /** Shows technical details on the error page. */
  readonly debug: boolean;
  /** Origin of the back end, without a slash at the end. */
  readonly careBackend: string;
  /** Origin of the operator's public web site. */
  readonly careFrontend: string;
  /** Slot of the shop banner on the home page. */
  readonly banner_preworld: string;
  /** Folder in which the native app keeps this app's pages. */
  readonly absoluteProjectDirLocation: string;
  readonly name: string;
  readonly systemEnvironment: SystemEnvironment;
  readonly sites: Sites;
}

/** Where the app links to beside the web site. */
export interface Sites extends ExternalSites {
  readonly chat: string;
  /** The single sign-on, which also lets the customer into the router. */
  readonly login: string;
  /** The router's own pages, which only the home network reaches. It speaks no HTTPS. */
  readonly router: string;
  /** The app for the home network, in the two stores. */
  readonly homeApp: Readonly<Record<'appStore' | 'googlePlay', string>>;
  /** Each language has a host of its own. */
  readonly deviceHelp: Readonly<Record<Language, string>>;
  readonly myVaulto: MyVaultoSites;
}

/** The cloud storage. It has instances of its own for the test environment. */
interface MyVaultoSites {
  /** Logs in and out, and forwards. */
  readonly service: string;
  /** Tells the cloud storage that a visitor comes from this app. */
  readonly campaign: string;
  readonly production: MyVaultoInstances;
  readonly test: MyVaultoInstances;
}

interface MyVaultoInstances {
  readonly webSite: string;
  readonly webApp: string;
  readonly subscriptions: string;
}
