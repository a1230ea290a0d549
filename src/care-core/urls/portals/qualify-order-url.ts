import { inject } from '@angular/core';
import { SessionContext } from '@front-end-library';
import { UrlBuilderService } from '../url-builder.service';

/** The order portal, in which customers choose what their access offers. It takes no language. */
export function injectQualifyOrderUrl() {
  const urlBuilderService = inject(UrlBuilderService);

  return (selectedAccessId: string, isSme: boolean, context: SessionContext): string =>
    urlBuilderService
      .urlBuilder()
      .withBaseUrl(`/map/${context}/qualifyOrder.html`)
      .withParameter('mode', isSme ? 'catalogSME' : 'catalogRES')
      .withParameter('selectedAccessId', selectedAccessId)
      .withReturnUrlParameter('returnUrl')
      .buildUrl();
}
