import { EASE_IN_QUINT } from './easings';
import { enter } from './motion';

/** What the pie element and the pie widget draw on: each arc is a dash of this circle, in a layer of its own. */
export const VIEW_BOX = '0 0 34 34';
export const CIRCLE = { cx: '17', cy: '17', r: '16' };
export const CIRCUMFERENCE = 2 * Math.PI * 16;

export function dashPattern(arcLength: number): string {
  return `${arcLength} ${CIRCUMFERENCE}`;
}

/** The arc is hidden until its turn comes. */
export function growArc(circle: Element, fromLength: number, duration: number, delay: number): void {
  const look = { visibility: 'hidden', strokeDasharray: dashPattern(fromLength) };
  enter(circle, look, { duration, delay, easing: EASE_IN_QUINT });
}
