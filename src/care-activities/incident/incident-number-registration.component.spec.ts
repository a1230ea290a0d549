/*
 * Tests the registration box from the outside: a test opens an incident, types and presses as a
 * user would, answers the requests by hand and reads the text that follows. openOutage decides the
 * starting state through the registered number and the permission. setUp runs before each test,
 * and its result is kept for the one test that checks the page rebuild.
 */
import { ActivityDetailsTemplate, ActivityType } from '@care-core';
import { answer, requestTo } from '@front-end-library/testing';
import { expectNoRequest, openDetail, setUp } from '../testing';

const box = 'care-incident-number-registration';
const field = '#phoneNumber-contactNumberInput';
const address = '/qox/rir/interactions/v1/incidents/A/number-registration?vcn=100&value=';
/**
 * Registering sends the number without a plus, unsubscribing with an encoded one. The two
 * constants pin down that difference.
 */
const register = `POST ${address}41791234567&medium=sms`;
const unsubscribe = `DELETE ${address}%2B41791234567&medium=sms`;
const offer = 'Enter a contact number';
const subscribed = 'You will be notified via the number +41 79 123 45 67';
const outage = { type: ActivityType.INCIDENT_OUTAGE, activityDetailsTemplate: ActivityDetailsTemplate.INCIDENT };

/**
 * Without a value the registration is undefined, so the box starts with the form instead of the
 * registered number.
 */
function openOutage(value?: string, notificationAllowed = true) {
  return openDetail({ notificationAllowed, notificationRegistration: value && { value } }, outage);
}

describe('care-incident-number-registration', () => {
  let outside: ReturnType<typeof setUp>;
  beforeEach(() => (outside = setUp()));

  it('shows nothing where no notification is allowed', async () => {
    expect((await openOutage('41791234567', false)).text(box)).toBe('');
  });

  it('registers a valid number once, and unsubscribes it', async () => {
    const incident = await openOutage();
    // The field is still empty, so the press may only mark it invalid and must not send anything.
    incident.press('Register now');
    expect(incident.find(field)?.classList).toContain('invalid');
    expectNoRequest();

    incident.type(field, '79 123 45 67');
    incident.press('Register now');
    // Pressed again while the first request is unanswered, to show that a double press registers
    // once.
    incident.press('Register now');
    requestTo(register).flush({});
    expect(incident.text(box)).toContain('Your telephone number +41 79 123 45 67 has been saved.');
    incident.press('Close confirmation');
    expect(incident.text(box)).toContain(subscribed);

    incident.press('Unsubscribe');
    requestTo(unsubscribe).flush({});
    incident.press('Close confirmation');
    expect(incident.find<HTMLInputElement>(field)?.value).toBe('');
  });

  // Each row holds the request, the status, the message and what remains after closing. A 409 gets
  // the ordinary error box only when unsubscribing. The empty box needs the pattern /^$/, as
  // toMatch with an empty string would accept any text.
  it.each([
    [register, 500, 'Unfortunately, the telephone number could not be saved. Please try again.', offer],
    [register, 403, 'The fault has now been rectified.', /^$/],
    [unsubscribe, 409, 'The operation could not be executed.', subscribed],
    [unsubscribe, 401, 'The fault has now been rectified.', /^$/],
  ])('answers "%s" with status %s: %s', async (change, status, message, afterwards) => {
    // Unsubscribing needs a registered number to start from, registering needs an empty form.
    const incident = await openOutage(change === unsubscribe ? '41791234567' : undefined);
    if (change === register) incident.type(field, '79 123 45 67');
    incident.press(`${box} .button`);

    answer(change, status);
    expect(incident.text(box)).toBe(message);
    incident.press('Close error message');

    expect(incident.text(box)).toMatch(afterwards);
  });

  it('makes the page anew after a conflict', async () => {
    const incident = await openOutage();
    incident.type(field, '79 123 45 67');
    incident.press('Register now');
    answer(register, 409);

    incident.press('Refresh');

    expect(outside.rebuildPage).toHaveBeenCalledExactlyOnceWith('/activities/A');
  });

  it('lets a slow registration arrive before the reopened incident is loaded', async () => {
    const incident = await openOutage();
    incident.type(field, '79 123 45 67');
    incident.press('Register now');
    // Held unanswered so that the row can be closed and reopened while the registration is still
    // under way.
    const running = requestTo(register);

    incident.press('#header_A');
    incident.press('#header_A');
    expect(incident.text('care-activities-group-status')).toBe('STATUS.COMPONENT.LOADING');
    // Has to come before the flush: it proves that the detail waits for the running registration,
    // and the GET is expected only afterwards.
    expectNoRequest();
    running.flush({});

    requestTo('GET /details/A');
  });
});
