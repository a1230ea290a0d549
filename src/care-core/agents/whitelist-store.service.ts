import { inject, Injectable } from '@angular/core';
import { Store } from '@ngrx/store';
import { map, Observable, take } from 'rxjs';
import { skipEmpty } from '../store/skip-empty';
import { lazyLoadVaVavezir4AgentsWhitelist, whitelistFeature } from './whitelist.store';

@Injectable({ providedIn: 'root' })
export class WhitelistStoreService {
  private readonly store = inject(Store);

  /** Emits once. The first answer holds for the session, and a failure counts as no. */
  isVavavezirWhitelistedAgent(): Observable<boolean> {
    this.store.dispatch(lazyLoadVaVavezir4AgentsWhitelist());
    return this.store.select(whitelistFeature.selectVaVavezir4AgentsWhitelist).pipe(
      skipEmpty(),
      take(1),
      map(({ isWhitelisted }) => isWhitelisted),
    );
  }
}
