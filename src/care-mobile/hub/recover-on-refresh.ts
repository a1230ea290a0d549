import { inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { customerLoaded, refreshed } from '@care-core';
import { CardState, CardWalk } from '@front-end-library';
import { Actions, ofType } from '@ngrx/effects';
import { filter } from 'rxjs';

/** For a widget whose error cannot be closed: a failed load is tried again whenever the stores retry theirs. */
export function recoverOnRefresh<Content>(walk: CardWalk<Content>): void {
  inject(Actions)
    .pipe(
      ofType(customerLoaded, refreshed),
      filter(() => walk.state() === CardState.INITIAL_ERROR),
      takeUntilDestroyed(),
    )
    .subscribe(() => walk.reload());
}
