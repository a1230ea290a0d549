import { inject, Signal } from '@angular/core';
import { HelmdeckUrlFactoryService, OutgoingDeepLinkUseCase, sideAnswer } from '@care-core';
import { catchError, EMPTY, of } from 'rxjs';
import { injectHelmdeckLink } from '../lines/helmdeck-link';

/** Where data packages for the number are bought; the portal's first page when the back end gives no address. */
export function dataPackageLink(phoneNumber: () => string | undefined): Signal<string | undefined> {
  const purchaseLinkOf = injectHelmdeckLink(OutgoingDeepLinkUseCase.HELMDECK_ADDITIONAL_PACKAGES);
  const helmdeckUrls = inject(HelmdeckUrlFactoryService);

  return sideAnswer(phoneNumber, (number) =>
    number ? purchaseLinkOf(number).pipe(catchError(() => of(helmdeckUrls.returnHelmdeckBaseUrl()))) : EMPTY,
  );
}
