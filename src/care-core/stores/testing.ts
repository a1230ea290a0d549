import { toSignal } from '@angular/core/rxjs-interop';
import { Observable } from 'rxjs';

/** What a stream says at once; undefined when it waits. */
export function now<T>(stream: Observable<T>): T | undefined {
  return toSignal(stream, { manualCleanup: true })();
}
