import { markToggleExpanded } from '../expanded';

export const ACTIVE = 'is-active';

/** Marks a link or a hamburger as the one whose part is open. */
export function setActive(toggle: Element, active: boolean): void {
  toggle.classList.toggle(ACTIVE, active);
  markToggleExpanded(toggle, active);
}
