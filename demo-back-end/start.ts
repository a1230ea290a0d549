/*
 * Answers the requests with which the app starts. The user profile comes from the `mocked-vcn`
 * header and names the customer and the account; later requests send these ids back, and most
 * answers are built from the customer found with them. Certain customer numbers stand for special
 * cases, such as a refused permission or a failing request, and the tests rely on them. Apart from
 * the count of profile loads for customer 105, the functions here only read state.
 */
import { randomUUID } from 'node:crypto';
import { Hono } from 'hono';
import { customerOf, customerOfAccount, homeOf, lineOf, mobileNumber, type Customer } from './customers.ts';
import { day } from './day.ts';
import { inventory } from './inventory.ts';
import { wordsIn, type Say } from './mobile/words.ts';
import { remember } from './state.ts';

/** What the app asks before it shows its first page: user, customer, inventory, rights and links. */
export const start = new Hono();

// Without the header the user is customer 100.
start.get('/qox/dax/v1/user/profile', (c) => c.json(userProfile(c.req.header('mocked-vcn') ?? '100')));

start.get('/qox/dax/v1/permittedObjects/reglevel-above-24', (c) =>
  c.json({ permit: c.req.header('mocked-vcn') !== '104' }),
);

start.get('/qox/dax/v1/permissions/usecase/:widget', (c) =>
  c.json({ permit: isPermitted(c.req.param('widget'), c.req.query('vcn')) }),
);

start.post('/qox/dax/v1/permissions/usecase/subscription-change', async (c) => {
  const { subscriptionId } = await c.req.json<{ subscriptionId?: string }>();
  return lineOf(subscriptionId).key === '200-2' ? c.json({}, 403) : c.json({});
});

start.get('/qox/dax/v1/qox_dax_common/whitelists/:toggle', (c) =>
  c.json({ status: isOn(c.req.param('toggle'), c.req.query('vcn'), c.req.query('bavn')), expired: false }),
);

start.get('/qox/dax/v1/qox_dax_common/whitelists/vavavezir4agents/:subjectId', (c) =>
  c.json({ status: c.req.param('subjectId') === 'AGENT-1' }),
);

start.post('/qox/dax/v1/qox_dax_common/logging', (c) => c.json({}));

start.post('/qox/rir/interactions/v1/userinteractions', (c) => c.json({}));

start.post('/qox/rir/customers/v2', async (c) => {
  const { representsOwnerVcn = '100' } = await c.req.json<{ representsOwnerVcn?: string }>();
  // The count is compared before it goes up: the first load finds 0 and fails, the second finds 1
  // and goes on. Because of the order of the conditions, no other customer is counted.
  if (representsOwnerVcn === '105' && profileLoads(representsOwnerVcn).count++ === 0) return c.json({}, 500);
  if (representsOwnerVcn === '106') return c.json({}, 401);
  return c.json(customerProfile(representsOwnerVcn, wordsIn(c.req.header('lang'))));
});

// Customer 107 gets past the profile and fails only here, so the app has a customer but no
// inventory.
start.get('/qox/gorv/v1/assetsBundle', (c) =>
  c.req.query('vcn') === '107' ? c.json({}, 500) : c.json(inventory(customerOf(c.req.query('vcn')))),
);

start.get('/qox/rir/prepaidproductlisting/v1/prepaidnumberassets', (c) =>
  c.json(prepaidNumbers(customerOfAccount(c.req.query('bavn')).number)),
);

start.get('/qox/rir/contracts/v1/wireline-subscriptions/:id/bundle-details', (c) => {
  // Only home 100-1 shows this title; for other homes the list of promotions is empty.
  const title = wordsIn(c.req.header('lang'))('Halber Preis', 'Half price', 'Moitié prix', 'Metà prezzo');
  return c.json({
    price: '89',
    serviceLevel: 'Standard',
    promotions: homeOf(c.req.param('id')).key === '100-1' ? [{ title, validUntil: day(200) }] : [],
  });
});

start.post('/qox/dax/parameterexchange/v1/secure/vcn/:vcn', (c) => c.json({ exchangeId: randomUUID() }));

