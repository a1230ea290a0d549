import { Injectable } from '@angular/core';
import { SessionContext } from '@front-end-library';
import { injectUrl, LANGUAGE, RETURN_URL } from '../inject-url';

@Injectable({ providedIn: 'root' })
export class IdentityUrlFactoryService {
  private readonly url = injectUrl();

  readonly createIdentityCaptureUrl = (context: SessionContext) =>
    this.url(`/idcap/${context}`, { returnUrl: RETURN_URL, cancelUrl: RETURN_URL, lang: LANGUAGE });
}
