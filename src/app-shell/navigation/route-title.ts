import { ActivatedRouteSnapshot, RouterStateSnapshot } from '@angular/router';

/** The translation key of the page's title: the address may name it, else the deepest route that has one does. */
export function getRouteKeyTitle({ root }: RouterStateSnapshot): string | undefined {
  return root.queryParamMap.get('navTitle') || deepestTitle(root);
}

function deepestTitle({ firstChild, routeConfig, data }: ActivatedRouteSnapshot): string | undefined {
  // The snapshot's own `data` is mixed with that of the routes above.
  const { title, routeId, keepKey } = routeConfig?.data ?? {};
  const key = routeConfig?.resolve?.['title'] ? data['title'] : (title ?? routeId);
  return (firstChild && deepestTitle(firstChild)) ?? (key && !keepKey ? `TITLES.${key}` : key);
}
