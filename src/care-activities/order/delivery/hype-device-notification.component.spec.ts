/*
 * Tests the notice card through its buttons, fields and texts, with each back-end answer given by
 * hand. The cases cover which entries are accepted, saving, unsubscribing and loading again after
 * an error. Several answers are deliberately out of date, to show that the card trusts what was
 * just written.
 */
import { answer, openCard, requestTo } from '@front-end-library/testing';
import { expectNoRequest, setUp } from '../../testing';
import { HypeDeviceNotificationComponent } from './hype-device-notification.component';

const deviceDelivery = { notificationModeMessage: 'In demand.', notificationModeEndpointUrl: '/notice' };
const byEmail = { pushNotification: true, notificationType: 'email', phoneNumber: null, emailAddress: 'a@b.ch' };
const bySms = { pushNotification: true, notificationType: 'sms', phoneNumber: '+41791234567', emailAddress: null };
const fields = { SMS: 'input.number', 'E-mail': 'input[type="email"]' };

/**
 * Starts with a registration that is switched off, so the card shows the form and not the
 * registered number.
 */
function open(mode: object = { ...bySms, pushNotification: false }) {
  const box = openCard(HypeDeviceNotificationComponent, { deviceDelivery });
  requestTo('GET /notice').flush(mode);
  return box;
}

describe('care-hype-device-notification', () => {
  beforeEach(() => setUp());

  it.each([
    ['SMS', '79 123 45 67', true],
    ['SMS', '44 123 45 67', false],
    ['SMS', '', false],
    ['E-mail', 'a@[10.0.0.1]', true],
    ['E-mail', '"a b"@b.ch', true],
    ['E-mail', 'a@b.c', false],
    ['E-mail', 'a@b c.ch', false],
    ['E-mail', '', false],
  ] as const)('takes for %s "%s": %s', (channel, value, isTaken) => {
    const box = open();
    box.press(channel);
    box.type(fields[channel], value);

    box.press('Save');

    // A refused entry must send nothing at all and mark its field instead.
    if (isTaken) requestTo('POST /notice');
    expectNoRequest();
    expect(box.find(fields[channel])?.classList.contains('invalid')).toBe(!isTaken);
  });

  it('sends only the chosen field, keeps both after a failure, and names what was saved, also while the back end lags behind', () => {
    const box = open();
    box.press('E-mail');
    box.type(fields['E-mail'], 'a@b.ch');
    box.press('SMS');
    box.type(fields.SMS, '79 123 45 67');
    box.press('Save');
    answer('POST /notice', 500);
    box.press('Close error message');
    // Closing the error loads the settings again. The answer says that nothing is registered, yet
    // both entries must survive, which the second Save proves by sending the number without typing
    // it again.
    answer('GET /notice', { ...bySms, pushNotification: false });

    box.press('Save');
    const saving = requestTo('POST /notice');
    // Comparing the text also fixes the order of the members and the explicit null for the address
    // that was typed but not chosen.
    expect(JSON.stringify(saving.request.body)).toBe(JSON.stringify(bySms));
    saving.flush(bySms);
    expect(box.text('[role="status"]')).toContain('Your telephone number +41 79 123 45 67 has been saved.');
    box.press('Close confirmation');
    // The back end still reports the old state here; the saved number must win over it.
    answer('GET /notice', { ...bySms, pushNotification: false });

    expect(box.text('.light-box')).toContain('via the number +41 79 123 45 67');
    expect(box.events()).toEqual(Array(2).fill('click subpage activities close'));
  });

  it('stays registered when unsubscribing fails, and then offers the same channel empty', () => {
    const box = open(byEmail);
    box.press('Unsubscribe');
    answer('DELETE /notice', 500);
    box.press('Close error message');
    answer('GET /notice', byEmail);
    expect(box.text('.light-box')).toContain('via the e-mail address a@b.ch');

    box.press('Unsubscribe');
    requestTo('DELETE /notice').flush(null);
    // Again an outdated answer: it still says registered, but the form has to appear, empty and on
    // the e-mail channel, although SMS is the initial one.
    answer('GET /notice', byEmail);

    expect(box.find<HTMLInputElement>(fields['E-mail'])?.value).toBe('');
  });

  it('asks again when the error of a failed load is closed', () => {
    const box = openCard(HypeDeviceNotificationComponent, { deviceDelivery });
    answer('GET /notice', 500);

    box.press('Close error message');
    requestTo('GET /notice').flush(bySms);

    expect(box.text('.light-box')).toContain('via the number +41 79 123 45 67');
  });
});
