import { effect, untracked } from '@angular/core';
import { LoadError, sideAnswer } from '@care-core';
import { CardWalk } from '@front-end-library';
import { Observable } from 'rxjs';

/** For a card whose error cannot be closed: when its store tries the line again, the card waits for that load. */
export function recoverWithStore<Content>(
  walk: CardWalk<Content>,
  line: () => string,
  errorOf: (line: string) => Observable<LoadError | null>,
): void {
  const storedError = sideAnswer(line, errorOf);
  effect(() => {
    if (storedError() === null && untracked(walk.error)) untracked(() => walk.reload());
  });
}
