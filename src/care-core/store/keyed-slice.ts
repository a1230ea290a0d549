import { inject, Injector, runInInjectionContext } from '@angular/core';
import { answerKey, Change, keepFresh, keepSame, Written } from '@front-end-library';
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
  defer,
  distinctUntilChanged,
  EMPTY,
  filter,
  first,
  ignoreElements,
  map,
  merge,
  mergeMap,
  NEVER,
  Observable,
  of,
  switchMap,
  take,
  tap,
  withLatestFrom,
} from 'rxjs';
import { customerLoaded } from '../customer/customer.store';
import { LoadError } from './load-error';
import { groupUntilLoggedOut, untilLoggedOut } from './log-out';
import { FRESH_TIME, ordered, refreshed } from './refreshed';
import { skipEmpty } from './skip-empty';
import { storedNow } from './stored-now';

interface KeyedSliceOptions<Query, Data, KeyField extends string, DataField extends string> {
  name: string;
  /** What key and data are called in an entry. */
  fields: { key: KeyField; data: DataField };
  /** The actions' texts. Each action carries the query; `alreadyLoaded` answers a request that needs no load. */
  types: { request?: string; load: string; success: string; error: string; alreadyLoaded?: string };
  /** May call `inject`. The first value is the answer. */
  load: (query: Query) => Observable<Data>;
  /** The load depends on more than the query: each value asks anew, behind what is stored. May call `inject`. */
  changes?: (query: NoInfer<Query>) => Observable<unknown>;
  /** Only for a key that is no field of the query. */
  keyOf?: (query: NoInfer<Query>) => string;
  /** An entry keeps its data while it loads again. */
  keepsData?: boolean;
  /** Asking for a failed entry starts a new load. */
  retriesFailed?: boolean;
  /** A change flow changes what is stored: it has to load before anybody else gets to see it. */
  changesWithFlows?: boolean;
}

export type KeyedEntry<Data, KeyField extends string, DataField extends string> = Record<KeyField, string> &
  Record<DataField, Data | null> & { loading: boolean; error: LoadError | null };

/** By key, in milliseconds; 0 once something has happened that may have made the answer old. */
type Times = Partial<Record<string, number>>;

interface KeyedState<Entry> extends EntityState<Entry> {
  /** When the newest request went out. */
  askedAt: Times;
  /** When that of the stored data did. Missing when the entry has to load before it is shown again. */
  loadedAt: Times;
}

interface Timed {
  askedAt: number;
}

