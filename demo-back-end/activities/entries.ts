/*
 * Builds the activities of one customer as plain data. The open and completed lists hold facts
 * without a status; withStatus adds it and sorts them, and the helpers order and sent fill in what
 * entries of one kind have in common. Dates are offsets in days passed to day and shownDay,
 * negative for the past, so the entries keep their age relative to the day on which they are
 * built. The lists are functions for that reason: the dates are worked out at each call, not when
 * the module loads.
 */
import { pair } from '../answers.ts';
import { day, shownDay } from '../day.ts';
import { link, type Sent, sentDocument, v1 } from './wording.ts';
import { orderOnItsWay, orderPickedUp, orderThatWaits, plainOrder } from './orders.ts';

/**
 * The list shows everything but status, documentType and detail, which serve to filter and to
 * answer the request for details. Counts that are left out are sent as 0.
 */
export interface Entry {
  /** Holds the number of its customer. */
  id: string;
  status: 'Open' | 'Completed';
  title: string;
  details?: string;
  type: string;
  template: string;
  /**
   * Sorted as text, so it needs a form in which the order of the text is the order of time.
   */
  created: string;
  updated?: string;
  documents?: number;
  messages?: number;
  documentType?: string;
  /** Without one the request for it is refused. */
  detail?: object;
}

type Facts = Omit<Entry, 'status'>;

/** Newest first. */
export function createEntries(customer: string): Entry[] {
  // Each status is sorted by itself and the open entries stand first. The whole is still newest
  // first, because the oldest open entry is 11 days old and the newest completed one 14. An open
  // entry older than that would break the order when both statuses are asked for.
  if (customer === '100') return [...withStatus('Open', open()), ...withStatus('Completed', completed())];
  // Customers 101 and 104 get a single open order with English texts; everybody else gets an empty
  // list.
  if (customer !== '101' && customer !== '104') return [];

  const id = `SR${customer}-1`;
  return withStatus('Open', [order(id, 'Open order', -1, plainOrder(id))]);
}

/**
 * The entries are copied by map before they are sorted, so the input stays as it was. Entries with
 * the same date keep their order.
 */
const withStatus = (status: Entry['status'], entries: Facts[]) =>
  entries.map((entry) => ({ ...entry, status })).sort((a, b) => b.created.localeCompare(a.created));

/**
 * The counts are written by hand: the 2 documents of SR100-1 are those in the documentList of
 * orderOnItsWay. The offset given to order must likewise match the one its confirmation uses, here
 * -2 and -5.
 */
const open = (): Facts[] => [
  {
    ...order('SR100-1', 'Bestellung Handy und Router', -2, orderOnItsWay('SR100-1')),
    details: 'Phone X 256GB, Routelia 3',
    updated: day(-1),
    documents: 2,
  },
  { ...order('SR100-2', 'Bestellung Festnetz', -5, orderThatWaits('SR100-2')), details: 'Ferienwohnung', messages: 1 },
  {
    id: 'INC100-1',
    title: 'Störung Internet',
    details: 'Musterweg 1',
    type: 'INCIDENT',
    template: 'INCIDENT',
    created: day(-3),
    updated: day(0),
    detail: {
      description: 'Das Internet ist in Ihrem Quartier zeitweise unterbrochen. Wir arbeiten daran.',
      attributes: [pair('Seit', `${shownDay(-3)} 07:00`), pair('Voraussichtlich behoben', shownDay(1))],
      workaround: {
        title: 'Surfen Sie so lange über Ihr Handy',
        description: 'Schalten Sie den Hotspot ein. Die Daten dafür schenken wir Ihnen.',
        urls: [link('Hotspot einrichten', 'help/hotspot')],
      },
      notificationAllowed: true,
    },
  },
  {
    id: 'INC100-2',
    title: 'Wartungsarbeiten',
    details: 'Tarvelo TV',
    type: 'MAINTENANCE_WORK',
    template: 'INCIDENT',
    created: day(-6),
    detail: {
      description: 'Wir erneuern unser Netz. Das Fernsehen kann für einige Minuten ausfallen.',
      attributes: [pair('Wann', `${shownDay(9)}, 02:00 bis 04:00 Uhr`)],
      notificationAllowed: false,
    },
  },
  {
    id: 'LEAD100-1',
    title: 'Ihre Beratung',
    details: 'Quadra mobile L',
    type: 'LEAD',
    template: 'LEAD',
    created: day(-8),
    detail: {
      creationTimestamp: day(-8),
      expirationTimestamp: day(22),
      createdBy: 'USER',
      leadType: 'CALL',
      comment: 'Am besten abends',
      aboName: 'Quadra mobile L',
      contract: '',
      phoneNumber: '079 000 00 01',
      deviceName: 'Phone X 256GB',
      deleteLink: `${v1}/demo-leads/LEAD100-1/delete`,
      bundleContentNames: ['Roaming S', 'TV Flux'],
      address: { street: 'Musterweg', houseNumber: '1', zipCode: '3000', city: 'Musterstadt' },
      resumeLink: 'https://portal.example/shop/basket',
      leadProductGroup: 'WIRELESS',
    },
  },
  {
    id: 'REP100-1',
    title: 'Reparatur Tablet',
    type: 'REQUEST',
    template: 'REPAIR',
    created: day(-11),
    detail: {
      orderNumber: pair('Reparaturnummer', 'REP100-1'),
      orderDate: pair('Abgegeben am', shownDay(-11)),
      replacementDevices: pair('Ersatzgeräte', ['Tablet B', 'Ladegerät']),
      infoText: 'Ihr Gerät ist in der Werkstatt. Wir melden uns, sobald Sie es abholen können.',
      repairManagerUrl: link('Reparatur verfolgen', 'repairs/REP100-1'),
    },
  },
];

