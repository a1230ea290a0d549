/*
 * Renames a billing account through the update route of payment.ts, then checks that the invoices,
 * which come from another route, carry the new name as their label.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { server } from './server.ts';

test('bills show the name that the customer gives their account', async () => {
  const ask = async (address: string) => (await server.request(address)).json();
  const profiles = '/qox/rir/customerprofiles/v1';
  const [home] = await ask(`${profiles}/customerBillingProfilesDetails?vcn=100`);
  const id = home.billingProfileIntegrationId;
  // The whole record goes back with one field changed, since the route replaces the record with
  // what it gets.
  await server.request(`${profiles}/updateBillingProfilesDetails?billingProfileIntegrationId=${id}`, {
    method: 'PUT',
    body: JSON.stringify([{ ...home, billingProfileName: 'Daheim' }]),
  });

  const { customers } = await ask('/qox/rir/v1/billing/customers/100/invoices');
  const labels = customers[0].billprofiles.map(({ label }: { label: string }) => label);
  assert.deepEqual(labels, ['Daheim', 'Ferienwohnung']);
});
