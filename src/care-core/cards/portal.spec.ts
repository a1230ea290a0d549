import { Injector, runInInjectionContext } from '@angular/core';
import { SessionContext, WindowRef } from '@front-end-library';
import { Subject } from 'rxjs';
import { UserStoreService } from '../user/user-store.service';
import { injectPortal } from './portal';

it('opens a portal once the session context is known, and not after the customer has left', () => {
  const contexts = new Subject<SessionContext>();
  const secureOpen = vi.fn();
  const injector = Injector.create({
    providers: [
      { provide: UserStoreService, useValue: { selectLegacySessionContext: () => contexts } },
      { provide: WindowRef, useValue: { secureOpen } },
    ],
  });
  const openPortal = runInInjectionContext(injector, injectPortal);
  const press = () => openPortal((context) => `/light/${context}`);

  press();
  press();
  contexts.next(SessionContext.ONLINE);
  contexts.next(SessionContext.POLD);
  press();
  injector.destroy();
  contexts.next(SessionContext.NORVEL);

  expect(secureOpen).toHaveBeenCalledExactlyOnceWith('/light/online', '_self');
});
