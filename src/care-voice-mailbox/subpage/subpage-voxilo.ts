import { computed, inject, Signal } from '@angular/core';
import { CareTrackingService } from '@care-core';
import { subpageItem } from '@care-ui';
import { distinctUntilChanged, map, takeWhile } from 'rxjs';
import { VoxiloNavigationService } from '../mailboxes/voxilo-navigation.service';
import { VoxiloStoreService } from '../mailboxes/voxilo-store.service';
import { VoxiloModel, VoxiloType } from '../mailboxes/voxilo.model';

export enum VoxiloSubpage {
  ADD_NEW_VOXILO = 'ADD_NEW_VOXILO',
  FAX = 'FAX',
  GREETINGS = 'GREETINGS',
  MESSAGES = 'MESSAGES',
  SETTINGS = 'SETTINGS',
}

/**
 * The mailbox that the address names: selects it and tracks the page. An unknown one is null. If it is unknown from the
 * start, the portal opens, where the customer can link it. With `once` the page keeps its mailbox whatever becomes of
 * the list, as one that removes it must.
 */
export function subpageVoxilo(subpage: VoxiloSubpage, { once = false } = {}): Signal<VoxiloModel | null | undefined> {
  const voxiloStoreService = inject(VoxiloStoreService);
  const voxiloNavigationService = inject(VoxiloNavigationService);
  const careTrackingService = inject(CareTrackingService);

  const trackPage = ({ type }: VoxiloModel) =>
    careTrackingService.trackPage(
      'dashboard',
      `voxilo/${type === VoxiloType.PRO ? 'pro' : 'basic'}/${subpage.toLowerCase()}`,
    );

  const item = subpageItem({
    parameter: 'hash',
    find: (hash) =>
      voxiloStoreService.getVoxiloByHash(hash).pipe(
        distinctUntilChanged(),
        takeWhile((voxilo) => !once || !voxilo, true),
        map((voxilo, index) => {
          if (voxilo) trackPage(voxilo);
          else if (index === 0) voxiloNavigationService.navigateToAddVoxiloUrlWithoutBackLink();
          return { id: hash, voxilo };
        }),
      ),
    owner: ({ voxilo }) => voxilo?.msisdn.phoneNumber,
  });
  return computed(() => item()?.voxilo);
}
