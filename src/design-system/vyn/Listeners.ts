/**
 * Each add() also stores the matching removal, with the same target, handler and options, since
 * the browser finds a listener by these. After clear() the object is empty and can be filled
 * again.
 */
type Events = HTMLElementEventMap & WindowEventMap & { tap: Event };

/** Event handlers that end together. */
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

  clear(): this {
    this.removals.forEach((remove) => remove());
    this.removals = [];
    return this;
  }
}
