import { Listeners } from '../listeners';

const LOCKED = 'is-scroll-locked';

const holders = new Set<Element>();
const listeners = new Listeners();

/** The page stands still until every dialog that locked it has let go. */
export function lockScrolling(dialog: Element): void {
  holders.add(dialog);
  document.documentElement.classList.add(LOCKED);
  listeners.clear().add(document, 'touchmove', holdPage, { passive: false });
}

export function releaseScrolling(dialog: Element): void {
  holders.delete(dialog);
  if (holders.size) return;
  document.documentElement.classList.remove(LOCKED);
  listeners.clear();
}

/** Some phones scroll a page by touch whatever its style says. */
function holdPage(move: TouchEvent): void {
  if (!move.composedPath().some(isScrollingBody)) move.preventDefault();
}

function isScrollingBody(target: EventTarget): boolean {
  return target instanceof Element && target.matches('.modal__body') && target.scrollHeight > target.clientHeight;
}
