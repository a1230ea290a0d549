/*
 * Opens the pages of the cloud storage in a new tab. Each target has two addresses, built once
 * from the environment when the module loads; a call picks the test one on `Environment.LUNOR` and
 * the production one everywhere else.
 */
import { inject, Injectable } from '@angular/core';
import { environment } from '@app-shell';
import { Environment, SystemEnvironmentService, WindowRef } from '@front-end-library';

const PROD_KEY = 'production';
const LUNOR_KEY = 'test';
/**
 * Both keys are required, so a target without one of its addresses does not compile.
 */
type Addresses = Record<typeof PROD_KEY | typeof LUNOR_KEY, string>;

const { service, campaign, production, test } = environment.sites.myVaulto;
const cid = `cid=${encodeURIComponent(campaign)}`;
const webSitePages = '/de/privatkunden/myvaulto';
/**
 * Encoding keeps the inner address in one parameter: `/#/subscribe` becomes `%2F%23%2Fsubscribe`.
 * Left as it is, its `#` would start the fragment of the outer address and cut the parameter
 * short.
 */
const thenTo = (address: string) => `redirect_uri=${encodeURIComponent(address)}`;

/**
 * In production the way leads through the service's logout, which gets the registration page as
 * redirect.
 */
const myVaultoSubscriberUrl: Addresses = {
  [PROD_KEY]: `${service}/logout?${thenTo(`${production.webSite}${webSitePages}/registrieren.html`)}`,
  [LUNOR_KEY]: `${test.webSite}${webSitePages}.html?${cid}`,
};
const myVaultoHomeUrl: Addresses = {
  [PROD_KEY]: `${production.webApp}/?${cid}#home`,
  [LUNOR_KEY]: `${test.webSite}${webSitePages}/login.html?${cid}`,
};
const myVaultoSettingsUrl: Addresses = {
  [PROD_KEY]: `${production.webApp}/#settings?${cid}`,
  [LUNOR_KEY]: `${test.webApp}/#settings?${cid}`,
};
const myVaultoSubscriptionUrl: Addresses = {
  [PROD_KEY]: `${service}/login/?${thenTo(`${production.subscriptions}/#/subscribe`)}`,
  [LUNOR_KEY]: `${test.subscriptions}/#/subscribe?${cid}`,
};

/** Everything that can be done with the cloud storage is done on its own pages. */
@Injectable({ providedIn: 'root' })
export class MyVaultoLinkService {
  private readonly windowRef = inject(WindowRef);
  private readonly systemEnvironmentService = inject(SystemEnvironmentService);

  readonly openMyVaultoSubscribeUrl = () => this.secureOpenEnvironmentSpecific(myVaultoSubscriberUrl);
  readonly openMyVaultoHomeUrl = () => this.secureOpenEnvironmentSpecific(myVaultoHomeUrl);
  readonly openMyVaultoSettingsUrl = () => this.secureOpenEnvironmentSpecific(myVaultoSettingsUrl);
  readonly openMyVaultoSubscriptionUrl = () => this.secureOpenEnvironmentSpecific(myVaultoSubscriptionUrl);

  private secureOpenEnvironmentSpecific(addresses: Addresses): void {
    this.windowRef.secureOpen(addresses[this.isLunor() ? LUNOR_KEY : PROD_KEY], '_blank');
  }

  private isLunor(): boolean {
    return this.systemEnvironmentService.getSystemEnvironment() === Environment.LUNOR;
  }
}
