import { computed, inject, Signal } from '@angular/core';
import { Router } from '@angular/router';
import { CustomerStoreService, ItemModel, PrepaidFreeunitGroup, sideAnswer } from '@care-core';
import { EMPTY, switchMap } from 'rxjs';
import { subpageLine } from '../lines/subpage-line';
import { injectWordMissingValues } from './missing-values';
import { PrepaidUsageStoreService } from './prepaid-usage-store.service';

/** The line that a prepaid page is about. An id that the customer doesn't have leads to the start. */
export function subpagePrepaidLine(titleKey: string): Signal<ItemModel | undefined> {
  const router = inject(Router);
  return subpageLine(titleKey, () => void router.navigateByUrl('/', { replaceUrl: true }));
}

/** Empty while they load, and when they cannot be loaded. */
export function packagesOf(line: Signal<ItemModel | undefined>): Signal<PrepaidFreeunitGroup[]> {
  const customerStoreService = inject(CustomerStoreService);
  const usage = inject(PrepaidUsageStoreService);
  const wordMissingValues = injectWordMissingValues();

  const packages = sideAnswer(
    () => line()?.bundleIntegrationId,
    (id) =>
      id
        ? customerStoreService.requireCustomerVcn().pipe(switchMap((vcn) => usage.checkAndLoadPrepaidUsage(vcn, id)))
        : EMPTY,
  );
  return computed(() => packages()?.map(wordMissingValues) ?? []);
}
