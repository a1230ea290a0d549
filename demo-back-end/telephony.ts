/*
 * Answers requests about fixed-line numbers: call filter, forwardings, schedules, barring,
 * anonymity and call history. Apart from the voip-details link, handlers go through settingsOf,
 * which turns the number into its plain form, compares the account if one is given and returns the
 * record kept for that number. Handlers change this record in place, so a later GET shows what a
 * PUT wrote. A record is created at the first request for its number, which is why its helpers can
 * be declared further down.
 */
import { Hono } from 'hono';
import { HTTPException } from 'hono/http-exception';
import { isPermissionCheck, notFound, refuse } from './answers.ts';
import { homeOf, homeOfAccount, plainNumber } from './customers.ts';
import { day } from './day.ts';
import { remember } from './state.ts';

/** Fixed-line telephony. */
export const telephony = new Hono();

// A missing bavn is passed on as a string, not as undefined, so settingsOf still compares the
// account.
telephony.get('/qox/rir/telephony/revirevidi/v1', (c) =>
  c.json(settingsOf(c.req.query('selectedPhoneNumber'), c.req.query('bavn') ?? '').filter),
);

telephony.put('/qox/rir/telephony/revirevidi/v1', async (c) => {
  const order = await c.req.json<Order & { reviRevidiType: keyof typeof filterFields; activate: boolean }>();
  // The type in the order is translated to the field of the record: SPAM with activate false sets
  // filter.globalSpam to false and leaves the other two filters as they are.
  settingsOf(order.selectedPhoneNumber, order.bavn).filter[filterFields[order.reviRevidiType]] = order.activate;
  return c.json({});
});

telephony.get('/qox/rir/telephony/callforwardings/v1', (c) =>
  c.json(settingsOf(c.req.query('selectedPhoneNumber'), c.req.query('bavn') ?? '').forwardings),
);

telephony.put('/qox/rir/telephony/callforwardings/v1/ownnumber', async (c) => {
  const order = await c.req.json<ForwardingOrder>();
  const { number, forwardings } = settingsOf(order.selectedPhoneNumber, order.bavn);
  // The refusal stands before the permission check, so a mere check for this home gets the same
  // answer as the real order.
  if (homeOf(number).key === '102-5') refuse();
  // A check ends here, before the body's type and target are validated and before anything is
  // written.
  if (isPermissionCheck(c)) return c.json({});

  const forwarding = forwardings.find(({ type }) => type === order.callForwardingType);
  const target = order.forwardToPhoneNumber;
  // The target is required even when the forwarding is being switched off. Both conditions are
  // tested before the first assignment, so a rejected order leaves the record as it was.
  if (!forwarding || !target) throw new HTTPException(400, { message: 'Type or target is missing' });
  forwarding.active = order.active;
  // The order gives its target without a plus. If it is the number's own mailbox, it is stored
  // with the plus, in the form createForwardings uses; other targets are stored as sent.
  forwarding.targetPhoneNumber = `+${target}` === mailboxOf(number) ? mailboxOf(number) : target;
  // An order without rings clears the earlier value, and the field then drops out of the JSON.
  forwarding.numberOfRings = order.numberOfRings;
  return c.json({});
});

telephony.get('/telephony/:context/app/rest/voip/schedules/:number', (c) => {
  // No account is passed here, so settingsOf skips the comparison; it serves to bring the number
  // into its plain form.
  const { number } = settingsOf(c.req.param('number'));
  // Only the first number of this one home has a schedule, a single all-day entry on Monday; other
  // numbers get seven empty days.
  const isScheduled = number === homeOf('V102-9').numbers[0];
  const monday = isScheduled ? [{ type: 'CALL_FORWARDING_BUSY', allWeek: false, allDay: true }] : [];
  const otherDays = { tuesday: [], wednesday: [], thursday: [], friday: [], saturday: [], sunday: [] };
  return c.json({ allWeek: [], allDay: [], monday, ...otherDays });
});

telephony.get('/qox/rir/telephony/barring/v1', (c) => c.json(settingsOf(c.req.query('phoneNumber')).barring));

telephony.put('/qox/rir/telephony/barring/v1', async (c) => {
  const order = await c.req.json<{ phoneNumber: string; callBarringType: string }>();
  // The type is stored as sent, without comparing it with a list of known ones.
  settingsOf(order.phoneNumber).barring.userBarring = order.callBarringType;
  return c.json({});
});

telephony.get('/qox/rir/telephony/outgoingnumber/anonymousstatus/v1', (c) =>
  c.json(settingsOf(c.req.query('phoneNumber')).anonymousStatus),
);

telephony.put('/qox/rir/telephony/outgoingnumber/anonymousstatus/v1', async (c) => {
  const order = await c.req.json<{ phoneNumber: string; active: boolean }>();
  settingsOf(order.phoneNumber).anonymousStatus.active = order.active;
  return c.json({});
});

telephony.get('/qox/rir/telephony/outgoingnumber/numberdisplayed/v1', (c) =>
  c.json({ displayedOutgoingNumber: settingsOf(c.req.query('phoneNumber')).number }),
);

telephony.get('/qox/rir/telephony/callhistory/v1', (c) =>
  c.json({ calls: settingsOf(c.req.query('phoneNumber'), c.req.query('bavn') ?? '').calls }),
);

