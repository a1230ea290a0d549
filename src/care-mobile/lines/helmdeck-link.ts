import { inject } from '@angular/core';
import { HelmdeckUrlFactoryService, OutgoingDeepLinkUseCase, ParametersEncrypterService } from '@care-core';
import { defer, map, Observable } from 'rxjs';

/** Asks for the address of a page of the self-service portal, for one phone number and with the way back. */
export function injectHelmdeckLink(useCase: OutgoingDeepLinkUseCase): (phoneNumber: string) => Observable<string> {
  const encrypter = inject(ParametersEncrypterService);
  const urls = inject(HelmdeckUrlFactoryService);

  return (phoneNumber) =>
    defer(() => encrypter.encryptParameters(useCase, encrypter.buildHelmdeckHttpParams(phoneNumber))).pipe(
      map(urls.buildHelmdeckUrl),
    );
}
