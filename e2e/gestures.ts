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
