/*
 * Steers the demo server through its control address and checks how ordinary answers change. One
 * telephony question serves as the probe: it is asked before and after orders, and its status and
 * body are compared together. The world and the rules outlive a request, so a reset runs before
 * each test.
 */
import assert from 'node:assert/strict';
import { beforeEach, test } from 'node:test';
import { server } from './server.ts';

const outgoingNumber = '/qox/rir/telephony/outgoingnumber/anonymousstatus/v1';
/**
 * The first number of home 100-1: 4144, then 000 for customer 100, then 0011 for home 1, number 1.
 */
const question = `${outgoingNumber}?phoneNumber=41440000011`;

const control = (order: object) => server.request('/demo/control', { method: 'POST', body: JSON.stringify(order) });

async function ask(path: string) {
  const response = await server.request(path);
  return [response.status, await response.json()];
}

// An order without rules also clears the old ones, so this removes both changes and rules.
beforeEach(() => control({ reset: true }));

test('a change shows in the next answer, for this number only, until the reset', async () => {
  const body = JSON.stringify({ assetId: 'V100-1', phoneNumber: '+41 44 000 00 11', active: true });
  await server.request(outgoingNumber, { method: 'PUT', body });
  assert.deepEqual(await ask(question), [200, { active: true }]);
  assert.deepEqual(await ask(`${outgoingNumber}?phoneNumber=41440000012`), [200, { active: false }]);

  // An empty order drops the rules but leaves the world as it is; only the reset undoes the
  // change.
  await control({});
  assert.deepEqual(await ask(question), [200, { active: true }]);
  await control({ reset: true });
  assert.deepEqual(await ask(question), [200, { active: false }]);
});

test('a rule fails the requests it names, as often as it says', async () => {
  await control({ rules: [{ request: 'GET /qox/rir/telephony', status: 500, times: 2 }] });
  // This path doesn't contain the rule's text, so it passes and uses up neither of the two
  // failures.
  assert.deepEqual(await ask('/qox/dax/v1/permittedObjects/reglevel-above-24'), [200, { permit: true }]);
  assert.deepEqual(await ask(question), [500, {}]);
  assert.deepEqual(await ask(question), [500, {}]);
  assert.deepEqual(await ask(question), [200, { active: false }]);
});

test('a rule replaces an answer until the next order', async () => {
  // The query is part of the text that a rule is matched against, so a rule can single out one
  // phone number.
  await control({ rules: [{ request: 'phoneNumber=41440000011', answer: { active: 'perhaps' } }] });
  assert.deepEqual(await ask(question), [200, { active: 'perhaps' }]);
  await control({});
  assert.deepEqual(await ask(question), [200, { active: false }]);
});

test('a rule delays the true answer', async () => {
  await control({ rules: [{ request: '/anonymousstatus', delay: 80 }] });
  const begin = performance.now();
  assert.deepEqual(await ask(question), [200, { active: false }]);
  // The bound lies 5 ms below the delay, which leaves room for a timer that fires slightly early.
  assert.ok(performance.now() - begin >= 75);
});

test('an order that is still delayed at the reset changes nothing in the new world', async () => {
  await control({ rules: [{ request: 'PUT ', delay: 20 }] });
  const body = JSON.stringify({ assetId: 'V100-1', phoneNumber: '+41 44 000 00 11', active: true });
  // The change is held for 20 ms while the reset goes through. Waiting for both makes sure that
  // the question comes after the moment when the held change would have been written.
  await Promise.all([server.request(outgoingNumber, { method: 'PUT', body }), control({ reset: true })]);
  assert.deepEqual(await ask(question), [200, { active: false }]);
});
