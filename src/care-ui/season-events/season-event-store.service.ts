import { inject, Injectable } from '@angular/core';
import { skipEmpty } from '@care-core';
import { createAction, Store } from '@ngrx/store';
import { map, Observable } from 'rxjs';
import { SeasonEventType } from './season-event-type';

const RequestEvents = createAction('[Events] Request Events');

interface AppState {
  'season-events'?: { loading: boolean; events: SeasonEventType[] };
}

/** A campaign starts by registering the slice "season-events". Nothing does today, so these streams stay silent. */
@Injectable({ providedIn: 'root' })
export class SeasonEventStoreService {
  private readonly store = inject<Store<AppState>>(Store);

  loadEvents(): void {
    this.store.dispatch(RequestEvents());
  }

  getEvents(): Observable<SeasonEventType[]> {
    this.loadEvents();
    return this.store.select(selectEvents).pipe(skipEmpty());
  }

  isEventActive(type: SeasonEventType): Observable<boolean> {
    return this.getEvents().pipe(map((events) => events.includes(type)));
  }
}

const selectEvents = ({ 'season-events': slice }: AppState) => (slice && !slice.loading ? slice.events : null);
