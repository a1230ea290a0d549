/*
 * Reads and changes four groups of settings for each mailbox, in the record that settingsOf keeps.
 * Two extra routes switch email forwarding and direct access, and one checks a new PIN.
 */
import { Hono } from 'hono';
import { mailboxOf, rememberOfMailbox } from './mailboxes.ts';

export const settings = new Hono().basePath('/qox/rir/voxilo/v1/:number/settings');

for (const name of ['menu', 'sms', 'emailforwarding', 'directaccess'] as const) {
  settings.get(`/${name}`, (c) => c.json(settingsOf(c.req.param('number'))[name]));
  settings.put(`/${name}`, async (c) => {
    // Fields missing from the body keep their values. The merge isn't deep, so a list of numbers
    // or addresses is replaced as a whole.
    Object.assign(settingsOf(c.req.param('number'))[name], await c.req.json<object>());
    return c.text('OK');
  });
}

// Other positions than on and off don't match this route.
settings.put('/emailforwarding/toggle/:position{(?:on|off)}', (c) => {
  settingsOf(c.req.param('number')).emailforwarding.emailForwardingEnabled = c.req.param('position') === 'on';
  return c.text('OK');
});

settings.put('/directaccess/toggle', (c) => {
  const { directaccess } = settingsOf(c.req.param('number'));
  // Flips the stored value, so sending the request twice restores the first state.
  directaccess.directAccessEnabled = !directaccess.directAccessEnabled;
  return c.text('OK');
});

/** Nothing ever asks for the PIN, so it is not kept. */
settings.put('/pin', async (c) => {
  // Called only so that a number without a mailbox gives 404.
  mailboxOf(c.req.param('number'));
  const { newVoxiloPin } = await c.req.json<{ newVoxiloPin?: string }>();
  // A missing PIN fails the pattern like one of three digits, and both give 400.
  return /^\d{4,8}$/.test(newVoxiloPin ?? '') ? c.text('OK') : c.json({ message: 'Four to eight digits' }, 400);
});

/** Customer 100 has set up everything, the others nothing. */
export const settingsOf = rememberOfMailbox((number) => {
  const isSetUp = number === '41790000001';
  return {
    menu: { voxiloLanguage: 'DE', playEnvelope: true, playMenuOptions: false },
    sms: { smsNotificationsEnabled: isSetUp, smsNotificationNumbers: isSetUp ? ['41790000002'] : [] },
    emailforwarding: {
      emailForwardingEnabled: isSetUp,
      deleteMessagesAfter24hours: false,
      emailForwardingAddresses: isSetUp ? ['anna.muster@mail.example'] : [],
    },
    directaccess: { directAccessEnabled: isSetUp, directAccessNumbers: isSetUp ? ['41440000011'] : [] },
  };
});
