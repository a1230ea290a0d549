/*
 * Drives the rendered payment page through its buttons and fields, and answers its HTTP requests
 * by hand, so what is sent and when is part of what gets checked. Most cases overlap two changes
 * to one account, its payment and its name, and look at which values the next request carries. A
 * test opens the page, loads accounts into it, acts, and then picks up the requests that should
 * have followed.
 */
import { HttpTestingController } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { BundleModel, ProductStoreService } from '@care-core';
import { loadProducts, now } from '@care-core/testing';
import { CardState } from '@front-end-library';
import { failure } from '@front-end-library/testing';
import { aContract, aProfile, IBAN, openPaymentPage, withLines } from './testing';

const read = 'customerBillingProfilesDetails';
const nameCard = 'care-billing-account-name';
/**
 * Closing the result also makes the page read its data again, so a test that presses it has to
 * answer a read next.
 */
const closeNameResult = `${nameCard} qox-card-close button`;
const emailToo = { billSentByEmailActivated: true };

type Page = ReturnType<typeof openPaymentPage>;

/**
 * Stops at the summary with e-mail delivery chosen; the payment is sent only when a test presses
 * Confirm.
 */
function prepareEmail(page: Page): void {
  page.press('Manage settings');
  page.choose('PaymentSlip');
  page.pressAll('#email-checkbox-0', 'Next');
}

/**
 * Finds the field by a label that holds the account's id, so it needs BP/1 on the page. The
 * request is left for the test to pick up.
 */
function rename(page: Page): void {
  page.press('Adjust designation');
  page.type('Billing account : BP/1', 'Family');
  page.press('Save');
}

