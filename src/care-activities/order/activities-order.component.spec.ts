/*
 * Renders whole orders and compares the visible text, mostly through openDetail with a partial
 * answer added to a valid confirmation. The tables cover the kinds of steps, questions that must
 * not be asked, the way back from a form and the one-off costs. One test mounts the component
 * directly, because it has to replace the model while the view stays up.
 */
import { ActivatedRoute, UrlSegment } from '@angular/router';
import { ActivityStatus } from '@care-core';
import { openCard, requestTo } from '@front-end-library/testing';
import { of } from 'rxjs';
import { openDetail, orderConfirmation, pair, setUp, viewsLoaded } from '../testing';
import { ActivitiesOrderComponent } from './activities-order.component';
import { assembleOrder } from './assemble-order';

const completed = { activityStatus: ActivityStatus.COMPLETED, portInSignature: false };
const portinInfo = { panelTitle: 'Port', title: 'Sign', provider: pair('From', 'Other') };
/**
 * The null in unread must not withdraw the question, unlike the null in reviseOrderProcessUrl
 * further down.
 */
const revisableInfo = { revisableInfoMessage: 'Who?', propertyManagementName: pair('Agent', 'Immo'), unread: null };
/**
 * The answer is spread last, so a test can replace the confirmation as a whole, as the one about
 * costs does.
 */
const openOrder = (answer: object, inputs?: object) => openDetail({ orderConfirmation, ...answer }, {}, inputs);

