import { inject } from '@angular/core';
import { injectLanguage, Language } from '../language/language';
import { UrlBuilderService } from './url-builder.service';

/** As a query value: the customer's language. */
export const LANGUAGE = Symbol('language');
/** As a query value: where the portal sends the customer back to. */
export const RETURN_URL = Symbol('return url');
export const RELATIVE_RETURN_URL = Symbol('relative return url');

type QueryValue = string | number | boolean | typeof LANGUAGE | typeof RETURN_URL | typeof RELATIVE_RETURN_URL;

/** Portals rely on the order of the parameters. Those that are null or undefined are left out. */
export type Query = Record<string, QueryValue | null | undefined>;

/** A page that has another path in each language. */
export type TranslatedPath = Record<Language, string>;

/** For the address factories. Query values are encoded here; the hash goes in as it is. */
export function injectUrl() {
  const urlBuilderService = inject(UrlBuilderService);
  const language = injectLanguage();

  return (path: string | TranslatedPath, query: Query = {}, hashPath = ''): string => {
    const url = urlBuilderService
      .urlBuilder()
      .withBaseUrl(typeof path === 'string' ? path : path[language()])
      .withHashPath(hashPath);
    for (const [key, value] of Object.entries(query)) {
      if (value === LANGUAGE) url.withParameter(key, language());
      else if (value === RETURN_URL) url.withReturnUrlParameter(key);
      else if (value === RELATIVE_RETURN_URL) url.withRelativeReturnUrlParameter(key);
      else if (value !== null && value !== undefined) url.withParameter(key, value);
    }
    return url.buildUrl();
  };
}
