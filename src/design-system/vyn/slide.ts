import { animate } from '../web-components/foundation/animate';
import { OPEN } from './expanded';

interface Slide {
  duration?: number;
  delay?: number;
  /** What else changes on the way. */
  styles?: Record<string, string>;
}

/** Grows from where it is to the height of its content and rests there. Tells false if the next slide cuts it short. */
export function slideOpen(element: HTMLElement, slide: Slide = {}): Promise<boolean> {
  return slideTo(element, true, slide);
}

export function slideShut(element: HTMLElement, slide: Slide = {}): Promise<boolean> {
  return slideTo(element, false, slide);
}

/** From here on the style sheet draws the element, by its class. */
export function comeToRest(element: HTMLElement, open: boolean): void {
  element.classList.toggle(OPEN, open);
  element.removeAttribute('style');
}

async function slideTo(
  element: HTMLElement,
  open: boolean,
  { duration = 300, delay, styles }: Slide,
): Promise<boolean> {
  Object.assign(element.style, { height: `${element.offsetHeight}px`, display: 'block', overflow: 'hidden' });
  const height = `${open ? element.scrollHeight : 0}px`;
  const finished = await animate(element, { height, ...styles }, duration, { delay });
  if (finished) comeToRest(element, open);
  return finished;
}
