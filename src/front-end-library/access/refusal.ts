import { HttpErrorResponse } from '@angular/common/http';
import { catchError, defer, first, MonoTypeOperatorFunction, Observable, throwError } from 'rxjs';

/** The back end has understood, and says no. */
export const isRefusal = (error: { status?: number } | null | undefined) =>
  error?.status === 401 || error?.status === 403;

/**
 * For the request of an order: its answer may get lost, though the back end has done what was asked for. After an error
 * that is no refusal it looks there. If that shows the wish fulfilled, the order was a success; else the error stands.
 */
export const unlessDone = <Reading>(
  read: () => Observable<Reading>,
  isDone: (reading: Reading) => boolean,
): MonoTypeOperatorFunction<unknown> =>
  catchError((error: HttpErrorResponse) => {
    const failure = throwError(() => error);
    return isRefusal(error)
      ? failure
      : defer(read).pipe(
          first(isDone),
          catchError(() => failure),
        );
  });
