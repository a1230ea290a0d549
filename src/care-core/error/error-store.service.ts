import { inject, Injectable } from '@angular/core';
import { Store } from '@ngrx/store';
import { Observable } from 'rxjs';
import { componentErrorChanged, errorFeature, reloadCounterIncreased, reloadCounterReset } from './error.store';

/** Notes whether a component shows a warning. Nobody reads it, and nobody counts the reloads. */
@Injectable({ providedIn: 'root' })
export class ErrorStoreService {
  private readonly store = inject(Store);

  /** Whether a component shows a warning. */
  hasComponentError(): Observable<boolean> {
    return this.store.select(errorFeature.selectHasComponentError);
  }

  dispatchComponentError(): void {
    this.store.dispatch(componentErrorChanged({ componentErrorState: true }));
  }

  resetComponentError(): void {
    this.store.dispatch(componentErrorChanged({ componentErrorState: false }));
  }

  getErrorReloadCounter(): Observable<number> {
    return this.store.select(errorFeature.selectErrorReloadCounter);
  }

  increaseReloadCounter(): void {
    this.store.dispatch(reloadCounterIncreased());
  }

  resetReloadCounter(): void {
    this.store.dispatch(reloadCounterReset());
  }
}
