/*
 * Drives the WLAN routes through `server.request` and checks that a change shows at once in the
 * live data, but in the recorded data only after the next change. The steps build on each other:
 * the second real PUT is what brings "Attic" into the records.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { server } from './server.ts';

const wlans = '/qox/rir/internetdevice/wlan/v1';
/**
 * Joins the `oui`, `productClass` and `serialNumber` that the router route gives for home 100-1.
 */
const router = `${wlans}/A1B2C3$$$RL3$$$SN100-1`;

const get = async (address: string) => (await server.request(address)).text();
const put = (address: string, body: object) => server.request(address, { method: 'PUT', body: JSON.stringify(body) });

test('a WLAN changes in the router at once and in the records one change later; a check changes nothing', async () => {
  await put(router, { ssid: 'Attic', broadcastEnabled: true, enabled: true, wlanProfileIds: [1, 2] });
  const check = await put(`${router}/keys?checkPermissionOnly=true`, {});
  assert.equal(check.status, 200);
  assert.match(await get(`${wlans}/9100000001?loadLiveData=true`), /Attic/);
  assert.doesNotMatch(await get(`${wlans}/9100000001?loadLiveData=false`), /Attic/);

  await put(`${router}/keys`, { encryptionType: 'WPA3', wlanKey: 'New-Key 1', wlanProfileIds: [1, 2] });
  assert.match(await get(`${router}/keys`), /"title":"Attic","wlanKey":"New-Key 1"/);
  assert.match(await get(`${wlans}/9100000001?loadLiveData=false`), /Attic/);
  // The WLAN list leaves passwords out, even when it is live.
  assert.doesNotMatch(await get(`${wlans}/9100000001?loadLiveData=true`), /New-Key/);
});
