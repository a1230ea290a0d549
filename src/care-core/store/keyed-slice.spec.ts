/*
 * Drives a small slice of light levels through loads, renewals, failures and the log-out, with
 * each answer given by hand. `create` sets the slice up in a store and hands out `loads`, one
 * subject for each time the slice asks, in the order of asking; a test answers by index and so
 * decides which load speaks when. `follow` collects what a stream says. Nothing is awaited:
 * dispatches and answers take effect synchronously, so a check can stand right behind them.
 */
import { TestBed } from '@angular/core/testing';
import { Actions } from '@ngrx/effects';
import { Action, Store } from '@ngrx/store';
import { Observable, Subject, take } from 'rxjs';
import { customerLoaded } from '../customer/customer.store';
import { now, provideStoreAndBackEnd } from '../testing';
import { keyedSlice } from './keyed-slice';
import { loggedOut } from './log-out';
import { ordered, refreshed } from './refreshed';

const hall = { house: '1', room: 'hall' };
const attic = { house: '1', room: 'attic' };
const failure = { status: 500 };

interface Options {
  keepsData?: boolean;
  retriesFailed?: boolean;
  changesWithFlows?: boolean;
  changes?: () => Subject<unknown>;
}

function create(options: Options = {}) {
  const loads: Subject<number>[] = [];
  const slice = keyedSlice({
    name: 'lights',
    fields: { key: 'place', data: 'level' },
    types: { request: 'Request', load: 'Load', success: 'Success', error: 'Error', alreadyLoaded: 'Known' },
    load: (_: typeof hall) => (loads[loads.length] = new Subject<number>()),
    // `place` is no field of the query, so the key is put together: house '1' and room 'hall' give
    // '1hall', which `stored` looks up.
    keyOf: ({ house, room }) => house + room,
    ...options,
  });
  // The slice's state and effects have to be registered before the first `inject`, which fixes the
  // test bed's providers.
  TestBed.configureTestingModule({ providers: [provideStoreAndBackEnd(), slice.provide()] });
  const store = TestBed.inject(Store);

  return {
    loads,
    store,
    lights: TestBed.runInInjectionContext(() => slice.connect()),
    stored: () => now(store.select(slice.selectEntry('1hall'))),
  };
}

/** Fills up with what the stream says. */
function follow(stream: Observable<unknown>): unknown[] {
  // A failure lands in the same list as the values, wrapped in `failed`, so one comparison covers
  // both and their order. The list goes on filling after it was returned.
  const said: unknown[] = [];
  stream.subscribe({ next: (value) => said.push(value), error: (error) => said.push({ failed: error }) });
  return said;
}

