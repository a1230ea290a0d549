/*
 * Tries the dropdowns and selects of the gallery by touch and by keyboard, with every test
 * starting on a freshly opened page. The "Reported" texts show what a control has passed on, which
 * is checked apart from what the control itself displays. Small windows force lists to open
 * upwards, and the last tests look at the folding and at the chevron's transition.
 */
import { expect, expectAccessible, test } from './app.ts';
import { centreOf } from './gestures.ts';

test.beforeEach(({ open }) => open('/gallery/selects'));

test('a dropdown low in the window opens upwards, takes several choices and shows markup as text', async ({ page }) => {
  await page.setViewportSize({ width: 375, height: 420 });
  const dropdown = page.getByRole('combobox', { name: 'Vorlagen' });
  // Brings the field to the lower edge, where a list below it would not fit. The ratio of 1 then
  // demands that the whole list is in view.
  await dropdown.evaluate((element) => element.scrollIntoView({ block: 'end' }));
  await dropdown.tap();
  await expect(page.getByRole('listbox')).toBeInViewport({ ratio: 1 });
  await page.getByRole('option', { name: '<b>Meine</b> Sender' }).tap();
  await page.getByRole('option', { name: 'Sport' }).tap();
  // Sport was tapped last but is reported first, so the order does not follow the taps.
  await expect(page.getByText('Reported: ["Sport","<b>Meine</b> Sender"]')).toBeAttached();
  await expectAccessible(page);

  await page.getByRole('heading', { name: 'Select', exact: true }).tap();
  await expect(page.getByRole('listbox')).toHaveCount(0);
  await expect(dropdown).toHaveText('Sport, <b>Meine</b> Sender', { useInnerText: true });
});

test('a dropdown is run by keyboard, past a disabled entry', async ({ page }) => {
  // Escape on a closed dropdown must not open it. The press also gives it the focus, on which the
  // bare keyboard calls below rely.
  await page.getByRole('combobox', { name: 'Rufnummer', exact: true }).press('Escape');
  await expect(page.getByRole('listbox')).toHaveCount(0);
  await page.keyboard.press('ArrowDown');
  await expect(page.getByRole('listbox')).toBeVisible();
  for (const key of ['Enter', 'Enter', 'Tab']) await page.keyboard.press(key);

  await expect(page.getByText('Reported: "3"')).toBeAttached();
  await expect(page.getByRole('combobox', { name: 'Vorlagen' })).toBeFocused();
});

test('a select is filtered and takes several choices, by touch and by keyboard', async ({ page }) => {
  const field = page.getByRole('combobox', { name: 'Lieblingsorte' });
  await field.tap();
  await page.getByRole('option', { name: 'Zug' }).tap();
  await expect(field).toHaveValue('Zug');

  await field.fill('ERN');
  // The filter ignores case and finds "ern" within words, as in Luzern. Münchenbuchsee does not
  // contain it, so the match must lie in the rest of that option's text, which the pattern leaves
  // open.
  await expect(page.getByRole('option')).toHaveText([/^Bern/, /^Münchenbuchsee/, /^Luzern/]);
  await field.press('ArrowDown');
  await field.press('Enter');
  // Zug was not among the filtered options, yet its choice must survive when Bern is added.
  await expect(field).toHaveValue('Bern, Zug');
  await expect(page.getByRole('option', { selected: true })).toHaveCount(2);
  await expect(page.getByText('Reported: ["Bern","Zug"]')).toBeAttached();
  await expectAccessible(page);

  await field.press('Escape');
  await expect(page.getByRole('listbox')).toHaveCount(0);
});

test('a select low in the window opens upwards, and is emptied again by keyboard', async ({ page }) => {
  await page.setViewportSize({ width: 375, height: 560 });
  const field = page.getByRole('combobox', { name: 'Wohnort' });
  await field.evaluate((element) => element.scrollIntoView({ block: 'end' }));
  await field.tap();
  await expect(page.getByRole('listbox')).toBeInViewport({ ratio: 1 });
  await page.getByRole('option', { name: 'Bern', exact: true }).tap();
  await expect(page.getByRole('listbox')).toHaveCount(0);
  await expect(field).toHaveText('Bern');

  // Bern is the chosen option, and choosing it again takes it away: what is reported is an empty
  // list.
  await field.press('ArrowUp');
  await field.press('Enter');
  await expect(page.getByText('Reported: []')).toBeAttached();
});

test('a select that folds offers no other option to the finger that has chosen one', async ({ page }) => {
  const select = page.locator('vyn-select').filter({ has: page.getByRole('combobox', { name: 'Wohnort' }) });
  await select.tap();
  const option = page.getByRole('option', { name: 'Zug' });
  // Deliberately not awaited here: the loop has to run while the tap below folds the list, and
  // would never end without it. In each frame it notes the option under the finger until the
  // select is marked closed.
  const offered = select.evaluate(
    async (select, { x, y }) => {
      const names = new Set<string | undefined>();
      while (!select.shadowRoot?.querySelector('.closed')) {
        names.add(document.elementFromPoint(x, y)?.closest('vyn-select-option')?.textContent.trim());
        await new Promise(requestAnimationFrame);
      }
      // Frames with no option at that point have added `undefined`, which is dropped. Had the list
      // shifted while folding, a second name would remain beside Zug.
      return [...names].filter(Boolean);
    },
    await centreOf(option),
  );
  await option.tap();

  expect(await offered).toEqual(['Zug']);
});

test('a select does not turn its chevron slowly for somebody who has asked for reduced motion', async ({ page }) => {
  const chevron = page.locator('vyn-select .chevron').first();
  // Set explicitly so that the 0.2s do not depend on the settings of the machine.
  await page.emulateMedia({ reducedMotion: 'no-preference' });
  await expect(chevron).toHaveCSS('transition-duration', '0.2s');
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await expect(chevron).toHaveCSS('transition-duration', '0s');
});
