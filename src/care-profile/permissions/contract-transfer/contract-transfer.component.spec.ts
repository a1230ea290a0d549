import { HttpTestingController } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { CustomerModel, ItemModel } from '@care-core';
import { loadProducts, logIn } from '@care-core/testing';
import { CardState, ORDER_WATCH } from '@front-end-library';
import { failure, requestTo } from '@front-end-library/testing';
import { anna, openCardWithSteps, setUpProfile, Visitor } from '../../testing';
import { ContractTransferComponent } from './contract-transfer.component';

const validation =
  '/qox/rir/v1/validation/genericValidationSiebelBased?bundleAssetIntegrationId=MB%261&scenarioKeyword=TakeOver';
const order = '/qox/rir/customerprofiles/v1/submitTakeOverOrder?vcn=100&assetIntegrationId=MB%261';
const askCode = '/qox/dax/v1/qox_dax_common/customers/email-verification';
const saveEmail = '/qox/rir/customerprofiles/v1/100/contacts/CI%2F100/email';
const birthdate = 'Date of birth of the transferee';
const closeIcon = 'care-close-icon button';
const line: Partial<ItemModel> = { name: '41790000001', description: 'Quadra mobile M', bundleIntegrationId: 'MB&1' };

const load = (lines: Partial<ItemModel>[]) => loadProducts({ mobileSubscriptions: lines as ItemModel[] });

