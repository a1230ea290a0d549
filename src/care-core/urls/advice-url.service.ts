import { inject, Injectable } from '@angular/core';
import { LocationRef } from '@front-end-library';

/**
 * The back end sends advice with its errors; the addresses in it have gaps that only the app can fill. Has no caller:
 * cards use the function below.
 */
@Injectable({ providedIn: 'root' })
export class AdviceUrlService {
  private readonly locationRef = inject(LocationRef);

  replaceAdviceValueInUrl(url: string): string {
    return replaceAdviceUrlPlaceholders(this.locationRef, url);
  }
}

export function replaceAdviceUrlPlaceholders(locationRef: LocationRef, url: string): string {
  const returnUrl = encodeURIComponent(locationRef.nativeLocation.href);
  return url.replace('{sna}', 'vavavezir').replace('{rurl}', returnUrl);
}
