import { Signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { MINIMAL_LOADING_TIME } from '@care-core';
import { map, timer } from 'rxjs';

/** True for the first moments of a component, so that the cards of a dashboard appear together. */
export function injectIsMinimalLoading(): Signal<boolean> {
  return toSignal(timer(MINIMAL_LOADING_TIME).pipe(map(() => false)), { initialValue: true });
}
