/*
 * Tries out shared widgets on their gallery pages: info boxes, the message bar, accordions and the
 * scroll button. Besides what is seen, the tests check what is left behind, such as the address,
 * the history or the request to the phone.
 */
import { expect, expectAccessible, test } from './app.ts';

test('an info box leads to the bills, and a hint goes away for now or for good', async ({ page, open, askedPhone }) => {
  await open('/gallery/info-boxes');
  await expect(page.locator('care-info-box')).toHaveCount(12);
  await page.getByRole('link', { name: 'Rechnungen' }).first().click();
  // The lookahead turns down an address into which a missing value was written as the word
  // 'undefined'.
  await expect.poll(async () => String(await askedPhone('openUrl'))).toMatch(/\/rilo\/(?!undefined)\w+\/billOverview/);

  await page.getByText('Später erinnern').first().click();
  await expect(page.getByText('BOOSTER_TEASER: hidden for now')).toBeVisible();
  await page.locator('care-close-icon').getByRole('button').first().press('Enter');
  await expect(page.getByText('INTERNET_RECOMMENDATION: hidden for good')).toBeVisible();
  // Twelve boxes less the two just hidden.
  await expect(page.locator('care-info-box')).toHaveCount(10);

  await page.getByRole('link', { name: 'SIM entsperren' }).click();
  await expect(page.getByText('3500000010000012')).toBeVisible();
});

test('a message stands over the page until it is closed', async ({ page, open }) => {
  const bar = page.locator('care-notification-header');
  await open('/gallery/info-boxes');
  await page.getByRole('button', { name: 'Alert' }).click();
  await expect(bar).toHaveText('Die Inhalte konnten nicht geladen werden.');
  await expect(bar).toHaveCSS('height', '74px');
  await expectAccessible(page);
  await bar.getByRole('button', { name: 'Schliessen' }).click();
  await expect(bar).toBeHidden();
});

test('an open accordion outlives a reload and adds no step to the way back', async ({ page, open }) => {
  const topic = page.getByRole('link', { name: 'Internet Security' });
  await open('/gallery/hub');
  await page.getByRole('link', { name: 'Geräte & SIM' }).click();
  await page.getByRole('button', { name: 'Weitere Informationen' }).press('Space');
  await expect(page.getByText('Ein gutes Passwort')).toBeVisible();

  await expect(topic).toBeHidden();
  await page.getByRole('button', { name: 'Rechnungsadresse' }).press('Enter');
  await expect(page).toHaveURL(/openAccordion=bill-address/);
  await expect(page.getByText('Ein gutes Passwort')).toBeVisible();
  await page.reload();
  // The reload drops what the page remembered, so the section can be open again, and in view, only
  // by its name in the address.
  await expect(topic).toBeInViewport();
  // One step back reaches the hub: opening a section has to replace the history entry, not add
  // one.
  await page.goBack();
  await expect(page).toHaveURL(/gallery\/hub$/);
});

test('far down a page, scrolling back offers the way to the top', async ({ page, open }) => {
  const gallery = page.locator('care-gallery');
  const button = page.locator('care-scroll-to-top button');
  // Takes a place in screen heights, so 4 at 800 pixels is 3200. It resolves with the scroll
  // event, so the page has noticed one move before the next begins; scrolling to where it already
  // stands fires none and would wait until the test times out.
  const scrollTo = (heights: number) =>
    gallery.evaluate((all, heights) => {
      all.scrollTop = heights * innerHeight;
      return new Promise((resolve) => all.addEventListener('scroll', resolve, { once: true }));
    }, heights);
  await open('/gallery/disclosure');
  await expect(button).toBeAttached();
  // Long enough, and no longer moved by what is still being drawn above: that would count as scrolling back.
  await page.addStyleTag({
    content: `care-gallery { overflow-anchor: none } care-gallery::after { content: ''; display: block; height: 600vh }`,
  });
  await scrollTo(4);
  await expect(button).toBeHidden();
  // Two moves up, which end one height below the top, so the button still has somewhere to lead.
  await scrollTo(3);
  await scrollTo(1);
  await button.click();
  await expect(gallery).toHaveJSProperty('scrollTop', 0);
  await expect(button).toBeHidden();
});
