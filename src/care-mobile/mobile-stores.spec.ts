import { TestBed } from '@angular/core/testing';
import { UrlService } from '@care-core';
import { now, provideCustomerAndBackEnd } from '@care-core/testing';
import { backEnd, failure, requestTo } from '@front-end-library/testing';
import { Observable } from 'rxjs';
import { WirelessContractStoreService } from './contract/wireless-contract-store.service';
import { WirelessContractService } from './contract/wireless-contract.service';
import { provideWirelessContractStore } from './contract/wireless-contract.store';
import { SimplePayService } from './devices/simple-pay.service';
import { ImeiStoreService } from './devices/warranty/imei-store.service';
import { provideImeiStore } from './devices/warranty/imei.store';
import { WarrantyStoreService } from './devices/warranty/warranty-store.service';
import { provideWarrantyStore } from './devices/warranty/warranty.store';
import { PrepaidBalanceStoreService } from './prepaid/prepaid-balance-store.service';
import { providePrepaidBalanceStore } from './prepaid/prepaid-balance.store';
import { PrepaidUsageStoreService } from './prepaid/prepaid-usage-store.service';
import { providePrepaidUsageStore } from './prepaid/prepaid-usage.store';
import { follow } from './testing';
import { CurrentUsageDataService } from './usage/current-usage-data.service';
import { UsageStoreService } from './usage/usage-store.service';
import { provideUsageStore } from './usage/usage.store';

const usage = () => TestBed.inject(UsageStoreService);
const contracts = () => TestBed.inject(WirelessContractStoreService);
const contractService = () => TestBed.inject(WirelessContractService);
const balances = () => TestBed.inject(PrepaidBalanceStoreService);
const packages = () => TestBed.inject(PrepaidUsageStoreService);

const contractPath = '/qox/rir/contracts/v1/wireless-subscriptions/ID';

interface Slice {
  name: string;
  ask: (id: string, again?: boolean) => Observable<unknown>;
  errorOf: (id: string) => Observable<unknown>;
  address: string;
  answer: object;
  data: object;
  /** An answer that lacks what a screen would state. */
  useless: object | null;
}

const slices: Slice[] = [
  {
    name: 'usage',
    ask: (id, again) => usage().checkAndLoadFreeUnitAreas('07', id, again),
    errorOf: (id) => usage().hasUsageServiceError(id),
    address: '/qox/rir/v1/freeunitList/customers/07/subscriptions/ID/freeunits?language=de',
    answer: { freeunitAreas: [] },
    data: { freeUnitSubscriptions: [], freeUnitDataPackages: [] },
    useless: {},
  },
  {
    name: 'contract',
    ask: (id, again) => contracts().checkAndLoadWirelessContract(id, '07', again),
    errorOf: (id) => contracts().hasWirelessContractServiceError(id),
    address: `${contractPath}/bundle-details?vcn=07&returnCancelUrl=here`,
    answer: { price: 65, assetIntegrationId: 'another' },
    data: { price: 65, assetIntegrationId: 'MB-1' },
    useless: null,
  },
  {
    name: 'credit',
    ask: (id, again) => balances().checkAndLoadPrepaidBalance('07', id, again),
    errorOf: (id) => balances().hasPrepaidBalanceServiceError(id),
    address: '/qox/rir/v1/prepaidBalance/customers/07/subscriptions/ID/prepaidBalance?language=de',
    answer: { amount: '0', state: 'EXCEEDED', currency: 'CHF' },
    data: { amount: '0', state: 'EXCEEDED' },
    useless: { state: 'LOW' },
  },
  {
    name: 'packages',
    ask: (id, again) => packages().checkAndLoadPrepaidUsage('07', id, again),
    errorOf: (id) => packages().hasPrepaidUsageServiceError(id),
    address: '/qox/rir/v1/freeunitList/customers/07/subscriptions/ID/prepaidFreeunits?language=de',
    answer: { freeunitTypes: [] },
    data: [],
    useless: {},
  },
];

beforeEach(() =>
  TestBed.configureTestingModule({
    providers: [
      provideCustomerAndBackEnd(),
      provideUsageStore(),
      provideWirelessContractStore(),
      providePrepaidBalanceStore(),
      providePrepaidUsageStore(),
      provideImeiStore(),
      provideWarrantyStore(),
      { provide: UrlService, useValue: { href: () => 'here' } },
    ],
  }),
);

afterEach(() => backEnd().verify());

