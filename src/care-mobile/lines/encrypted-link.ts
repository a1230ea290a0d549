import { HttpParams } from '@angular/common/http';
import { inject } from '@angular/core';
import { injectWithVcn, OutgoingDeepLinkUseCase, ParametersEncrypterService, UrlService } from '@care-core';
import { CardWalk } from '@front-end-library';

type BuildParams = (encrypter: ParametersEncrypterService, vcn: string) => HttpParams;

/** Opens a portal whose address the back end writes after the tap. The card spins meanwhile, and shows a failure. */
export function injectEncryptedLink<Content>(walk: CardWalk<Content>, useCase: OutgoingDeepLinkUseCase) {
  const withVcn = injectWithVcn();
  const encrypter = inject(ParametersEncrypterService);
  const urlService = inject(UrlService);

  return (buildParams: BuildParams): void =>
    walk.ask({
      send: () => withVcn((vcn) => encrypter.encryptParameters(useCase, buildParams(encrypter, vcn))),
      done: (url) => urlService.navigateToUrl(url),
    });
}
