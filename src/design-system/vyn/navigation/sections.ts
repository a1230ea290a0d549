import { animate, stopAnimation } from '../../web-components/foundation/animate';
import { cancelPlans, plan } from './timers';
import { ACTIVE, OPEN } from './toggles';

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
  const [folding, other] = folds === 'section' ? [section, container] : [container, section];
  const begin = (time: number, step: () => void) => (time > 0 ? plan(section, time, step) : step());

  cancelPlans(section);
  if (folds === 'container') release(section);
  else hold(section);
  begin(delay, () => unfold(folding, section, FOLD_TIME));
  other.classList.add(OPEN);

  if (!footer) return;
  hold(footer);
  columnsOf(footer).forEach((column) => column.classList.add(ACTIVE));
  begin(delay + FOLD_TIME - FOOTER_TIME, () => unfold(footer, footer, FOOTER_TIME));
}

export function closeSection({ container, section, footer, folds }: NavigationTarget): void {
  if (!container || !section) return;
  cancelPlans(section);
  fold(folds === 'section' ? section : container, FOLD_TIME, [container, section]);

  if (!footer) return;
  hideColumns(footer);
  fold(footer, FOOTER_TIME, [footer]);
}

/** Ends a section at once, wherever its movement stands. */
export function dropSection(section: HTMLElement): void {
  cancelPlans(section);
  release(section);
  section.classList.remove(OPEN);
}

export function showColumns(section?: HTMLElement | null): void {
  if (!section) return;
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

function unfold(element: HTMLElement, content: HTMLElement, duration: number): void {
  hold(element);
  void animate(element, { height: `${content.scrollHeight}px` }, duration).then((finished) => {
    if (!finished) return;
    element.classList.add(OPEN);
    release(element);
  });
}

function fold(element: HTMLElement, duration: number, closed: HTMLElement[]): void {
  hold(element);
  void animate(element, { height: '0px' }, duration).then((finished) => {
    if (!finished) return;
    closed.forEach((part) => part.classList.remove(OPEN));
    release(element);
  });
}

/** Keeps the element as high as it is now, whatever its classes come to say. */
function hold(element: HTMLElement): void {
  const height = `${element.offsetHeight}px`;
  stopAnimation(element);
  Object.assign(element.style, { display: 'block', height });
}

function release(element: HTMLElement): void {
  stopAnimation(element);
  element.removeAttribute('style');
}
