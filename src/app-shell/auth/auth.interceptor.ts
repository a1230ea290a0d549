import { HttpInterceptorFn } from '@angular/common/http';
import { inject } from '@angular/core';
import { switchMap } from 'rxjs';
import { environment } from '../environment/environment';
import { AuthService } from './auth.service';

/** Only what the back end is asked travels there, together with the tokens. Without valid ones it stays here. */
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
