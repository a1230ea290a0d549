/** The small state that a composite element shares with the elements inside it. */
export interface Store<State extends object, Action> {
  /** Runs the reducer and brings all mirrored fields up to date before it returns. */
  dispatch(action: Action): void;
  /** Copies these parts of the state into the same-named fields, now and on every change, until the returned function is called. */
  mirror<Key extends keyof State>(keys: readonly Key[], fields: Pick<State, Key>): () => void;
}

const stores = new WeakMap<Node, unknown>();

export function createStore<State extends object, Action>(
  element: Element,
  reducer: (state: State, action: Action) => State,
  initialState: State,
): Store<State, Action> {
  let state = initialState;
  const mirrors = new Set<(before: State) => void>();

  const store: Store<State, Action> = {
    dispatch(action) {
      const before = state;
      state = reducer(state, action);
      mirrors.forEach((update) => update(before));
    },
    mirror(keys, fields) {
      // Setting a field may dispatch again, so the newest state counts, not the one this round began with.
      const copy = (key: (typeof keys)[number]) => (fields[key] = state[key]);
      const update = (before: State) => keys.filter((key) => before[key] !== state[key]).forEach(copy);
      keys.forEach(copy);
      mirrors.add(update);
      return () => mirrors.delete(update);
    },
  };
  stores.set(element, store);
  return store;
}

/** The store of the nearest element around this one that created one, across shadow roots. */
export function findStore<State extends object, Action>(element: Element): Store<State, Action> | undefined {
  let node: Node | null = element;
  while ((node = node instanceof ShadowRoot ? node.host : node.parentNode)) {
    const store = stores.get(node);
    if (store) return store as Store<State, Action>;
  }
  return undefined;
}
