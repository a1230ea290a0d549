import { HttpInterceptorFn } from '@angular/common/http';
import { inject } from '@angular/core';
import { switchMap } from 'rxjs';
import { environment } from '../environment/environment';
import { AuthService } from './auth.service';

/** Sends requests for the back end there, with the tokens. Without valid tokens they never leave the app. */
export const authInterceptor: HttpInterceptorFn = (request, next) => {
  if (isExternalRequest(request.url)) return next(request);

  return inject(AuthService)
    .getAuthTokens()
    .pipe(
      switchMap(({ isValid, accessToken, idToken }) =>
        next(
          isValid
            ? request.clone({
                url: environment.careBackend + request.url,
                setHeaders: { Authorization: `Bearer ${accessToken}`, id_token: idToken },
              })
            : request,
        ),
      ),
    );
};

const isExternalRequest = (url: string) => /^(http|\/dashboard|\/vavavezir|\/assets|[^/]|$)/.test(url);
