import { Injectable } from '@angular/core';
import { ActivatedRouteSnapshot } from '@angular/router';
import { injectUrl } from '../urls/inject-url';

@Injectable({ providedIn: 'root' })
export class WirelineBundleConfiguratorUrlFactoryService {
  private readonly url = injectUrl();

  createBundleConfiguratorUrl(route: ActivatedRouteSnapshot, exchangeId?: string): string {
    const exchangeIdOfRoute: string | undefined = route.root.firstChild?.params['exchangeId'];
    const path = exchangeIdOfRoute ? `/${encodeURIComponent(exchangeIdOfRoute)}/` : '';
    return this.url(`/bundle-configurator${path}`, { exchangeId: exchangeId || null });
  }
}
