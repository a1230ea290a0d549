import { Directive, inject, input } from '@angular/core';
import { TrackingEvent } from './tracking-event';
import { TrackingService } from './tracking.service';

type Name = string | null | undefined;

/** Sends the events of one place. */
export interface Tracker {
  location(): Name;
  category(): Name;
  /** The interaction type is "selfCared" when the customer confirmed a change. */
  track(action: Name, label?: Name, interactionType?: string): void;
}

/** Place and category, said once for all events of a component. */
export function injectTracker(location: string | (() => Name), category: string | (() => Name)): Tracker {
  const trackingService = inject(TrackingService);
  const tracker: Tracker = {
    location: typeof location === 'string' ? () => location : location,
    category: typeof category === 'string' ? () => category : category,
    track: (action, label, interactionType) =>
      trackingService.trackEvent(
        new TrackingEvent(action, tracker.location(), tracker.category(), label, interactionType),
      ),
  };
  return tracker;
}

/** Hands a tracker to its element and to everything inside. */
@Directive({ selector: '[qoxTracker]' })
export class TrackerDirective {
  readonly qoxTracker = input.required<Tracker>();
}

/** For an element with tracking inputs: what they leave open comes from the nearest `qoxTracker`. */
export function injectNearestTracker(location: () => Name, category: () => Name): Tracker {
  const nearest = inject(TrackerDirective, { optional: true });
  return injectTracker(
    () => location() ?? nearest?.qoxTracker().location(),
    () => category() ?? nearest?.qoxTracker().category(),
  );
}
