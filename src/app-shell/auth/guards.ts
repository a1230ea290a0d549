import { inject } from '@angular/core';
import { CanActivateFn, Router } from '@angular/router';
import { AuthService } from './auth.service';

/** For pages of the customer. The root pages have a preview for those who are not logged in; others stay closed. */
export const loggedInGuard: CanActivateFn = (_route, { url }) => {
  if (inject(AuthService).isLoggedIn()) return true;

  const rootPage = /^\/(products|preworld)(?=[/?#]|$)/.exec(url)?.[0];
  return rootPage ? inject(Router).parseUrl(`${rootPage}/preview`) : false;
};

export const loggedOutGuard: CanActivateFn = () =>
  !inject(AuthService).isLoggedIn() || inject(Router).parseUrl('/preworld');
