/*
 * Checks how saved changes are laid over answers that may still be old, and when they stop. Before
 * each test one change, the name Bea, is written for the key person; the tests add more or let
 * time or the session end, then look at what comes out for a given answer.
 */
import { TestBed } from '@angular/core/testing';
import { Subject } from 'rxjs';
import { SESSION_END } from './session-end';
import { answerKey, Written } from './written';

describe('what was written', () => {
  const sessionEnd = new Subject<void>();
  let written: Written;
  const old = { name: 'Anna', mail: 'anna@old' };
  const person = answerKey<typeof old>('person');
  const shown = (answer = old) => written.over(person, answer);

  beforeEach(() => {
    // The fake clock has to run before the change is added, because add takes the time of its end
    // from Date.now.
    vi.useFakeTimers();
    TestBed.configureTestingModule({ providers: [{ provide: SESSION_END, useValue: sessionEnd }] });
    written = TestBed.inject(Written);
    written.add(person, (before: typeof old) => ({ ...before, name: 'Bea' }));
  });

  afterEach(() => void vi.useRealTimers());

  it('lies over the answers until one has all of it', () => {
    written.add(person, (before: typeof old) => ({ ...before, name: 'Cleo' }));
    written.add(person, (before: typeof old) => ({ ...before, mail: 'new' }));
    // The answer already has the first change but not the later ones. All three run in order, so
    // Cleo replaces Bea.
    expect(shown({ ...old, name: 'Bea' })).toEqual({ name: 'Cleo', mail: 'new' });
    expect(shown({ ...old, name: 'Cleo' })).toEqual({ name: 'Cleo', mail: 'new' });

    // This answer has everything, so the changes are dropped, and the old answer below passes
    // through untouched.
    shown({ name: 'Cleo', mail: 'new' });
    expect(shown()).toEqual(old);
  });

  it.each([
    ['a quarter of an hour', () => vi.advanceTimersByTime(900_000)],
    ['the log-out', () => sessionEnd.next()],
  ])('ends with %s', (_, end) => {
    expect(shown().name).toBe('Bea');
    expect(written.over(answerKey<typeof old>('somebody else'), old)).toBe(old);
    end();
    expect(shown()).toBe(old);
  });
});
