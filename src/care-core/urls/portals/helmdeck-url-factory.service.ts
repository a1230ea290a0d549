import { inject, Injectable } from '@angular/core';
import { EXTERNAL_SITES } from '../external-sites';
import { injectUrl, RETURN_URL } from '../inject-url';

/** The self-service portal for mobile lines. */
@Injectable({ providedIn: 'root' })
export class HelmdeckUrlFactoryService {
  private readonly sites = inject(EXTERNAL_SITES);
  private readonly url = injectUrl();

  /** Adds the way back to an encrypted link. */
  readonly buildHelmdeckUrl = (address: string) => this.url(address, { returnUrl: RETURN_URL });
  /** For when no encrypted link could be had. */
  readonly returnHelmdeckBaseUrl = () => this.sites.helmdeck;
}
