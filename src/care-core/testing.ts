import { provideHttpClient } from '@angular/common/http';
import { provideHttpClientTesting } from '@angular/common/http/testing';
import { toSignal } from '@angular/core/rxjs-interop';
import { provideEffects } from '@ngrx/effects';
import { provideStore } from '@ngrx/store';
import { Observable } from 'rxjs';
import { forgetOnLogOut } from './stores/log-out';

/** The store as the app has it, and a back end that the test answers for. The slices are the test's own. */
export const provideStoreAndBackEnd = () => [
  provideStore({}, { metaReducers: [forgetOnLogOut] }),
  provideEffects(),
  provideHttpClient(),
  provideHttpClientTesting(),
];

/** What a stream says at once; undefined when it waits. */
export function now<T>(stream: Observable<T>): T | undefined {
  return toSignal(stream, { manualCleanup: true })();
}
