import { inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';
import { UrlBuilderService } from '../url-builder.service';

/** As a query value: where the portal sends the customer back to. */
export const RETURN_URL = Symbol('return url');
export const RELATIVE_RETURN_URL = Symbol('relative return url');

type PortalQuery = Record<string, string | null | undefined | typeof RETURN_URL | typeof RELATIVE_RETURN_URL>;

/**
 * For the factories of portal addresses. Portals rely on the order of the query: first what the address itself
 * holds, then the language, then the given parameters. Those without a value are left out.
 */
export function injectPortalPage() {
  const urlBuilderService = inject(UrlBuilderService);
  const translate = inject(TranslateService);

  return (address: string, parameters: PortalQuery = {}, hashPath = ''): string => {
    const url = urlBuilderService.urlBuilder().withBaseUrl(address).withHashPath(hashPath);
    const query: PortalQuery = { lang: translate.getCurrentLang(), ...parameters };
    for (const [key, value] of Object.entries(query)) {
      if (value === RETURN_URL) url.withReturnUrlParameter(key);
      else if (value === RELATIVE_RETURN_URL) url.withRelativeReturnUrlParameter(key);
      else if (typeof value === 'string') url.withParameter(key, value);
    }
    return url.buildUrl();
  };
}
