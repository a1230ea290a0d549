/** To wait before watching the outside, so that the press that has opened something does not close it again. */
export const OUTSIDE_WATCH_DELAY = 50;

type Events = HTMLElementEventMap & WindowEventMap & { tap: Event };

/** Event handlers and timers that end together. */
export class Listeners {
  private removals: (() => void)[] = [];

  add<Name extends keyof Events>(
    target: EventTarget,
    name: Name,
    handler: (event: Events[Name]) => void,
    options?: AddEventListenerOptions,
  ): this {
    target.addEventListener(name, handler as EventListener, options);
    this.removals.push(() => target.removeEventListener(name, handler as EventListener, options));
    return this;
  }

  /** When the window changes its size or is turned. */
  onLayout(handler: () => void): this {
    return this.add(window, 'resize', handler).add(window, 'orientationchange', handler);
  }

  /** At each click, and the end of each touch, anywhere in the window. */
  onPress(handler: (event: Event) => void): this {
    return this.add(window, 'click', handler).add(window, 'touchend', handler);
  }

  after(milliseconds: number, handler: () => void): this {
    const timer = setTimeout(handler, milliseconds);
    this.removals.push(() => clearTimeout(timer));
    return this;
  }

  clear(): this {
    this.removals.forEach((remove) => remove());
    this.removals = [];
    return this;
  }
}

/** Through the element, or one that matches the selector, even if the same event has since taken it out of the page. */
export function passesThrough(event: Event, part: Element | string): boolean {
  const isPart = (passed: EventTarget) =>
    typeof part === 'string' ? passed instanceof Element && passed.matches(part) : passed === part;
  return event.composedPath().some(isPart);
}