/** The bundle configurator takes every home but the one of customer 150. */
start.post('/qox/rir/drav/common/v1/input', async (c) => {
  const order = await c.req.json<{ bundleAssetIntegrationId?: string; locationId?: string }>();
  // An order can name the home by its bundle or by its location, so either id is enough for a
  // refusal.
  const refused = order.bundleAssetIntegrationId === 'BI150-1' || order.locationId === 'Z150-1';
  return refused ? c.json({}, 403) : c.json({ exchangeId: randomUUID() });
});

// The pattern lets the target contain slashes, so a path such as shop/mobile arrives whole.
start.get('/qox/dax/outgoing-deeplinks/v1/:target{.+}/encrypt', (c) =>
  c.json(`https://portal.example/${c.req.param('target')}?order=demo`),
);

/**
 * Holds an object rather than a bare number, so that the route can raise the count in place. A
 * reset through /demo/control brings back the first failure.
 */
const profileLoads = remember(() => ({ count: 0 }));

/**
 * Customer 202 is seen through an agent: the session differs, and the subject is AGENT-1, the only
 * one that the agents' whitelist above accepts. `representsOwnerVcn` repeats the number that was
 * asked for, since the app sends it back to load the customer. Business customers get one more
 * permitted object.
 */
function userProfile(vcn: string) {
  const { account, address, ...customer } = customerOf(vcn);
  const isAgent = vcn === '202';
  return {
    email: customer.email,
    userSalutation: customer.salutation,
    locale: 'de',
    familyName: customer.familyName,
    givenName: customer.givenName,
    username: customer.username,
    sessionChannel: isAgent ? 'veko' : 'selfcare',
    sessionFlavor: isAgent ? 'pold' : 'online',
    representsOwnerVcn: vcn,
    permittedObjects: [
      { type: 'BSAType', id: account },
      { type: 'CMAType', id: `CMA-${vcn}` },
      ...(customer.segment === 'SME' ? [{ type: 'CMNServiceType', id: `CMN-${vcn}` }] : []),
    ],
    customerSegment: customer.segment,
    actor: null,
    address: {
      streetName: address.street,
      houseNo: address.houseNumber,
      houseName: '',
      zipCode: address.zipCode,
      city: address.city,
    },
    subjectId: isAgent ? 'AGENT-1' : `SUBJ-${vcn}`,
  };
}

/**
 * Customer 200 may do everything but cancel, customer 150 nothing. For others, and without a
 * customer number, everything is permitted.
 */
function isPermitted(widget: string, vcn?: string): boolean {
  if (vcn === '200') return widget !== 'CANCEL_SUBSCRIPTION';
  return vcn !== '150';
}

/** While it is on, only those on its list see the app's own page, which has no content yet. Here nobody is on it. */
const youthProtection = 'DARKLAUNCH_YOUTH_PURCHASE_PROTECTION_PARTICIPANTS';

/** Whether the toggle is on or, with a customer or account number, whether that is on the toggle's whitelist. */
function isOn(toggle: string, vcn?: string, bavn?: string): boolean {
  // With neither number the question is whether the toggle is on at all, which holds for these
  // three.
  if (!vcn && !bavn) return ['FEATURE_NGPREPAID_ORDER', 'XGS_PON_SIDEGRADE', youthProtection].includes(toggle);
  // Together with the line above: the toggle is on, yet nobody is on its list. This has to come
  // before the last line, which would put nearly everybody on it.
  if (toggle === youthProtection) return false;

  // The customer number wins if both are sent.
  const { number } = vcn ? customerOf(vcn) : customerOfAccount(bavn);
  // Decides this toggle for every customer, so the rules below do not touch it: 102 is on the
  // list, all others are not.
  if (toggle === 'TEMP_SPEEDUP_CORONA') return number === '102';
  if (toggle === 'DARKLAUNCH_MAIL_HUB_LEGACY' && number === '102') return false;
  // For toggles without a rule of their own, everybody but customer 150 is on the list.
  return number !== '150';
}

/**
 * Wraps the customer's details in an account and names the scenario by which the app decides how
 * to choose.
 */
