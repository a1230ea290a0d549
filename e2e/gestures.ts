import type { Locator, Page } from '@playwright/test';

type Place = Page | Locator;

/** By its whole name. */
export const button = (place: Place, name: string | RegExp) => place.getByRole('button', { name, exact: true });

/** One button after the other. */
export async function press(place: Place, ...names: (string | RegExp)[]): Promise<void> {
  for (const name of names) await button(place, name).click();
}

/** From the only select of the place, unless one is named. */
export async function pickOption(place: Place, option: string | RegExp, select?: string | RegExp): Promise<void> {
  await place.getByRole('combobox', { name: select }).click();
  await place.getByRole('option', { name: option }).click();
}

/** Where something has come to stand. */
export async function centreOf(locator: Locator): Promise<{ x: number; y: number }> {
  await locator.hover({ trial: true });
  return locator.evaluate((element) => {
    const { x, y, width, height } = element.getBoundingClientRect();
    return { x: x + width / 2, y: y + height / 2 };
  });
}

/** Taps in one place, each so many milliseconds after the first, however long the test takes. */
export async function timeTaps(target: Locator): Promise<(after: number) => Promise<void>> {
  const touchPoints = [await centreOf(target)];
  const browser = await target.page().context().newCDPSession(target.page());
  const start = Date.now() + 1000; // well after what was pressed before
  return async (after) => {
    const timestamp = (start + after) / 1000;
    await browser.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints, timestamp });
    await browser.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [], timestamp });
  };
}

/** As a link inside the app does: without a new load of the page. */
export const goTo = (page: Page, address: string) =>
  page.evaluate((address) => {
    history.pushState(null, '', `/www${address}`);
    dispatchEvent(new PopStateEvent('popstate'));
  }, address);

/** By the header's button. */
export const goBack = (page: Page) => page.locator('.header__button--back').click();

/** "resume", "online" and "viewDidAppear": the customer is back. "refresh": the phone wants everything anew. */
export const phoneSays = (page: Page, event: 'resume' | 'online' | 'viewDidAppear' | 'refresh') =>
  page.evaluate((event) => document.dispatchEvent(new Event(event, { bubbles: true })), event);

/** How many pixels of what stands in a field can't be seen on a small phone with large letters. */
export async function measureHidden(field: Locator): Promise<number> {
  await field.page().setViewportSize({ width: 320, height: 640 });
  return field.evaluate((input) => {
    document.documentElement.style.fontSize = '140%';
    return input.scrollWidth - input.clientWidth;
  });
}