/**
 * Nine entries and one order for each of the 16 accessories make 25, more than the default limit
 * of 20, so this list has a second page. The invoices set their type after spreading sent, which
 * would otherwise leave DOCUMENT. TE100-1 has no detail, so its details are refused.
 */
const completed = (): Facts[] => [
  {
    id: 'JO100-1',
    title: 'Anruffilter eingeschaltet',
    type: 'CHANGE_REVIREVIDI',
    template: 'JORA',
    created: day(-14),
    detail: {
      creationTimestamp: day(-14),
      accessNumber: '41790000001',
      modifiedBy: 'USER',
      genericLabelValues: [pair('Anruffilter', 'Ein')],
    },
  },
  {
    id: 'NO100-1',
    title: 'Notiz zu Ihrem Anruf',
    type: 'NOTE',
    template: 'DEFAULT',
    created: day(-18),
    detail: {
      creationTimestamp: day(-18),
      modifiedBy: 'TARVELO',
      genericLabelValues: [pair('Thema', 'Roaming in den Ferien')],
    },
  },
  sent({ id: 'DOC100-1', mediaType: 'sms', offset: -21, subject: 'Auftrag eingegangen' }),
  sent({
    id: 'DOC100-2',
    mediaType: 'letter',
    offset: -26,
    subject: 'Neue Preise',
    attachments: ['Preisliste', 'AGB'],
  }),
  ...[-30, -61, -91].map((offset, index) => ({
    ...sent({ id: `DOC100-${index + 3}`, mediaType: 'email', offset, subject: `Rechnung vom ${shownDay(offset)}` }),
    type: 'INVOICE_AND_PAYMENT',
    documentType: 'INVOICE',
  })),
  { id: 'TE100-1', title: 'Kündigung Roaming S', type: 'TERMINATION', template: 'SERVICE_REQUEST', created: day(-35) },
  {
    id: 'INC100-3',
    title: 'Störung Festnetz',
    type: 'INCIDENT',
    template: 'INCIDENT',
    created: day(-48),
    detail: { description: 'Die Störung ist behoben.', attributes: [pair('Behoben am', shownDay(-47))] },
  },
  ...accessories.map((device, index) => {
    // Numbers go on from 3 because SR100-1 and SR100-2 are the open orders, and entryOf finds just
    // the first entry with an id. The first accessory is SR100-3, 40 days ago; the second SR100-4,
    // 85 days ago; the last SR100-18, 715 days ago. They fall between the other entries, which is
    // why the list needs sorting.
    const [id, offset] = [`SR100-${index + 3}`, -40 - 45 * index];
    return order(id, `Bestellung ${device}`, offset, orderPickedUp(id, offset, device));
  }),
];

/**
 * The place in this list decides id and age, so an insertion in the middle shifts both for all
 * that follow.
 */
const accessories = [
  ...['Kopfhörer', 'Schutzhülle', 'Ladekabel', 'WLAN-Verstärker', 'Fernbedienung', 'Tablet A', 'SIM-Karte', 'TV-Box'],
  ...['Powerbank', 'Lautsprecher', 'Funktelefon', 'Phone A', 'Schutzglas', 'Netzteil', 'Speicherkarte', 'Routelia 2'],
];

function order(id: string, title: string, offset: number, detail: object): Facts {
  return { id, title, type: 'ORDER', template: 'SERVICE_REQUEST', created: day(offset), detail };
}

/**
 * An SMS counts as one message, an email or a letter as one document. Attachments do not raise the
 * count.
 */
function sent(document: Sent): Facts {
  const { id, subject, mediaType, offset } = document;
  return {
    id,
    title: subject,
    ...(mediaType === 'sms' ? { type: 'MESSAGE', messages: 1 } : { type: 'DOCUMENT', documents: 1 }),
    template: 'DOCUMENT',
    created: day(offset),
    detail: { documentMetaData: sentDocument(document) },
  };
}
