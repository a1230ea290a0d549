import { InjectionToken } from '@angular/core';

/** Addresses beside the web site, without a slash at the end. */
export interface ExternalSites {
  /** The self-service portal for mobile lines. */
  readonly helmdeck: string;
  readonly ebill: string;
  /** The web site whose shop finder the app links to. */
  readonly shopFinder: string;
  /** The hosting provider's log-in page. */
  readonly hostingLogin: string;
  /** The customer's account at the marketplace for business apps. */
  readonly marketplace: string;
  /** The directory service. */
  readonly findora: string;
  /** The agents' help portal. */
  readonly helpora: string;
  /** Serves the logos of TV channels. */
  readonly channelImages: string;
  /** Live TV in the browser. */
  readonly tvFlux: string;
  /** The mobile signature. */
  readonly signio: string;
  /** The operator's public pages. */
  readonly webSite: string;
  /** The forum in which customers help customers. */
  readonly community: string;
  readonly mail: MailSites;
}

interface MailSites {
  /** What follows the "@" of every mailbox. */
  readonly mailDomain: string;
  /** The portal through which every customer reaches webmail. */
  readonly portal: string;
  /** The new webmail platform. */
  readonly webmail: string;
  /** Explains how to set up an e-mail programme. */
  readonly guide: string;
  readonly survey: string;
}

/** The app shell provides those it was built with. */
export const EXTERNAL_SITES = new InjectionToken<ExternalSites>('external sites', {
  factory: () => ({
    helmdeck: '',
    ebill: '',
    shopFinder: '',
    hostingLogin: '',
    marketplace: '',
    findora: '',
    helpora: '',
    channelImages: '',
    tvFlux: '',
    signio: '',
    webSite: '',
    community: '',
    mail: { mailDomain: '', portal: '', webmail: '', guide: '', survey: '' },
  }),
});
