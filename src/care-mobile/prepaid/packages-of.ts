import { computed, inject, Signal } from '@angular/core';
import { injectWithVcn, ItemModel } from '@care-core';
import { cardWalk } from '@front-end-library';
import { injectWordMissingValues } from './missing-values';
import { PrepaidUsageStoreService } from './prepaid-usage-store.service';

/** The list is missing while the packages load, and when they cannot be loaded. */
export function packagesOf(line: Signal<ItemModel | undefined>) {
  const withVcn = injectWithVcn();
  const usage = inject(PrepaidUsageStoreService);
  const wordMissingValues = injectWordMissingValues();

  const walk = cardWalk({
    subject: () => line()?.bundleIntegrationId,
    load: (id, again) => withVcn((vcn) => usage.checkAndLoadPrepaidUsage(vcn, id, again)),
  });
  return { walk, list: computed(() => walk.content()?.map(wordMissingValues)) };
}
