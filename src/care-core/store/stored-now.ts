import { Store } from '@ngrx/store';
import { take } from 'rxjs';

/**
 * What is stored at this moment. The store's own signal would do too, but once read it keeps all that was stored until
 * somebody reads it again: a customer's data would outlast the log-out.
 */
export function storedNow<State extends object, Value>(store: Store, selector: (state: State) => Value): Value {
  let stored!: Value;
  (store as Store<State>)
    .select(selector)
    .pipe(take(1))
    .subscribe((value) => (stored = value));
  return stored;
}