describe('care-contract-transfer', () => {
  let http: HttpTestingController;

  async function open(
    lines: Partial<ItemModel>[] | null = [line],
    customer: Partial<CustomerModel> = {},
    visitor?: Visitor,
  ) {
    setUpProfile({ ...visitor, customer });
    if (lines) load(lines);
    else loadProducts();
    http = TestBed.inject(HttpTestingController);
    const card = await openCardWithSteps(ContractTransferComponent);

    function choose() {
      ['Transfer contract', 'input[type="radio"]', 'Next'].forEach(card.press);
      return http.expectOne(validation);
    }
    function reachContact() {
      choose().flush({ code: '0' });
      card.press('Next');
    }
    function enterTransferee(name = 'Beat') {
      card.type('select', 'Mr.');
      card.type('First name', name);
      card.type('Last name', 'Beispiel');
      card.type('E-mail address', 'beat@mail.example');
      card.type(birthdate, '14/03/1990');
      card.press('Next');
      card.type('Desired transfer date', '2030-02-04');
      card.press('Next');
    }
    function reachDonorEmail(name?: string) {
      reachContact();
      enterTransferee(name);
    }
    function askCodeFor(email: string) {
      reachDonorEmail();
      card.type('E-mail address', email);
      card.press('Next');
      return http.expectOne(askCode);
    }
    function enterCode(code: string) {
      card.type('Confirmation code', code);
      card.press('Next');
      return http.expectOne(saveEmail);
    }
    return {
      ...card,
      choose,
      reachContact,
      enterTransferee,
      reachDonorEmail,
      askCodeFor,
      enterCode,
    };
  }

  afterEach(() => http.verify());

  it.each([
    [[line, { ...line, name: '41790000002', description: undefined }], /M 079 000 00 01 079 000 00 02 Next/],
    [
      [
        { ...line, description: 'Quadra PLURIO S' },
        { ...line, bundleIntegrationId: undefined },
      ],
      /not have any contracts/,
    ],
  ])('offers only what can be transferred (%#)', async (lines, text) => {
    const card = await open(lines);
    card.press('Transfer contract');
    expect(card.text()).toMatch(text);
  });

  it('offers the newest lines, and keeps the choice among them', async () => {
    const card = await open();
    ['Transfer contract', 'input[type="radio"]'].forEach(card.press);
    load([{ ...line, name: '41790000002', bundleIntegrationId: 'MB2' }, { ...line }]);
    TestBed.tick();
    expect([...card.text().matchAll(/079 000 00 0\d/g)].join()).toBe('079 000 00 02,079 000 00 01');
    expect(card.find<HTMLInputElement>('[type="radio"]:checked')?.id).toBe(line.name);

    card.press('Next');
    http.expectOne(validation);
  });

  it('keeps a typed address when the one on record changes', async () => {
    const card = await open();
    card.reachDonorEmail();
    card.type('E-mail address', 'new@mail.example');
    logIn({ ...anna, email: 'other@mail.example' });
    card.press('Next');
    expect(http.expectOne(askCode).request.body).toEqual({ email: 'new@mail.example' });
  });

  it('fails without the products, and loads them again when the error is closed', async () => {
    const card = await open(null);
    expect(card.state()).toBe(CardState.INITIAL_ERROR);
    card.press('care-card-error button');
    requestTo('/customers/v2');
    load([line]);
    ['Transfer contract', 'Next'].forEach(card.press);
    expect(card.text()).toContain('079 000 00 01 *Please select a contract.');
  });

  it.each([
    ['BLOCK_SR_18_TAKEOVER', 200, 'You have an outstanding order'],
    ['TAKEOVER_NOT_ALLOWED_ZUVK', 200, 'You have an outstanding instalment payment'],
    [0, 200, 'Which contract would you like to transfer?'],
    ['0', 500, 'You cannot transfer your contract at this time.'],
  ])('answers the verdict %j with status %i', async (code, status, text) => {
    const card = await open();
    card.choose().flush({ code }, { status, statusText: 'Any' });
    expect(card.text()).toContain(text);
  });

  it('says what the form of the transferee lacks', async () => {
    const card = await open();
    card.reachContact();
    const messages = () => card.text().match(/Please (enter|select the) [\w -]+/g);
    expect(messages()).toEqual(['Please enter an e-mail address']);
    card.press('Next');
    expect(messages()).toHaveLength(5);
  });

  it.each([
    ['31.02.2000', 'Please enter the correct date'],
    ['1.2.2000', 'Please enter the correct date'],
    ['01.01.2099', 'at least 11 years old'],
    ['29-02-2000', `${birthdate} Next`],
  ])('judges the birth date %s', async (date, text) => {
    const card = await open();
    card.reachContact();
    card.type(birthdate, date);
    expect(card.text()).toContain(text);
  });

  it('orders once, and shows the typed name as text', async () => {
    const card = await open();
    card.reachDonorEmail('<b>Beat</b>');
    ['Next', 'Confirm order', 'Confirm order', 'Back'].forEach(card.press);
    const request = http.expectOne({ method: 'POST', url: order });
    expect(request.request.body).toEqual({
      takeOverDate: '2030-02-04',
      receiverFirstName: '<b>Beat</b>',
      receiverLastName: 'Beispiel',
      receiverBirthday: '1990-03-14',
      receiverEmail: 'beat@mail.example',
      receiverSalutation: 'Mr.',
    });
    request.flush(null);

    expect(card.text()).toContain('We have sent <b>Beat</b> Beispiel an invitation');
    expect(card.text()).toContain('transfer date 2030-02-04 to <b>Beat</b> Beispiel.');
    expect(card.events()).toEqual([]);
  });

  it('reports a failed order', async () => {
    const card = await open();
    card.reachDonorEmail();
    ['Next', 'Confirm order'].forEach(card.press);
    http.expectOne(order).flush(...failure());
    expect([card.state(), card.text()]).toEqual([
      CardState.PROCESS_ERROR,
      expect.stringContaining('could not be sent'),
    ]);
  });

  it.each([
    [200, 'An e-mail has been sent toanna@mail.example'],
    [400, 'Please enter a valid email.'],
    [500, 'Your order could not be executed.'],
  ])('asks for a code for an unconfirmed address, and goes on after status %i', async (status, text) => {
    const card = await open([line], { emailStatus: 'Provisional' });
    card.askCodeFor('anna@mail.example').flush(...failure(status));
    expect(card.text()).toContain(text);
  });

  it('takes a new address with the right code, before the back end shows it and without asking twice', async () => {
    const card = await open();
    card.askCodeFor('new@mail.example').flush(null);
    for (const code of ['111111', '222222']) {
      card.enterCode(code).flush({ tokenIs: 'WRONG' });
      expect(card.text()).toContain('Confirmation code incorrect');
    }
    card.enterCode('123456').flush({ tokenIs: 'OK' });
    requestTo('/customers/v2');

    card.press('Back');
    card.enterTransferee();
    card.press('Next');
    expect(card.text()).toContain('Correspondence e-mail new@mail.example');
  });

  it('leads back from the code to the address on record', async () => {
    const card = await open();
    card.askCodeFor('new@mail.example').flush(null);
    card.press('Incorrect e-mail address or no confirmation code received?');

    expect(card.find<HTMLInputElement>('input')?.value).toBe('anna@mail.example');
  });

  it('saves an address that is accepted late, and leaves the new transfer where it is', async () => {
    const card = await open();
    card.askCodeFor('new@mail.example').flush(null);
    const request = card.enterCode('123456');
    [closeIcon, 'Transfer contract'].forEach(card.press);
    request.flush({ tokenIs: 'OK' });

    requestTo('/customers/v2');
    expect(card.text()).toContain('Which contract would you like to transfer?');
  });

  it('has the page tell of a wrong code after the transfer was closed', async () => {
    const card = await open();
    const failedUnseen = vi.spyOn(TestBed.inject(ORDER_WATCH), 'failedUnseen');
    card.askCodeFor('new@mail.example').flush(null);
    const request = card.enterCode('111111');
    expect(failedUnseen).not.toHaveBeenCalled();
    [closeIcon, 'Transfer contract'].forEach(card.press);
    request.flush({ tokenIs: 'WRONG' });

    expect(failedUnseen).toHaveBeenCalledOnce();
    expect(card.text()).toContain('Which contract would you like to transfer?');
  });

  it.each([true, false])('lets no agent begin, and informs one on the whitelist (%s)', async (isWhitelisted) => {
    const card = await open([line], {}, { isAgent: true, isWhitelisted });
    card.press('Transfer contract');
    expect(card.text()).toContain('Transfer your mobile contracts');
    expect(card.text().includes('For security reasons')).toBe(isWhitelisted);
  });
});