describe('keyedSlice', () => {
  // The second asker finds the entry loading and just asked for, so 'Known' answers it instead of
  // another load. A level of 0 has to come through as data: only null means that there is none.
  it('loads a key once, however many ask', () => {
    const { lights, loads } = create();
    const actions = follow(TestBed.inject(Actions)) as Action[];
    const [entries, levels] = [follow(lights.entry(hall)), follow(lights.data(hall))];
    loads[0].next(0);

    expect(entries).toEqual([{ place: '1hall', level: 0, loading: false, error: null }]);
    expect(levels).toEqual([0]);
    expect(actions.map(({ type }) => type)).toEqual(['Request', 'Load', 'Request', 'Known', 'Success']);
    expect(actions.at(-1)).toMatchObject({ type: 'Success', ...hall, level: 0 });
  });

  it("lets the newest load of a key count, and keeps other keys' loads and errors apart", () => {
    const { lights, loads } = create();
    const levels = [follow(lights.data(hall)), follow(lights.data(attic))];
    // This is the third load, as the attic has `loads[1]`. `switchMap` leaves `loads[0]` for it,
    // so the 1 is lost.
    lights.reload(hall);
    loads[0].next(1);
    loads[1].error(failure);
    loads[2].next(2);

    expect(levels).toEqual([[2], [{ failed: failure }]]);
  });

  it.each([
    [false, null],
    [true, 3],
  ])(
    'is silent while it loads again (keepsData: %s), and after a failure for who had an answer',
    (keepsData, level) => {
      const { lights, loads, stored } = create({ keepsData });
      const levels = follow(lights.data(hall));
      loads[0].next(3);
      lights.reload(hall);
      expect(stored()).toMatchObject({ level, loading: true });

      // A failed load empties the entry even with `keepsData`. Who had the 3 hears nothing,
      // because `data` lets a failure through only as the first thing it says; for the newcomer
      // below it is the first.
      loads[1].error(failure);
      expect(stored()).toMatchObject({ level: null, loading: false, error: failure });
      expect(levels).toEqual([3]);
      expect(follow(lights.data(hall))).toEqual([{ failed: failure }]);
    },
  );

  it.each([
    [false, [{ failed: failure }], 1],
    [true, [], 2],
  ])('answers who finds a failed entry (retriesFailed: %s) with %j', (retriesFailed, said, count) => {
    const { lights, loads } = create({ retriesFailed });
    lights.request(hall);
    loads[0].error(failure);

    // With `retriesFailed` the stored failure is skipped and a second load awaited, which nobody
    // answers here: hence the empty list.
    expect(follow(lights.data(hall))).toEqual(said);
    expect(loads).toHaveLength(count);
  });

  it.each([
    ['asks again', true, false],
    ['finds a failure to retry', false, true],
  ])('loads anew for a card that %s, also while the store is busy', (_, again, retriesFailed) => {
    const { lights, loads, store } = create({ retriesFailed });
    lights.request(hall);
    loads[0].error(failure);
    let levels: unknown[] = [];
    // Inside this handler the store is busy: the new load queues, and `data` still finds the old
    // failure. `entry` drops that by its identity; otherwise `levels` would hold the failure
    // instead of 5.
    TestBed.inject(Actions)
      .pipe(take(1))
      .subscribe(() => (levels = follow(lights.data(hall, again))));

    store.dispatch({ type: 'Anything' });
    loads[1].next(5);

    expect(levels).toEqual([5]);
  });

  describe('keeps what it has true', () => {
    // The fake clock also drives `Date.now()`, from which `askedAt` and the age of an entry are
    // taken.
    beforeEach(() => void vi.useFakeTimers());
    afterEach(() => void vi.useRealTimers());

    // The age has to exceed `FRESH_TIME`: 10 000 ms still count as new, 10 001 bring a second
    // load.
    it.each([
      ['soon after', 10_000, 1],
      ['later', 10_001, 2],
    ])('shows it at once to who asks %s, and renews it behind when it is old', (_, time, count) => {
      const { lights, loads } = create();
      lights.request(hall);
      loads[0].next(1);
      vi.advanceTimersByTime(time);

      // The first asker's renewal sets `askedAt` anew, so neither the second asker nor the request
      // at the end causes another.
      const entries = [follow(lights.data(hall)), follow(lights.data(hall))];
      expect(entries).toEqual([[1], [1]]);
      expect(loads).toHaveLength(count);
      loads[1]?.next(2);
      expect(entries[0]).toEqual(count === 1 ? [1] : [1, 2]);
      lights.request(hall);
      expect(loads).toHaveLength(count);
    });

    it.each([refreshed, ordered])('renews what shows, once and without a loader, on $type', (occasion) => {
      const { lights, loads, store, stored } = create();
      // Both followers of the hall ask for a renewal, but with the same action object, so one
      // passes. Nobody follows the attic, which stays as it is: two loads become three.
      const [levels] = [follow(lights.data(hall)), follow(lights.data(hall)), lights.request(attic)];
      loads[0].next(1);
      loads[1].next(1);

      store.dispatch(occasion());
      expect(loads).toHaveLength(3);
      const before = stored();
      // An equal answer leaves the very same entry object in the store, so followers do not hear 1
      // twice.
      loads[2].next(1);
      expect(stored()).toBe(before);

      store.dispatch(occasion());
      loads[3].next(2);
      expect(levels).toEqual([1, 2]);
    });

    it.each([
      [false, [1, 2]],
      [true, [2]],
    ])('shows what a change flow may have changed only after a new load (%s)', (changesWithFlows, said) => {
      const { lights, loads, store } = create({ changesWithFlows });
      const before = follow(lights.data(hall));
      loads[0].next(1);
      store.dispatch(ordered({ isChangeFlow: true }));
      // The failed renewal leaves the 1 in place. With the flag the order has removed `loadedAt`,
      // so a newcomer waits for a load; without it the time is 0, which still counts as loaded,
      // and 1 shows first.
      loads[1].error(failure);
      // The failed renewal has set `askedAt`, too. Without this step the case without the flag
      // would not ask a third time.
      vi.advanceTimersByTime(10_001);

      const after = follow(lights.data(hall));
      loads[2].next(2);
      expect([before, after]).toEqual([[1, 2], said]);
    });

    it('asks anew what is still under way, and drops the old answer', () => {
      const { lights, loads, store } = create();
      const levels = follow(lights.data(hall));
      store.dispatch(refreshed());
      expect(loads[0].observed).toBe(false);
      loads[1].next(1);
      // Each call makes a new action object, so these are two occasions. The second renewal
      // replaces the first, and the 2 is lost.
      store.dispatch(refreshed());
      store.dispatch(refreshed());
      loads[2].next(2);
      loads[3].next(3);
      expect(levels).toEqual([1, 3]);
    });

    it('asks anew when something else has changed on which the answer depends', () => {
      const changes = new Subject();
      const { lights, loads } = create({ changes: () => changes });
      const levels = follow(lights.data(hall));
      loads[0].next(1);
      changes.next('new plan');
      // A failed renewal neither reaches the follower nor ends the watch on `changes`.
      loads[1].error(failure);
      changes.next('newer plan');
      loads[2].next(2);
      expect(levels).toEqual([1, 2]);
    });

    it('lays what was written over each answer until one has it', () => {
      const { lights, loads, store } = create();
      const levels = follow(lights.data(hall));
      loads[0].next(1);
      lights.write(hall, () => 5);
      // The answer 1 lacks the write and is shown as 5, which is no news. The answer 5 has it, so
      // the write is done with, and the 2 then shows as it is.
      [1, 5, 2].forEach((level, index) => {
        store.dispatch(refreshed());
        loads[index + 1].next(level);
      });
      expect(levels).toEqual([1, 5, 2]);
    });
  });

  it.each([refreshed.type, customerLoaded.type])('loads failed entries again on %s', (type) => {
    const { lights, loads, store, stored } = create();
    [hall, attic].forEach(lights.request);
    loads[0].error(failure);
    loads[1].next(1);

    // Only the hall has failed, so one load is added. The second dispatch finds no failure and
    // adds none.
    store.dispatch({ type });
    expect(stored()).toMatchObject({ loading: true, error: null });
    loads[2].next(2);
    store.dispatch({ type });

    expect(stored()).toMatchObject({ level: 2 });
    expect(loads).toHaveLength(3);
  });

  it('forgets running and failed loads with the log-out', () => {
    const { lights, loads, store, stored } = create();
    follow(lights.entry(hall));
    lights.request(attic);
    loads[1].error(failure);

    // The follower of the hall still sends its renewals afterwards, but the stream that would act
    // on them has ended, as has the one that would restart the attic.
    store.dispatch(loggedOut());
    loads[0].next(1);
    store.dispatch(ordered());
    store.dispatch(refreshed());

    expect(stored()).toBeUndefined();
    expect(loads).toHaveLength(2);
  });
});
