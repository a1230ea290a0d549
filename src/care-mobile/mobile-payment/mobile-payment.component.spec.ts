/*
 * Opens the whole payment page against faked requests and checks what a customer sees, what is
 * sent and which events are tracked. The amount and the lists are separate requests, so each test
 * answers those it is about.
 */
import { failure, requestTo } from '@front-end-library/testing';
import { openSubpage } from '../subpage.testing';
import { MobilePaymentComponent } from './mobile-payment.component';

const listRequest = () => requestTo('/authorizations/v1?vcn=0100&msisdn=41790000001');
/**
 * The slash, the markup, the ampersand and the plus sign must reach the back end encoded and the
 * screen as plain text.
 */
const entry = {
  authorizationId: 'a/1',
  authorizationType: 'T',
  provider: '<b>A</b> &+',
  amount: 'CHF 5',
  endDate: '1.2.',
};

describe('care-mobile-payment', () => {
  // The amount stands there twice, once to be read aloud and once as a figure. The end of the
  // pattern proves that 0 brings no button, while a reply without an amount must end in the error.
  it.each([
    [0, /CHF 0 0\.—$/],
    ['7.2', /CHF 7\.20 7\.20 Show purchases$/],
    [undefined, /unavailable/],
  ])('shows the amount %s', (totalMsisdnAmount, text) => {
    const page = openSubpage(MobilePaymentComponent);
    requestTo('/paymentAmounts/v1?vcn=0100&msisdn=41790000001').flush({ totalMsisdnAmount });
    expect(page.text('care-mobile-payment-amount')).toMatch(text);
  });

  it('asks nothing for a line without a valid number', () => {
    const page = openSubpage(MobilePaymentComponent, { line: { name: '41' } });
    expect(page.text('care-mobile-payment-amount')).toContain('unavailable');
    expect(page.text('care-mobile-payment-authorizations-error')).toContain('unavailable');
    // The errors come without any request having been sent.
    expect(page.waiting()).toEqual([]);
  });

  it.each([
    [
      'activeSubscriptions',
      'Cancel service',
      'subscribed-services-active',
      'cancel-subscription',
      'confirm-cancel-subscription',
      'subscription',
    ],
    [
      'paymentAuthorizations',
      'Revoke release',
      'payment-authorization',
      'cancel-payment-authorization',
      'confirm-payment-authorization-cancellation',
      'payment-authorization',
    ],
  ])('ends one of the %s after a confirmation', (list, button, tile, start, confirm, kind) => {
    const page = openSubpage(MobilePaymentComponent);
    // The second press on the confirmation must have no effect: the events below hold one
    // confirmation for each order. The id 'a/1' has to travel as 'a%2F1', or its slash would split
    // the path.
    const order = () => {
      page.press(button);
      expect(document.activeElement?.textContent).toContain('The following order');
      page.press('Confirm order');
      page.press('Confirm order');
      return requestTo('/v1/a%2F1?msisdn=41790000001&type=T&provider=%3Cb%3EA%3C%2Fb%3E%20%26%2B');
    };
    listRequest().flush({ [list]: [entry] });
    expect(page.text('care-provider-card .body-section')).toContain('<b>A</b> &+');

    // A failed order keeps the entry. Once the error is closed the list is asked for again, and
    // the same order can be placed anew.
    order().flush(...failure());
    page.press('Close error message');
    listRequest().flush({ [list]: [entry] });
    order().flush(null, { status: 204, statusText: 'No Content' });
    expect(page.text('care-provider-card')).toContain('successfully saved');
    page.press('Close confirmation');

    // The card goes before the new list is there, and stays away even though that list still names
    // the entry.
    expect(page.find('care-provider-card')).toBeNull();
    listRequest().flush({ [list]: [entry] });
    expect(page.find('care-provider-card')).toBeNull();
    // The part that the events of a tile have in common is cut out, which leaves the order of the
    // steps to compare.
    expect(page.events().map((event) => event.replace(` tile-${tile} mobile-payment`, ''))).toEqual([
      'view provider-<b>A</b> &+',
      ...[`button ${start}`, `button ${confirm}`, 'view error', 'button close-error'],
      ...[`button ${start}`, `button ${confirm}`, `view confirmation,${kind}:cancelled selfCared`],
      'button close-confirmation',
    ]);
  });

  // A failed reload differs from a failed first load: what is on the screen stays, and no error
  // takes its place.
  it('asks again when the customer is back, and keeps the cards when that fails', () => {
    const page = openSubpage(MobilePaymentComponent);
    listRequest().flush({ cancelledSubscriptions: [entry] });
    page.comeBack();
    listRequest().flush(...failure());

    expect(page.text('care-mobile-payment-cancelled-subscription')).toContain('&+ - cancelled');
    expect(page.find('care-mobile-payment-authorizations-error')).toBeNull();
  });
});
