import { inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { Router } from '@angular/router';
import { CustomerStoreService, HomescreenUrlFactoryService, injectPortal } from '@care-core';
import { CustomerSegment, SessionContext } from '@front-end-library';

/** Goes back to a page of the app. Business customers came from the portal: its home page, unless another is given. */
export function injectWayBack(): (page: string[], createPortalUrl?: (context: SessionContext) => string) => void {
  const router = inject(Router);
  const homescreenUrls = inject(HomescreenUrlFactoryService);
  const openPortal = injectPortal();
  const customerSegment = toSignal(inject(CustomerStoreService).selectCustomerSegment());

  return (page, createPortalUrl = homescreenUrls.createHomePageUrl) => {
    if (customerSegment() === CustomerSegment.SME) openPortal(createPortalUrl);
    else void router.navigate(customerSegment() ? page : ['/error']);
  };
}
