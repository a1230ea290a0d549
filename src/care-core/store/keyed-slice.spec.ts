import { TestBed } from '@angular/core/testing';
import { Actions } from '@ngrx/effects';
import { Action, Store } from '@ngrx/store';
import { Observable, Subject, take } from 'rxjs';
import { customerLoaded } from '../customer/customer.store';
import { now, provideStoreAndBackEnd } from '../testing';
import { keyedSlice } from './keyed-slice';
import { loggedOut } from './log-out';
import { refreshed } from './refreshed';

const hall = { house: '1', room: 'hall' };
const attic = { house: '1', room: 'attic' };
const failure = { status: 500 };

function create(options: { keepsData?: boolean; retriesFailed?: boolean } = {}) {
  const loads: Subject<number>[] = [];
  const slice = keyedSlice({
    name: 'lights',
    fields: { key: 'place', data: 'level' },
    types: { request: 'Request', load: 'Load', success: 'Success', error: 'Error', alreadyLoaded: 'Known' },
    load: (_: typeof hall) => (loads[loads.length] = new Subject<number>()),
    keyOf: ({ house, room }) => house + room,
    ...options,
  });
  TestBed.configureTestingModule({ providers: [provideStoreAndBackEnd(), slice.provide()] });
  const store = TestBed.inject(Store);

  return {
    loads,
    store,
    lights: slice.connect(store),
    stored: () => now(store.select(slice.selectEntry('1hall'))),
    refresh: (type: string = refreshed.type) => store.dispatch({ type }),
  };
}

/** Fills up with what the stream says. */
function follow(stream: Observable<unknown>): unknown[] {
  const said: unknown[] = [];
  stream.subscribe({ next: (value) => said.push(value), error: (error) => said.push({ failed: error }) });
  return said;
}

describe('keyedSlice', () => {
  it('loads a key once, however many ask, and follows a load that answers again', () => {
    const { lights, loads } = create();
    const actions = follow(TestBed.inject(Actions)) as Action[];
    const [entries, levels] = [follow(lights.entry(hall)), follow(lights.data(hall))];
    loads[0].next(3);
    loads[0].next(0);

    expect(entries[0]).toEqual({ place: '1hall', level: 3, loading: false, error: null });
    expect(levels).toEqual([3, 0]);
    expect(actions.map(({ type }) => type)).toEqual(['Request', 'Load', 'Request', 'Known', 'Success', 'Success']);
    expect(actions.at(-1)).toEqual({ type: 'Success', ...hall, level: 0 });
  });

  it("lets the newest load of a key count, and keeps other keys' loads and errors apart", () => {
    const { lights, loads } = create();
    const levels = [follow(lights.data(hall)), follow(lights.data(attic))];
    lights.reload(hall);
    loads[0].next(1);
    loads[1].error(failure);
    loads[2].next(2);

    expect(levels).toEqual([[2], [{ failed: failure }]]);
  });

  it.each([
    [false, null],
    [true, 3],
  ])('is silent while it loads again (keepsData: %s), and has no data after a failure', (keepsData, level) => {
    const { lights, loads, stored } = create({ keepsData });
    const levels = follow(lights.data(hall));
    loads[0].next(3);
    lights.reload(hall);
    expect(stored()).toMatchObject({ level, loading: true });

    loads[1].error(failure);
    expect(stored()).toMatchObject({ level: null, loading: false, error: failure });
    expect(levels).toEqual([3, { failed: failure }]);
  });

  it.each([
    [false, [{ failed: failure }], 1],
    [true, [], 2],
  ])('answers who finds a failed entry (retriesFailed: %s) with %j', (retriesFailed, said, count) => {
    const { lights, loads } = create({ retriesFailed });
    lights.request(hall);
    loads[0].error(failure);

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
    TestBed.inject(Actions)
      .pipe(take(1))
      .subscribe(() => (levels = follow(lights.data(hall, again))));

    store.dispatch({ type: 'Anything' });
    loads[1].next(5);

    expect(levels).toEqual([5]);
  });

  it.each([refreshed.type, customerLoaded.type])('loads only failed entries again on %s', (type) => {
    const { lights, loads, refresh, stored } = create();
    [hall, attic].forEach(lights.request);
    loads[0].error(failure);
    loads[1].next(1);

    refresh(type);
    expect(stored()).toMatchObject({ loading: true, error: null });
    loads[2].next(2);
    refresh(type);

    expect(stored()).toMatchObject({ level: 2 });
    expect(loads).toHaveLength(3);
  });

  it('forgets running and failed loads with the log-out', () => {
    const { lights, loads, refresh, store, stored } = create();
    [hall, attic].forEach(lights.request);
    loads[1].error(failure);

    store.dispatch(loggedOut());
    loads[0].next(1);
    refresh();

    expect(stored()).toBeUndefined();
    expect(loads).toHaveLength(2);
  });
});
