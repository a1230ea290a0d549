import { markToggleExpanded } from '../expanded';
import { Listeners } from '../Listeners';

export const OPEN = 'is-open';
export const ACTIVE = 'is-active';

/** Marks a link or a hamburger as the one whose part is open. */
export function setActive(toggle: Element, active: boolean): void {
  toggle.classList.toggle(ACTIVE, active);
  markToggleExpanded(toggle, active);
}

export function watchOutside(element: Element, listeners: Listeners, onOutside: () => void): void {
  const check = (event: Event) => event.composedPath().includes(element) || onOutside();
  listeners.clear().add(window, 'click', check).add(window, 'touchend', check);
}
