import { Signal } from '@angular/core';
import { injectTracker } from '@front-end-library';

type Field = Signal<string | null | undefined>;

/** Tells the analytics that something was opened or closed, provided that all three fields are set. */
export function injectTrackToggle(location: Field, category: Field, label: Field): (isOpen: boolean) => void {
  const tracker = injectTracker(location, category);
  return (isOpen) => {
    if (location() && category() && label()) tracker.track(isOpen ? 'open' : 'close', label());
  };
}
