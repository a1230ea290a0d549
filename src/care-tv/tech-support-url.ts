import { inject, Signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { TechSupportUrlFactoryService, UserStoreService } from '@care-core';
import { map } from 'rxjs';

/** The support page for troubles with TV. */
export function injectTechSupportUrl(): Signal<string | undefined> {
  const urls = inject(TechSupportUrlFactoryService);
  const context$ = inject(UserStoreService).selectLegacySessionContext();
  return toSignal(context$.pipe(map((context) => urls.getTechnicalSupportUrlWithService('tv', context))));
}
