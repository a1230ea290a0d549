/*
 * Opens the detail of one activity with an answer that the case supplies, then compares the
 * visible text, the tracked events and the requests. `setUp` runs before each case and registers
 * `customerBack`, so `openDetail` must come after it. The tables tie a template and its answer to
 * a text; the later cases press controls by name and answer step by step, so that they can check
 * what was sent between two presses.
 */
import { Activity, ActivityDetailsTemplate as Template, ActivityStatus, ActivityType } from '@care-core';
import { CUSTOMER_BACK } from '@front-end-library';
import { answer, requestTo } from '@front-end-library/testing';
import { Subject } from 'rxjs';
import { expectNoRequest, openDetail, pair, setUp } from '../testing';

const of = (activityDetailsTemplate: Template): Partial<Activity> => ({ activityDetailsTemplate });
/**
 * The slash in the id comes back as `D%2F1` in the address that the SMS case expects.
 */
const sent = { id: 'D/1', date: '2030-01-05', subject: 'Contract' };
/**
 * The second attribute has no label. The text in the first table leaves it out, the one for the
 * outage shows it.
 */
const incident = {
  description: 'Down.',
  attributes: [pair('Since', 'today'), { value: 'unlabelled' }],
  workaround: { title: 'Tip', description: 'Use a hotspot.', urls: [pair('How', 'https://example.org')] },
  notificationAllowed: true,
};

