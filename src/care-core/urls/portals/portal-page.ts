import { injectUrl, LANGUAGE, Query } from '../inject-url';

/** Most portal pages take the language first: after the query that the address itself holds, before the given one. */
export function injectPortalPage() {
  const url = injectUrl();
  return (address: string, query?: Query, hashPath?: string) => url(address, { lang: LANGUAGE, ...query }, hashPath);
}
