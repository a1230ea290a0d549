/** The small state that a composite element shares with the elements inside it. */
export interface Store<State extends object, Action> {
  /** Runs the reducer and brings all mirrored fields up to date before it returns. */
  dispatch(action: Action): void;
  /** Copies these parts of the state into the same-named fields, now and on every change. Returns what ends that. */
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

type Undo = () => void;

/** An element's part in the store around it. It ends when the element leaves the page, and begins anew after a move. */
export class Membership<State extends object, Action> {
  private readonly steps: (() => void)[] = [];
  private undos: Undo[] = [];

  /** @param enter registers or mirrors, and returns what undoes that; it is not called where there is no store */
  join(element: Element, enter: (store: Store<State, Action>) => Undo[]): void {
    const step = () => {
      const store = element.isConnected ? findStore<State, Action>(element) : undefined;
      if (store) this.undos.push(...enter(store));
    };
    this.steps.push(step);
    step();
  }

  resume(): void {
    if (this.undos.length === 0) this.steps.forEach((step) => step());
  }

  leave(): void {
    this.undos.forEach((undo) => undo());
    this.undos = [];
  }
}
