type Events = HTMLElementEventMap & { tap: Event };

/** Event handlers that end together. */
export class Listeners {
  private removals: (() => void)[] = [];

  add<Name extends keyof Events>(target: EventTarget, name: Name, handler: (event: Events[Name]) => void): this {
    target.addEventListener(name, handler as EventListener);
    this.removals.push(() => target.removeEventListener(name, handler as EventListener));
    return this;
  }

  clear(): this {
    this.removals.forEach((remove) => remove());
    this.removals = [];
    return this;
  }
}
