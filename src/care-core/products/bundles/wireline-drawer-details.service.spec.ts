/*
 * Checks the exact addresses the details service calls and its refusal of empty answers. Requests
 * are collected by the testing back end after all subscriptions, then compared or answered
 * together. The page address is replaced by a fixed one, as it becomes part of the queries.
 */
import { provideHttpClient } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { LocationRef } from '@front-end-library';
import { buildEmptyItemModel } from '../item.model';
import { BundleAdditionalParameters } from './bundle.model';
import { WirelineDrawerDetailsService } from './wireline-drawer-details.service';

/**
 * The slash in the id shows that it is encoded as V%2F1 and does not split the path.
 */
const item = { ...buildEmptyItemModel(), integrationId: 'V/1', selectedAccessId: 'ACC1' };
const parameters: BundleAdditionalParameters = {
  mainAccessTechnology: 'VDSL',
  zorinId: 'Z1',
  mainLineSpeed: null,
  mainBondingSpeed: null,
  assetNumber: '9100000002',
  skuCode: 'KUBO_Home',
};
/**
 * The # of the page address has to arrive as %23, or the rest of the query would be read as a
 * fragment.
 */
const returnAddresses = 'returnUrl=https://www.tarvelo.example/%23x&cancelUrl=https://www.tarvelo.example/%23x';

describe('WirelineDrawerDetailsService', () => {
  let service: WirelineDrawerDetailsService;

  beforeEach(() => {
    TestBed.configureTestingModule({
      providers: [
        provideHttpClient(),
        provideHttpClientTesting(),
        { provide: LocationRef, useValue: { nativeLocation: { href: 'https://www.tarvelo.example/#x' } } },
      ],
    });
    service = TestBed.inject(WirelineDrawerDetailsService);
  });

  it('sends what the portal pages need, and of the optional values only those there are', () => {
    // With a null zorinId the expected address has no uniqueAddressId at all.
    service.getWirelineTvDetails('100', item, { ...parameters, zorinId: null }).subscribe();
    // The account number differs from the one in the parameters, which shows that telephony sends
    // the one passed in. The two ids are joined to A,B.
    service.getWirelineTelephonyDetails('100', item, parameters, '9100000001', ['A', 'B']).subscribe();
    service.getWirelineInternetDetails('100', item, 'ACC2', parameters).subscribe();
    // Without parameters and with an empty access id, targetAccessId and bavn are still expected,
    // as empty values.
    service.getWirelineInternetDetails('100', item, '').subscribe();

    const requests = TestBed.inject(HttpTestingController).match(() => true);
    const path = '/qox/rir/contracts/v1/wireline-subscriptions/V%2F1';
    // Whole addresses are compared, so the order of the parameters counts too: changing the order
    // of the spreads in the service breaks this test.
    expect(requests.map(({ request }) => request.urlWithParams)).toEqual([
      `${path}/tv-details?vcn=100&${returnAddresses}&targetTechnology=VDSL&targetAccessId=ACC1&skuCode=KUBO_Home`,
      `${path}/voip-details?vcn=100&targetAccessId=ACC1&${returnAddresses}&bavn=9100000001` +
        '&uniqueAddressId=Z1&targetTechnology=VDSL&skuCode=KUBO_Home&voipAssetIntegrationIds=A,B',
      `${path}/internet-details?vcn=100&targetAccessId=ACC2&${returnAddresses}&bavn=9100000002` +
        '&uniqueAddressId=Z1&targetTechnology=VDSL&skuCode=KUBO_Home',
      `${path}/internet-details?vcn=100&targetAccessId=&${returnAddresses}&bavn=`,
    ]);
  });

  it('fails when an answer tells nothing: it would offer what the customer has', () => {
    const failed = vi.fn();
    // Telephony is left out here, since its answer is passed on without a check.
    service.getWirelineBundleDetails('100', 'B1').subscribe({ error: failed });
    service.getWirelineTvDetails('100', item).subscribe({ error: failed });
    service.getWirelineInternetDetails('100', item, 'ACC2').subscribe({ error: failed });

    const requests = TestBed.inject(HttpTestingController).match(() => true);
    // An empty object is a successful answer, so the failure comes from the check of its fields
    // and not from HTTP.
    requests.forEach((request) => request.flush({}));
    expect(failed).toHaveBeenCalledTimes(3);
  });
});
