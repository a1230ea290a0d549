import { inject } from '@angular/core';
import { toObservable } from '@angular/core/rxjs-interop';
import {
  HelmdeckUrlFactoryService,
  injectLateLink,
  orElse,
  OutgoingDeepLinkUseCase,
  ParametersEncrypterService,
  sideAnswer,
  skipEmpty,
} from '@care-core';
import { defer, EMPTY, map, Observable } from 'rxjs';

/** Asks for the address of a page of the self-service portal, for one phone number and with the way back. */
export function injectHelmdeckLink(useCase: OutgoingDeepLinkUseCase): (phoneNumber: string) => Observable<string> {
  const encrypter = inject(ParametersEncrypterService);
  const urls = inject(HelmdeckUrlFactoryService);

  return (phoneNumber) =>
    defer(() => encrypter.encryptParameters(useCase, encrypter.buildHelmdeckHttpParams(phoneNumber))).pipe(
      map(urls.buildHelmdeckUrl),
    );
}

/**
 * Gives a function that opens a page of the self-service portal for the number, or the portal's first page when the
 * back end gives no address. That is asked for at once, and a tap that comes sooner waits for it a little.
 */
export function helmdeckPage(useCase: OutgoingDeepLinkUseCase, phoneNumber: () => string | undefined): () => void {
  const linkOf = injectHelmdeckLink(useCase);
  const urls = inject(HelmdeckUrlFactoryService);
  const open = injectLateLink();
  const address = toObservable(
    sideAnswer(phoneNumber, (number) => (number ? linkOf(number) : EMPTY), {
      ifFailed: () => urls.returnHelmdeckBaseUrl(),
    }),
  );
  return () => open(address.pipe(skipEmpty(), orElse(urls.returnHelmdeckBaseUrl())));
}
