/*
 * Tests when `keepFresh` asks again, and how `isSame` and `keepSame` compare answers. `follow`
 * subscribes to a source that opens a new subject for each request, so a test decides when each
 * one answers, fails or ends. Request 0 is open as soon as `follow` returns; later ones take the
 * next index.
 */
import { EMPTY, Observable, Subject } from 'rxjs';
import { isSame, keepFresh, keepSame } from './freshness';

/** Each request is a stream that the test answers. */
function follow() {
  const [occasions, changes] = [new Subject<void>(), new Subject<void>()];
  const requests: Subject<string>[] = [];
  const ask = new Observable<string>((asker) => {
    const request = new Subject<string>();
    requests.push(request);
    return request.subscribe(asker);
  });
  const said: string[] = [];
  ask.pipe(keepFresh(occasions, () => 'failed', changes)).subscribe((answer) => said.push(answer));
  // Without an answer the request fails. With one it answers and completes, so the next occasion
  // may ask again.
  const end = (index: number, answer?: string) => {
    if (answer === undefined) return requests[index].error(new Error('no answer'));
    requests[index].next(answer);
    requests[index].complete();
  };
  return { occasions, changes, requests, said, end };
}

describe('keepFresh', () => {
  it('asks anew on each occasion, also what is still under way', () => {
    const { occasions, requests, said, end } = follow();
    occasions.next();
    // The occasion has replaced request 0 although it never answered; what counts now is request
    // 1.
    expect(requests[0].observed).toBe(false);
    end(1, 'first');
    occasions.next();
    end(2, 'second');
    expect(said).toEqual(['first', 'second']);
  });

  it('shows a failure only until there is an answer', () => {
    const { occasions, said, end } = follow();
    end(0);
    occasions.next();
    end(1, 'first');
    occasions.next();
    // Request 2 fails when 'first' is already known, so nothing is told and the old answer stands.
    end(2);
    occasions.next();
    end(3, 'second');
    expect(said).toEqual(['failed', 'first', 'second']);
  });

  it('leaves a stream alone that has answered and goes on, until its question changes', () => {
    const { occasions, changes, requests, said } = follow();
    requests[0].next('first');
    // Request 0 has answered but not completed, so this occasion is passed over. The two requests
    // counted at the end come from the start and from `changes`.
    occasions.next();
    requests[0].next('news');
    changes.next();
    requests[1].next('other');
    expect(said).toEqual(['first', 'news', 'other']);
    expect(requests).toHaveLength(2);
  });

  it('takes an end without an answer for neither', () => {
    const said: unknown[] = [];
    EMPTY.pipe(keepFresh(EMPTY, () => 'failed')).subscribe((answer) => said.push(answer));
    expect(said).toEqual([]);
  });
});

class Lamp {
  constructor(readonly level: number) {}
}

// Arrays are compared by index: [1] lacks index 1, and undefined is not 2. Dates have no fields of
// their own, so their time values decide. A blob's value is the blob itself, so two of them
// differ.
it.each([
  [{ a: 1, b: undefined }, { a: 1 }, true],
  [{ a: 1, b: 2 }, { b: 2, a: 1 }, true],
  [[], {}, false],
  [[1], [1, 2], false],
  [null, undefined, false],
  [new Lamp(1), new Lamp(1), true],
  [new Lamp(1), { level: 1 }, false],
  [new Date(5), new Date(5), true],
  [new Blob(['one']), new Blob(['two']), false],
])('compares %j with %j: %s', (one, other, expected) => {
  expect(isSame(one, other)).toBe(expected);
});

it('keepSame keeps every part of an answer that has not changed', () => {
  // Only the second lamp changes, from 2 to 3. The list around it must be new, while the first
  // lamp and the house remain the stored objects.
  const stored = { lamps: [{ level: 1 }, { level: 2 }], house: { name: 'A' } };
  const answer = keepSame(stored, { lamps: [{ level: 1 }, { level: 3 }], house: { name: 'A' } });
  expect(answer).toEqual({ lamps: [{ level: 1 }, { level: 3 }], house: { name: 'A' } });
  expect(answer.lamps[0]).toBe(stored.lamps[0]);
  expect(answer.house).toBe(stored.house);
});
