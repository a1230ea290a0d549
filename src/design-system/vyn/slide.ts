import { animate } from '../web-components/foundation/animate';

interface Slide {
  duration?: number;
  delay?: number;
  /** What else changes on the way. */
  styles?: Record<string, string>;
}

/** Grows from where it is to the height of its content. Tells false when the next slide cuts it short. */
export function slideOpen(element: HTMLElement, slide: Slide = {}): Promise<boolean> {
  holdHeight(element);
  return slideTo(element, element.scrollHeight, slide);
}

export function slideShut(element: HTMLElement, slide: Slide = {}): Promise<boolean> {
  holdHeight(element);
  return slideTo(element, 0, slide);
}

/** From here on the style sheet draws the element, by its class. */
export function comeToRest(element: HTMLElement, open: boolean): void {
  element.classList.toggle('is-open', open);
  element.removeAttribute('style');
}

function holdHeight(element: HTMLElement): void {
  Object.assign(element.style, { height: `${element.offsetHeight}px`, display: 'block', overflow: 'hidden' });
}

function slideTo(element: HTMLElement, height: number, { duration = 300, delay, styles }: Slide): Promise<boolean> {
  return animate(element, { height: `${height}px`, ...styles }, duration, { delay });
}
