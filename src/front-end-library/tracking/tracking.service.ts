import { Injectable } from '@angular/core';
import { Observable, of } from 'rxjs';
import { TrackingEvent } from './tracking-event';

/** Sends nothing by itself: the app puts its own tracker in this place. */
@Injectable({ providedIn: 'root' })
export class TrackingService {
  trackEvent(_event: TrackingEvent, _parameters?: unknown, _callback?: unknown, _onNextPage?: boolean): void {
    // nobody listens
  }

  trackPage(
    _segment?: string,
    _path?: string,
    _sessionContext?: string,
    _module?: string,
    _key?: string,
    _value?: string,
  ): void {
    // nobody listens
  }

  load(): Observable<null> {
    return of(null);
  }
}