function customerProfile(vcn: string, say: Say) {
  const customer = customerOf(vcn);
  const account = {
    vcn,
    segment: customer.segment,
    type: customer.segment === 'SME' ? 'Company' : 'Person',
    subSegment: '',
    comment: '',
    blockedForPurchases: false,
    customerDetails: [customerDetail(vcn, customer, say)],
  };
  if (vcn === '101') {
    // The relative is customer 101 under another number and name: what follows the spread wins,
    // the rest, such as address and email, stays the same. Her account comes first in the list, so
    // the owner's has to be found by its number, not by its place.
    const relative = { ...customerDetail('190', customer, say), fullName: 'Berta Beispiel', name: 'Berta' };
    return {
      scenario: 'MORE_THAN_ONE_CMA_RES_PERSON',
      customers: [{ ...account, vcn: '190', customerDetails: [relative] }, account],
    };
  }
  return {
    scenario: customer.segment === 'SME' ? 'ONE_CMA_COMPANY' : 'ONE_CMA_RES_PERSON',
    customers: [account],
  };
}

/**
 * `vcn` is passed separately because it can differ from the customer's own number, as with 190
 * above. The ids inside are built from `customer.number`.
 */
function customerDetail(vcn: string, customer: Customer, say: Say) {
  // Takes the first number across all homes. If there is none, `fixnet` is undefined and missing
  // from the JSON; otherwise 41440000011 becomes +41440000011.
  const [fixedNumber] = customer.homes.flatMap((home) => home.numbers);
  // Without a passport date, `individualIdentification` is undefined and disappears from the
  // answer.
  const { birthDate, passportUntil } = papers(customer.number);
  return {
    vcn,
    integrationId: `CI${customer.number}`,
    isHeadquarter: customer.segment === 'SME',
    companyIndex: null,
    salutation: customer.salutation,
    titleText: '',
    fullName: `${customer.givenName} ${customer.familyName}`.trim(),
    name: customer.givenName,
    familyName: customer.familyName,
    email: customer.email,
    emailStatus: customer.emailStatus,
    mobile: customer.mobile,
    fixnet: fixedNumber && `+${fixedNumber}`,
    address: { ...customer.address, houseName: '', zorinId: `Z${customer.number}-1` },
    birthDate,
    nationalityText: say('Schweiz', 'Switzerland', 'Suisse', 'Svizzera'),
    preferredLanguage: 'de',
    subType: '',
    individualIdentification: passportUntil && {
      typeTranslated: say('Reisepass', 'Passport', 'Passeport', 'Passaporto'),
      permitType: '',
      identificationId: 'X1234567',
      idAvailable: true,
      expirationDate: passportUntil,
      documentRef: `DOC${customer.number}`,
    },
  };
}

/**
 * Gives some customers papers that lead to special cases. The dates are worked out with `day`
 * where they have to keep their distance from today.
 */
function papers(customer: string): { birthDate?: string; passportUntil?: string } {
  const ordinary = { birthDate: '1980-05-17', passportUntil: day(3 * 365) };
  switch (customer) {
    case '101':
      // Expired 30 days ago, whenever the demo runs.
      return { ...ordinary, passportUntil: day(-30) };
    case '102':
      // The explicit undefined overrides the date from the spread; leaving the field out would
      // keep the passport.
      return { ...ordinary, passportUntil: undefined };
    case '150':
      // Always her birthday; 1984 had a 29 February.
      return { ...ordinary, birthDate: day(0).replace(/^\d+/, '1984') };
    case '200':
      // Neither a birth date nor a passport, so both are missing from this customer's details.
      return {};
    default:
      return ordinary;
  }
}

/** Prepaid numbers that are no contract: the app only links to them. */
function prepaidNumbers(customer: string) {
  // Lists the running numbers for each customer: 111 has 4 to 8, hence five entries, the first
  // with the id PP111-4. A customer who is not listed gets an empty list.
  const running: Record<string, number[]> = { '100': [5], '104': [1], '111': [4, 5, 6, 7, 8] };
  return (running[customer] ?? []).map((n) => ({
    assetNumber: mobileNumber(customer, n),
    integrationId: `PP${customer}-${n}`,
    name: 'Prepaid basic',
  }));
}
