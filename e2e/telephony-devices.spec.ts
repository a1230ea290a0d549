/*
 * Checks where the page of the devices leads, and that an agent can't get to the SIP credentials.
 * The customer buttons are judged by the addresses handed to the phone, the case of the agent by a
 * disabled button and a link that comes and goes with an answer of the back end.
 */
import { expect, test } from './app.ts';

const devices = '/dashboard/telephony/devices/V100-1-_-N100-1-2';

test('leads to the devices of the home, the SIP credentials and the help', async ({ page, open, askedPhone }) => {
  await open(devices);

  // The names stand in the same order as the addresses expected below.
  for (const name of ['Geräte verwalten', 'SIP-Zugangsdaten ändern', 'Zur Geräteübersicht']) {
    await page.getByRole('button', { name }).click();
  }

  await expect
    .poll(() => askedPhone('openUrl'))
    .toEqual([
      [expect.stringMatching(/CallDeviceAssociation.*bundle=9100000001/)],
      [expect.stringMatching(/SipDataManagement.*backlink=/)],
      [expect.stringMatching(/^https:\/\/www\.tarvelo\.example\/de\//)],
    ]);
  await expect(page).toHaveTitle(/044 000 00 12 > Geräte$/);
});

test('keeps agents from the SIP credentials, and tells those on the whitelist why', async ({
  page,
  open,
  setRules,
}) => {
  const button = page.getByRole('button', { name: 'SIP-Zugangsdaten ändern' });
  const checklist = page.getByRole('link', { name: 'SIP-Zugangsdaten' });
  // Customer 202 brings the view of an agent: the button is there but disabled.
  await open(devices, '202');
  await expect(checklist).toHaveAttribute('href', /^https:\/\/helpora\..*rbc_cl_sip_credentials\?lng=de$/);
  await expect(button).toBeDisabled();

  await setRules({ request: '/vavavezir4agents/', answer: { status: false } });
  // The wait starts before the reload, so that the answer can't be missed.
  const whitelist = page.waitForResponse(/vavavezir4agents/);
  await page.reload();
  // `finished` waits for the whole body. The button is disabled in both cases, so checking it
  // sooner would say nothing about this answer.
  await (await whitelist).finished();
  await expect(button).toBeDisabled();
  await expect(checklist).toHaveCount(0);
});
