import { Hono } from 'hono';
import { lineOf, linePlans, mobileNumber, type Line } from '../customers.ts';
import { remember } from '../state.ts';

/** The call forwarding of a mobile line, as the switch on its hub. */
export const quickActions = new Hono();

const address = '/qox/rir/quick-actions/v1';

quickActions.get(address, (c) => c.json(quickActionsOf(lineOf(c.req.query('msisdn')))));

quickActions.put(`${address}/callforwarding/toggle`, (c) => {
  const line = lineOf(c.req.query('msisdn'));
  toggleForwarding(line);
  return c.json(quickActionsOf(line));
});

quickActions.get(`${address}/callforwarding`, (c) => c.json(quickActionOf(lineOf(c.req.query('msisdn')))));

for (const action of ['show', 'hide']) {
  quickActions.put(`${address}/callforwarding/${action}`, (c) => {
    forwardingOf(lineOf(c.req.query('msisdn')).key).isOnHub = action === 'show';
    return c.json({});
  });
}

export interface ForwardingCase {
  name: (typeof caseNames)[number];
  state: State;
  /** What it goes back to when the forwarding is switched on. */
  preferredState: State;
  serviceCharacteristics: { name: 'fnum'; value: string; countrycode: string | null }[];
}

type State = 'activated' | 'deactivated';

const caseNames = ['unconditional', 'busy', 'noReply', 'notReachable'] as const;

/** By the key of the line. Always all four cases. */
export const forwardingOf = remember((key) => ({ cases: createCases(lineOf(`MB${key}`)), isOnHub: true }));

/** Off remembers, on restores. With nothing to restore, all calls go to the own mailbox. */
export function toggleForwarding(line: Line): void {
  const forwarding = forwardingOf(line.key);
  if (forwarding.cases.some(isActive)) {
    forwarding.cases = forwarding.cases.map((one) => ({ ...one, state: 'deactivated', preferredState: one.state }));
  } else {
    forwarding.cases = rememberedCasesOf(line).map((one) => ({ ...one, state: one.preferredState }));
  }
}

/** A data line takes no calls. */
const quickActionsOf = (line: Line) =>
  linePlans[line.plan].kind !== 'Mobile Data' && forwardingOf(line.key).isOnHub ? [quickActionOf(line)] : [];

/** The app takes the second link for the toggle. */
function quickActionOf(line: Line) {
  const { cases, isOnHub } = forwardingOf(line.key);
  const [shown] = [...cases.filter(isActive), ...rememberedCasesOf(line).filter(isRemembered)];
  const link = (rel: string, path = `/${rel}`) => ({
    rel,
    href: `${address}/callforwarding${path}?msisdn=${line.number}`,
  });
  return {
    name: 'callforwarding',
    isVisible: isOnHub ? 'visible' : 'hidden',
    toggleState: shown.state,
    configuration: {
      type: shown.name === 'unconditional' ? 'basic' : 'advanced',
      value: shown.serviceCharacteristics.at(0)?.value ?? '',
    },
    links: [link('self', ''), link('toggle'), link('show'), link('hide')],
  };
}

function rememberedCasesOf(line: Line): ForwardingCase[] {
  const { cases } = forwardingOf(line.key);
  return cases.some(isRemembered) ? cases : allToMailbox(line);
}

const isActive = ({ state }: ForwardingCase) => state === 'activated';

const isRemembered = ({ preferredState }: ForwardingCase) => preferredState === 'activated';

function createCases(line: Line): ForwardingCase[] {
  const firstLine = mobileNumber('101', 1);
  if (line.key === '101-21') return casesTo({ busy: mailboxOf(line), noReply: firstLine }, 'activated');
  if (line.key === '101-22') return casesTo({ unconditional: firstLine }, 'activated');
  return allToMailbox(line);
}

const allToMailbox = (line: Line) => casesTo({ unconditional: mailboxOf(line) }, 'deactivated');

const casesTo = (targets: Partial<Record<ForwardingCase['name'], string>>, state: State) =>
  caseNames.map((name): ForwardingCase => {
    const value = targets[name];
    if (!value) return { name, state: 'deactivated', preferredState: 'deactivated', serviceCharacteristics: [] };

    const countrycode = isInLiechtenstein(value) ? '+423' : '+41';
    return { name, state, preferredState: 'activated', serviceCharacteristics: [{ name: 'fnum', value, countrycode }] };
  });

/** In Liechtenstein all lines share one access number. */
const mailboxOf = ({ number }: Line) => (isInLiechtenstein(number) ? '4237901234' : `41860${number.slice(2)}`);

const isInLiechtenstein = (number: string) => number.startsWith('423');
