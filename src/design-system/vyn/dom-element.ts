/*
 * Gives one DOM element a small chainable interface and leaves class, text and style work to the
 * shared DOM functions. Methods that return `this` return the wrapper they were called on, never
 * the argument, so a chain keeps working on the same element. Methods that take another wrapper
 * unwrap it first and throw for anything else; those that place something beside or around the
 * element also need it to have a parent. The wrapper holds no state besides the element.
 */
import * as Dom from './dom-functions';

const NOT_ADDABLE = 'Only other DomElements can be added as children';

/** Wraps one element. Every widget is such a wrapper of the element that it is created on. */
export class DomElement<Wrapped extends Element = HTMLElement> {
  readonly element: Wrapped;

  /** A tag name creates a new element. */
  constructor(tagName: keyof HTMLElementTagNameMap);
  constructor(element: Wrapped);
  constructor(element: Wrapped | string) {
    this.element = typeof element === 'string' ? (document.createElement(element) as Element as Wrapped) : element;
  }

  get classes(): DOMTokenList {
    return this.element.classList;
  }

  get innerText(): string {
    return Dom.text(this.element);
  }

  get innerHtml(): string {
    return this.element.innerHTML;
  }

  addClass(name: string): this {
    Dom.addClass(this.element, name);
    return this;
  }

  removeClass(name: string): this {
    Dom.removeClass(this.element, name);
    return this;
  }

  toggleClass(name: string): this {
    Dom.toggleClass(this.element, name);
    return this;
  }

  hasClass(name: string): boolean {
    return Dom.hasClass(this.element, name);
  }

  setId(id: string): this {
    return this.setAttribute('id', id);
  }

  /** For the widget's own markup only, never for a text of the page. */
  setHtml(html: string): this {
    // The check comes before the assignment, so a refused value leaves the present content
    // untouched.
    if (typeof html !== 'string') throw new Error('Expected HTML string');
    this.element.innerHTML = html;
    return this;
  }

  getAttribute(name: string): string | undefined {
    // A missing attribute gives undefined, but an empty one still gives an empty string. Callers
    // that test for truth treat both alike.
    return this.element.getAttribute(name) ?? undefined;
  }

  setAttribute(name: string, value: string): this {
    this.element.setAttribute(name, value);
    return this;
  }

  addEventListener<Heard extends Event>(name: string, handler: (event: Heard) => void): void {
    this.element.addEventListener(name, handler as EventListener);
  }

  /**
   * Removal works only with the very function that was added; an equal but new arrow function
   * removes nothing.
   */
  removeEventListener<Heard extends Event>(name: string, handler: (event: Heard) => void): void {
    this.element.removeEventListener(name, handler as EventListener);
  }

  appendChild(child: DomElement<Element>): this {
    this.element.append(unwrap(child, NOT_ADDABLE));
    return this;
  }

  prependChild(child: DomElement<Element>): this {
    this.element.prepend(unwrap(child, NOT_ADDABLE));
    return this;
  }

  insertBefore(sibling: DomElement<Element>): this {
    // Unwrapping comes first, so a wrong argument is reported before a missing parent, and nothing
    // has moved when either check throws.
    const element = unwrap(sibling, NOT_ADDABLE);
    // The DOM's own `before` silently does nothing on an element without a parent; `attached`
    // turns that into an error.
    attached(this.element).before(element);
    return this;
  }

  insertAfter(sibling: DomElement<Element>): this {
    const element = unwrap(sibling, NOT_ADDABLE);
    attached(this.element).after(element);
    return this;
  }

  removeChild(child: DomElement<Element>): void {
    // The DOM throws if the element is not a direct child, so a deeper descendant cannot be
    // removed this way.
    this.element.removeChild(unwrap(child, 'Only a DomElements child can be removed'));
  }

  find<Found extends Element = HTMLElement>(selector: string): DomElement<Found> | undefined {
    const found = this.element.querySelector<Found>(selector);
    // Each call makes a new wrapper. Compare the `element` of two results, not the wrappers
    // themselves.
    return found ? new DomElement(found) : undefined;
  }

  wrapWithElement(wrapper: DomElement<Element>): this {
    // The wrapper must take the place first. If it received the element beforehand, the
    // replacement would try to put the wrapper inside itself, which the DOM refuses.
    attached(this.element).replaceWith(wrapper.element);
    wrapper.element.append(this.element);
    return this;
  }

  /** The event carries no data: listeners read the state from the element. */
  dispatchEvent(eventName: string): void {
    this.element.dispatchEvent(Object.assign(new Event(eventName, { bubbles: true, cancelable: true }), { eventName }));
  }

  css(property: string): string {
    return Dom.css(this.element, property);
  }

  empty(): void {
    Dom.empty(this.element);
  }
}

function unwrap(wrapper: DomElement<Element>, refusal: string): Element {
  if (!(wrapper instanceof DomElement)) throw new Error(refusal);
  return wrapper.element;
}

function attached(element: Element): Element {
  // A parent is enough; the element need not be in the document. A child of a detached `div`
  // passes.
  if (!element.parentNode) throw new Error('Element is not attached');
  return element;
}
