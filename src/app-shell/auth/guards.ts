import { inject } from '@angular/core';
import { CanActivateFn, Router } from '@angular/router';
import { AuthService } from './auth.service';

/** By the first segment of an address: what visitors see there who are not logged in. */
const previews = new Map([
  ['products', '/products/preview'],
  ['dashboard', '/products/preview'],
  ['preworld', '/preworld/preview'],
  ['myprofile', '/preworld/preview'],
  ['activities', '/preworld/preview'],
]);

/** For pages of the customer. Those without a preview stay closed. */
export const loggedInGuard: CanActivateFn = (_route, { url }) => {
  if (inject(AuthService).isLoggedIn()) return true;

  const [, section] = url.split(/[/;?#]/);
  const preview = previews.get(section);
  return preview ? inject(Router).parseUrl(preview) : false;
};

export const loggedOutGuard: CanActivateFn = () =>
  !inject(AuthService).isLoggedIn() || inject(Router).parseUrl('/preworld');
