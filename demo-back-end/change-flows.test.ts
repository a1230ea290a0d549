/*
 * Orders changes over HTTP and reads the result back from the customer records and the rest
 * amounts. Both tests share one world without a reset, so each orders on a line of its own.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { restAmountOf } from './change-flows.ts';
import { lineOf } from './customers.ts';
import { server } from './server.ts';

const order = (flow: string, code: string, active: boolean) =>
  server.request(`/qox/rir/contracts/v1/change-flows/${flow}`, {
    method: 'POST',
    body: JSON.stringify({ code, active }),
  });

test('a disconnection reaches the line, and is refused the second time', async () => {
  await order('temporary-disconnection/MB100-1', 'LINE', true);
  assert.equal(lineOf('MB100-1').status, 'Suspended');
  // An order must flip the choice. The first one made it active, so the same order now meets 409.
  assert.equal((await order('temporary-disconnection/MB100-1', 'LINE', true)).status, 409);
});

test('paying the rest ends that instalment alone', async () => {
  await order('simple-pay-termination/MB100-2', 'INSTALMENT', false);
  // MI100-2 is another id of the line just paid, hence 0; MB101-5 starts out paid.
  assert.deepEqual(['MI100-2', 'INS100-1', 'MB101-4', 'MB101-5'].map(restAmountOf), [0, 450, 450, 0]);
});
