/*
 * Drives the tabs and the numeric stepper of a gallery page by finger, keyboard and typing. Both
 * tests open the same address and read the result from roles, texts and properties of the custom
 * elements. Each step starts from the state the former one left, such as the scroll position of
 * the strip or the number in the field, so their order matters.
 */
import type { Locator } from '@playwright/test';
import { expect, test } from './app.ts';

/** With a real finger, so that the page's own swipe back would notice. */
async function swipe(over: Locator, fromX: number, toX: number): Promise<void> {
  // A point 24 pixels below the upper edge, in coordinates of the viewport, as the touch events
  // need them: an edge at 100 gives 124.
  const y = await over.evaluate((element) => element.getBoundingClientRect().top + 24);
  // Such a session exists in Chromium only, so this test can't run in other browsers.
  const browser = await over.page().context().newCDPSession(over.page());
  await browser.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x: fromX, y }] });
  await browser.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: [{ x: toX, y }] });
  // The list is empty because no finger is left on the screen.
  await browser.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}

test('reaches every tab by touch, by swiping and by keyboard', async ({ page, open }) => {
  const tab = (name: string) => page.getByRole('tab', { name });
  const leftArrow = page.locator('vyn-arrow.left');
  const rightArrow = page.locator('vyn-arrow.right');
  await open('/gallery/tabs');
  await expect(page.getByRole('tabpanel')).toHaveAccessibleName('Mobile');
  await expect(tab('Festnetz')).toBeDisabled();
  // The strip is wider than the screen, without which the arrows would have nothing to do.
  await expect(tab('E-Mail')).not.toBeInViewport();

  await tab('Internet').tap();
  await expect(tab('Internet')).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByText('Ein Anschluss')).toBeVisible();
  await expect(page.getByText('Zwei Abos')).toBeHidden();
  await expect(page.getByText('Gewechselt zu: Internet')).toBeVisible();

  // An arrow changes when the strip has come to rest.
  await rightArrow.tap();
  await expect(leftArrow).toHaveJSProperty('hideArrow', false);
  // A ratio of 0.99 asks for practically the whole tab; by default, a visible edge would be
  // enough.
  await expect(tab('TV')).toBeInViewport({ ratio: 0.99 });
  // From 100 to 280 the finger moves 180 pixels to the right, which pulls the strip back to its
  // start and hides the left arrow.
  await swipe(page.getByRole('tablist'), 100, 280);
  await expect(leftArrow).toHaveJSProperty('hideArrow', true);

  // `press` focuses the tab and sends the key, with no tap on it.
  await tab('E-Mail').press('Enter');
  await expect(rightArrow).toHaveJSProperty('hideArrow', true);
  await expect(tab('E-Mail')).toBeInViewport({ ratio: 0.99 });
  await expect(page.getByRole('tabpanel')).toHaveAccessibleName('E-Mail');

  // At this width the first tab is in view again and no left arrow is needed, although the last
  // tab was chosen before.
  await page.setViewportSize({ width: 1280, height: 800 });
  await expect(leftArrow).toHaveJSProperty('hideArrow', true);
  await expect(tab('Mobile')).toBeInViewport({ ratio: 0.99 });
});

test('counts within its range by touch, by keyboard and by typing', async ({ page, open }) => {
  const stepper = page.locator('vyn-numeric-stepper').first();
  const field = page.getByRole('spinbutton', { name: 'TV-Boxen 1 bis 5' });
  await open('/gallery/tabs');
  // The range starts at 1, and so does the field: there is nothing to take away yet.
  await expect(stepper.locator('.minus button')).toBeDisabled();

  await stepper.locator('.plus').tap();
  await expect(field).toHaveValue('2');
  await stepper.getByText('TV-Boxen', { exact: true }).tap();
  // The key goes to whatever has the focus. That 2 becomes 3 shows that the tap on the label has
  // led to the field.
  await page.keyboard.press('ArrowUp');
  await expect(page.getByText('Anzahl: 3')).toBeVisible();

  await field.fill('5');
  await expect(stepper.locator('.plus button')).toBeDisabled();
  // While typing, 55 may stand although it exceeds 5. Leaving the field brings it back to the
  // upper limit.
  await field.fill('55');
  await expect(stepper.locator('vyn-input')).toHaveJSProperty('value', '55');
  await field.blur();
  await expect(field).toHaveValue('5');
  await expect(page.getByText('Anzahl: 5')).toBeVisible();
});
