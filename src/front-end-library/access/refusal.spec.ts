/*
 * Lets a request fail with a given status and checks what `unlessDone` makes of it. Answers and
 * errors go into the same list.
 */
import { EMPTY, Observable, of, throwError } from 'rxjs';
import { unlessDone } from './refusal';

const unreadable = throwError(() => 'unreadable');

describe('unlessDone', () => {
  // After 504 the reading decides, and one that fails or ends empty leaves the error standing.
  // After 403 even 'done' changes nothing.
  it.each<[string, number, Observable<string>, unknown]>([
    ['was a success', 504, of('done'), 'done'],
    ['has failed', 504, of('as before'), { status: 504 }],
    ['has failed', 504, unreadable, { status: 504 }],
    ['has failed', 504, EMPTY, { status: 504 }],
    ['has failed', 403, of('done'), { status: 403 }],
  ])('says that an order %s after %i, as a reading tells', (_, status, reading, outcome) => {
    const told: unknown[] = [];
    throwError(() => ({ status }))
      .pipe(
        unlessDone(
          () => reading,
          (state) => state === 'done',
        ),
      )
      .subscribe({ next: (answer) => told.push(answer), error: (error) => told.push(error) });

    expect(told).toEqual([outcome]);
  });
});
