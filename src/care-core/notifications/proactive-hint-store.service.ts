import { inject, Injectable } from '@angular/core';
import { createSelector, Store } from '@ngrx/store';
import { Observable } from 'rxjs';
import { skipEmpty } from '../store/skip-empty';
import { ProactiveHintModel } from './notification';
import { loadProactiveHint, proactiveHintClosed, proactiveHintFeature } from './proactive-hint.store';

/** The hint of the home page. Nobody asks here whether it is closed: the page keeps that itself. */
@Injectable({ providedIn: 'root' })
export class ProactiveHintStoreService {
  private readonly store = inject(Store);

  loadProactiveHint(): void {
    this.store.dispatch(loadProactiveHint());
  }

  /** Holds for every later hint of the session too. */
  userCloseProactiveHint(): void {
    this.store.dispatch(proactiveHintClosed());
  }

  isLoading(): Observable<boolean> {
    return this.store.select(proactiveHintFeature.selectIsLoading);
  }

  selectProactiveHint(): Observable<ProactiveHintModel> {
    return this.store.select(proactiveHintFeature.selectProactiveHint).pipe(skipEmpty());
  }

  hasUserClosedProactiveHint(): Observable<boolean> {
    return this.store.select(proactiveHintFeature.selectUserClosedProactiveHint);
  }

  isProactiveHintVisible(): Observable<boolean> {
    return this.store.select(selectIsVisible);
  }
}

const selectIsVisible = createSelector(
  proactiveHintFeature.selectProactiveHint,
  proactiveHintFeature.selectUserClosedProactiveHint,
  (hint, isClosed) => !!hint && !isClosed,
);
