import { ActivatedRouteSnapshot, RouterStateSnapshot } from '@angular/router';

/** The translation key of the page's title: the address may name it, else the route does. */
export function getRouteKeyTitle({ root }: RouterStateSnapshot): string | undefined {
  const { queryParams, data } = deepestRoute(root);
  if (queryParams['navTitle']) return queryParams['navTitle'];

  const title = data['title'] ?? data['routeId'];
  return title && !data['keepKey'] ? `TITLES.${title}` : title;
}

const deepestRoute = (route: ActivatedRouteSnapshot): ActivatedRouteSnapshot =>
  route.firstChild ? deepestRoute(route.firstChild) : route;
