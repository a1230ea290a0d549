import { inject } from '@angular/core';
import { toObservable } from '@angular/core/rxjs-interop';
import {
  HelmdeckUrlFactoryService,
  injectLateLink,
  orElse,
  OutgoingDeepLinkUseCase,
  sideAnswer,
  skipEmpty,
} from '@care-core';
import { EMPTY } from 'rxjs';
import { injectHelmdeckLink } from './helmdeck-link';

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
