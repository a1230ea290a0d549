/** Texts among the children stay text. */
export function create(tag: keyof HTMLElementTagNameMap, classes = '', ...children: (Node | string)[]): HTMLElement {
  const element = document.createElement(tag);
  if (classes) element.className = classes;
  element.append(...children);
  return element;
}

export function addClass(element: Element, name: string): void {
  element.classList.add(className(name));
}

export function removeClass(element: Element, name: string): void {
  element.classList.remove(className(name));
}

export function toggleClass(element: Element, name: string): void {
  element.classList.toggle(className(name));
}

export function hasClass(element: Element, name: string): boolean {
  return element.classList.contains(className(name));
}

/** Not displayed, or moved out to the left; `deep` asks the ancestors too. */
export function isHidden(element: HTMLElement, deep = false): boolean {
  if (css(element, 'display') === 'none' || element.offsetLeft < 0) return true;
  return deep && element.parentElement !== null && isHidden(element.parentElement, true);
}

export function text(element: Element): string {
  return element.textContent || (element as HTMLElement).innerText || '';
}

/** The element itself, or its nearest ancestor with the class. */
export function parentWithClass(element: Element | null, name: string): Element | undefined {
  if (!element) return undefined;
  return hasClass(element, name) ? element : parentWithClass(element.parentElement, name);
}

/** In whole pixels. */
export function textWidth(content: string, font: string): number {
  const probe = document.createElement('div');
  probe.textContent = content;
  Object.assign(probe.style, { font, position: 'absolute', visibility: 'hidden' });
  document.body.append(probe);
  const width = probe.offsetWidth;
  probe.remove();
  return width;
}

export function css(element: Element, property: string): string {
  return getComputedStyle(element).getPropertyValue(property);
}

/** The element that the selector in this attribute names. */
export function getAttributeReference(element: Element, attribute: string): HTMLElement | undefined {
  const selector = element.getAttribute(attribute);
  return selector ? (document.querySelector<HTMLElement>(selector) ?? undefined) : undefined;
}

/** A part without which a widget cannot work. */
export function getRequired<Found extends Element = HTMLElement>(element: Element, selector: string): Found {
  const found = element.querySelector<Found>(selector);
  if (!found) throw new Error(`Missing element: ${selector}`);
  return found;
}

/** A part that the markup may lack: an element outside the page stands in for it. */
export function getOrDetached(element: Element, selector: string): HTMLElement {
  return element.querySelector<HTMLElement>(selector) ?? document.createElement('div');
}

export function getRootElement(): HTMLElement {
  return document.querySelector<HTMLElement>('.vyn-container') ?? document.body;
}

export function empty(element: Element): void {
  element.replaceChildren();
}

/** Page scripts have no compiler that checks what they pass. */
function className(name: unknown): string {
  if (typeof name !== 'string') throw new Error('Expected string class name');
  return name;
}
