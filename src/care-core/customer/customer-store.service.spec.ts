import { HttpTestingController } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { failure } from '@front-end-library/testing';
import { Actions } from '@ngrx/effects';
import { Store } from '@ngrx/store';
import { provideTranslateService } from '@ngx-translate/core';
import { loggedOut } from '../store/log-out';
import { refreshed } from '../store/refreshed';
import { now, provideStoreAndBackEnd } from '../testing';
import { UserModel } from '../user/user.model';
import { provideUserStore, userLoaded } from '../user/user.store';
import { CustomerStoreService } from './customer-store.service';
import { customerLoaded, provideCustomerStore } from './customer.store';
import { PreSelectCustomerService } from './pre-select-customer.service';

const anna = { vcn: '100', name: 'Anna', email: 'anna@old.example', address: { city: 'Bern', street: 'Weg' } };
const ben = { vcn: '101', name: 'Ben', address: { city: 'Bern' } };
const carla = { vcn: '102', name: 'Carla', isHeadquarter: true, address: { city: 'Aarau' } };

const account = (vcn: string, ...customerDetails: object[]) => ({
  vcn,
  segment: 'RES',
  type: 'Person',
  customerDetails,
});
const onePerson = (...customerDetails: object[]) => ({
  scenario: 'ONE_CMA_RES_PERSON',
  customers: [account('100', ...customerDetails)],
});

