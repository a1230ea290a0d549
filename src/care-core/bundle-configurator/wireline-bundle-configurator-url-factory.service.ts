/*
 * Builds the configurator's address with the new exchange id in the query and the one of the open
 * page, if there is one, in the path.
 */
import { Injectable } from '@angular/core';
import { ActivatedRouteSnapshot } from '@angular/router';
import { pathSegment } from '@front-end-library';
import { injectUrl } from '../urls/inject-url';

@Injectable({ providedIn: 'root' })
export class WirelineBundleConfiguratorUrlFactoryService {
  private readonly url = injectUrl();

  createBundleConfiguratorUrl(route: ActivatedRouteSnapshot, exchangeId?: string): string {
    // Read from the top-level route, whichever route the caller hands in.
    const exchangeIdOfRoute: string | undefined = route.root.firstChild?.params['exchangeId'];
    const path = exchangeIdOfRoute ? `/${pathSegment(exchangeIdOfRoute)}/` : '';
    return this.url(`/bundle-configurator${path}`, { exchangeId: exchangeId || null });
  }
}
