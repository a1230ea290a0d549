import { inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { CustomerStoreService, UrlService, UserStoreService } from '@care-core';
import { SessionContext } from '@front-end-library';
import { combineLatest, map } from 'rxjs';

type CreateUrl = (context: SessionContext, vcn: string) => string;

/** Opens a page of the address portal as soon as session context and customer number are known. */
export function injectAddressPortal(): (createUrl: CreateUrl) => void {
  const urlService = inject(UrlService);
  const session = combineLatest([
    inject(UserStoreService).selectLegacySessionContext(),
    inject(CustomerStoreService).selectCustomerVcn(),
  ]).pipe(takeUntilDestroyed());

  return (createUrl) => urlService.navigateToUrl(session.pipe(map(([context, vcn]) => createUrl(context, vcn))));
}
