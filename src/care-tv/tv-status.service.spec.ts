import { HttpTestingController } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { setUpTv } from './testing';
import { TvStatusService } from './tv-status.service';

const address = '/qox/rir/tv/boxes/heartbeat/v1/91';
const fresh = { active: true, elapsedTimeSinceRequestInMs: -5000 };
const stale = { active: true, elapsedTimeSinceRequestInMs: -5001 };

describe('TvStatusService', () => {
  let http: HttpTestingController;

  beforeEach(() => vi.useFakeTimers());
  afterEach(() => vi.useRealTimers());

  function start(answer: object | null) {
    http = setUpTv();
    const seen: unknown[] = [];
    TestBed.inject(TvStatusService)
      .getNewHeartBeat('91')
      .subscribe({ next: (value) => seen.push(value), error: () => seen.push('failed') });
    http.expectOne({ method: 'PUT', url: address }).flush(answer);
    return seen;
  }

  it('reads until the status of every box is fresh', () => {
    const seen = start({ timestamp: 'a+b' });
    vi.advanceTimersByTime(400);

    for (const answer of [null, [fresh, stale], [fresh, fresh]]) {
      vi.advanceTimersByTime(499);
      http.verify();
      vi.advanceTimersByTime(1);
      http.expectOne(`${address}?ts=a%2Bb`).flush(answer);
    }
    vi.advanceTimersByTime(60_000);

    expect(seen).toEqual([[fresh, fresh]]);
    http.verify();
  });

  it('cuts off every slow read but the eighth, and then gives up', () => {
    const seen = start({ timestamp: 0 });
    vi.advanceTimersByTime(60_000);
    const reads = http.match(address);
    expect(reads.map(({ cancelled }) => cancelled)).toEqual([...Array(7).fill(true), false]);

    reads[7].flush([stale]);

    expect(seen).toEqual([null]);
  });

  it('fails without a read when the request has no answer', () => {
    expect(start(null)).toEqual(['failed']);
    vi.advanceTimersByTime(60_000);
    http.verify();
  });
});
