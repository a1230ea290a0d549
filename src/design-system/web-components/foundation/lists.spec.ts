import { nextInRing, previousInRing, toggleListValue } from './lists';

const ring = ['a', 'b', 'c'];

it.each([
  { current: 'a', previous: 'c', next: 'b' },
  { current: 'c', previous: 'b', next: 'a' },
  { current: undefined, previous: 'a', next: 'a' },
  { current: 'elsewhere', previous: 'c', next: 'a' },
])('stands between $previous and $next in a ring: $current', ({ current, previous, next }) => {
  expect(previousInRing(ring, current)).toBe(previous);
  expect(nextInRing(ring, current)).toBe(next);
});

it('puts a value into a list and takes it out again, leaving the list itself alone', () => {
  const list = Object.freeze(['a', 'b']);

  expect(toggleListValue(list, 'c')).toEqual(['a', 'b', 'c']);
  expect(toggleListValue(list, 'b')).toEqual(['a']);
});
