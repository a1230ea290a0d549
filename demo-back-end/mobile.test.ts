import assert from 'node:assert/strict';
import { beforeEach, test } from 'node:test';
import { customerOf, lineOf, linePlans } from './customers.ts';
import { orderSimStatus } from './mobile/devices.ts';
import { server } from './server.ts';
import { forgetEverything } from './state.ts';

beforeEach(forgetEverything);

async function ask(address: string, method = 'GET', body?: object) {
  const response = await server.request(address, { method, body: body && JSON.stringify(body) });
  assert.equal(response.status, 200, address);
  return response.json();
}

const contractOf = (id: string, path = '') =>
  `/qox/rir/contracts/v1/wireless-subscriptions/${id}/bundle-details${path}`;
const quickActionsOf = (key: string) => ask(`/qox/rir/quick-actions/v1?msisdn=${lineOf(`MB${key}`).number}`);

test('every line has what its hub asks for, unless it lacks the rights', async () => {
  const refused: string[] = [];
  for (const vcn of ['100', '101', '111', '150', '200']) {
    for (const { key, number, plan, sims } of customerOf(vcn).lines) {
      const units = `/qox/rir/v1/freeunitList/customers/${vcn}/subscriptions`;
      const addresses = [
        ...(linePlans[plan].kind === 'Mobile Prepaid'
          ? [
              `${units}/MB${key}/prepaidFreeunits`,
              `/qox/rir/v1/prepaidBalance/customers/${vcn}/subscriptions/MB${key}/prepaidBalance`,
            ]
          : [
              `${units}/MS${key}/freeunits`,
              contractOf(`MI${key}`),
              `/qox/rir/v1/price/restamount?assetIntegrationId=MB${key}`,
            ]),
        `/qox/rir/quick-actions/v1?msisdn=${number}`,
        `/qox/rir/serviceconfiguration/v1/${number}`,
        ...sims.flatMap(({ iccid, imei }) => [
          `/qox/rir/serviceconfiguration/v1/${number}/imei/${iccid}`,
          `/qox/rir/deviceinformation/v1/warrantydates?imeisv=${imei}`,
          `/qox/rir/deviceinformation/v1/puks?iccid=${iccid}&msisdn=${number}`,
        ]),
      ];
      for (const address of addresses) {
        const response = await server.request(address);
        if (response.ok) await response.json();
        else refused.push(`${key} ${response.status} ${/\w+(?=\?|$)/.exec(address)?.[0]}`);
      }
    }
  }
  assert.deepEqual(refused, ['101-23 403 warrantydates', '101-23 403 puks', '200-2 403 freeunits']);
});

test('the usage speaks the language that is asked for', async () => {
  const usage = '/qox/rir/v1/freeunitList/customers/101/subscriptions/MS101-2/freeunits';
  const titles = ['de', 'en', 'fr', 'it'].map(async (language) => {
    const { freeunitAreas } = await ask(`${usage}?language=${language}`);
    return freeunitAreas[0].title;
  });
  assert.deepEqual(await Promise.all(titles), ['Schweiz', 'Switzerland', 'Suisse', 'Svizzera']);
});

test('the contract follows the change flows', async () => {
  const order = (kind: string, code: string) =>
    ask(`/qox/rir/contracts/v1/change-flows/${kind}/MB101-18`, 'POST', { code, active: true });
  const summary = async () => {
    const { price, options, otherOptions } = await ask(contractOf('MI101-18'));
    return [price, options, otherOptions[0].id];
  };
  assert.deepEqual(await summary(), [65, [], 'TVFLUX_ORDER']);

  await order('abo-change', 'QM_L');
  await order('option-change', 'OPT_ROAMING_S');
  await order('tv-flux', 'TVFLUX');
  assert.deepEqual(await summary(), [80, [{ elasticPathId: 'OPT_ROAMING_S', title: 'Roaming S' }], 'TVFLUX_MANAGE']);
});

test('saving one barring leaves the others', async () => {
  const { barrings } = await ask(contractOf('MB101-16', '/barring-summary'));
  const lifted = { ...barrings[0], customerBarringActive: false };
  await ask(contractOf('MB101-16', '/barrings'), 'POST', [lifted]);

  assert.deepEqual((await ask(contractOf('MB101-16', '/barring-summary'))).barrings, barrings.with(0, lifted));
});

test('an ordered SIM status shows with the second read', async () => {
  const read = async () =>
    (await ask('/qox/rir/serviceconfiguration/v1/41790000002')).connectivities[0].connectivityStatus;
  orderSimStatus(lineOf('MB100-2').sims[0], 'active');

  assert.deepEqual([await read(), await read(), await read()], ['blocked', 'active', 'active']);
});

const forwardings = {
  '100-1': ['deactivated', 'basic', '41860790000001'],
  '101-21': ['activated', 'advanced', '41860790010021'],
  '101-22': ['activated', 'basic', '41790010001'],
  '111-1': ['deactivated', 'basic', '4237901234'],
};

for (const [key, [state, type, value]] of Object.entries(forwardings)) {
  test(`the forwarding of ${key} keeps its target when it is switched`, async () => {
    const [before] = await quickActionsOf(key);
    assert.deepEqual([before.toggleState, before.configuration], [state, { type, value }]);

    const toggleState = state === 'activated' ? 'deactivated' : 'activated';
    await ask(before.links[1].href, 'PUT');
    assert.deepEqual(await quickActionsOf(key), [{ ...before, toggleState }]);
    assert.deepEqual(await ask(before.links[1].href, 'PUT'), [before]);
  });
}

test('a data line has no quick action, and a hidden one leaves the hub', async () => {
  await ask('/qox/rir/quick-actions/v1/callforwarding/hide?msisdn=41790000001', 'PUT');

  assert.deepEqual([await quickActionsOf('100-3'), await quickActionsOf('100-1')], [[], []]);
  assert.equal((await ask('/qox/rir/quick-actions/v1/callforwarding?msisdn=41790000001')).isVisible, 'hidden');
});
