import { createStore, findStore } from './store';

interface State {
  count: number;
  open: boolean;
}

function counter(element: Element) {
  const add = (state: State, amount: number): State => ({ ...state, count: state.count + amount });
  return createStore(element, add, { count: 0, open: false });
}

it('is found by the elements inside, through shadow roots, and by no others', () => {
  const parent = document.createElement('div');
  const child = parent.appendChild(document.createElement('div'));
  const grandchild = child.attachShadow({ mode: 'open' }).appendChild(document.createElement('div'));
  const store = counter(parent);

  expect(findStore(grandchild)).toBe(store);
  expect(findStore(parent)).toBeUndefined();

  const nearer = counter(child);
  expect(findStore(grandchild)).toBe(nearer);
});

it('keeps fields in step within the dispatch, until the mirroring stops', () => {
  const store = counter(document.createElement('div'));
  const fields = { count: -1, open: true };
  const stop = store.mirror(['count'], fields);
  expect(fields).toEqual({ count: 0, open: true });

  store.dispatch(2);
  expect(fields.count).toBe(2);

  stop();
  store.dispatch(1);
  expect(fields.count).toBe(2);
});

it('leaves no field behind when a field answers a change with the next one', () => {
  const store = counter(document.createElement('div'));
  const answering = {
    set count(value: number) {
      if (value === 1) store.dispatch(1);
    },
  };
  const fields = { count: 0 };
  store.mirror(['count'], answering);
  store.mirror(['count'], fields);

  store.dispatch(1);

  expect(fields.count).toBe(2);
});
