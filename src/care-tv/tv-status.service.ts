import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { required } from '@care-core';
import { backEndAddress } from '@front-end-library';
import { first, map, Observable, switchMap, take, tap, timer } from 'rxjs';

export interface BoxHeartbeat {
  /** The box is on and answers. */
  active: boolean;
  /** The TV set that it is connected to. */
  tvModel?: string;
  /** Negative for a status from before the request. */
  elapsedTimeSinceRequestInMs: number;
}

interface HeartbeatRequestAnswer {
  timestamp?: Timestamp;
}

type Timestamp = string | number;

const FIRST_READ_MS = 900;
const BETWEEN_READS_MS = 500;
const MOST_READS = 8;
const OLDEST_FRESH_STATUS_MS = -5000;

/** Asks TV boxes for a sign of life. */
@Injectable({ providedIn: 'root' })
export class TvStatusService {
  private readonly http = inject(HttpClient);

  /** Of all boxes; null when one of them gives no fresh status in time. */
  getNewHeartBeat(bavn: string): Observable<BoxHeartbeat[] | null> {
    return this.requestHeartBeat(bavn).pipe(switchMap(({ timestamp }) => this.getHeartBeatByPolling(bavn, timestamp)));
  }

  getNewHeartBeatForBox(bavn: string, stbId: string): Observable<BoxHeartbeat | null> {
    return this.requestHeartBeat(bavn, stbId).pipe(
      switchMap(({ timestamp }) => this.getHeartBeatForBoxByPolling(bavn, stbId, timestamp)),
    );
  }

  /** Without `ts` it is the last status that the back end holds. */
  getBoxStatus(bavn: string, stbId: string, ts?: Timestamp): Observable<BoxHeartbeat | null> {
    return this.http
      .get<BoxHeartbeat | null>(addressOf(bavn, stbId, ts))
      .pipe(tap((status) => status && required(status.active, 'The status says nothing')));
  }

  private getStatus(bavn: string, ts?: Timestamp): Observable<BoxHeartbeat[] | null> {
    return this.http.get<BoxHeartbeat[] | null>(addressOf(bavn, undefined, ts));
  }

  private requestHeartBeat(bavn: string, stbId?: string): Observable<HeartbeatRequestAnswer> {
    return this.http
      .put<HeartbeatRequestAnswer | null>(addressOf(bavn, stbId), {})
      .pipe(map((answer) => required(answer, 'The heartbeat was not started')));
  }

  private getHeartBeatByPolling(bavn: string, ts?: Timestamp) {
    return pollUntil((all) => Array.isArray(all) && all.every(isFresh), this.getStatus(bavn, ts));
  }

  private getHeartBeatForBoxByPolling(bavn: string, stbId: string, ts?: Timestamp) {
    return pollUntil(isFresh, this.getBoxStatus(bavn, stbId, ts));
  }
}

/** Each read cancels the one before it. Null when no answer passes the test. */
function pollUntil<Answer>(test: (answer: Answer) => boolean, read: Observable<Answer>): Observable<Answer | null> {
  return timer(FIRST_READ_MS, BETWEEN_READS_MS).pipe(
    take(MOST_READS),
    switchMap(() => read),
    first(test, null),
  );
}

const isFresh = (status: BoxHeartbeat | null) =>
  !!status && status.elapsedTimeSinceRequestInMs >= OLDEST_FRESH_STATUS_MS;

const addressOf = (bavn: string, stbId?: string, ts?: Timestamp) =>
  backEndAddress`/qox/rir/tv/boxes/heartbeat/v1/${bavn}` +
  (stbId ? backEndAddress`/${stbId}` : '') +
  (ts ? backEndAddress`?ts=${ts}` : '');
