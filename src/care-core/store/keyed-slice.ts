import { inject, Injector, runInInjectionContext } from '@angular/core';
import { isSame } from '@front-end-library';
import { Actions, createEffect, ofType, provideEffects } from '@ngrx/effects';
import { createEntityAdapter, EntityState } from '@ngrx/entity';
import {
  Action,
  ActionCreator,
  ActionReducer,
  createFeatureSelector,
  createReducer,
  createSelector,
  on,
  provideState,
  Store,
} from '@ngrx/store';
import {
  catchError,
  defer,
  EMPTY,
  exhaustMap,
  filter,
  ignoreElements,
  map,
  merge,
  mergeMap,
  Observable,
  of,
  switchMap,
  take,
  takeUntil,
  tap,
  throwIfEmpty,
  withLatestFrom,
} from 'rxjs';
import { customerLoaded } from '../customer/customer.store';
import { LoadError } from './load-error';
import { groupUntilLoggedOut, untilLoggedOut } from './log-out';
import { FRESH_TIME, ordered, refreshed } from './refreshed';
import { skipEmpty } from './skip-empty';

interface KeyedSliceOptions<Query, Data, KeyField extends string, DataField extends string> {
  name: string;
  /** What key and data are called in an entry. */
  fields: { key: KeyField; data: DataField };
  /** The actions' texts. Each action carries the query; `alreadyLoaded` answers a request that needs no load. */
  types: { request?: string; load: string; success: string; error: string; alreadyLoaded?: string };
  /** May call `inject`. Each value replaces the entry's data. */
  load: (query: Query) => Observable<Data>;
  /** Only for a key that is no field of the query. */
  keyOf?: (query: NoInfer<Query>) => string;
  /** An entry keeps its data while it loads again. */
  keepsData?: boolean;
  /** Asking for a failed entry starts a new load. */
  retriesFailed?: boolean;
}

export type KeyedEntry<Data, KeyField extends string, DataField extends string> = Record<KeyField, string> &
  Record<DataField, Data | null> & { loading: boolean; error: LoadError | null };

interface KeyedState<Entry> extends EntityState<Entry> {
  /** By key: when the load of the stored data began. Missing when the entry has to load before it is shown again. */
  loadedAt: Partial<Record<string, number>>;
}

interface Timed {
  askedAt: number;
}

/**
 * A slice with one entry per key, loaded when it is first asked for. Keys load side by side, and of one key the newest
 * load counts.
 *
 * What is stored shows at once and is renewed behind the screen: when somebody asks for it later on, and, while it
 * shows, when the customer is back or has ordered something. After an order nobody else gets to see the old state.
 * Failed entries load again with the customer ("Try again") and when the customer is back.
 */
