import { computed, inject, Signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { injectIsSme } from '@care-core';
import { SeasonEventStoreService } from './season-event-store.service';
import { SeasonEventType } from './season-event-type';
import { SeasonEventsService } from './season-events.service';

/** Whether the event runs, in a browser that can draw it. */
export function injectSeasonEvent(type: SeasonEventType): Signal<boolean> {
  const isActive = toSignal(inject(SeasonEventStoreService).isEventActive(type), { initialValue: false });
  const isIE = inject(SeasonEventsService).isIE();
  return computed(() => isActive() && !isIE);
}

/** The same, once the customer is known to be no business. */
export function injectResidentialSeasonEvent(type: SeasonEventType): Signal<boolean> {
  const isShown = injectSeasonEvent(type);
  const isSme = injectIsSme();
  return computed(() => isShown() && isSme() === false);
}