describe('care-activities-order', () => {
  // The segment contains characters that have a meaning in a query, so the return address is right
  // only if it is encoded.
  beforeEach(() => setUp({ provide: ActivatedRoute, useValue: { url: of([new UrlSegment('S&x=1', {})]) } }));

  // The texts also tell what is left out: the count, whose value is a number, the device without a
  // name, the address without a value and the tracking number without a link. A quantity of 0 is
  // shown. The titles "Setup – 1" and "Parcel – 1" lose their ending.
  it.each([
    [
      {
        genericSteps: [
          {
            title: 'Check',
            receivedDate: pair('On', '1.1.'),
            genericLabelValues: [{ label: 'Items', value: ['A', 'B'] }, { label: 'Count', value: 3 }, pair('By', 'us')],
          },
        ],
      },
      'Check On: 1.1. On: 1.1. Items: A B By: us',
    ],
    [{ portinInfo }, 'Port Sign From Other'],
    [{ revisableInfo }, 'Please complete order details Missing details of the previous line owner Who? Agent: Immo'],
    [
      { setup: { title: 'Setup – 1', activationDate: pair('On', '2.1. 08:00'), setupMessages: ['Soon.'] } },
      'Setup On: 2.1. Soon. On: 2.1. 08:00',
    ],
    [
      { installation: { title: 'Visit', installationDetail: { installationPerformedBy: pair('By', 'Blitz') } } },
      'Visit By: Blitz',
    ],
    [
      {
        deviceDeliveries: [
          {
            title: 'Parcel – 1',
            deliveredDevices: [
              { shippingDate: 'nameless' },
              { deviceName: 'A', quantity: 0 },
              { deviceName: 'B', shippingDate: '3.1.' },
            ],
            deliveryAddress: { label: 'To' },
            deliveryTrackingNumber: pair('No link', '99'),
            selfPickup: { pickupAddress: pair('Shop', 'Way 1') },
            notificationModeMessage: 'In demand, without endpoint.',
          },
        ],
      },
      'Parcel Material Number A 0 B Planned shipping: 3.1. Shop: Way 1 In demand, without endpoint.',
    ],
    [
      {
        techSupportAppointment: { title: 'Visit', appointmentTime: pair('At', '10:00'), hint: pair('Hint', 'Be in.') },
      },
      'Visit 10:00 Be in.',
    ],
  ])('shows the latest step of %j open', async (answer, text) => {
    const order = await openOrder(answer);

    // The first entry is the latest step with its content. The last one is the confirmation, of
    // which just the head is seen because it stays closed.
    expect(order.text('.steps > li')).toBe(text);
    expect(order.text('.steps > li:last-child')).toBe('Confirmation Received: 15.01.2030');
  });

  it('leaves steps open, and what is typed with its delivery, when newer ones come above them', async () => {
    // The title doubles as the endpoint, so "/first" names both the entry to press and the request
    // to answer.
    const delivery = (title: string) => ({
      title,
      notificationModeMessage: 'Soon',
      notificationModeEndpointUrl: title,
    });
    // Each call assembles new objects, so after the update a step cannot be recognised by
    // identity.
    const orderOf = (steps: string[], deliveries: string[]) => ({
      activityDetailModel: assembleOrder({
        orderConfirmation,
        genericSteps: steps.map((title) => ({ title, genericLabelValues: [pair('Step', title)] })),
        deviceDeliveries: deliveries.map(delivery),
      }),
    });
    const order = openCard(ActivitiesOrderComponent, {
      integrationId: 'A',
      status: ActivityStatus.OPEN,
      ...orderOf(['Check'], ['/first']),
    });
    order.press('/first');
    await viewsLoaded();
    requestTo('GET /first').flush({});
    order.press('E-mail');
    order.type('input[type="email"]', 'a@b.ch');

    // The new entries go in front of the old ones. A view that matched entries by position would
    // pass the open state and the typed address on to the wrong step.
    order.setInputs(orderOf(['Ready', 'Check'], ['/second', '/first']));

    // "Ready" is open as the latest step and "Check" has stayed open. "/second" shows its title
    // alone, while "/first" still shows its content.
    expect(order.text('.steps')).toMatch(/^Ready Step: Ready Check Step: Check \/second \/first Soon/);
    expect(order.find('input[type="email"]')).toHaveProperty('value', 'a@b.ch');
  });

  // The first case is settled by the inputs, the other two by a null link in the answer. A link
  // that is merely absent does not withdraw the question, as the table of steps shows.
  it.each([
    [{ portinInfo }, completed],
    [{ portinInfo: { ...portinInfo, poaFormUrl: null } }, {}],
    [{ revisableInfo: { ...revisableInfo, reviseOrderProcessUrl: null } }, {}],
  ])('does not ask with %j in %j', async (answer, inputs) => {
    expect((await openOrder(answer, inputs)).text()).toBe('Confirmation Received: 15.01.2030');
  });

  // The same info that asks for details in an open order gives thanks in a completed one.
  it('thanks for the details of a completed order', async () => {
    expect((await openOrder({ revisableInfo }, completed)).text('.info-box')).toMatch(
      /^Thank you! Your details have been saved/,
    );
  });

  // An address that already has a query gets the parameter after "&", the other one after "?".
  it.each([
    ['https://example.org/form', 'https://example.org/form?returnUrl=S%26x%3D1'],
    ['https://example.org/form?a=1', 'https://example.org/form?a=1&returnUrl=S%26x%3D1'],
  ])('leads from the form at %s back to the activity', async (address, href) => {
    const order = await openOrder({ portinInfo: { ...portinInfo, poaFormUrl: pair('Sign', address) } });

    expect(order.find('.info-box a')?.getAttribute('href')).toBe(href);
  });

  // The credit of 5.00 is there in all three cases, but shows only together with a one-off total.
  // The total is text: 1'200.00 must count despite its apostrophe, while 0.95 and an absent total
  // hide the one-off part.
  it.each([
    ["1'200.00", "One-off amount CHF 1'200.00 Credit CHF -5.00 Monthly amount Abo"],
    ['0.95', 'Monthly amount Abo'],
    [undefined, 'Monthly amount Abo'],
  ])('shows for a one-off total of %s: %s', async (totalOneTime, text) => {
    const position = { orderItems: [], aboName: 'Abo', totalOneTime, discountOneTime: '5.00' };
    const wirelessOrderConfirmation = { wirelessOrderConfirmationPosition: position };

    expect(
      (await openOrder({ orderConfirmation: { ...orderConfirmation, wirelessOrderConfirmation } })).text('.costs'),
    ).toBe(text);
  });
});
