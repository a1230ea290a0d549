import { inject, Injectable } from '@angular/core';
import { Change, LoadError, skipEmpty, toApiNumberIfValid } from '@care-core';
import { Store } from '@ngrx/store';
import { distinctUntilChanged, ignoreElements, map, merge, Observable } from 'rxjs';
import { GreetingSettingsModel } from './greeting.model';
import { greetingSlice, VoxiloGreetingEntry } from './greeting.store';

/** The greetings of each mailbox. */
@Injectable({ providedIn: 'root' })
export class GreetingStoreService {
  private readonly store = inject(Store);
  private readonly slice = greetingSlice.connect();

  /** Gives the greetings after each load that succeeds. No page calls it. */
  checkAndLoadGreetings(msisdn: string): Observable<GreetingSettingsModel> {
    return this.checkAndLoadGreetingState(msisdn).pipe(
      map(({ data }) => data),
      skipEmpty(),
    );
  }

  /** Gives the entry with every change, even while it loads. */
  checkAndLoadGreetingState(msisdn: string): Observable<VoxiloGreetingEntry> {
    return merge(this.slice.entry(queryOf(msisdn)).pipe(ignoreElements()), this.selectGreetingEntry(msisdn));
  }

  /** No page calls it. */
  getGreetingsLoadingError(msisdn: string): Observable<LoadError> {
    return this.selectGreetingEntry(msisdn).pipe(
      map(({ error }) => error),
      skipEmpty(),
    );
  }

  /** No page calls it. */
  getGreetingsLoadingState(msisdn: string): Observable<boolean> {
    return this.selectGreetingEntry(msisdn).pipe(
      map(({ loading }) => loading),
      distinctUntilChanged(),
    );
  }

  loadGreetings(msisdn: string): void {
    this.slice.reload(queryOf(msisdn));
  }

  /** Call it when the back end has taken a change. */
  write(msisdn: string, change: Change<GreetingSettingsModel>): void {
    this.slice.write(queryOf(msisdn), change);
  }

  private selectGreetingEntry(msisdn: string): Observable<VoxiloGreetingEntry> {
    return this.store.select(greetingSlice.selectEntry(queryOf(msisdn).msisdn)).pipe(skipEmpty());
  }
}

const queryOf = (number: string) => ({ msisdn: toApiNumberIfValid(number) });