describe('CustomerStoreService', () => {
  let store: Store;
  let customerStoreService: CustomerStoreService;
  let http: HttpTestingController;

  beforeEach(() => {
    TestBed.configureTestingModule({
      providers: [provideStoreAndBackEnd(), provideUserStore(), provideCustomerStore(), provideTranslateService()],
    });
    store = TestBed.inject(Store);
    customerStoreService = TestBed.inject(CustomerStoreService);
    http = TestBed.inject(HttpTestingController);
    customerStoreService.dispatchLoadCustomer();
  });

  afterEach(() => {
    vi.useRealTimers();
    sessionStorage.clear();
  });

  const userComes = (details?: Partial<UserModel>) =>
    store.dispatch(
      userLoaded({ user: { representsOwnerVcn: '100', bavn: '9100000001', isRegLevelAbove24: true, ...details } }),
    );
  const expectRequest = () => http.expectOne('/qox/rir/customers/v2');
  const customerNames = () => now(customerStoreService.selectCustomerList())?.map(({ givenName }) => givenName);

  it('lists the customers of the account by city and street', () => {
    userComes();
    expectRequest().flush(onePerson(anna, ben, carla));
    expect(customerNames()).toEqual(['Carla', 'Ben', 'Anna']);
    expect(now(customerStoreService.selectCustomerHeadquarter())).toMatchObject({
      bavn: '9100000001',
      parentVcn: '100',
      address: { locationCity: 'Aarau (WELCOME.ORGANIZATION.HEADQUARTER)' },
    });
  });

  it.each([
    ['MORE_THAN_ONE_CMA_RES_PERSON', [account('7', ben), account('100', anna)], ['Anna']],
    ['MORE_THAN_ONE_CMA_RES_PERSON', [account('7', ben)], undefined],
    ['ONE_CMA_COMPANY', [account('7', ben), account('100', anna)], undefined],
  ])('takes the right account of a profile %s, or none', (scenario, customers, names) => {
    userComes();
    expectRequest().flush({ scenario, customers });
    expect(customerNames()).toEqual(names);
    expect(now(customerStoreService.selectCustomerLoadError())?.message).toBe(
      names ? undefined : 'Customer type not supported!',
    );
  });

  it.each([
    ['customer', account('100')],
    ['segment', { ...account('100', anna), segment: undefined }],
    ['type', { ...account('100', anna), type: '' }],
  ])('fails to load without a %s, which everything else would wait for', (_what, incomplete) => {
    userComes();
    expectRequest().flush({ scenario: 'ONE_CMA_RES_PERSON', customers: [incomplete] });
    expect(now(customerStoreService.selectCustomerLoadError())).toBeDefined();
  });

  it('recovers with the next load from a failed one', () => {
    userComes();
    expectRequest().flush(...failure());
    expect(now(customerStoreService.selectCustomerError())?.status).toBe(500);

    customerStoreService.dispatchLoadCustomer();
    expect(now(customerStoreService.selectCustomerError())).toBeUndefined();
    expectRequest().flush(onePerson(anna));
    expect(customerNames()).toEqual(['Anna']);
  });

  it('renews the customers behind the page, and follows a user who has proved her identity meanwhile', () => {
    userComes({ isRegLevelAbove24: false });
    const loads: string[] = [];
    TestBed.inject(Actions).subscribe(({ type }) => loads.push(type));
    userComes();
    expectRequest().flush(onePerson(anna));
    expect(loads).toContain(customerLoaded.type);

    loads.length = 0;
    store.dispatch(refreshed());
    expectRequest().flush(...failure());
    customerStoreService.dispatchRenewCustomer();
    expectRequest().flush(onePerson({ ...anna, name: 'Annabelle' }));
    expect(customerNames()).toEqual(['Annabelle']);
    expect(loads).not.toContain(customerLoaded.type);
    expect(now(customerStoreService.selectCustomerError())).toBeUndefined();
  });

  it.each([
    [{ firstName: 'Anna', lastName: 'Muster' }, 'Anna Muster'],
    [{ firstName: 'Anna' }, 'Anna'],
    [{}, ''],
  ])('knows the user %j with a low registration level without asking', (names, fullName) => {
    userComes({ isRegLevelAbove24: false, ...names });
    http.expectNone('/qox/rir/customers/v2');
    expect(now(customerStoreService.selectCustomer())).toMatchObject({ fullName, bavn: '9100000001' });
    expect(now(customerStoreService.selectCustomerVcn())).toBeUndefined();
  });

  it.each([
    { stored: '', details: [anna], selected: '100' },
    { stored: '', details: [{ ...anna, address: { city: 'Chur' } }, ben], selected: '101' },
    { stored: 'gone', details: [anna, { ...carla, address: { city: 'Chur' } }], selected: '102' },
    { stored: '100', details: [anna, ben, carla], selected: '100' },
  ])('preselects $selected of $details.length customers when "$stored" was chosen last', (example) => {
    sessionStorage.setItem('selectedCompanyVcn', example.stored);
    TestBed.inject(PreSelectCustomerService).preSelectCustomer().subscribe();
    userComes();
    expectRequest().flush(onePerson(...example.details));
    expect(now(customerStoreService.selectCustomer())?.vcn).toBe(example.selected);
  });

  describe('after a change of the mail address', () => {
    beforeEach(() => {
      userComes();
      expectRequest().flush(onePerson(anna));
      customerStoreService.setCustomerVcn('100');
      vi.useFakeTimers();
      customerStoreService.dispatchUpdateCustomer('100', 'MAIL', 'anna@new.example');
    });

    it('waits until the back end shows it', async () => {
      expectRequest().flush(onePerson(anna));
      await vi.advanceTimersByTimeAsync(1001);
      expectRequest().flush(onePerson({ ...anna, email: 'anna@new.example' }));
      expect(now(customerStoreService.selectCustomer())?.email).toBe('anna@new.example');
      expect(now(customerStoreService.selectCustomerError())).toBeUndefined();
    });

    it('asks anew when the customer is back before the answer', () => {
      const cutOff = expectRequest();
      store.dispatch(refreshed());
      expect(cutOff.cancelled).toBe(true);

      const outcomes: boolean[] = [];
      customerStoreService.selectUpdateOutcome().subscribe((isShown) => outcomes.push(isShown));
      http
        .match('/qox/rir/customers/v2')
        .forEach((request) => request.flush(onePerson({ ...anna, email: 'anna@new.example' })));
      expect(outcomes).toEqual([true]);
    });

    it('gives up after the third time, which is no failed load and ends with the next one', async () => {
      for (let attempt = 1; attempt <= 3; attempt++) {
        expectRequest().flush(onePerson(anna));
        await vi.advanceTimersByTimeAsync(1001);
      }
      http.verify();
      expect(now(customerStoreService.selectCustomerError())?.message).toBe('Backend update failed!');
      expect(now(customerStoreService.selectCustomerLoadError())).toBeUndefined();

      customerStoreService.dispatchLoadCustomer();
      expectRequest().flush(onePerson(anna));
      expect(now(customerStoreService.selectCustomerError())).toBeUndefined();
    });
  });

  it('forgets everything at the log-out, with the request under way', () => {
    sessionStorage.setItem('selectedCompanyVcn', '100');
    TestBed.inject(PreSelectCustomerService).preSelectCustomer().subscribe();
    userComes();
    expectRequest().flush(onePerson(anna));
    store.dispatch(refreshed());
    const request = expectRequest();

    store.dispatch(loggedOut());
    expect(request.cancelled).toBe(true);
    expect(now(customerStoreService.selectCustomerList())).toBeUndefined();
    expect(now(customerStoreService.selectCustomerVcn())).toBeUndefined();
    expect(sessionStorage.getItem('selectedCompanyVcn')).toBeNull();
  });
});
