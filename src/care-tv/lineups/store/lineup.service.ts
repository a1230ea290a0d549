import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { requireList } from '@care-core';
import { backEndAddress } from '@front-end-library';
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

  loadLineups(accountNumber: string): Observable<Lineup[]> {
    return this.http.get<Lineup[]>(addressOf(accountNumber)).pipe(
      map(requireList),
      map((lineups) => lineups.filter(hasId).map((lineUp) => ({ ...lineUp, channelIds: lineUp.channelIds ?? [] }))),
    );
  }

  loadDefaultChannels(accountNumber: string): Observable<TvChannel[]> {
    return this.http.get<TvChannel[]>(`${addressOf(accountNumber)}/default`).pipe(map(requireList));
  }

  createLineUp(accountNumber: string, lineUp: LineupDraft): Observable<unknown> {
    return this.http.post(addressOf(accountNumber), lineUp);
  }

  updateLineUp(accountNumber: string, lineUp: Lineup): Observable<unknown> {
    return this.http.put(addressOf(accountNumber), lineUp);
  }

  deleteLineUp(accountNumber: string, lineUpId: LineupId): Observable<unknown> {
    return this.http.delete(addressOf(accountNumber) + backEndAddress`/${lineUpId}`);
  }
}

const addressOf = (accountNumber: string) => backEndAddress`/qox/rir/tv/lineup/v1/${accountNumber}`;