describe.each(slices)('the $name of a line', ({ name, ask, errorOf, address, answer, data, useless }) => {
  const requestOf = (id: string) => backEnd().expectOne(address.replace('ID', id));

  it("is loaded once for all who ask, whatever becomes of another line's", () => {
    const [first, other, second] = [follow(ask('MB-1')), follow(ask('MB-2')), follow(ask('MB-1'))];
    requestOf('MB-2').flush(...failure());
    requestOf('MB-1').flush(answer);

    expect([first, second, follow(ask('MB-1')), other]).toEqual([[data], [data], [data], ['failed']]);
    expect(now(errorOf('MB-1'))).toBeFalsy();
    expect(now(errorOf('MB-2'))).toMatchObject({ status: 500 });
  });

  it('fails on a useless answer, and comes with the next try', () => {
    const first = follow(ask('MB-1'));
    requestOf('MB-1').flush(useless);
    expect(first).toEqual(['failed']);

    // Packages are not asked for again by a mere visit.
    const needsAgain = name === 'packages';
    if (needsAgain) expect(follow(ask('MB-1'))).toEqual(['failed']);
    const next = follow(ask('MB-1', needsAgain));
    requestOf('MB-1').flush(answer);

    expect(next).toEqual([data]);
    expect(now(errorOf('MB-1'))).toBeFalsy();
  });

  it('is asked for with the id as one path segment', () => {
    follow(ask('../x?y'));
    requestOf('..%2Fx%3Fy');
  });
});

describe('the other requests of a line', () => {
  afterEach(() => vi.useRealTimers());

  it('asks for the usage of the hub each time', () => {
    const ask = () => follow(TestBed.inject(CurrentUsageDataService).checkAndLoadFreeUnitAreas('07', 'MS-1'));
    ask();
    requestTo('/MS-1/freeunits').flush({ freeunitAreas: [] });
    ask();
    requestTo('/MS-1/freeunits');
  });

  it.each([
    [{ freeunitTypes: [{ freeunitGroups: [{ freeunitAreas: [] }, { freeunitAreas: [] }] }] }, [2]],
    [{ freeunitTypes: [] }, []],
    [{}, []],
  ])('counts the packages of %j as %j', (answer, counts) => {
    const said = follow(packages().getNumberOfPrepaidPackages('07', 'MB-1'));
    requestTo('/prepaidFreeunits').flush(answer);
    expect(said).toEqual(counts);
  });

  it('takes a summary without barrings for a failure', () => {
    const said = follow(contractService().getBarringSummary('ID', '07'));
    const request = backEnd().expectOne(`${contractPath}/bundle-details/barring-summary?vcn=07&returnCancelUrl=here`);
    request.flush({ enforceYouthProtection: false });

    expect(request.request.headers.get('lang')).toBe('de');
    expect(said).toEqual(['failed']);
  });

  it('gives up saving barrings after 20 seconds', () => {
    vi.useFakeTimers();
    const said = follow(contractService().saveBarrings('ID', '07', []));
    backEnd().expectOne({ method: 'POST', url: `${contractPath}/bundle-details/barrings?vcn=07` });

    vi.advanceTimersByTime(19_999);
    expect(said).toEqual([]);
    vi.advanceTimersByTime(1);
    expect(said).toEqual(['failed']);
  });

  it('keeps the id of an instalment one query value', () => {
    follow(TestBed.inject(SimplePayService).getSimplePayRestamount('a&vcn=1', '07'));
    backEnd().expectOne('/qox/rir/v1/price/restamount?assetIntegrationId=a%26vcn%3D1&vcn=07');
  });

  it('repeats a failed load of an IMEI only when asked again', () => {
    const ask = (again?: boolean) =>
      follow(TestBed.inject(ImeiStoreService).selectDeviceImei('+41790000001', '89', again));
    const request = () => backEnd().expectOne('/qox/rir/serviceconfiguration/v1/41790000001/imei/89');
    ask();
    request().flush(...failure());
    expect(ask()).toMatchObject([{ imeisv: null, error: { status: 500 } }]);

    const said = ask(true);
    request().flush({ imeisv: '35' });
    expect(said).toEqual([{ iccid: '89', imeisv: '35', loading: false, error: null }]);
  });

  it.each([
    [[], { assurance: false }],
    [[{ assurance: true }, { assurance: false }], { assurance: true }],
  ])('reads the warranty of %j as %j', (answer, data) => {
    const said = follow(TestBed.inject(WarrantyStoreService).selectWarranty('35'));
    const request = backEnd().expectOne('/qox/rir/deviceinformation/v1/warrantydates?imeisv=35');
    request.flush(answer);

    expect(request.request.headers.get('originApplicationId')).toBe('qox');
    expect(said).toEqual([{ imeisv: '35', data, loading: false, error: null }]);
  });
});
