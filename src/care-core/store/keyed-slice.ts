import { inject, Injector, runInInjectionContext } from '@angular/core';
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
  filter,
  map,
  mergeMap,
  Observable,
  of,
  startWith,
  switchMap,
  take,
  throwIfEmpty,
} from 'rxjs';
import { customerLoaded } from '../customer/customer.store';
import { LoadError } from './load-error';
import { groupUntilLoggedOut, untilLoggedOut } from './log-out';
import { refreshed } from './refreshed';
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
  /** Whoever asks for a failed entry starts a new load. */
  retriesFailed?: boolean;
}

export type KeyedEntry<Data, KeyField extends string, DataField extends string> = Record<KeyField, string> &
  Record<DataField, Data | null> & { loading: boolean; error: LoadError | null };

/**
 * A slice with one entry per key, loaded when it is first asked for. Keys load side by side, and of one key the
 * newest load counts. Failed entries load again with the customer ("Try again") and on a refresh.
 */
export function keyedSlice<Query extends object, Data, KeyField extends string, DataField extends string>(
  options: KeyedSliceOptions<Query, Data, KeyField, DataField>,
) {
  type Entry = KeyedEntry<Data, KeyField, DataField>;
  const { name, fields, types } = options;
  const keyOf = options.keyOf ?? ((query: Query) => (query as Record<KeyField, string>)[fields.key]);

  const request = defineAction<Query>(types.request ?? `[${name}] Request`);
  const load = defineAction<Query>(types.load);
  const success = defineAction<Query & Record<DataField, Data>>(types.success);
  const error = defineAction<Query & { error: LoadError }>(types.error);

  const adapter = createEntityAdapter<Entry>({ selectId: (entry) => entry[fields.key] });
  const write = (state: EntityState<Entry>, query: Query, data: unknown, loading: boolean, error: unknown = null) =>
    adapter.setOne({ [fields.key]: keyOf(query), [fields.data]: data ?? null, loading, error } as Entry, state);
  const reducer = createReducer<EntityState<Entry>>(
    adapter.getInitialState(),
    on(load, (state, query) => {
      const keptData = options.keepsData ? state.entities[keyOf(query)]?.[fields.data] : null;
      return write(state, query, keptData, true);
    }),
    on(success, (state, action) => write(state, action, action[fields.data], false)),
    on(error, (state, action) => write(state, action, null, false, action.error)),
  );

  const selectSlice = createFeatureSelector<EntityState<Entry>>(name);
  const selectEntries = adapter.getSelectors(selectSlice).selectAll;
  const selectEntry = (key: string) => createSelector(selectSlice, ({ entities }) => entities[key]);
  const selectLoadedEntry = (key: string) =>
    createSelector(selectEntry(key), (entry) => (entry && !entry.loading ? entry : null));

  function decide(query: Query, entry: Entry | undefined): Observable<Action> {
    if (!entry || (entry.error && options.retriesFailed)) return of(load(query));
    return types.alreadyLoaded ? of({ type: types.alreadyLoaded }) : EMPTY;
  }

  function fetch(query: Query, actions: Actions, injector: Injector): Observable<Action> {
    return defer(() => runInInjectionContext(injector, () => options.load(query))).pipe(
      throwIfEmpty(),
      map((data) => success({ ...query, ...({ [fields.data]: data } as Record<DataField, Data>) })),
      catchError((reason: LoadError) =>
        actions.pipe(
          ofType(customerLoaded, refreshed),
          map(() => load(query)),
          startWith(error({ ...query, error: reason })),
        ),
      ),
      untilLoggedOut(actions),
    );
  }

  const effects = {
    request: createEffect(
      (actions = inject(Actions), store = inject(Store)) =>
        actions.pipe(
          ofType(request),
          mergeMap((query) =>
            store.select(selectEntry(keyOf(query))).pipe(
              take(1),
              mergeMap((entry) => decide(query, entry)),
            ),
          ),
        ),
      { functional: true },
    ),
    load: createEffect(
      (actions = inject(Actions), injector = inject(Injector)) =>
        actions.pipe(
          ofType(load),
          groupUntilLoggedOut(actions, (query) => keyOf(query)),
          mergeMap((loads) => loads.pipe(switchMap((query) => fetch(query, actions, injector)))),
        ),
      { functional: true },
    ),
  };

  /** What a facade is made of. */
  function connect(store = inject(Store)) {
    function entryNow(key: string): Entry | undefined {
      let current: Entry | undefined;
      store
        .select(selectEntry(key))
        .pipe(take(1))
        .subscribe((entry) => (current = entry));
      return current;
    }

    const slice = {
      /** Loads only what nobody has asked for yet. */
      request: (query: Query): void => store.dispatch(request(query) as Action),
      reload: (query: Query): void => store.dispatch(load(query) as Action),

      /** Asks for the entry and gives it whenever a load has ended, also a failed one. */
      entry(query: Query, again = false): Observable<Entry> {
        const stored = entryNow(keyOf(query));
        const loadsAnew = again || (!!stored?.error && !!options.retriesFailed);
        if (again) slice.reload(query);
        else slice.request(query);

        // While the store is busy the new load has to queue; what is stored now must not pass for its answer.
        return store.select(selectLoadedEntry(keyOf(query))).pipe(
          skipEmpty(),
          filter((entry) => !loadsAnew || entry !== stored),
        );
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
