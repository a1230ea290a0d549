/*
 * Checks the mailbox routes by sending requests to the whole server and reading the state back
 * through other requests. Each test starts from the initial data, because the records are cleared
 * before it; within a test, changes add up.
 */
import assert from 'node:assert/strict';
import { beforeEach, test } from 'node:test';
import { server } from './server.ts';
import { forgetEverything } from './state.ts';

const send = (method: string, path: string, body?: object, number = '41790000001') =>
  server.request(`/qox/rir/voxilo/v1/${number}/${path}`, { method, body: body && JSON.stringify(body) });
const read = async <Answer>(path: string) => (await (await send('GET', path)).json()) as Answer;

/**
 * Gives the ids as new | read | archived, in the order of the answer's fields. An empty list
 * leaves an empty place, so the separators remain.
 */
async function messageIds(): Promise<string> {
  const lists = await read<Record<string, { id: string }[]>>('messages');
  return Object.values(lists)
    .map((list) => list.map(({ id }) => id).join(' '))
    .join(' | ');
}

beforeEach(forgetEverything);

/**
 * The expected ids also fix the order: a message marked as read goes to the front of its list, one
 * archived for good to the end. The last row is only a check and must change nothing.
 */
const changes = [
  ['PUT', 'message/m2/archive', 'm1 m3 | m2 m4 m5 | m6'],
  ['PUT', 'message/m2/archive/unlimited', 'm1 m3 | m4 m5 | m6 m2'],
  ['DELETE', 'message/m4/delete', 'm1 m2 m3 | m5 | m6'],
  ['DELETE', 'message/delete?status=new,read', ' |  | m6'],
  ['DELETE', 'message/m4/delete?checkPermissionOnly=true', 'm1 m2 m3 | m4 m5 | m6'],
];

for (const [method, path, ids] of changes) {
  test(`${method} ${path} leaves the messages ${ids}`, async () => {
    assert.equal((await send(method, path)).status, 200);
    assert.equal(await messageIds(), ids);
  });
}

test('one mailbox has no right to its messages', async () => {
  assert.equal((await send('GET', 'message/m1/play?checkPermissionOnly=true', undefined, '41790010003')).status, 403);
});

test('a main greeting ends the one before, and the international one ends none', async () => {
  await send('PUT', 'greeting/personal', { type: 'PRIMARY', active: true, allowVoxiloMessage: true });
  await send('PUT', 'greeting/personal', { type: 'INTERNATIONAL', active: true, allowVoxiloMessage: true });

  const greetings = await read<Record<string, { active: boolean }>>('greetings');
  // The values are default, primary, secondary and international. Activating the primary greeting
  // ended the default one, and the international greeting then left the primary one active.
  assert.deepEqual(
    Object.values(greetings).map(({ active }) => active),
    [false, true, false, true],
  );
});

test('a switch changes its setting and keeps the rest', async () => {
  await send('PUT', 'settings/sms', { smsNotificationsEnabled: false });
  await send('PUT', 'settings/emailforwarding/toggle/off');
  await send('PUT', 'settings/directaccess/toggle');

  const records = await Promise.all(
    ['sms', 'emailforwarding', 'directaccess'].map((name) => read<object>(`settings/${name}`)),
  );
  // Object.values depends on the order of the fields in the settings record. Direct access starts
  // switched on, so one toggle gives false.
  assert.deepEqual(records.map(Object.values), [
    [false, ['41790000002']],
    [false, false, ['anna.muster@mail.example']],
    [false, ['41440000011']],
  ]);
});

test('a removed mailbox leaves the list', async () => {
  await send('PUT', 'self-access/revoke');

  // Without a customer header, the list is that of the default customer, whose only mailbox was
  // just revoked.
  const list = await server.request('/voxilo/online/app/rest/customers/s_id/users/*/services/voxiloes');
  assert.deepEqual(await list.json(), { data: [{ voxiloes: [] }] });
});
