/*
 * Keeps the timers of each element together, so that one call can drop them all. Timers that have
 * run stay listed until then; clearing them does nothing.
 */
import { motionTime } from '../../web-components/foundation/motion';

const timers = new WeakMap<Element, ReturnType<typeof setTimeout>[]>();

/** Plans a step of an element's movement. */
export function plan(element: Element, delay: number, step: () => void): void {
  timers.set(element, [...(timers.get(element) ?? []), setTimeout(step, motionTime(delay))]);
}

export function cancelPlans(element: Element): void {
  timers.get(element)?.forEach((timer) => clearTimeout(timer));
  timers.delete(element);
}
