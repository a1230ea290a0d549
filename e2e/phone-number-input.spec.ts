/*
 * Takes one phone number field through typing, an incomplete entry and a paste, and after each
 * compares the value reported beside it, the text in the field and its error state.
 */
import { expect, test } from './app.ts';

test('a phone number is typed, mistyped and pasted', async ({ page, context, open }) => {
  await context.grantPermissions(['clipboard-write']);
  await open('/gallery/phone-number');
  const field = page.locator('#phone-number-inputcontact');
  const number = field.getByRole('textbox').last();
  const value = page.getByTestId('contact-number');

  await field.locator('label').tap();
  await page.keyboard.type('0791234567');
  await expect(value).toHaveText('Value: +41791234567');
  await expect(number).toHaveAccessibleDescription('');
  await number.blur();
  await expect(number).toHaveValue('79 123 45 67');

  await number.fill('79 12');
  await number.blur();
  await expect(value).toHaveText('Value:');
  await expect(number).toHaveValue('79 12');
  await expect(number).toHaveAttribute('aria-invalid', 'true');
  await expect(number).toHaveAccessibleDescription(/\+41 79 999 99 99/);

  // The pasted text has blanks around and inside it and a leading 0, yet must be reported as
  // +41787654321 and clear the error that the short entry left.
  await page.evaluate(() => navigator.clipboard.writeText(' 078 765 43 21 '));
  await number.selectText();
  await page.keyboard.press('ControlOrMeta+V');
  await expect(value).toHaveText('Value: +41787654321');
  await expect(number).not.toHaveAttribute('aria-invalid');
});
