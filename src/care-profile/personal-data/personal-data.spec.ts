import { IndividualIdentification } from '@care-core';
import { SessionContext } from '@front-end-library';
import { openCard } from '@front-end-library/testing';
import { anna, openCardWithSteps, setUpProfile } from '../testing';
import { CustomerIdComponent } from './customer-id.component';
import { CustomerInformationComponent } from './customer-information.component';

describe('care-customer-information', () => {
  it.each([
    ['1980-05-07', ' 07.05.1980'],
    ['00.00.1980', ' 00.00.1980'],
    [undefined, ''],
  ])('shows the birth date %s as "%s"', async (birthDate, shown) => {
    setUpProfile({ customer: { birthDate } });
    const card = await openCardWithSteps(CustomerInformationComponent);
    expect(card.text('ul')).toBe(`Name : Muster First name : Anna Date of birth :${shown}`);
  });

  it('shows the name of a company as such', async () => {
    setUpProfile({ isCompany: true, customer: { givenName: 'Halder AG', familyName: '' } });
    const card = await openCardWithSteps(CustomerInformationComponent);
    expect(card.text('ul')).toBe('Name : Halder AG Date of birth :');
  });

  it('leads to a shop, an agent too, and back', async () => {
    const { secureOpen } = setUpProfile({ isAgent: true, isWhitelisted: true });
    const card = await openCardWithSteps(CustomerInformationComponent);
    expect(card.text()).toContain('Customer support information');

    ['Change customer details', 'Find a shop near you', 'care-close-icon button'].forEach(card.press);

    expect(secureOpen).toHaveBeenCalledExactlyOnceWith(expect.stringContaining('/en/'), '_blank');
    expect(card.text()).toContain('Name : Muster');
    expect(card.events()).toEqual([
      'button tile-customer-data my-data selects-name-change',
      'link tile-customer-data my-data views-shops-near-me',
    ]);
  });
});

describe('care-customer-id', () => {
  const holding = (individualIdentification?: IndividualIdentification) => ({
    customer: { ...anna, individualIdentification },
    sessionContext: SessionContext.NORVEL,
  });

  afterEach(() => vi.useRealTimers());

  it.each([
    ['2031-02-03', 'Identity document', 'Valid until: 03.02.2031'],
    ['2031-02-02', 'Identity document expired', 'Valid until: 02.02.2031'],
    [undefined, 'Identity document expired', 'Valid until:'],
  ])('on 3 February 2031 heads a document that ends %s with "%s"', (expirationDate, title, validity) => {
    vi.setSystemTime(new Date(2031, 1, 3, 23, 59));
    setUpProfile();
    const card = openCard(CustomerIdComponent, holding({ documentRef: 'D', type: 'Passport', expirationDate }));

    expect(card.text('.title-section')).toBe(title);
    expect(card.text()).toBe(`ID type: Passport Nationality: Switzerland ${validity} Change ID`);
  });

  it('invites to an upload for as long as no copy is stored', () => {
    const { secureOpen } = setUpProfile();
    const card = openCard(CustomerIdComponent, holding({ type: 'Passport', expirationDate: '2001-01-01' }));
    expect(card.text('.title-section')).toBe('Identity document');

    card.press('Add ID');
    expect(secureOpen).toHaveBeenCalledExactlyOnceWith(expect.stringContaining('/idcap/norvel?'), '_self');
    expect(card.events()).toEqual(['button tile-id-change my-data change-identity-document']);

    card.setInputs(holding({ documentRef: 'D' }));
    expect(card.text()).toContain('Change ID');
  });
});