export function keyedSlice<Query extends object, Data, KeyField extends string, DataField extends string>(
  options: KeyedSliceOptions<Query, Data, KeyField, DataField>,
) {
  type Entry = KeyedEntry<Data, KeyField, DataField>;
  type State = KeyedState<Entry>;
  type Answer = Query & Record<DataField, Data>;
  const { name, fields, types } = options;
  const keyOf = options.keyOf ?? ((query: Query) => (query as Record<KeyField, string>)[fields.key]);

  const request = defineAction<Query>(types.request ?? `[${name}] Request`);
  const load = defineTimedAction<Query>(types.load);
  const success = defineAction<Answer>(types.success);
  const error = defineAction<Query & { error: LoadError }>(types.error);
  const renew = defineTimedAction<Query>(`[${name}] Renew`);
  const renewed = defineAction<Answer & Timed>(`[${name}] Renewed`);

  const adapter = createEntityAdapter<Entry>({ selectId: (entry) => entry[fields.key] });
  const answerOf = (query: Query, data: Data) => ({ ...query, [fields.data]: data }) as Answer;
  const write = (state: State, query: Query, data: unknown, loading: boolean, error: unknown = null) =>
    adapter.setOne({ [fields.key]: keyOf(query), [fields.data]: data ?? null, loading, error } as Entry, state);
  const noteTime = (state: State, query: Query & Timed): State => ({
    ...state,
    loadedAt: { ...state.loadedAt, [keyOf(query)]: query.askedAt },
  });

  const reducer = createReducer<State>(
    adapter.getInitialState({ loadedAt: {} }),
    on(load, (state, query) => {
      const keptData = options.keepsData ? state.entities[keyOf(query)]?.[fields.data] : null;
      return write(noteTime(state, query), query, keptData, true);
    }),
    on(success, (state, action) => write(state, action, action[fields.data], false)),
    on(error, (state, action) => write(state, action, null, false, action.error)),
    on(renewed, (state, action) => {
      const id = keyOf(action);
      const data = action[fields.data] ?? null;
      const isKnown = isSame(data, state.entities[id]?.[fields.data]);
      const changes = { [fields.data]: data } as Partial<Entry>;
      return noteTime(isKnown ? state : adapter.updateOne({ id, changes }, state), action);
    }),
    on(ordered, (state) => ({ ...state, loadedAt: {} })),
  );

  const selectSlice = createFeatureSelector<State>(name);
  const selectEntries = adapter.getSelectors(selectSlice).selectAll;
  const selectEntry = (key: string) => createSelector(selectSlice, ({ entities }) => entities[key]);
  const selectLoadedEntry = (key: string) =>
    createSelector(selectEntry(key), (entry) => (entry && !entry.loading ? entry : null));

  /** A failed load leaves no data. An error beside data is something else that the slice keeps there. */
  const hasFailed = (entry: Entry | undefined) => !!entry?.error && entry[fields.data] === null;

  /** Whether nothing is stored that could be shown to somebody who asks now. */
  function needsLoad({ entities, loadedAt }: State, key: string): boolean {
    const entry = entities[key];
    return !entry?.loading && (!loadedAt[key] || (!!options.retriesFailed && hasFailed(entry)));
  }

  function decide(query: Query, state: State): Observable<Action> {
    const key = keyOf(query);
    if (needsLoad(state, key)) return of(load(query));
    if (Date.now() - (state.loadedAt[key] ?? 0) > FRESH_TIME) return of(renew(query));
    return types.alreadyLoaded ? of({ type: types.alreadyLoaded }) : EMPTY;
  }

  /** Brings an entry, and keeps it true until its next load. */
  function fetch(query: Query, actions: Actions, store: Store, injector: Injector): Observable<Action> {
    const key = keyOf(query);
    const stored = store.select(selectEntry(key));
    const ask = defer(() => runInInjectionContext(injector, () => options.load(query)));

    const answers = ask.pipe(
      throwIfEmpty(),
      map((data) => success(answerOf(query, data))),
      catchError((reason: LoadError) => of(error({ ...query, error: reason }))),
    );

    // Until there is something to show, the customer's return and an order start the load anew.
    const restarts = actions.pipe(
      ofType(customerLoaded, refreshed, ordered),
      withLatestFrom(stored),
      filter(([{ type }, entry]) => hasFailed(entry) || (!!entry?.loading && type !== customerLoaded.type)),
      map(() => load(query)),
    );

    /** Shows no loader, and a failure leaves what is there. */
    const fetchBehind = (renewal: Query & Timed): Observable<Action> =>
      stored.pipe(
        take(1),
        filter((entry) => !!entry && !entry.loading && !hasFailed(entry)),
        switchMap((before) =>
          ask.pipe(
            take(1),
            withLatestFrom(stored),
            // What has changed meanwhile is newer than the answer.
            switchMap(([data, entry]) =>
              entry === before
                ? of(renewed({ ...answerOf(query, data), askedAt: renewal.askedAt }))
                : fetchBehind(renewal),
            ),
          ),
        ),
        catchError(() => EMPTY),
        takeUntil(actions.pipe(ofType(refreshed, ordered))),
      );

    // All who show an entry ask for it at the same moment; the first one's request serves them all.
    const renewals = actions.pipe(
      ofType(renew),
      filter((renewal) => keyOf(renewal) === key),
      exhaustMap(fetchBehind),
    );

    return merge(answers, restarts, renewals).pipe(untilLoggedOut(actions));
  }

  const effects = {
    request: createEffect(
      (actions = inject(Actions), store = inject(Store)) =>
        actions.pipe(
          ofType(request),
          mergeMap((query) =>
            store.select(selectSlice).pipe(
              take(1),
              mergeMap((state) => decide(query, state)),
            ),
          ),
        ),
      { functional: true },
    ),
    load: createEffect(
      (actions = inject(Actions), store = inject(Store), injector = inject(Injector)) =>
        actions.pipe(
          ofType(load),
          groupUntilLoggedOut(actions, (query) => keyOf(query)),
          mergeMap((loads) => loads.pipe(switchMap((query) => fetch(query, actions, store, injector)))),
        ),
      { functional: true },
    ),
  };

  /** What a facade is made of. */
  function connect() {
    const [store, actions] = [inject(Store), inject(Actions)];

    function stateNow(): State {
      let current = reducer(undefined, { type: '' });
      store
        .select(selectSlice)
        .pipe(take(1))
        .subscribe((state) => (current = state));
      return current;
    }

    const slice = {
      /** For later: loads what nobody has asked for yet, and renews what is old. */
      request: (query: Query): void => store.dispatch(request(query) as Action),
      reload: (query: Query): void => store.dispatch(load(query) as Action),

      /** Asks for the entry and gives it whenever a load has ended, even a failed one. It stays new while it shows. */
      entry(query: Query, again = false): Observable<Entry> {
        const key = keyOf(query);
        const state = stateNow();
        const stored = state.entities[key];
        const loadsAnew = (again && !stored?.loading) || needsLoad(state, key);
        if (again && loadsAnew) slice.reload(query);
        else slice.request(query);

        // While the store is busy the new load has to queue; what is stored now must not pass for its answer.
        const loaded = store.select(selectLoadedEntry(key)).pipe(
          skipEmpty(),
          filter((entry) => !loadsAnew || entry !== stored),
        );
        const renewals = actions.pipe(
          ofType(refreshed, ordered),
          tap(() => store.dispatch(renew(query) as Action)),
          ignoreElements(),
        );
        return merge(loaded, renewals);
      },

      /** The `load` of a card's walk: gives the data after each load, and fails when a load fails. */
      data(query: Query, again = false): Observable<Data> {
        return defer(() => slice.entry(query, again)).pipe(
          map((entry: Entry) => {
            if (entry.error) throw entry.error;
            return entry[fields.data] as Data;
          }),
        );
      },

      /** These two only watch: they ask for nothing. */
      storedData: (key: string): Observable<Data | null> =>
        store.select(createSelector(selectEntry(key), (entry) => entry?.[fields.data] ?? null)),
      storedError: (key: string): Observable<LoadError | null> =>
        store.select(createSelector(selectEntry(key), (entry) => entry?.error ?? null)),
    };
    return slice;
  }

  return {
    actions: { request, load, success, renewed, error },
    selectEntries,
    selectEntry,
    selectLoadedEntry,
    connect,
    reducer,
    /** A slice whose entries change in other ways too brings a reducer that includes this one. */
    provide: <State>(wholeReducer?: ActionReducer<State>) => [
      wholeReducer ? provideState(name, wholeReducer) : provideState(name, reducer),
      provideEffects(effects),
    ],
  };
}

/** `createAction` cannot take a payload whose type is not known yet. */
const defineAction = <Payload extends object>(
  type: string,
): ActionCreator<string, (payload: Payload) => Payload & Action> =>
  Object.assign((payload: Payload) => ({ ...payload, type }), { type });

/** A reducer may not look at the clock itself. */
const defineTimedAction = <Payload extends object>(
  type: string,
): ActionCreator<string, (payload: Payload) => Payload & Timed & Action> =>
  Object.assign((payload: Payload) => ({ ...payload, askedAt: Date.now(), type }), { type });
