/*
 * Walks through the profile: from the menu to its sections, by deep link, out to the portals and
 * past the identity check. Customer 104 is the one whose identity is still unproven. Where
 * something changes outside the app, the test first alters the answer with `setRules` and then has
 * the phone say `resume`, upon which the open page must show the new state without being opened
 * again.
 */
import { expect, expectAccessible, keepAnswer, test } from './app.ts';
import { phoneSays } from './gestures.ts';

const sections = [
  { name: 'Persönliche Daten', path: 'personal-data', text: 'Geburtsdatum : 17.05.1980' },
  { name: 'Adressen', path: 'addresses', text: 'Musterweg 1' },
  { name: 'Rechnungskonto', path: 'payment', text: 'Rechnungskonto: Home' },
  { name: 'Login & Passwort', path: 'login-and-password', text: 'WLAN-Passwort' },
  { name: 'Berechtigungen', path: 'permissions', text: 'Vertrag übertragen' },
  { name: 'Datenschutz', path: 'data-protection', text: 'Datennutzung verwalten' },
];

test('leads from the menu to each section and back', async ({ page, open }) => {
  await open('/app-settings');
  await page.getByRole('link', { name: 'Profil Einstellungen' }).click();
  await expect(page.locator('main .row__title')).toHaveText([
    'Persönliche Daten',
    'Adressen',
    'Rechnungskonto',
    'Login & Passwort',
    'Berechtigungen',
    'Datenschutz',
  ]);

  for (const { name, path, text } of sections) {
    await page.getByRole('link', { name }).click();
    // Given a list, `toHaveText` also checks the count: a second main heading, left over from the
    // page before, would fail.
    await expect(page.getByRole('heading', { level: 1 })).toHaveText([name]);
    await expect(page).toHaveURL(`/www/myprofile/settings/${path}`);
    await expect(page.locator('main')).toContainText(text);
    await expectAccessible(page);
    // The next pass looks for its link in the menu, so each one has to end there.
    await page.goBack();
  }
});

test('follows a deep link to its section and card, and to nothing else', async ({ page, open }) => {
  await open('/myprofile?accordion=personal-data&useCase=changeCustomerInformation');
  await expect(page.locator('.spot-light')).toContainText('Kundendaten ändern');
  await expect(page).toHaveURL(/\/www\/myprofile\?accordion=personal-data/);

  // Put behind /myprofile/settings/, this value would resolve to /products, as its three steps up
  // cancel all three folders. The menu must appear instead.
  await open('/myprofile?accordion=addresses/../../../products');
  await expect(page.getByRole('link', { name: 'Datenschutz' })).toBeVisible();
});

test('has the phone open the pages of the portals', async ({ page, open, askedPhone }) => {
  const portals = [
    { path: 'data-protection', text: 'Datennutzung verwalten', url: '/app/PrivacySettings?mode=overview&lang=de' },
    { path: 'login-and-password', text: 'Einstellungen verwalten', url: '/app/MyPasswords?mode=passwords&lang=de' },
    { path: 'login-and-password', text: 'E-Mail Passwort', url: '/app/Password?mode=mail_change' },
  ];
  for (const { path, text, url } of portals) {
    await open(`/myprofile/settings/${path}`);
    await page.getByText(text).first().click();
    // The call may come a little after the tap, hence the poll. As JSON text, the recorded calls
    // can be searched for a part of the address wherever it stands in the arguments.
    await expect.poll(async () => JSON.stringify(await askedPhone('openUrl'))).toContain(url);
    // The portal opens on the phone's side, so the app itself must still be on its section.
    await expect(page).toHaveURL(`/www/myprofile/settings/${path}`);
  }
});

test('asks for the identity check in place of the menu, but lets a deep link pass', async ({ page, open }) => {
  await open('/myprofile', '104');
  await expect(page.getByText('müssen wir Ihre Identität einmalig überprüfen')).toBeVisible();
  await expectAccessible(page);

  await open('/myprofile?accordion=login-and-password', '104');
  // The list with one pattern demands exactly one card: the section is reached, but without the
  // rest of its cards.
  await expect(page.locator('qox-card')).toHaveText([/Login Einstellungen/]);
});

test('opens the profile to who has proved her identity elsewhere', async ({ page, open, setRules }) => {
  await open('/myprofile', '104');
  await expect(page.getByRole('button', { name: 'Identitätsprüfung auslösen' })).toBeVisible();
  // From here on the answer is the one of a customer who has passed the check. It must be in place
  // before `resume`, which makes the page ask again.
  await setRules({ request: '/reglevel-above-24', answer: { permit: true } });
  await phoneSays(page, 'resume');
  await expect(page.getByRole('link', { name: 'Datenschutz' })).toBeVisible();
});

test('shows the new address of who has moved in the portal', async ({ page, open, setRules }) => {
  // The answer is captured while the page opens, so the changed one below keeps its real shape and
  // differs in the street alone: "Musterweg 1" becomes "Neugasse 1".
  const { request, answer } = await keepAnswer(page, '/customers/v2', () => open('/myprofile/settings/addresses'));
  await expect(page.getByRole('main')).toContainText('Musterweg 1');
  await setRules({ request, answer: JSON.parse(JSON.stringify(answer).replaceAll('Musterweg', 'Neugasse')) });
  await phoneSays(page, 'resume');
  await expect(page.getByRole('main')).toContainText('Neugasse 1');
});