describe('the payment page', () => {
  // A request that a test has not picked up fails it here, so the tests also prove what was not
  // sent.
  afterEach(() => TestBed.inject(HttpTestingController).verify());

  it('shows the accounts that bill a line or a whole bundle', async () => {
    // B is billed by a bundle item with no parent given, C by an item inside a bundle, BP/1 by the
    // plain line and D by nothing, so just B and BP/1 may show.
    const items = [aContract({ billingProfile: 'B' }), aContract({ billingProfile: 'C', parentId: 'bundle' })];
    const products = { ...withLines(aContract()), bundleSubscriptions: [{ items } as BundleModel] };
    const page = openPaymentPage({ products });
    // With empty names the cards show the ids instead, which is what the pattern below reads.
    await page.load(
      ...['D', 'C', 'B', 'BP/1'].map((id) => aProfile({ billingProfileIntegrationId: id, billingProfileName: '' })),
    );
    // BP/1 has to come first in the pattern, as a lone \w would match its B and report the wrong
    // account.
    expect(page.fixture.nativeElement.textContent.match(/(?<=Billing account: )(BP\/1|\w)/g)).toEqual(['B', 'BP/1']);
  });

  it('loads again when the error of a failed load is closed', async () => {
    const page = openPaymentPage();
    // An account without any fields counts as a failed load, not as an account.
    page.request(read).flush([{}]);
    expect(page.state()).toBe(CardState.INITIAL_ERROR);

    page.press('Close error message');
    // The second load brings no accounts, which is a valid answer with a message of its own.
    await page.load();
    expect(page.text('qox-card')).toContain('You do not have an active billing account.');
  });

  it('claims nothing without the products, and asks for them again', async () => {
    // Without products nobody can tell which accounts bill something, so the name card must say
    // that it is unavailable.
    const page = openPaymentPage({ products: null });
    expect(page.text(nameCard)).toContain('unavailable');

    page.press(closeNameResult);
    page.request('/customers/v2');
    loadProducts(withLines(aContract()));
    await page.load(aProfile());
    expect(page.state()).toBe(CardState.DEFAULT);
  });

  // Each row gives the arguments for flush and the delivery that the later rename must carry:
  // e-mail if the payment was taken, no change if it got a 500.
  it.each([
    ['taken', [{}, {}] as const, emailToo],
    ['refused', failure(500), {}],
  ])('lets a rename wait for the payment, and start from what was %s', async (_, [body, options], delivery) => {
    const page = openPaymentPage();
    await page.load(aProfile());
    prepareEmail(page);
    page.press('Confirm');
    // Save is pressed while the payment is still unanswered; the rename is picked up only after
    // that answer, since its body depends on it.
    rename(page);
    page.expectSave().flush(body, options);

    const { request } = page.expectSave();
    expect(request.body).toEqual([aProfile({ billingProfileName: 'Family' }, delivery)]);
    expect(request.urlWithParams).not.toContain('true');
  });

  it('keeps a change through a rename and a failed reload, and saves it under the new name', async () => {
    const page = openPaymentPage();
    await page.load(aProfile());
    prepareEmail(page);
    rename(page);
    page.expectSave().flush({});
    page.press(closeNameResult);
    page.request(read).flush(...failure(500));
    expect(page.text(nameCard)).toContain('Adjust designation');

    // The e-mail choice made before the rename must go out together with the new name, although
    // the reload in between has failed.
    page.press('Confirm');
    expect(page.expectSave().request.body).toEqual([aProfile({ billingProfileName: 'Family' }, emailToo)]);
  });

  it('keeps a change even when the account was changed elsewhere, and shows no name that was not saved', async () => {
    const page = openPaymentPage();
    await page.load(aProfile());
    prepareEmail(page);
    rename(page);
    page.expectSave().flush(...failure(500));
    expect(page.text('qox-card-title')).toContain('Billing account: Home');

    page.press(closeNameResult);
    // The reload brings another method while the payment card still holds an unsent change.
    // Leaving the steps must then show eBill, the method as it is stored.
    await page.load(aProfile({ billingMethod: 'EBill' }));
    page.press('Back');
    page.press('care-close-icon button');
    expect(page.text()).toMatch(/^Payment method eBill.*Manage settings$/);
  });

  it('saves only what its summary lists, and leaves the rest as another device has saved it meanwhile', async () => {
    const page = openPaymentPage();
    await page.load(aProfile());
    prepareEmail(page);
    page.press('Confirm');
    // The record given to expectSave is what another device has stored since the page was loaded:
    // a name, an IBAN and a street. The body must keep all three and add just the e-mail flag.
    const changes = { billingProfileName: 'Family', bankDetails: { ibanNumber: IBAN } };
    const moved = { billingPostalAddress: { streetName: 'Gasse', streetNumber: '7' } };
    const save = page.expectSave(aProfile(changes, moved));
    expect(save.request.body).toEqual([aProfile(changes, { ...moved, ...emailToo })]);
  });

  describe('names of contracts', () => {
    // Shown as 079 000 00 01, but sent with its bundle's id MB1 as the asset id.
    const line = aContract({
      name: '41790000001',
      bundleIntegrationId: 'MB1',
      subscriptionId: 'S1',
      reference: 'Anna',
    });
    // Labelled I2 on the card, yet sent with S2 both as asset id and as subscription id.
    const other = aContract({ name: 'Vistacast', integrationId: 'I2', subscriptionId: 'S2' });

    // Reads the name from the product store, to see whether a saved name has reached it: Mum after
    // a success, still Anna after a failure.
    const storedName = () =>
      now(TestBed.inject(ProductStoreService).selectUnwrappedMobileSubscriptions())?.[0].reference;

    async function renameLine() {
      // The third contract is billed to another account, so it must not turn up among the names
      // sent.
      const page = openPaymentPage({ products: withLines(line, other, aContract({ billingProfile: 'another' })) });
      await page.load(aProfile());
      page.pressAll('Adjust designation', 'Name the contracts');
      page.type('Contract : 079 000 00 01', 'Mum');
      return page;
    }

    it('are all sent as they are shown, before the account', async () => {
      const page = await renameLine();
      // The products change while the step is open: the typed Mum has to survive, and the
      // untouched contract has to take on Films.
      loadProducts(withLines(line, { ...other, reference: 'Films' }));
      expect(page.text(nameCard)).toContain('Contract : I2');
      // The second press comes while the names are on their way and must not send anything more.
      page.pressAll('Save', 'Save');
      const names = page.request('updateAssetBillingInfo');
      expect(names.request.body).toEqual([
        { assetIntegrationId: 'MB1', assetName: 'Mum', subscriptionId: 'S1' },
        { assetIntegrationId: 'S2', assetName: 'Films', subscriptionId: 'S2' },
      ]);
      // Proves that the account is not sent before the names have been answered.
      page.http.verify();

      names.flush({});
      page.expectSave().flush({});
      expect(page.text(nameCard)).toContain('The change will be made in the next few minutes.');
      expect(storedName()).toBe('Mum');
    });

    it('keep the account from being sent when they fail', async () => {
      const page = await renameLine();
      page.press('Save');
      // No account request is picked up after this, so the check after each test would fail if one
      // were sent.
      page.request('updateAssetBillingInfo').flush(...failure(500));
      expect(page.text(nameCard)).toContain('The change could not be saved.');
      expect(storedName()).toBe('Anna');
    });

    it('are dropped when the customer gives up', async () => {
      const page = await renameLine();
      page.press('care-close-icon button');
      expect(page.text(`${nameCard} .feedback`)).toContain('Customer Survey');
      expect(page.events()).toContain('view tile-change-invoicing-account my-data view-survey');

      page.press('care-close-icon button');
      rename(page);
      // The rename goes straight to the account; a leftover Mum would have led to a request for
      // the names first.
      page.expectSave();
    });
  });
});
