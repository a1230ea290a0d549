/*
 * Answers the app's questions about billing accounts and takes its changes, all in memory. The
 * `accounts` table is turned into profiles customer by customer through `profilesOf`, and the
 * routes then read and replace entries in those lists. An update lasts only because `profilesOf`
 * hands out the same array again on later calls. `findProfile` is the common way in for requests
 * that name an account by id alone, and `nameOfBillingAccount` gives other modules the current
 * name.
 */
import { Hono } from 'hono';
import { notFound } from './answers.ts';
import { billingProfileId, customerOf, homeOf, lineOf } from './customers.ts';
import { pdfOf } from './pdf.ts';
import { verdictOn } from './profile.ts';
import { remember } from './state.ts';

/** Billing accounts: how bills come and how they are paid. */
export const payment = new Hono();

payment.get('/qox/rir/customerprofiles/v1/customerBillingProfilesDetails', (c) =>
  c.json(profilesOf(customerOf(c.req.query('vcn')).number)),
);

/** What is sent takes the place of the record: a field that is left out is lost. */
payment.put('/qox/rir/customerprofiles/v1/updateBillingProfilesDetails', async (c) => {
  // The list and the position are needed, not just the record, so that the next line can put a new
  // object into the remembered list.
  const { profiles, index } = findProfile(c.req.query('billingProfileIntegrationId'));
  // Takes the first element of the sent array as it is, its id included, so later lookups go by
  // the id that was sent.
  [profiles[index]] = await c.req.json<BillingProfile[]>();
  return c.json({});
});

payment.put('/qox/rir/customerprofiles/v1/validateTokenForBillingEmail', async (c) => {
  // Called only for its failure: an id that nobody has ends the request before the token is
  // judged.
  findProfile(c.req.query('billingProfileIntegrationId'));
  const { verificationToken } = await c.req.json<{ verificationToken: string }>();
  return c.json(verdictOn(verificationToken));
});

payment.post('/qox/dax/v1/document-generation/dda', async (c) => {
  const { vcn, billProfileId, accountOwner, accountDetails } = await c.req.json<Mandate>();
  const { streetNameAndHouseNumber, zipCode, city } = accountOwner.address;
  const mandate = pdfOf([
    'Direct debit mandate (demo)',
    `Customer ${vcn}, billing account ${billProfileId}`,
    `${accountOwner.fullName}, ${streetNameAndHouseNumber}, ${zipCode} ${city}`,
    `IBAN ${accountDetails.iban}`,
    'Bank: ______________________________',
    'Date and signature: ______________________________',
  ]);
  return c.body(mandate, 200, { 'Content-Type': 'application/octet-stream' });
});

payment.put('/qox/rir/contracts/v1/updateAssetBillingInfo', async (c) => {
  const names = await c.req.json<{ assetIntegrationId: string; assetName: string }[]>();
  for (const { assetIntegrationId: id, assetName } of names) {
    // An id such as BI150-1 names a home; an id with another beginning is looked up as a line.
    const contract = id.startsWith('BI') ? homeOf(id) : lineOf(id);
    contract.reference = assetName;
  }
  return c.json({});
});

interface Mandate {
  vcn: string;
  billProfileId: string;
  accountOwner: { fullName: string; address: { streetNameAndHouseNumber: string; zipCode: string; city: string } };
  accountDetails: { iban: string };
}

/** Empty until the customer gives it one. */
export function nameOfBillingAccount(id: string): string {
  // Looks the record up on each call, so a name sent to the update route shows at once.
  const { profiles, index } = findProfile(id);
  return profiles[index].billingProfileName;
}

/**
 * Derived from `createProfile`, so a field added there is also expected of the records that the
 * app sends back.
 */
type BillingProfile = ReturnType<typeof createProfile>;

/**
 * The id comes without its customer, so the lists of all customers in `accounts` are searched, and
 * the first match wins.
 */
function findProfile(id = '') {
  for (const profiles of Object.keys(accounts).map(profilesOf)) {
    const index = profiles.findIndex((profile) => profile.billingProfileIntegrationId === id);
    if (index >= 0) return { profiles, index };
  }
  // `notFound` does not return, which is why callers can take `profiles` and `index` apart without
  // a check.
  return notFound(`Nobody has "${id}"`);
}

/**
 * The position in the table decides the number: the second account of customer 100 gets 2, so
 * reordering the table changes ids. A customer without an entry has an empty list. `accounts` is
 * declared further down, which works because it is read when a request comes, after the module has
 * loaded.
 */
const profilesOf = remember((customer) =>
  (accounts[customer] ?? []).map((account, index) => createProfile(customer, index + 1, account)),
);

/**
 * A missing `name` becomes an empty text. In the table, the entries with one of the two LSV
 * methods carry an `iban`, the others do not.
 */
interface Account {
  name?: string;
  method: 'LSVBank' | 'LSVPost' | 'EBill' | 'PaymentSlip' | 'NotSupportedByOnlineChannels';
  by: ('post' | 'e-mail')[];
  iban?: string;
}

/**
 * An EBill account without an IBAN still gets `bankDetails`, with just the holder in the JSON,
 * because undefined fields are dropped there. A PaymentSlip account without one gets null.
 */
function createProfile(customer: string, n: number, { name = '', method, by, iban }: Account) {
  const { givenName, familyName, email = '', address } = customerOf(customer);
  // Trimming removes the blank that is left over when one of the two names is empty.
  const accountHolderName = `${givenName} ${familyName}`.trim();
  return {
    billingProfileIntegrationId: billingProfileId(customer, n),
    billingProfileName: name,
    billingMethod: method,
    bankDetails: iban || method === 'EBill' ? { ibanNumber: iban, accountHolderName } : null,
    deliveryChannel: {
      billSentByPostActivated: by.includes('post'),
      billSentByEmailActivated: by.includes('e-mail'),
      billingEmailAddress: email,
      billingPostalAddress: {
        streetName: address.street,
        streetNumber: address.houseNumber,
        zipCode: address.zipCode,
        cityName: address.city,
      },
    },
    // The app does not know this one, and has to send it back all the same.
    billingCycle: 'Monthly',
  };
}

/** Counted from 1, as the contracts name them. The app shows only those that bill a contract. */
const accounts: Record<string, Account[]> = {
  '100': [
    { name: 'Home', method: 'PaymentSlip', by: ['post'] },
    { method: 'EBill', by: ['e-mail'] },
  ],
  '101': [
    { name: 'Familie', method: 'LSVBank', by: ['e-mail'], iban: 'CH9300762011623852957' },
    { name: 'Werkstatt', method: 'LSVPost', by: ['post', 'e-mail'], iban: 'CH5604835012345678009' },
    { name: 'Verein', method: 'EBill', by: ['e-mail'] },
    { method: 'PaymentSlip', by: ['post'] },
    { name: 'Sammelrechnung', method: 'NotSupportedByOnlineChannels', by: ['post'] },
    { name: 'Bills nothing', method: 'PaymentSlip', by: ['post'] },
  ],
  '102': [{ name: 'Häuser', method: 'LSVPost', by: ['post'], iban: 'CH5604835012345678009' }],
  '111': [{ name: 'Bills nothing', method: 'EBill', by: ['e-mail'] }],
  '150': [{ name: 'Gina', method: 'PaymentSlip', by: ['post'] }],
  '200': [{ name: 'Büro', method: 'EBill', by: ['e-mail'] }],
};
