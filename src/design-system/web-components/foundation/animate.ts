import { motionTime } from './motion';

const EASING = 'cubic-bezier(0.550, 0.085, 0.320, 1)';

const running = new WeakMap<HTMLElement, () => void>();

/**
 * Moves the element from its present look to these inline styles. Tells true at the end, and false when the element's
 * next animation cuts this one short.
 */
export function animate(
  element: HTMLElement,
  styles: Record<string, string>,
  duration: number,
  { easing = EASING, delay = 0 } = {},
): Promise<boolean> {
  const [time, wait] = [duration, delay].map(motionTime);
  running.get(element)?.();
  element.getBoundingClientRect(); // the browser must have seen the look to start from
  element.style.transition = Object.keys(styles)
    .map((property) => `${property} ${time}ms ${easing} ${wait}ms`)
    .join();
  setStyles(element, styles);

  return new Promise((resolve) => {
    const end = (finished: boolean) => {
      clearTimeout(timer);
      running.delete(element);
      resolve(finished);
    };
    const timer = setTimeout(() => {
      element.style.transition = '';
      end(true);
    }, wait + time);
    running.set(element, () => end(false));
  });
}

/** Gives the element these inline styles at once, wherever its animation stands. */
export function jump(element: HTMLElement, styles: Record<string, string>): void {
  stopAnimation(element);
  setStyles(element, styles);
}

/** Lets the element stand at the end of its animation at once; that animation counts as cut short. */
export function stopAnimation(element: HTMLElement): void {
  running.get(element)?.();
  element.style.transition = '';
}

function setStyles({ style }: HTMLElement, styles: Record<string, string>): void {
  Object.entries(styles).forEach(([property, value]) => style.setProperty(property, value));
}
