import { expect, test } from './app.ts';

test('chooses by arrow keys and by touch, and the page has the last word', async ({ page, open }) => {
  const errors: string[] = [];
  page.on('console', (line) => line.type() === 'error' && errors.push(line.text()));
  await open('/gallery/choices');
  const group = page.getByRole('radiogroup', { name: 'Umleiten' });
  const always = group.getByRole('radio', { name: 'Alle Anrufe' });
  const busy = group.getByRole('radio', { name: 'Nur wenn besetzt' });

  await always.press('ArrowDown');
  await expect(busy).toBeChecked();
  await expect(busy).toBeFocused();
  await expect(busy).toHaveAccessibleDescription('Umleiten Nach 20 Sekunden an VOXILO');
  await page.keyboard.press('ArrowDown');
  await expect(always).toBeChecked();
  // The Tab key's stop follows the choice with the next frame, and a busy machine takes its time for one.
  await expect(busy).toHaveAttribute('tabindex', '-1');
  await page.keyboard.press('Tab');
  await expect(page.getByRole('button', { name: 'Zurücksetzen' })).toBeFocused();

  await group.getByText('Nur wenn besetzt').tap();
  await expect(page.getByText('Gewählt: Nur wenn besetzt')).toBeVisible();
  await page.getByRole('button', { name: 'Zurücksetzen' }).tap();
  await expect(always).toBeChecked();
  await expect(busy).not.toBeChecked();

  const byPost = page.getByRole('checkbox', { name: 'Rechnung per Post' });
  // In this order: shortly after a tap, the browser lets go of what was tapped, and a key that is down then counts for
  // nothing.
  await byPost.press('Space');
  await expect(byPost).toBeChecked();
  await byPost.tap();
  await expect(byPost).not.toBeChecked();
  expect(errors).toEqual([]);
});

test('opens one section of an accordion at a time, by touch and by keyboard', async ({ page, open }) => {
  await open('/gallery/elements');
  const prepaid = page.getByRole('button', { name: 'Prepaid' });
  await expect(page.getByText('Telefonieren und surfen')).toBeVisible();

  await prepaid.tap();
  await expect(prepaid).toHaveAttribute('aria-expanded', 'true');
  await expect(page.getByText('Sie bezahlen nur')).toBeVisible();
  await expect(page.getByText('Telefonieren und surfen')).toBeHidden();

  await prepaid.press('Enter');
  await expect(page.getByText('Sie bezahlen nur')).toBeHidden();
  await prepaid.press('Space');
  await expect(page.getByText('Sie bezahlen nur')).toBeVisible();
});

test('picks a date by touch, by keyboard and by typing', async ({ page, open }) => {
  await open('/gallery/fields');
  const field = page.getByRole('textbox', { name: 'Umzugsdatum' });
  const calendar = page.getByRole('dialog', { name: 'Umzugsdatum', includeHidden: true });
  await expect(calendar).toBeAttached();

  await page.getByRole('button', { name: 'Calendar' }).tap();
  await calendar.getByRole('button', { name: 'Mittwoch, 17 November 2021' }).tap();
  await expect(page.getByText('Umzug am 17.11.2021')).toBeVisible();

  await field.press('Enter');
  await expect(field).not.toBeEditable();
  await page.keyboard.press('ArrowDown');
  await page.keyboard.press('ArrowDown');
  await page.keyboard.press('Enter');
  await expect(calendar).toBeHidden();
  await expect(field).toHaveValue('24.11.2021');
  await page.getByRole('button', { name: 'Calendar' }).tap();
  await field.press('Escape');
  await expect(calendar).toBeHidden();

  await field.fill('31.02.2022');
  await field.blur();
  await expect(field).toHaveValue('');
  await field.fill('1.3.22');
  await field.press('Enter');
  await expect(calendar.getByRole('button', { name: 'Dienstag, 1 März 2022' })).toBeVisible();
  await expect(page.getByText('Umzug am 01.03.2022')).toBeVisible();
});

test('loads the code of an element when a page first places it', async ({ page, open }) => {
  const scripts: Promise<string>[] = [];
  page.on('response', (response) => response.url().endsWith('.js') && scripts.push(response.text()));
  const hasLoaded = async (code: string) => (await Promise.all(scripts)).some((script) => script.includes(code));

  await open('/gallery/elements');
  await expect(page.getByRole('button', { name: 'Speichern' })).toBeVisible();
  await page.waitForLoadState('networkidle');

  expect(await hasLoaded('as vyn_accordion')).toBe(true);
  for (const code of ['as vyn_input_group', 'as vyn_search', 'flatpickr-calendar']) {
    expect(await hasLoaded(code), code).toBe(false);
  }
});
