/*
 * Reads, replaces or toggles the forwarding cases of a line, all on the record that forwardingOf
 * gives for the line's key. Both ways of changing go through changeableLine first.
 */
import { Hono } from 'hono';
import { HTTPException } from 'hono/http-exception';
import { isPermissionCheck, refuse } from '../answers.ts';
import { lineOf } from '../customers.ts';
import { forwardingOf, toggleForwarding, type ForwardingCase } from '../mobile/forwarding.ts';

/** The call forwarding of a mobile line, as its own page sets it. The switch on the hub has the same state. */
export const callForwarding = new Hono();

const address = '/qox/rir/voxilo/v1/:number/callforwarding-service';

callForwarding.get(address, (c) => {
  const { key } = lineOf(c.req.param('number'));
  if (key === '200-2') refuse();
  return c.json(forwardingOf(key).cases);
});

callForwarding.put(address, async (c) => {
  // The line is tested before the permission check, so a check is refused just as the change would
  // be.
  const forwarding = forwardingOf(changeableLine(c.req.param('number')).key);
  if (isPermissionCheck(c)) return c.json({});

  const cases = await c.req.json<ForwardingCase[]>();
  // The names must also come in the stored order, since they are compared as one joined string.
  if (namesOf(cases) !== namesOf(forwarding.cases)) throw new HTTPException(400, { message: 'Needs all four cases' });
  forwarding.cases = cases;
  return c.json(cases);
});

callForwarding.put(`${address}/toggle`, (c) => {
  const line = changeableLine(c.req.param('number'));
  toggleForwarding(line);
  return c.json(forwardingOf(line.key).cases);
});

function changeableLine(number: string) {
  const line = lineOf(number);
  if (['101-23', '200-2'].includes(line.key)) refuse();
  return line;
}

const namesOf = (cases: ForwardingCase[]) => cases.map(({ name }) => name).join();
