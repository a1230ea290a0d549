import type { Page } from '@playwright/test';
import { expect, expectAccessible, test } from './app.ts';

const DESKTOP = { width: 1280, height: 800 };

/** The slides that stand wholly in the frame once the track has come to rest. */
async function expectSlides(page: Page, ...titles: string[]): Promise<void> {
  const inFrame = () =>
    page.locator('.carousel__container').evaluate((slider) => {
      const frame = slider.getBoundingClientRect();
      if (slider.getAnimations({ subtree: true }).length > 0) return ['moving'];
      return [...slider.querySelectorAll('[js-index]')]
        .filter((slide) => slide.getBoundingClientRect().left > frame.left - 1)
        .filter((slide) => slide.getBoundingClientRect().right < frame.right + 1)
        .map((slide) => slide.querySelector('h3')?.textContent);
    });
  await expect.poll(inFrame).toEqual(titles);
}

async function drag(page: Page, distance: number, pause = 0): Promise<void> {
  const box = await page.locator('.carousel__slider').boundingBox();
  const [x, y] = box ? [box.x + box.width / 2, box.y + box.height / 2] : [0, 0];
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x + distance, y, { steps: 2 });
  await page.waitForTimeout(pause);
  await page.mouse.up();
}

test('the carousel goes round by buttons, keys and bullets, in groups that fit the window', async ({ page, open }) => {
  await page.setViewportSize(DESKTOP);
  await open('/widgets/carousel.html');
  const bullets = page.locator('.pagination-bullet');
  await expectSlides(page, 'E-mail', 'Mobile', 'Internet');
  await expect(bullets).toHaveCount(2);

  await page.getByRole('button', { name: 'Next offers' }).click();
  await expectSlides(page, 'TV', 'Landline', 'E-mail');
  for (let press = 0; press < 7; press++) await page.keyboard.press('ArrowRight');
  await expectSlides(page, 'E-mail', 'Mobile', 'Internet');
  await page.keyboard.press('ArrowLeft');
  await expectSlides(page, 'TV', 'Landline', 'E-mail');
  expect(await page.locator('[js-index]').count()).toBeLessThan(10);
  await page.keyboard.press('Escape');
  await expect(page.locator('.carousel :focus')).toHaveCount(0);

  await page.setViewportSize({ width: 800, height: 800 });
  await expect(bullets).toHaveCount(3);
  await bullets.last().click();
  await expectSlides(page, 'E-mail', 'Mobile');
  await expect(page.locator('.slide--active')).toHaveCount(2);
  await expect(bullets.last()).toHaveClass(/--active/);
});

test('the carousel follows a long drag and a quick swipe, and snaps back from a short slow one', async ({
  page,
  open,
}) => {
  await open('/widgets/carousel.html');
  await expectSlides(page, 'Mobile');

  await drag(page, 140, 350);
  await expectSlides(page, 'E-mail');
  await drag(page, -60, 350);
  await expectSlides(page, 'E-mail');

  const box = await page.locator('.carousel__slider').boundingBox();
  const touch = await page.context().newCDPSession(page);
  const timestamp = Date.now() / 1000; // the same for all, so that a slow machine swipes as fast
  const finger = (x: number) => [{ x, y: (box?.y ?? 0) + 20 }];
  await touch.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: finger(200), timestamp });
  await touch.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: finger(160), timestamp });
  await touch.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [], timestamp });
  await expectSlides(page, 'Mobile');
});

test('the header folds its sections out on a desktop, and opens the search', async ({ page, open }) => {
  await page.setViewportSize(DESKTOP);
  await open('/widgets/navigation.html');
  const link = (name: string) => page.getByRole('link', { name, exact: true });

  await page.getByRole('button', { name: 'Business' }).click();
  await expect(link('Small firms')).toBeInViewport({ ratio: 1 });
  await page.getByRole('button', { name: 'About us' }).press('Enter');
  await expect(link('Jobs')).toBeInViewport({ ratio: 1 });
  await expect(link('Small firms')).toBeHidden();
  await page.getByRole('heading', { name: 'Navigation' }).click();
  await expect(link('Jobs')).toBeHidden();

  await page.getByRole('button', { name: 'Products' }).press('Enter');
  await expect(page.locator('.nav-footer')).toHaveClass(/is-open/);
  await page.keyboard.press('Tab');
  await expect(link('Subscriptions')).toBeFocused();

  await page.getByRole('button', { name: 'Search this site' }).click();
  await expect(page.getByRole('searchbox', { name: 'Search term' })).toBeFocused();
});

test('on a phone the header is a menu, and the side navigation slides in', async ({ page, open }) => {
  await open('/widgets/navigation.html');
  const menu = page.getByRole('button', { name: 'Menu', exact: true });
  const contact = page.getByRole('link', { name: 'Contact' });

  await menu.tap();
  const support = page.getByRole('button', { name: 'Support' });
  await expect(support).toBeVisible();
  // A tap on an entry that still slides can land on the one before.
  const moving = () => page.evaluate(() => document.getAnimations().length);
  await expect.poll(moving).toBe(0);
  await support.tap();
  await expect(contact).toBeInViewport({ ratio: 1 });
  await menu.tap();
  await expect(contact).toBeHidden();
  await menu.press('Enter');
  await expect(contact).toBeInViewport({ ratio: 1 });
  await expectAccessible(page);
  await page.getByRole('heading', { name: 'Navigation' }).tap();
  await expect(page.locator('.nav .is-open')).toHaveCount(0);

  const profile = page.getByRole('link', { name: 'Profile' });
  await page.getByRole('button', { name: 'Side menu' }).tap();
  await expect(profile).toHaveCSS('opacity', '1');
  await expect(profile).toBeInViewport({ ratio: 1 });
  await page.touchscreen.tap(300, 500);
  await expect(profile).toBeHidden();
});

test('the table sorts by a tap or the Enter key on a header', async ({ page, open }) => {
  await open('/widgets/table.html');
  const places = page.locator('td:first-child');

  await page.getByRole('columnheader', { name: 'Min.' }).tap();
  await expect(places).toHaveText(['Chur', 'Bern', 'Aarau']);
  await page.getByRole('columnheader', { name: 'Day' }).press('Enter');
  await page.keyboard.press('Enter');
  await expect(places).toHaveText(['Bern', 'Aarau', 'Chur']);
  await expect(page.locator('.arrow-icon:visible')).toHaveCount(1);
});

test('the arcs of both pies grow one after another', async ({ page, open }) => {
  await page.addInitScript(() => {
    const { animate } = Element.prototype;
    Element.prototype.animate = function (...given) {
      const animation = animate.apply(this, given);
      animation.pause();
      animation.currentTime = 450;
      return animation;
    };
  });

  await open('/widgets/charts.html');
  await expect(page.locator('circle:visible')).toHaveCount(2);
  await expect(page.locator('circle')).toHaveCount(3);

  await open('/gallery/progress');
  const arcs = page.locator('vyn-pie-chart').first().locator('circle');
  await expect(arcs).toHaveCount(3);
  await expect(arcs.nth(1)).toHaveCSS('visibility', 'visible');
  await expect(arcs.nth(2)).toHaveCSS('visibility', 'hidden');
});
