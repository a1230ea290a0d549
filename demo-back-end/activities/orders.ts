/*
 * Builds the details behind the orders, each as one object whose sections stand for stages such as
 * confirmation, delivery, setup and appointment. Sections that do not apply are left out, so the
 * four kinds of order together cover different combinations of them. The functions take the id of
 * the order and weave it into titles, links and document ids; dates are offsets in days from
 * today. Nothing is stored here: entries.ts calls these functions while it builds the list, and
 * the details route sends the result on.
 */
import { pair } from '../answers.ts';
import { shownDay } from '../day.ts';
import { link, sentDocument, v1 } from './wording.ts';

/** The orders of customer 100, and a plain one for the others. */

const phone = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 64 96"><rect x="9" y="3" width="46" height="90" rx="8" fill="#d1e6f9" stroke="#015" stroke-width="3"/><path d="M27 12h10" stroke="#015" stroke-width="3" stroke-linecap="round"/></svg>',
)}`;

/**
 * Has a router that is already sent and a phone that is not, so one delivery is COMPLETE with
 * tracking and the other NONE. The phone's endpoint leads to the notification kept under the same
 * order id. The prices are texts and nothing adds them up, so a change to one needs a change to
 * the totals: once 100 + 40 - 50 = 90, monthly 65 + 35 + 9 = 109. The offset -2 has to agree with
 * the one in entries.ts.
 */
export const orderOnItsWay = (id: string) => ({
  orderConfirmation: {
    ...confirmation(id, -2),
    infoMessages: ['Vielen Dank für <b>Ihre Bestellung</b>.'],
    serviceDueDate: pair('Wunschtermin', shownDay(6)),
    phoneNumber: pair('Rufnummer', '079 000 00 01'),
    serviceRequestComments: {
      label: 'Bemerkungen',
      values: [{ commentType: 'Lieferung:', comment: 'Bitte zweimal läuten' }, { comment: 'Eingang im Hof' }],
    },
    buyBackInformation: { device: pair('Altes Gerät', 'Phone A 128GB'), quoteAmount: pair('Rückkauf', 'CHF 120.00') },
    wirelessOrderConfirmation: {
      commitmentPeriod: pair('Mindestlaufzeit', '24 Monate'),
      wirelessOrderConfirmationPosition: {
        orderItems: [
          { marketingName: 'Aktivierung', price: '40.00', recurringPrice: false },
          { marketingName: 'Travel Data', price: '9.00', recurringPrice: true },
        ],
        aboName: 'Quadra mobile M',
        aboRecurringPrice: '65.00',
        deviceName: 'Phone X 256GB',
        devicePriceOneTime: '100.00',
        devicePriceRecurring: '35.00',
        picture: phone,
        totalOneTime: '90.00',
        totalRecurring: '109.00',
        discountOneTime: '50.00',
        aboRecurringDiscount: '',
        hint: 'Alle Preise in CHF, inklusive Mehrwertsteuer.',
      },
    },
  },
  documentList: {
    documents: [
      sentDocument({ id: `${id}-1`, mediaType: 'letter', offset: -2, subject: 'Ihr Vertrag', attachments: ['AGB'] }),
      sentDocument({ id: `${id}-2`, mediaType: 'sms', offset: -2, subject: 'Ihre Bestellung' }),
    ],
  },
  deviceDeliveries: [
    {
      title: `Lieferung Router – ${id}`,
      shippingDate: pair('Versandt', shownDay(-1)),
      panelState: 'COMPLETE',
      deliveredDevices: [
        { deviceName: 'Routelia 3', shippingDate: shownDay(-1), quantity: 1 },
        { deviceName: 'Netzwerkkabel 2 m', quantity: 2 },
      ],
      deliveryAddress: pair('Lieferadresse', 'Musterweg 1<br>3000 Musterstadt'),
      trackingLink: link('Sendung verfolgen', 'parcels/99.00.123456'),
      deliveryTrackingNumber: pair('Sendungsnummer', '99.00.123456'),
    },
    {
      title: `Lieferung Handy – ${id}`,
      panelState: 'NONE',
      deliveredDevices: [{ deviceName: 'Phone X 256GB', quantity: 1 }],
      deliveryAddress: pair('Lieferadresse', 'Musterweg 1<br>3000 Musterstadt'),
      notificationModeMessage: 'Dieses Gerät ist sehr gefragt.',
      notificationModeEndpointUrl: `${v1}/demo-notification/${id}`,
    },
  ],
  setup: {
    title: 'Aufschaltung',
    activationDate: pair('Geplant', `${shownDay(6)} 08:00`),
    panelState: 'NONE',
    setupMessages: ['Wir bereiten Ihren Anschluss vor.', 'Sie erhalten eine SMS, sobald er bereit ist.'],
  },
  installation: {
    title: `Installation – ${id}`,
    panelState: 'NONE',
    installationMessage: 'Bitte seien Sie zum Termin zu Hause.',
    installationDetail: {
      appointmentDate: pair('Termin', `${shownDay(5)} 10:00`),
      installationPerformedBy: pair('Ausgeführt von', 'Elektro Blitz AG'),
    },
  },
  activityActions: { ...actions(id, 'order'), changeLink: link('Bestellung ändern', `orders/${id}/change`) },
});

/**
 * An order that cannot go on before the customer acts: portinInfo asks for a power of attorney,
 * revisableInfo for the previous tenant. The connection check and the making of the appointment
 * share the offset -4, one day after the order came in at -5; the technician comes at 12. Its
 * callback topic is "relocation", for which the contact-available route answers false, so this
 * order covers the case without a callback.
 */
export const orderThatWaits = (id: string) => ({
  orderConfirmation: { ...confirmation(id, -5), bundleFlavour: pair('Paket', 'Quadra home S') },
  genericSteps: [
    {
      title: 'Anschluss geprüft',
      receivedDate: pair('Erledigt', shownDay(-4)),
      panelState: 'COMPLETE',
      expandable: false,
    },
  ],
  portinInfo: {
    panelTitle: 'Nummer mitnehmen',
    title: 'Ihre Unterschrift fehlt noch',
    infoMessage: 'Mit Ihrer Vollmacht holen wir die Nummer von Ihrem bisherigen Anbieter zu uns.',
    poaFormUrl: link('Vollmacht erteilen', `power-of-attorney?order=${id}`),
    provider: pair('Bisheriger Anbieter:', 'Bergfunk AG'),
    phoneNumber: pair('Rufnummer:', '044 000 00 21'),
  },
  revisableInfo: {
    revisableInfoMessage: 'Sagen Sie uns, wer vor Ihnen in der Wohnung war. So finden wir die richtige Leitung.',
    reviseOrderProcessUrl: link('Angaben ergänzen', `orders/${id}/revise`),
    propertyManagementName: pair('Verwaltung', 'Immo Bergdorf AG'),
    propertyManagementPhoneNumber: pair('Telefon', '044 111 22 33'),
  },
  techSupportAppointment: {
    title: 'Technikertermin',
    panelState: 'NONE',
    dateCreated: pair('Vereinbart am', shownDay(-4)),
    appointmentDate: pair('Termin', shownDay(12)),
    appointmentTime: pair('Zeit', '10:00 bis 12:00 Uhr'),
    hint: pair('Hinweis', 'Bitte halten Sie die Telefondose frei.'),
    additionalText: 'Wir rufen Sie an, bevor wir kommen.',
  },
  activityActions: actions(id, 'relocation'),
});

/**
 * Serves all the accessories, so everything that differs comes in as a parameter. The order is
 * finished and picked up three days after it came in: with the offset -40 both dates are 37 days
 * ago. An offset above -3 would put the pickup into the future. The button is an ordinary link
 * with a type added, placed among the label and value pairs of the same list.
 */
export const orderPickedUp = (id: string, offset: number, device: string) => ({
  orderConfirmation: confirmation(id, offset),
  genericSteps: [
    {
      title: 'Bestellung abgeschlossen',
      receivedDate: pair('Erledigt', shownDay(offset + 3)),
      panelState: 'COMPLETE',
      genericLabelValues: [
        pair('Erhalten', [device, 'Quittung']),
        { ...link('Gerät einrichten', 'help/devices'), type: 'BUTTON' },
      ],
    },
  ],
  deviceDeliveries: [
    {
      title: `Abholung – ${id}`,
      panelState: 'EASYPICKUP_PICKED_UP',
      deliveredDevices: [{ deviceName: device, quantity: 1 }],
      selfPickup: {
        deliveryType: pair('Lieferart', 'Abholung im Shop'),
        acknowledgeDate: pair('Abgeholt am', shownDay(offset + 3)),
        pickupAddress: pair('Shop', 'Marktgasse 8, 3000 Musterstadt'),
      },
    },
  ],
  activityActions: actions(id, 'order'),
});

/**
 * Takes no offset: the date is fixed at yesterday, which matches the -1 that createEntries passes
 * to order for it. It writes out its own confirmation because the shared one has German labels,
 * and it has neither deliveries nor activityActions.
 */
export const plainOrder = (id: string) => ({
  orderConfirmation: {
    title: `Order confirmation – ${id}`,
    receivedDate: pair('Received', `${shownDay(-1)} 09:30`),
    panelState: 'COMPLETE',
    reference: pair('Order number', id),
  },
});

/**
 * The part that the three German orders share. Two of them spread it and add fields of their own;
 * the order that was picked up takes it as it is. The offset must be the one given to order or the
 * accessory, or the list and the details show different days.
 */
const confirmation = (id: string, offset: number) => ({
  title: `Bestellbestätigung – ${id}`,
  receivedDate: pair('Eingegangen', `${shownDay(offset)} 09:30`),
  panelState: 'COMPLETE',
  reference: pair('Bestellnummer', id),
});

/** Somebody calls back for the topic "order" only. */
const actions = (id: string, callbackTopic: string) => ({
  feedbackLink: `https://portal.example/orders/${id}/feedback`,
  surveyLink: `https://portal.example/orders/${id}/survey`,
  callbackTopic,
  callbackSubtopic: 'status',
});