telephony.put('/qox/rir/telephony/revirevidi/block/v1', async (c) => {
  const order = await c.req.json<{ selectedNumber: string; numberToBlock: string }>();
  // The undefined mark matters: Object.assign copies it over an earlier whitelistedSince, and JSON
  // then leaves the field out. A caller is thus never marked as blocked and allowed at once.
  markCaller(order.selectedNumber, order.numberToBlock, { blacklistedSince: now(), whitelistedSince: undefined });
  return c.json({});
});

telephony.put('/qox/rir/telephony/revirevidi/allow/v1', async (c) => {
  const order = await c.req.json<{ selectedNumber: string; numberToAllow: string }>();
  markCaller(order.selectedNumber, order.numberToAllow, { blacklistedSince: undefined, whitelistedSince: now() });
  return c.json({});
});

telephony.get('/qox/rir/contracts/v1/wireline-subscriptions/:id/voip-details', (c) =>
  c.json({ adjustOptionsLink: `https://portal.example/telephony/options/${homeOf(c.req.param('id')).key}` }),
);

interface Order {
  bavn: string;
  selectedPhoneNumber: string;
}

interface ForwardingOrder extends Order {
  callForwardingType: string;
  active: boolean;
  forwardToPhoneNumber: string;
  numberOfRings?: number;
}

/**
 * An absent targetPhoneNumber means that no target was ever set; such a forwarding starts
 * inactive.
 */
interface Forwarding {
  type: string;
  active: boolean;
  targetPhoneNumber?: string;
  numberOfRings?: number;
}

/**
 * The two marks belong to the caller but are kept on each call, so markCaller has to write them to
 * all calls of that caller.
 */
interface Call {
  targetPhoneNumber: string;
  dateTime: string;
  status: 'RECEIVED' | 'MISSED' | 'BLOCKED_MANUAL' | 'BLOCKED_REVIREVIDI';
  blacklistedSince?: string;
  whitelistedSince?: string;
}

/**
 * Maps the types used in orders to the field names of the filter record; a new type needs an entry
 * here and a field in settings.
 */
const filterFields = {
  SPAM: 'globalSpam',
  ANONYMOUS: 'anonymousCallRejection',
  UNAVAILABLE: 'unavailableCallRejection',
} as const;

/** A request that names an account must name the one of this number's home. */
function settingsOf(phoneNumber = '', account?: string) {
  // The plain form is the key of the record, so different spellings of one number share their
  // settings.
  const number = plainNumber(phoneNumber);
  const home = homeOf(number);
  // Homes are compared by identity, so homeOf and homeOfAccount must return the same object for
  // the same home. Undefined means that the request has no account to compare.
  if (account !== undefined && homeOfAccount(account) !== home) notFound(`${number} is not of account ${account}`);
  return settings(number);
}

/** The first number of a home is in daily use; nothing was ever set for the others. */
const settings = remember((number) => {
  // This one flag decides the starting values: a number in use has the spam filter on, busy calls
  // sent to its mailbox, barring SP3 and a call history.
  const isInUse = homeOf(number).numbers[0] === number;
  return {
    number,
    filter: { globalSpam: isInUse, anonymousCallRejection: false, unavailableCallRejection: false },
    forwardings: createForwardings(isInUse ? mailboxOf(number) : undefined),
    barring: { userBarring: isInUse ? 'SP3' : 'BASE' },
    anonymousStatus: { active: false },
    calls: isInUse ? createCalls() : [],
  };
});

/**
 * Replaces the two-digit country code by +41860: 41440020011 becomes +41860440020011. It expects a
 * plain number that starts with 41.
 */
const mailboxOf = (number: string) => `+41860${number.slice(2)}`;

/**
 * The target also decides whether BUSY is active, so it is never on without one. A new array is
 * made at each call, because orders change its entries in place.
 */
const createForwardings = (targetIfBusy?: string): Forwarding[] => [
  { type: 'BUSY', active: !!targetIfBusy, targetPhoneNumber: targetIfBusy },
  { type: 'NO_ANSWER', active: false },
  { type: 'UNAVAILABLE', active: false },
];

/** In no particular order. */
const createCalls = (): Call[] => [
  { targetPhoneNumber: '41313334455', dateTime: `${day(-2)}T19:02:00`, status: 'RECEIVED' },
  { targetPhoneNumber: '41791112233', dateTime: `${day(-1)}T09:15:00`, status: 'MISSED' },
  { targetPhoneNumber: 'anonymous', dateTime: `${day(-3)}T18:00:00`, status: 'BLOCKED_REVIREVIDI' },
  { targetPhoneNumber: '41435556677', dateTime: `${day(-4)}T12:30:00`, status: 'BLOCKED_REVIREVIDI' },
  {
    targetPhoneNumber: '41227778899',
    dateTime: `${day(-5)}T17:45:00`,
    status: 'BLOCKED_MANUAL',
    blacklistedSince: `${day(-30)}T08:00:00`,
  },
  { targetPhoneNumber: '41791112233', dateTime: `${day(-6)}T20:10:00`, status: 'RECEIVED' },
];

/**
 * The caller is compared as an exact string, without plainNumber. All calls of the caller are
 * marked: 41791112233 is in the starting history twice, and both entries change. A caller who
 * isn't in the history changes nothing, and the request still succeeds.
 */
function markCaller(ownNumber: string, caller: string, marks: Partial<Call>): void {
  const calls = settingsOf(ownNumber).calls.filter((call) => call.targetPhoneNumber === caller);
  calls.forEach((call) => Object.assign(call, marks));
}

const now = () => new Date().toISOString();
