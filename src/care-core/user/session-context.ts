import { inject, Signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { SessionContext } from '@front-end-library';
import { UserStoreService } from './user-store.service';

/** For the addresses of the portals; undefined until the user is there. */
export function injectSessionContext(): Signal<SessionContext | undefined> {
  return toSignal(inject(UserStoreService).selectLegacySessionContext());
}