/**
 * A slice with one entry per key, loaded when it is first asked for. Keys load side by side, and of one key the newest
 * load counts.
 *
 * What is stored shows at once and is renewed behind the screen: when somebody asks for it later on, and, while it
 * shows, when the customer is back or has ordered something. What was written lies over each answer that lacks it.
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
  const answerOf = (query: Query, data: Data) => ({ ...query, [fields.data]: data }) as Answer;
  const answerKeyOf = (query: Query) => answerKey<Data>(name, keyOf(query));

  const request = defineAction<Query>(types.request ?? `[${name}] Request`);
  const load = defineTimedAction<Query>(types.load);
  const success = defineAction<Answer>(types.success);
  const error = defineAction<Query & { error: LoadError }>(types.error);
  const renew = defineTimedAction<Query & { occasion?: Action }>(`[${name}] Renew`);
  const changed = defineAction<Query & { change: Change<Data> }>(`[${name}] Changed`);

  const adapter = createEntityAdapter<Entry>({ selectId: (entry) => entry[fields.key] });
  const setEntry = (state: State, query: Query, data: unknown, loading: boolean, error: unknown = null): State =>
    adapter.setOne({ [fields.key]: keyOf(query), [fields.data]: data ?? null, loading, error } as Entry, state);
  const dataOf = (state: State, query: Query): Data | null => state.entities[keyOf(query)]?.[fields.data] ?? null;
  const setData = (state: State, query: Query, data: Data | null): State => {
    if (data === dataOf(state, query)) return state;
    return adapter.updateOne({ id: keyOf(query), changes: { [fields.data]: data } as Partial<Entry> }, state);
  };
  const noteRequest = (state: State, query: Query & Timed): State => ({
    ...state,
    askedAt: { ...state.askedAt, [keyOf(query)]: query.askedAt },
  });

  /** A failed load leaves no data. An error beside data is something else that the slice keeps there. */
  const hasFailed = (entry: Entry | undefined) => !!entry?.error && entry[fields.data] === null;

  const showsData = (entry: Entry | undefined) => !!entry && !entry.loading && !hasFailed(entry);

  const reducer = createReducer<State>(
    adapter.getInitialState({ askedAt: {}, loadedAt: {} }),
    on(load, (state, query) =>
      setEntry(noteRequest(state, query), query, options.keepsData ? dataOf(state, query) : null, true),
    ),
    on(renew, noteRequest),
    on(success, (state, answer) => {
      const key = keyOf(answer);
      const data = keepSame<Data | null>(dataOf(state, answer), answer[fields.data] ?? null);
      const next = showsData(state.entities[key]) ? setData(state, answer, data) : setEntry(state, answer, data, false);
      return { ...next, loadedAt: { ...state.loadedAt, [key]: state.askedAt[key] } };
    }),
    on(error, (state, failure) => setEntry(state, failure, null, false, failure.error)),
    on(changed, (state, query) => {
      const data = dataOf(state, query);
      return data === null ? state : setData(state, query, query.change(data));
    }),
    on(refreshed, ordered, (state, occasion) => {
      const isVoid = !!options.changesWithFlows && occasion.type === ordered.type && occasion.isChangeFlow;
      const age = (times: Times) => (isVoid ? {} : Object.fromEntries(Object.keys(times).map((key) => [key, 0])));
      return { ...state, askedAt: age(state.askedAt), loadedAt: age(state.loadedAt) };
    }),
  );

  const selectSlice = createFeatureSelector<State>(name);
  const selectEntries = adapter.getSelectors(selectSlice).selectAll;
  const selectEntry = (key: string) => createSelector(selectSlice, ({ entities }) => entities[key]);
  const selectLoadedEntry = (key: string) =>
    createSelector(selectEntry(key), (entry) => (entry && !entry.loading ? entry : null));

  /** Whether nothing is stored that could be shown to somebody who asks now. */
  function needsLoad({ entities, loadedAt }: State, key: string): boolean {
    const entry = entities[key];
    if (entry?.loading) return false;
    return hasFailed(entry) ? !!options.retriesFailed : loadedAt[key] === undefined;
  }

  function decide(query: Query, state: State): Observable<Action> {
    const key = keyOf(query);
    if (needsLoad(state, key)) return of(load(query));
    if (Date.now() - (state.askedAt[key] ?? 0) > FRESH_TIME) return of(renew(query));
    return types.alreadyLoaded ? of({ type: types.alreadyLoaded }) : EMPTY;
  }

  /** The back end's answer, with what was written over it. */
  const ask = (query: Query, injector: Injector): Observable<Answer> =>
    defer(() => runInInjectionContext(injector, () => options.load(query))).pipe(
      first(),
      map((data) => answerOf(query, injector.get(Written).over(answerKeyOf(query), data))),
    );

  /** Brings an entry, and keeps it true until its next load. */
  function fetch(query: Query, actions: Actions, store: Store, injector: Injector): Observable<Action> {
    const stored = store.select(selectEntry(keyOf(query)));
    const answer = ask(query, injector).pipe(map((answer) => success(answer)));

    // All who show an entry ask for it on the same occasion: one request serves them.
    const renewals = actions.pipe(
      ofType(renew),
      filter((renewal) => keyOf(renewal) === keyOf(query)),
      distinctUntilChanged((one, other) => !!one.occasion && one.occasion === other.occasion),
      withLatestFrom(stored),
      filter(([, entry]) => showsData(entry)),
    );

    // Until there is something to show, an occasion starts the load anew.
    const restarts = actions.pipe(
      ofType(customerLoaded, refreshed, ordered),
      withLatestFrom(stored),
      filter(([{ type }, entry]) => hasFailed(entry) || (!!entry?.loading && type !== customerLoaded.type)),
      map(() => load(query)),
    );

    const changes = defer(() => runInInjectionContext(injector, () => options.changes?.(query) ?? NEVER));
    const failed = (reason: LoadError) => error({ ...query, error: reason });
    return merge(answer.pipe(keepFresh(renewals, failed, changes)), restarts).pipe(untilLoggedOut(actions));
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
    const [store, actions, written, injector] = [inject(Store), inject(Actions), inject(Written), inject(Injector)];

    const slice = {
      /** For later: loads what nobody has asked for yet, and renews what is old. */
      request: (query: Query): void => store.dispatch(request(query) as Action),
      reload: (query: Query): void => store.dispatch(load(query) as Action),
      /** Asks anew behind what is stored, however new that is. */
      renew: (query: Query): void => store.dispatch(renew(query) as Action),

      /** Asks for the entry and gives it whenever a load has ended, even a failed one. It stays new while it shows. */
      entry(query: Query, again = false): Observable<Entry> {
        const key = keyOf(query);
        const state = storedNow(store, selectSlice);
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
          tap((occasion) => store.dispatch(renew({ ...query, occasion }) as Action)),
          ignoreElements(),
        );
        return merge(loaded, renewals);
      },

      /** The `load` of a card's walk: gives the data after each load, and fails only before the first. */
      data(query: Query, again = false): Observable<Data> {
        return defer(() => slice.entry(query, again)).pipe(
          filter((entry, index) => !index || !hasFailed(entry)),
          map((entry: Entry) => {
            if (hasFailed(entry)) throw entry.error;
            return entry[fields.data] as Data;
          }),
        );
      },

      /** For an order that has to know how things stand now. Who shows the entry sees it, too; a failure leaves that. */
      ask: (query: Query): Observable<Data> =>
        ask(query, injector).pipe(
          tap((answer) => store.dispatch(success(answer) as Action)),
          map((answer) => answer[fields.data]),
        ),

      /** The back end has taken a change, which its answers may lack for a while. Call it in the `send` of an order. */
      write(query: Query, change: Change<Data>): void {
        written.add(answerKeyOf(query), change);
        slice.update(query, change);
      },

      /** The same where the next answer has the change for sure. */
      update: (query: Query, change: Change<Data>): void => store.dispatch(changed({ ...query, change }) as Action),

      /** These two only watch: they ask for nothing. */
      storedData: (key: string): Observable<Data | null> =>
        store.select(createSelector(selectEntry(key), (entry) => entry?.[fields.data] ?? null)),
      storedError: (key: string): Observable<LoadError | null> =>
        store.select(createSelector(selectEntry(key), (entry) => entry?.error ?? null)),
    };
    return slice;
  }

  return {
    actions: { request, load, success, error },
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
