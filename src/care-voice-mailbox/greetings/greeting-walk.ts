import { inject } from '@angular/core';
import { CardState, CardWalk, cardWalk } from '@front-end-library';
import { scan } from 'rxjs';
import { GreetingStoreService } from './greeting-store.service';
import { VoxiloGreetingEntry } from './greeting.store';

/**
 * The walk of a card that shows greetings. Several cards share one entry of the store, so each follows it through
 * loads and failures, whoever began them. While it loads again the greetings of before stay: an open editor lives on.
 */
export function greetingWalk(msisdn: () => string): CardWalk<VoxiloGreetingEntry> {
  const greetingStoreService = inject(GreetingStoreService);

  return cardWalk({
    subject: () => msisdn() || undefined,
    load: (number) =>
      greetingStoreService
        .checkAndLoadGreetingState(number)
        .pipe(scan((before, entry) => (entry.loading ? { ...entry, data: before.data } : entry))),
    rest: ({ loading, error }) => {
      if (error) return CardState.INITIAL_ERROR;
      return loading ? CardState.INITIAL_LOADING : CardState.DEFAULT;
    },
  });
}