describe('the detail of an activity', () => {
  let outside: ReturnType<typeof setUp>;
  const customerBack = new Subject<void>();
  beforeEach(() => (outside = setUp({ provide: CUSTOMER_BACK, useValue: customerBack })));

  // `toBe` compares the whole text, so a label too many fails as much as a missing one. The number
  // 41791234567 reads 079 123 45 67, the label ' State: ' keeps a single colon, the pair with an
  // empty value vanishes, and the markup of a single value is rendered while a list shows its tags
  // as text.
  it.each([
    [
      Template.JORA,
      { creationTimestamp: '2029-12-01', accessNumber: '41791234567', modifiedBy: 'USER' },
      'Received on: 01.12.2029 Telephone number: 079 123 45 67 Changed by: User',
    ],
    [
      Template.DEFAULT,
      {
        modifiedBy: 'SYSTEM',
        genericLabelValues: [pair(' State: ', '<b>on</b>'), pair('Empty', ''), { ...pair('Go', '/x'), type: 'BUTTON' }],
      },
      'State: on Go',
    ],
    [
      Template.REPAIR,
      {
        orderNumber: pair('No.', 'R-1'),
        replacementDevices: { label: 'Loan', value: ['<b>B</b>'] },
        infoText: 'Soon.',
      },
      'No.: R-1 Loan: <b>B</b> Soon.',
    ],
    [
      Template.LEAD,
      { createdBy: 'PARTNER', leadType: 'CALL', phoneNumber: '0791234567', leadProductGroup: 'WIRELESS' },
      'Opened by: Partner Telephone call from Tarvelo to the number 0791234567 Contract: New connection',
    ],
    [
      Template.LEAD,
      {
        leadType: 'SHOP',
        leadProductGroup: 'WIRELINE',
        address: { street: '<i>Way', zipCode: '8000', city: 'Town' },
        aboName: 'Home',
        bundleContentNames: ['Net', 'TV'],
        resumeLink: 'https://example.org',
      },
      'Appointment in Tarvelo Shop Connection address: <i>Way, 8000 Town Subscription: Home - Net - TV Continue shopping',
    ],
    [Template.INCIDENT, incident, 'Down. Since today Tip Use a hotspot. > How'],
  ])('of the template %s shows what its answer holds', async (template, answer, text) => {
    expect((await openDetail(answer, of(template))).text()).toBe(text);
  });

  it('offers nothing more for a fault that is over', async () => {
    const outage = { ...of(Template.INCIDENT), type: ActivityType.INCIDENT_OUTAGE };

    // Once completed, the outage has lost the tip and the link that the same answer gives in the
    // first table.
    expect((await openDetail(incident, outage, { activityStatus: ActivityStatus.COMPLETED })).text()).toBe(
      'Down. Since today unlabelled',
    );
  });

  // Without `documentMetaData`, `buildDocumentModel` throws while it takes the fields apart, and
  // the stream ends in an error.
  it.each([
    [Template.DOCUMENT, {}],
    [Template.INCIDENT, { workaround: { title: 'No links' } }],
  ])('of the template %s fails with %j', async (template, answer) => {
    expect((await openDetail(answer, of(template))).text('care-activities-group-status')).toBe(
      'STATUS.COMPONENT.ERROR',
    );
  });

  it('has the phone open a letter and its attachments', async () => {
    const attachments = [{ mediaType: 'letter', subject: 'Terms', url: '/terms' }];
    const documentMetaData = { ...sent, mediaType: 'letter', sentTo: 'Way 1', url: '/letter', attachments };
    const detail = await openDetail({ documentMetaData }, of(Template.DOCUMENT));

    detail.press('Display letter');
    // An attachment is pressed by its accessible name, which is longer than its visible text
    // `Terms`.
    detail.press('Terms Download PDF.');

    expect(detail.text()).toBe('05.01.2030 Contract to Way 1 Display letter Terms');
    expect(outside.openDocument.mock.calls).toEqual([
      ['/letter', true],
      ['/terms', true],
    ]);
    // The first event precedes both links and is cut off. The letter is tracked under its media
    // type, the attachment under a fixed word.
    expect(detail.events().slice(1)).toEqual([
      'link activities activities-documents letter',
      'link activities activities-documents attachment',
    ]);
  });

  it('loads the text of an SMS, also after a tunnel, and shows it as text', async () => {
    const detail = await openDetail(
      { documentMetaData: { ...sent, mediaType: 'sms', url: '/sms' } },
      of(Template.DOCUMENT),
    );

    const sms = 'GET /qox/rir/documents/v1/100/D%2F1/sms';
    // After the failure the box keeps date and subject; the signal on `customerBack` then leads to
    // a second request for the same address.
    answer(sms, 503);
    expect(detail.text()).toBe('05.01.2030 Contract');
    customerBack.next();
    requestTo(sms).flush({ content: '<b>Hello</b>' });

    expect(detail.text()).toBe('05.01.2030 Contract We sent you this message <b>Hello</b>');
  });

  it('deletes a lead once and only after the question, and lets the customer try again', async () => {
    const detail = await openDetail({ deleteLink: '/delete' }, of(Template.LEAD));
    detail.press('Delete entry');
    detail.press('Cancel');
    detail.press('Delete entry');
    expectNoRequest();

    detail.press('Confirm');
    detail.press('Confirm');
    answer('POST /delete', 500);
    expect(detail.text()).toBe('The entry could not be deleted.');

    // A failed attempt leaves the way open: the message is closed, and the question is asked anew
    // before the second request.
    ['Close error message', 'Delete entry', 'Confirm'].forEach(detail.press);
    expect(requestTo('POST /delete').request.body).toEqual({ lastChangedSystem: 'DASHBOARD' });
  });

  it.each([
    ['closed', ['#header_A']],
    ['closed and opened again', ['#header_A', '#header_A']],
  ])('shows a lead as deleted whose row was %s before the answer', async (_, presses) => {
    // The type matters, since the group marks an activity as deleted only if it is a LEAD.
    const detail = await openDetail({ deleteLink: '/delete' }, { ...of(Template.LEAD), type: ActivityType.LEAD });
    ['Delete entry', 'Confirm', ...presses].forEach(detail.press);
    const deletion = requestTo('POST /delete');
    // The deletion was taken out just before, so this says that closing the row, or opening it
    // again, sends nothing else.
    expectNoRequest();

    deletion.flush({});

    expect([detail.text('h3 .row__title'), detail.find('li.expanded')]).toEqual(['The entry was deleted.', null]);
  });
});
