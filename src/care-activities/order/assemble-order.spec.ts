/*
 * Tests assembleOrder without rendering: a partial answer goes in, and the assembled model, or the
 * step that getLastActivityStep picks from it, is compared. The cases cover the confirmation, the
 * costs, the fields that must be there and the choice of the open step.
 */
import { orderConfirmation, pair } from '../testing';
import { assembleOrder } from './assemble-order';
import { getLastActivityStep } from './expanded-status';
import { OrderAnswer } from './order-answer';

/**
 * Single fields of the confirmation can be overridden, but an orderConfirmation inside the answer
 * would replace the merged one. The cast admits answers that are incomplete or broken.
 */
const assemble = (answer: object, confirmation: object = {}) =>
  assembleOrder({ orderConfirmation: { ...orderConfirmation, ...confirmation }, ...answer } as OrderAnswer);
const withPosition = (position: object) => ({
  wirelessOrderConfirmation: { wirelessOrderConfirmationPosition: position },
});

describe('the assembly of an order', () => {
  it('makes the confirmation', () => {
    const { orderConfirmation: step } = assemble(
      {},
      {
        panelState: 'COMPLETE',
        reference: pair('Reference', ''),
        buyBackInformation: { comment: pair('Note', 'Scratched') },
        serviceRequestComments: {
          label: 'Comments',
          values: [{ commentType: 'Door', comment: 'Ring' }, { comment: 'Twice' }],
        },
      },
    );

    expect(step.orderConfirmationHeader).toEqual({
      title: 'Confirmation ',
      expectedDate: pair('Received', '15.01.2030'),
      icon: 'icon-check-mark-circle',
      iconColor: 'int-green--active',
      expandable: true,
    });
    // The received date stands under 1 and the buy-back note under 13. The reference has an empty
    // value and gets no entry, and the others do not move up.
    expect({ ...step.orderConfirmationBody }).toEqual({
      1: orderConfirmation.receivedDate,
      13: pair('Note', 'Scratched'),
    });
    // Type and comment are joined by a blank; without a type there is no blank in front.
    expect(step.serviceRequestComments?.values).toEqual(['Door Ring', 'Twice']);

    // The same field that gave the check mark for COMPLETE gives a warning for BLOCKED.
    const blocked = assemble({}, { panelState: 'BLOCKED' }).orderConfirmation;
    expect(blocked.orderConfirmationHeader.icon).toBe('icon-warning');
  });

  it('sorts the costs into one-off and monthly ones, the device first', () => {
    // "Neither" has no recurringPrice and lands in neither list: it takes an explicit true or
    // false. An empty price keeps the phone out of the one-off list, but "0.00" is a price and
    // puts it among the monthly ones.
    const position = {
      orderItems: [
        { marketingName: 'Activation', price: '40.00', recurringPrice: false },
        { marketingName: 'Option', price: '5.00', recurringPrice: true },
        { marketingName: 'Neither', price: '1.00' },
      ],
      aboName: 'Abo',
      aboRecurringPrice: '60.00',
      deviceName: 'Phone',
      devicePriceOneTime: '',
      devicePriceRecurring: '0.00',
      picture: 'phone.png',
      discountOneTime: '50.00',
      aboRecurringDiscount: '',
    };

    // The picture goes with the device, so the one-off group has none. A discount of "50.00" turns
    // into "-50.00", an empty one into null. Arrays must match in full here, so an extra item
    // would fail.
    expect(assemble({}, withPosition(position)).orderConfirmation.orderConfirmationSummary).toMatchObject({
      summaryOnetime: { itemGroup: { image: null, items: [pair('Activation', '40.00')] } },
      summaryMonthly: {
        itemGroup: { image: 'phone.png', items: [pair('Phone', '0.00'), pair('Abo', '60.00'), pair('Option', '5.00')] },
      },
      discountOneTime: '-50.00',
      discountMonthly: null,
    });
  });

  // Each of these lacks something the assembly needs, and it must throw instead of returning half
  // a confirmation.
  it.each([{ title: undefined }, { receivedDate: {} }, withPosition({}), { serviceRequestComments: {} }])(
    'fails for a confirmation with %j',
    (confirmation) => expect(() => assemble({}, confirmation)).toThrow(),
  );

  // Generic steps win over setup, and port-in wins over missing details. Then come setup,
  // installation, deliveries, the appointment and last the confirmation. Of several generic steps
  // the first that is not marked expandable: false opens. Empty port-in or revisable info is
  // passed over, as are an empty list of deliveries and a null setup, but an empty setup object
  // counts.
  it.each([
    [{ genericSteps: [{ expandable: false }, {}, {}], setup: {} }, { genericSteps: [false, true, false] }],
    [{ portinInfo: { panelTitle: 'Port' }, revisableInfo: { revisableInfoMessage: 'Add' } }, { portinInfo: true }],
    [{ portinInfo: {}, revisableInfo: { revisableInfoMessage: 'Add' }, setup: {} }, { revisableInfo: true }],
    [{ genericSteps: [{ expandable: false }], revisableInfo: {}, setup: {}, installation: {} }, { setupOrder: true }],
    [{ installation: {}, deviceDeliveries: [{}] }, { installationOrder: true }],
    [{ deviceDeliveries: [{}, {}], techSupportAppointment: {} }, { deviceDelivery: true }],
    [{ deviceDeliveries: [], techSupportAppointment: {} }, { techSupportAppointment: true }],
    [{ setup: null }, { orderConfirmation: true }],
  ])('opens for %j the step %j', (answer, status) => {
    // Compares the whole status, so a second step flagged as open would fail the case.
    expect(getLastActivityStep(assemble(answer))).toEqual(status);
  });
});
