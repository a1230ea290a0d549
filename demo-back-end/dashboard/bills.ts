/*
 * Makes up a customer's bills on request from a few figures per billing account. The route picks
 * the customer and language, and createProfile turns each account into a run of invoices going
 * back month by month from today. Nothing is stored here, so due dates move along with the
 * calendar while invoice numbers and amounts stay.
 */
import { addDays, formatISO, subMonths } from 'date-fns';
import { Hono } from 'hono';
import { billingProfileId, customerOf } from '../customers.ts';
import { nameOfBillingAccount } from '../payment.ts';

export const bills = new Hono().get('/qox/rir/v1/billing/customers/:vcn/invoices', (c) => {
  const { number } = customerOf(c.req.param('vcn'));
  const language = ['fr', 'it', 'en'].find((one) => one === c.req.query('language')) ?? 'de';
  // The place in the list is the profile number: the second account of customer 100 becomes
  // 510000002, the profile on which home 100-2 is billed. Reordering accounts would break that
  // link.
  const billprofiles = accounts[number]?.map((account, index) =>
    createProfile(billingProfileId(number, index + 1), account, language),
  );
  return c.json({ customers: billprofiles ? [{ billprofiles }] : [] });
});

interface Account {
  /** Of an account that the customer hasn't named. */
  label?: string;
  /** Number of the newest bill; the older ones count down from it. */
  newest: number;
  /** Francs a month; with `extras`, calls and purchases come on top. */
  fee: number;
  extras?: boolean;
  /** Bills from the newest to the oldest. */
  open?: number;
  overdue?: number;
  paid?: number;
}

const accounts: Partial<Record<string, Account[]>> = {
  '100': [
    { newest: 90004, fee: 179.8, extras: true, open: 1, overdue: 1, paid: 16 },
    { label: 'Ferienwohnung', newest: 80007, fee: 45, open: 1, paid: 6 },
  ],
  '101': [
    { newest: 91001, fee: 390, open: 1 },
    { newest: 91002, fee: 1284.5, open: 1 },
  ],
  '102': [{ newest: 92003, fee: 890, extras: true, paid: 3 }],
  '150': [{ newest: 95001, fee: 124, open: 1 }],
  '200': [{ newest: 96001, fee: 312.4, overdue: 1 }],
};

/**
 * Taken in turn by the age of the bill, starting over after six. For a fee of 179.80 the newest
 * bill is 179.80 and the one before it 184.35.
 */
const extraCosts = [0, 4.55, 1.3, 30.85, 0.2, 12];
const portal = 'https://portal.example/rilo/online';

/**
 * The newest bill is due in 12 days if one is open; otherwise all dates move back a month. This
 * fits at most one open bill, as a second would already be past due.
 */
function createProfile(billprofileId: string, account: Account, language: string) {
  const { label, newest, fee, extras, open = 0, overdue = 0, paid = 0 } = account;
  // The order of the keys is the order of age: open 1, overdue 1 and paid 16 give 18 bills, newest
  // first. A count of 0 adds none.
  const states = Object.entries({ open, overdue, paid }).flatMap(([state, count]) => Array<string>(count).fill(state));
  // A name from payment.ts goes before the label given here; an empty one falls through to it.
  return {
    billprofileId,
    label: nameOfBillingAccount(billprofileId) || label,
    riloLink: { url: `${portal}/billsAndCosts?lang=${language}` },
    invoices: states.map((paymentState, age) => {
      // Only an open bill falls due after today.
      const due = subMonths(addDays(new Date(), 12), open ? age : age + 1);
      // Accounts need numbers far enough apart: a second bill on 91002 would take 91001, which
      // customer 101 already has on the other account.
      const invoiceId = String(newest - age);
      return {
        invoiceId,
        paymentState,
        dueDate: formatISO(due, { representation: 'date' }),
        totalAmount: (fee + (extras ? extraCosts[age % extraCosts.length] : 0)).toFixed(2),
        periodText: subMonths(due, 2).toLocaleDateString(`${language}-CH`, { month: 'long', year: 'numeric' }),
        riloLinkUrl: `${portal}/billOverview?invoiceId=${invoiceId}`,
      };
    }),
  };
}
