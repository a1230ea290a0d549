import { defineCustomElements } from '@vyn/elements';

/** Puts markup into the page for one test, and gives its first element once that and all inside it are drawn. */
export async function place<Props>(markup: string, props: Partial<Props> = {}): Promise<HTMLElement & Props> {
  await defineCustomElements(window);
  const page = document.createElement('form');
  page.innerHTML = markup;
  const element = Object.assign(page.children[0], props) as HTMLElement & Props;
  document.body.append(page);
  onTestFinished(() => page.remove());
  await vi.waitFor(() => expect(element.className).toContain('hydrated'));
  return element;
}

/** What the element has drawn, through one shadow root for each selector. */
export function inside<Found extends HTMLElement = HTMLInputElement>(element: Element, ...selectors: string[]): Found {
  return selectors.reduce((host, selector) => {
    const found = host.shadowRoot?.querySelector(selector);
    if (!found) throw new Error(`No ${selector} in ${host.localName}`);
    return found;
  }, element) as Found;
}

export function type(field: HTMLInputElement, text: string): void {
  field.value = text;
  field.dispatchEvent(new Event('input'));
}

export function press(element: Element, key: string): void {
  element.dispatchEvent(new KeyboardEvent('keydown', { key, bubbles: true, composed: true, cancelable: true }));
}

/** What the form around the element would send. */
export function submitted(element: Element): Record<string, unknown> {
  return Object.fromEntries(new FormData(element.closest('form') ?? undefined));
}
