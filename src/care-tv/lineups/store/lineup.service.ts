import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { requireList } from '@care-core';
import { answerKey, backEndAddress, Change, Written } from '@front-end-library';
import { map, Observable } from 'rxjs';

export type LineupId = string | number;

/** A customer's own channel list. What else the back end sends with it travels back with each save. */
export interface Lineup {
  id: LineupId;
  name: string;
  channelIds: string[];
}

/** It has no id until it is created. */
export type LineupDraft = Omit<Lineup, 'id'> & { id?: LineupId };

export interface TvChannel {
  identifier: string;
  /** Of its logo. */
  guid: string;
  name: string;
  languages?: string[];
  /** The quality of the picture. */
  shape?: string;
  channelLogoUrl?: string;
}

export const hasId = (lineUp: LineupDraft | null): lineUp is Lineup => (lineUp?.id ?? '') !== '';

@Injectable({ providedIn: 'root' })
export class LineupService {
  private readonly http = inject(HttpClient);
  private readonly written = inject(Written);

  /** With those that were created and that the back end doesn't list yet: they have no id. */
  loadLineups(accountNumber: string): Observable<LineupDraft[]> {
    return this.http.get<Lineup[]>(addressOf(accountNumber)).pipe(
      map(requireList),
      map((lineups) => lineups.filter(hasId).map((lineUp) => ({ ...lineUp, channelIds: lineUp.channelIds ?? [] }))),
      map((lineups) => this.written.over(lineupsOf(accountNumber), lineups)),
    );
  }

  loadDefaultChannels(accountNumber: string): Observable<TvChannel[]> {
    return this.http.get<TvChannel[]>(`${addressOf(accountNumber)}/default`).pipe(map(requireList));
  }

  createLineUp(accountNumber: string, lineUp: LineupDraft): Observable<unknown> {
    return this.http
      .post(addressOf(accountNumber), lineUp)
      .pipe(this.written.onceSaved(lineupsOf(accountNumber), withNew(lineUp)));
  }

  updateLineUp(accountNumber: string, lineUp: Lineup): Observable<unknown> {
    const { id, name, channelIds } = lineUp;
    return this.http
      .put(addressOf(accountNumber), lineUp)
      .pipe(
        this.written.onceSaved(lineupsOf(accountNumber), (lineups: LineupDraft[]) =>
          lineups.map((known) => (known.id === id ? { ...known, name, channelIds } : known)),
        ),
      );
  }

  deleteLineUp(accountNumber: string, lineUpId: LineupId): Observable<unknown> {
    return this.http
      .delete(addressOf(accountNumber) + backEndAddress`/${lineUpId}`)
      .pipe(
        this.written.onceSaved(lineupsOf(accountNumber), (lineups: LineupDraft[]) =>
          lineups.filter(({ id }) => id !== lineUpId),
        ),
      );
  }
}

const addressOf = (accountNumber: string) => backEndAddress`/qox/rir/tv/lineup/v1/${accountNumber}`;

const lineupsOf = (accountNumber: string) => answerKey<LineupDraft[]>('line-ups', accountNumber);

/** Once it was listed it may get another name, or go. */
function withNew(lineUp: LineupDraft): Change<LineupDraft[]> {
  let wasListed = false;
  return (lineups) => {
    wasListed ||= lineups.some(({ name }) => name === lineUp.name);
    return wasListed ? lineups : [...lineups, lineUp];
  };
}
