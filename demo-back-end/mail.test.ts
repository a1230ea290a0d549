/*
 * Checks which addresses the lookup calls free, with one test for each name.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { server } from './server.ts';

const cases = { 'anna.muster': false, 'alt+1': false, 'alt 1': true, 'anna%muster': true };

for (const [name, available] of Object.entries(cases)) {
  test(`the address "${name}" is ${available ? 'free' : 'taken'}`, async () => {
    // Without encoding, the plus in "alt+1" would arrive as a blank and "%" could break the query.
    const mailboxId = encodeURIComponent(`${name}@mail.example`);
    const response = await server.request(`/qox/rir/mail/v1/mailboxes-lookup?mailboxId=${mailboxId}`);
    assert.deepEqual(await response.json(), { available });
  });
}
