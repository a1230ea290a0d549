/*
 * Lets the app change a customer's contact details and hand a line over to somebody else, with set
 * inputs that lead to refusals. Both contact routes find the customer through `contactOf`, judge
 * the code with `verdictOn`, and write to the customer object only when the code is right. The
 * check before a transfer and the order itself read the same table of refusals, so they agree
 * about a line. The last two routes deliver a small script in place of the identity module.
 */
import { Hono } from 'hono';
import { HTTPException } from 'hono/http-exception';
import { notFound } from './answers.ts';
import { customerOf, lineOf } from './customers.ts';

/** Personal data, contact details, permissions and the transfer of contracts. */
export const profile = new Hono();

/** Every code is right but 000000. */
export const verdictOn = (code: string) => ({ tokenIs: code === '000000' ? 'WRONG' : 'OK' });

profile.post('/qox/dax/v1/qox_dax_common/deviceverification', (c) => c.json({}));

profile.post('/qox/dax/v1/qox_dax_common/customers/email-verification', async (c) => {
  const { email } = await c.req.json<{ email?: string }>();
  // A missing or empty address is refused like one that begins with "refused@".
  if (!email || email.startsWith('refused@')) throw new HTTPException(400, { message: 'Address refused' });
  return c.json({});
});

/** A number that ends in 99 is accepted, but never shows. */
profile.put('/qox/rir/customerprofiles/v1/:vcn/contacts/:contact/mobile-number', async (c) => {
  // Runs before the body is read, so a contact that does not fit the customer ends the request
  // without a change.
  const customer = contactOf(c.req.param());
  const { newMobileNumber, verificationToken } = await c.req.json<Change & { newMobileNumber: string }>();
  const verdict = verdictOn(verificationToken);
  if (verdict.tokenIs === 'OK' && !newMobileNumber.endsWith('99')) customer.mobile = newMobileNumber;
  return c.json(verdict);
});

/** An address that begins with "late@" is accepted, but never shows. */
profile.put('/qox/rir/customerprofiles/v1/:vcn/contacts/:contact/email', async (c) => {
  const customer = contactOf(c.req.param());
  const { newEmail, verificationToken } = await c.req.json<Change & { newEmail: string }>();
  const verdict = verdictOn(verificationToken);
  if (verdict.tokenIs === 'OK' && !newEmail.startsWith('late@')) {
    customer.email = newEmail;
    // The status belongs to the new address and changes together with it, as the right code has
    // just confirmed it.
    customer.emailStatus = 'Confirmed';
  }
  return c.json(verdict);
});

/**
 * Keyed by customer and line, as in 101-4. A line that is not listed can be transferred.
 */
const transferRefusals: Record<string, string | undefined> = {
  '101-4': 'TAKEOVER_NOT_ALLOWED_ZUVK',
  '101-25': 'BLOCK_SR_18_TAKEOVER',
};

profile.get('/qox/rir/v1/validation/:check', (c) => {
  // The name of the check plays no part: a line gets the same code from each of them, '0' if
  // nothing stands in the way.
  const { key } = lineOf(c.req.query('bundleAssetIntegrationId'));
  return c.json({ code: transferRefusals[key] ?? '0' });
});

/** The line stays until the transferee accepts the invitation, and here nobody does. */
profile.post('/qox/rir/customerprofiles/v1/submitTakeOverOrder', (c) => {
  const { key } = lineOf(c.req.query('assetIntegrationId'));
  // Refuses here too, so that an order sent without the check before it fails with 409.
  if (transferRefusals[key]) throw new HTTPException(409, { message: `Line ${key} cannot be transferred` });
  return c.json({});
});

// This name has to match the end of the next route's path, or the script is not found.
profile.get('/qox/rir/v1/identity/ui/latestPackageName', (c) => c.text('identity-1.0.0.js'));

/** Stands in for the identity module: its element names the account. */
profile.get('/qox/rir/v1/identity/ui/identity-1.0.0.js', (c) =>
  c.body(
    `window.bootstrapCareIdentityModule = ({ currentUserBavn$ }) =>
      customElements.define('care-identity-login-and-password-accordion-content', class extends HTMLElement {
        connectedCallback() {
          this.account = currentUserBavn$.subscribe((bavn) => (this.textContent = 'Login ' + bavn));
        }
        disconnectedCallback() {
          this.account.unsubscribe();
        }
      });`,
    200,
    { 'Content-Type': 'text/javascript' },
  ),
);

/**
 * What both contact changes have in common; each route adds the field with its own new value.
 */
interface Change {
  verificationToken: string;
}

/**
 * A contact id is CI and the customer's number, so CI100 fits customer 100. This is the
 * `integrationId` that start.ts sends in the customer's details. `notFound` throws, so the return
 * is reached only on a match.
 */
function contactOf({ vcn, contact }: { vcn: string; contact: string }) {
  const customer = customerOf(vcn);
  if (contact !== `CI${customer.number}`) notFound(`${vcn} has no "${contact}"`);
  return customer;
}
