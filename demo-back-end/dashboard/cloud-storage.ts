/*
 * Answers which cloud storage accounts a customer has and which allowances are still without one.
 * The route looks both up by customer number and lets product work out each account's ids, names
 * and sizes. A customer without an entry gets two empty lists.
 */
import { Hono } from 'hono';
import { customerOf, type Customer } from '../customers.ts';

export const cloudStorage = new Hono();

cloudStorage.get('/qox/rir/myvaulto/v1/overview', (c) => {
  const customer = customerOf(c.req.query('vcn'));
  const { accounts = [], allowances = [] } = storage[customer.number] ?? {};
  return c.json({
    myVaultoProducts: accounts.map((account, index) => product(customer, account, index + 1)),
    myVaultoAllowances: allowances.map((unpairedSubscriptionName, index) => ({
      allowanceSubscriptionId: `AL${customer.number}-${accounts.length + index + 1}`,
      unpairedSubscriptionName,
    })),
  });
});

/**
 * In gigabytes. The names double as the permitted editions, so a new edition needs its quota here.
 */
const quotas = { Light: 10, Standard: 250, Pro: 2048 };
const gigabyte = 1024 ** 3;

interface Account {
  edition: keyof typeof quotas;
  /** In gigabytes, like the quotas. */
  used: number;
  /**
   * Without it the account belongs to no allowance, and the answer carries neither an allowance id
   * nor a subscription name.
   */
  subscription?: string;
  /** Of the user, when that is not the customer. */
  firstName?: string;
}

/** By customer number. An allowance is the name of its subscription. */
const storage: Partial<Record<string, { accounts?: Account[]; allowances?: string[] }>> = {
  '100': { accounts: [{ edition: 'Standard', used: 61.5, subscription: 'Quadra mobile M' }] },
  '101': {
    accounts: [
      { edition: 'Pro', used: 2040, firstName: 'Alina' },
      { edition: 'Standard', used: 0, subscription: 'Quadra mobile M' },
    ],
    allowances: ['Quadra mobile L'],
  },
  '102': { allowances: ['Quadra home L'] },
  '111': { accounts: [{ edition: 'Light', used: 10 }] },
  '150': { accounts: [{ edition: 'Standard', used: 0.25, subscription: 'Quadra home S' }] },
};

function product({ number, givenName, familyName }: Customer, account: Account, place: number) {
  // The family name is always the customer's: Alina on customer 101 becomes alina.beispiel.
  const { edition, used, subscription, firstName = givenName } = account;
  const userName = `${firstName}.${familyName}`.toLowerCase();
  // Used space goes out as a string, the maximum as a number. 0.25 gigabytes become "268435456",
  // so the used figures should be ones that give whole bytes.
  return {
    myVaultoIdentifier: `MV${number}-${place}`,
    allowanceSubscriptionId: subscription && `AL${number}-${place}`,
    editionName: `myVaulto ${edition}`,
    usedSpaceInBytes: String(used * gigabyte),
    maxSpaceInBytes: quotas[edition] * gigabyte,
    pairedSubscriptionName: subscription,
    firstName,
    lastName: familyName,
    userName,
    email: `${userName}@mail.example`,
  };
}
