/** Gives each test of a file an empty page and a clock of its own. */
export function usePage(): void {
  beforeEach(() => void vi.useFakeTimers());
  afterEach(() => {
    vi.clearAllTimers();
    vi.useRealTimers();
    vi.restoreAllMocks();
    document.body.replaceChildren();
  });
}

/** Makes the markup the page, and gives its first element. */
export function place(html: string): HTMLElement {
  document.body.innerHTML = html;
  return the('body > *');
}

export function the<Found extends Element = HTMLElement>(selector: string): Found {
  const found = document.querySelector<Found>(selector);
  if (!found) throw new Error(`No ${selector} in the page`);
  return found;
}

export function all(selector: string): HTMLElement[] {
  return [...document.querySelectorAll<HTMLElement>(selector)];
}

export function texts(selector: string): string[] {
  return all(selector).map(({ textContent }) => textContent);
}

export function hit(target: EventTarget, keyCode: number): void {
  for (const type of ['keydown', 'keyup']) target.dispatchEvent(new KeyboardEvent(type, { keyCode, bubbles: true }));
}
