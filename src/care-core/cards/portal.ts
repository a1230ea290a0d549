import { inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { SessionContext, WindowRef } from '@front-end-library';
import { map, Subject, switchMap, take } from 'rxjs';
import { UserStoreService } from '../user/user-store.service';

type CreateUrl = (context: SessionContext) => string;

/** Opens a page of a portal as soon as the session context is known, unless the component is gone by then. */
export function injectPortal(): (createUrl: CreateUrl, target?: string) => void {
  const userStoreService = inject(UserStoreService);
  const windowRef = inject(WindowRef);
  const wishes = new Subject<{ createUrl: CreateUrl; target: string }>();

  wishes
    .pipe(
      switchMap((wish) =>
        userStoreService.selectLegacySessionContext().pipe(
          take(1),
          map((context) => ({ ...wish, context })),
        ),
      ),
      takeUntilDestroyed(),
    )
    .subscribe(({ createUrl, context, target }) => windowRef.secureOpen(createUrl(context), target));

  return (createUrl, target = '_self') => wishes.next({ createUrl, target });
}
