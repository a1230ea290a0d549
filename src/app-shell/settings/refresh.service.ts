import { DestroyRef, inject, Injectable } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { fromEvent, merge, Observable, Subject } from 'rxjs';
import { AuthService } from '../auth/auth.service';

const SHORTEST_TIME_BETWEEN = 60_000;

/** Tells the pages when their data may be stale: the app came back or is online again. */
@Injectable({ providedIn: 'root' })
export class RefreshService {
  private readonly auth = inject(AuthService);
  private readonly destroyRef = inject(DestroyRef);
  private readonly refreshes = new Subject<boolean>();
  private lastRefresh?: number;

  /** Carries whether somebody is logged in. */
  readonly hasRefreshed: Observable<boolean> = this.refreshes.asObservable();

  init(): void {
    merge(fromEvent(document, 'online'), fromEvent(document, 'resume'))
      .pipe(takeUntilDestroyed(this.destroyRef))
      .subscribe(() => this.triggerRefresh());
  }

  triggerRefresh(): void {
    const now = Date.now();
    const isTooEarly = this.lastRefresh !== undefined && now - this.lastRefresh <= SHORTEST_TIME_BETWEEN;
    if (!navigator.onLine || isTooEarly) return;
    this.lastRefresh = now;
    this.refreshes.next(this.auth.isLoggedIn());
  }
}
