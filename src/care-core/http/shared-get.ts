import { HttpClient } from '@angular/common/http';
import { inject } from '@angular/core';
import { defer, Observable, share } from 'rxjs';

/** In milliseconds: a card asks a frame later than a store. */
const SAME_MOMENT = 50;

/** A GET request whose answer serves all who ask for it at the same moment, as when the customer is back. */
export function injectSharedGet(): <Answer>(address: string) => Observable<Answer> {
  const http = inject(HttpClient);
  const askedNow = new Map<string, Observable<unknown>>();

  const ask = (address: string) => {
    const answer = http.get(address).pipe(share());
    askedNow.set(address, answer);
    // A later question may follow a change that this answer lacks.
    setTimeout(() => askedNow.delete(address), SAME_MOMENT);
    return answer;
  };
  return <Answer>(address: string) => defer(() => (askedNow.get(address) ?? ask(address)) as Observable<Answer>);
}
