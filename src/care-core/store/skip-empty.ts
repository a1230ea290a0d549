import { filter, OperatorFunction } from 'rxjs';

type Empty = null | undefined | false | '' | 0;

/** Waits for a value that says something: absent ones, false, the empty text and 0 are left out. */
export function skipEmpty<T>(): OperatorFunction<T, Exclude<T, Empty>> {
  return filter((value): value is Exclude<T, Empty> => !!value);
}
