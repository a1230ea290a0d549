import { injectTracker, Tracker } from '@front-end-library';

/** A card names its own place, and after it the accordion in which it stands. */
export function injectWlanTracker(location: string, parentLocation: () => string | undefined): Tracker {
  return injectTracker(() => [location, parentLocation()].filter(Boolean).join(':'), 'wlan-router');
}
