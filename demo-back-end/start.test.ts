/*
 * Plays the first requests of the app against the server in memory and compares the results with
 * what each demo customer is meant to show. One test fixes the inventory of customer 100 in order,
 * as short texts from `describeEntry`. A table then drives one test per customer, in which the
 * user profile supplies the ids for the requests that follow. `ask` and `count` fetch, and
 * `selectedCustomer` repeats the app's choice of an account. The tests share the server's state,
 * which matters for customer 105.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Entry } from './inventory.ts';
import { server } from './server.ts';

// The comparison is by position, so an entry that moves fails the test just as a missing one does.
test('the inventory of customer 100 has the order and the states that the app shows', async () => {
  const { answer } = await ask<Entry[]>('/qox/gorv/v1/assetsBundle?vcn=100');
  assert.deepEqual(answer.map(describeEntry), [
    'Quadra mobile M [Active ] 41790000001 MultiDevice=1',
    'Quadra mobile S [Active ] 41790000002 BARRING=BARRING.MOBILE.SIM.LOCKED, Ratenzahlung',
    'Marvo data S [Suspended] 41790000003',
    'Quadra mobile prepaid [Active ] 41790000004',
    'Quadra home L [Active ] Velmaro M, Tarvelo TV M, Festnetz Number=41440000011 Number=41440000012',
    'Quadra home S [Active ] Velmaro S BARRING=BARRING.INTERNET.BLOCKED',
    'AdditionalPhoneNumber VoIP-N',
    'Phone A 128GB',
    'Fixora',
    'Alter Anschluss',
    'Vistacast',
  ]);
});

/**
 * Failures are expected values too: `name` or `entries` holds a text such as 'status 500' where
 * the request is meant to fail. For customer 104 the name is 'level 24', because the choice of an
 * account stops at the permission.
 */
const everybody = {
  '100': { name: 'Anna Muster', entries: 11, prepaidNumbers: 1, voiceMailboxes: 1, mailServices: 1 },
  '101': { name: 'Beat Beispiel', entries: 37, prepaidNumbers: 0, voiceMailboxes: 3, mailServices: 1 },
  '102': { name: 'Carla Caduff', entries: 10, prepaidNumbers: 0, voiceMailboxes: 1, mailServices: 1 },
  '103': { name: 'Dario Demont', entries: 0, prepaidNumbers: 0, voiceMailboxes: 0, mailServices: 0 },
  '104': { name: 'level 24', entries: 0, prepaidNumbers: 1, voiceMailboxes: 1, mailServices: 1 },
  '105': { name: 'status 500', entries: 11, prepaidNumbers: 1, voiceMailboxes: 1, mailServices: 1 },
  '106': { name: 'status 401', entries: 11, prepaidNumbers: 1, voiceMailboxes: 1, mailServices: 1 },
  '107': { name: 'Anna Muster', entries: 'status 500', prepaidNumbers: 1, voiceMailboxes: 1, mailServices: 1 },
  '111': { name: 'Felix Frick', entries: 3, prepaidNumbers: 5, voiceMailboxes: 1, mailServices: 1 },
  '150': { name: 'Gina Gasser', entries: 4, prepaidNumbers: 0, voiceMailboxes: 1, mailServices: 1 },
  '200': { name: 'Halder Holzbau AG', entries: 14, prepaidNumbers: 0, voiceMailboxes: 1, mailServices: 0 },
  '202': { name: 'Anna Muster', entries: 11, prepaidNumbers: 1, voiceMailboxes: 1, mailServices: 1 },
};

