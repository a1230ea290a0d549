import { inject } from '@angular/core';
import { CareTrackingService, DashboardTitleService } from '@care-core';
import { subpageItem } from '@care-ui';
import { of } from 'rxjs';

/** The id in the address only marks the selected product: a mail page shows the service of the customer's account. */
export function subpageMail(titleKey: string, trackedPage: string) {
  const titleService = inject(DashboardTitleService);
  inject(CareTrackingService).trackPage('dashboard', trackedPage);
  return subpageItem({
    parameter: 'messagingServiceId',
    find: (id) => of({ id }),
    title: () => titleService.setTitle(titleKey),
  });
}
