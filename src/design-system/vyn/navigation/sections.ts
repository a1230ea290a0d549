/*
 * Moves the sections of the header and their columns and footers. Either the section or the
 * container around it changes height, and the target's "folds" says which. Delayed steps are
 * planned on the section, even those that move the container, so cancelling the section's plans
 * stops whatever was still to come for it.
 */
import { stopAnimation } from '../../web-components/foundation/animate';
import { OPEN } from '../expanded';
import { comeToRest, slideOpen, slideShut } from '../slide';
import { cancelPlans, plan } from './timers';
import { ACTIVE } from './toggles';

export const FOLD_TIME = 300;
const FOOTER_TIME = 100;
const FIRST_COLUMN_DELAY = 200;
const COLUMN_INTERVAL = 50;

/** What one click addresses. */
export interface NavigationTarget {
  link: HTMLElement;
  container?: HTMLElement | null;
  section?: HTMLElement | null;
  footer?: HTMLElement | null;
  /** Whose height moves: the panel that the sections of level 0 share, else the section itself. */
  folds: 'container' | 'section';
}

export function openSection({ container, section, footer, folds }: NavigationTarget, delay = 0): void {
  if (!container || !section) return;
  if (folds === 'section') {
    cancelPlans(section);
    container.classList.add(OPEN);
    void slideOpen(section, { duration: FOLD_TIME, delay });
  } else {
    // The section stands open at once, because the height that moves is that of the panel around
    // it.
    settleSection(section, true);
    const unfold = () => void slideOpen(container, { duration: FOLD_TIME });
    if (delay === 0) unfold();
    else plan(section, delay, unfold); // till then, the panel is closing
  }

  if (!footer) return;
  columnsOf(footer).forEach((column) => column.classList.add(ACTIVE));
  // Timed to end together with the section: with a delay of 300 it starts at 500 ms and ends at
  // 600.
  void slideOpen(footer, { duration: FOOTER_TIME, delay: delay + FOLD_TIME - FOOTER_TIME });
}

export function closeSection({ container, section, footer, folds }: NavigationTarget): void {
  if (!container || !section) return;
  const [folding, other] = folds === 'section' ? [section, container] : [container, section];
  cancelPlans(section);
  // The part that does not fold keeps its open class until the slide is over, and keeps it for
  // good if the slide did not finish, as when a new opening takes over.
  void slideShut(folding, { duration: FOLD_TIME }).then((finished) => finished && other.classList.remove(OPEN));

  if (!footer) return;
  hideColumns(footer);
  void slideShut(footer, { duration: FOOTER_TIME });
}

/** At once, wherever its movement stands. */
export function settleSection(section: HTMLElement, open: boolean): void {
  cancelPlans(section);
  stopAnimation(section);
  comeToRest(section, open);
}

export function showColumns(section?: HTMLElement | null): void {
  if (!section) return;
  // The third column is marked at 200 + 50 * 2 = 300 ms.
  columnsOf(section).forEach((column, index) =>
    plan(section, FIRST_COLUMN_DELAY + COLUMN_INTERVAL * index, () => column.classList.add(ACTIVE)),
  );
}

export function hideColumns(part?: HTMLElement | null): void {
  if (part) columnsOf(part).forEach((column) => column.classList.remove(ACTIVE));
}

function columnsOf(part: HTMLElement): NodeListOf<Element> {
  return part.querySelectorAll('.nav-col');
}