for (const [number, expected] of Object.entries(everybody)) {
  test(`the first answers to customer ${number}`, async () => {
    const headers = { 'mocked-vcn': number };
    // The header alone decides who the user is; there is no login.
    const { answer: user } = await ask<User>('/qox/dax/v1/user/profile', { headers });
    assert.equal(user.representsOwnerVcn, number);

    // Prepaid numbers and mail services are asked for by account id, not by customer number.
    const bavn = user.permittedObjects.find((object) => object.type === 'BSAType')?.id;
    // This address is the same for every customer, so the header has to say whose mailboxes are
    // meant.
    const voiceMailboxes = '/voxilo/online/app/rest/customers/s_id/users/*/services/voxiloes?experienceFilter=enduser';
    // The properties are awaited from top to bottom, one request after the other. Comparing them
    // as one object shows the whole row when something differs.
    assert.deepEqual(
      {
        name: await selectedCustomer(user, headers),
        entries: await count(`/qox/gorv/v1/assetsBundle?vcn=${number}`),
        prepaidNumbers: await count(`/qox/rir/prepaidproductlisting/v1/prepaidnumberassets?bavn=${bavn}`),
        voiceMailboxes: (await ask<Mailboxes>(voiceMailboxes, { headers })).answer.data[0].voxiloes.length,
        mailServices: await count(`/qox/rir/mail/v1/messaging-services/${bavn}`),
      },
      expected,
    );
  });
}

// The test for 105 in the table has already used up the one failure, so the state is reset first.
// Then the first try gives 500 and the second gets through.
test('customer 105 gets in at the second try', async () => {
  const { answer: user } = await ask<User>('/qox/dax/v1/user/profile', { headers: { 'mocked-vcn': '105' } });
  await ask('/demo/control', { method: 'POST', body: '{"reset":true}' });
  assert.equal(await selectedCustomer(user), 'status 500');
  assert.equal(await selectedCustomer(user), 'Anna Muster');
});

interface User {
  representsOwnerVcn: string;
  permittedObjects: { type: string; id: string }[];
}

interface Profile {
  scenario: string;
  customers: { vcn: string; customerDetails: { vcn: string; fullName: string }[] }[];
}

interface Mailboxes {
  data: { voxiloes: unknown[] }[];
}

/**
 * The type is a mere claim about the answer. The body is parsed whatever the status, so error
 * answers have to be JSON as well.
 */
async function ask<T>(path: string, request?: RequestInit): Promise<{ status: number; answer: T }> {
  const response = await server.request(path, request);
  return { status: response.status, answer: (await response.json()) as T };
}

/**
 * Gives the status as text instead of throwing, so that the table can expect a failure: customer
 * 107 has 'status 500' where others have a number.
 */
async function count(path: string) {
  const { status, answer } = await ask<unknown[]>(path);
  return status === 200 ? answer.length : `status ${status}`;
}

/** Chooses as the app does: the owner's account among several, which must hold exactly one customer. */
async function selectedCustomer({ representsOwnerVcn, permittedObjects }: User, headers?: Record<string, string>) {
  // Only this request needs the header; the next one names the customer in its body.
  const level = await ask<{ permit: boolean }>('/qox/dax/v1/permittedObjects/reglevel-above-24', { headers });
  if (!level.answer.permit) return 'level 24';

  const body = JSON.stringify({ representsOwnerVcn, permittedObjects });
  const { status, answer } = await ask<Profile>('/qox/rir/customers/v2', { method: 'POST', body });
  if (status !== 200) return `status ${status}`;

  const { scenario, customers } = answer;
  // Customer 101 gets two accounts, 190 and 101, and the filter leaves 101. In the other scenarios
  // nothing is filtered, so a surplus account would fail the next check.
  const accounts =
    scenario === 'MORE_THAN_ONE_CMA_RES_PERSON' ? customers.filter(({ vcn }) => vcn === representsOwnerVcn) : customers;
  assert.equal(accounts.length, 1);
  const [customer, ...others] = accounts[0].customerDetails;
  assert.equal(customer.vcn, representsOwnerVcn);
  assert.deepEqual(others, []);
  return customer.fullName;
}

/**
 * The default for `name` reads `uiCategory`, which therefore has to stand before it in the
 * pattern.
 */
function describeEntry({ uiCategory, name = uiCategory, status, assets = [] }: Entry): string {
  const parts = assets.map((asset) => {
    // A mobile line is told apart by its number; other parts go by name or, without one, by
    // category.
    const title = asset.uiCategory === 'Mobile-N' ? asset.assetNumber : (asset.name ?? asset.uiCategory);
    return [title, ...(asset.characteristics ?? []).map((one) => `${one.name}=${one.value}`)].join(' ');
  });
  // Drops a missing status and an empty list of parts, so that an entry with neither is just its
  // name, as with 'Fixora'.
  return [name, status && `[${status}]`, parts.join(', ')].filter(Boolean).join(' ');
}
