/*
 * Runs the store service with its actual reducer and effects, while the configurator is replaced
 * by answers that the test gives by hand. Each call to the replacement adds a Subject to one list,
 * in the order of the calls. An index therefore names a request, and the length counts how many
 * were made.
 */
import { TestBed } from '@angular/core/testing';
import { Store } from '@ngrx/store';
import { firstValueFrom, Subject, take } from 'rxjs';
import { ItemModel } from '../products/item.model';
import { loggedOut } from '../store/log-out';
import { refreshed } from '../store/refreshed';
import { now, provideStoreAndBackEnd } from '../testing';
import { BundleConfiguratorService } from './bundle-configurator.service';
import { WirelineBundleConfiguratorStoreService } from './wireline-bundle-configurator-store.service';
import { provideWirelineBundleConfiguratorStore } from './wireline-bundle-configurator.store';

describe('WirelineBundleConfiguratorStoreService', () => {
  let requests: Subject<object>[];
  let service: WirelineBundleConfiguratorStoreService;

  const add = () => service.getBundleConfiguratorAddBundleUrlIfEligible();
  // The id is enough, as the store and effects look at nothing else and the replacement ignores
  // its argument.
  const modify = (id: string) => service.getBundleConfiguratorModifyBundleUrlIfEligible({ id } as ItemModel);

  // Stands in for both configurator methods. take(1) completes the answer as the service does; if
  // it stayed open, exhaustMap would ignore the repeated questions after a refresh.
  function request() {
    const answer = new Subject<object>();
    requests.push(answer);
    return answer.pipe(take(1));
  }

  beforeEach(() => {
    requests = [];
    const configurator = { createDravAddBundleUrlIfEligible: request, createDravModifyBundleUrlIfEligible: request };
    TestBed.configureTestingModule({
      providers: [
        provideStoreAndBackEnd(),
        provideWirelineBundleConfiguratorStore(),
        { provide: BundleConfiguratorService, useValue: configurator },
      ],
    });
    service = TestBed.inject(WirelineBundleConfiguratorStoreService);
  });

  it('asks once for the address that adds a bundle', async () => {
    const urls = Promise.all([add(), add()].map((url) => firstValueFrom(url)));
    requests[0].next({ dravAddBundleUrl: '/add' });
    expect([...(await urls), now(add())]).toEqual(['/add', '/add', '/add']);
    expect(requests).toHaveLength(1);
  });

  it('asks once for each bundle, even for one that is not eligible', async () => {
    // B1 is request 0 and B2 is request 1; the third call shares request 0. B2 is answered first,
    // to show that bundles do not wait for each other and that results are matched by id, not by
    // order.
    const urls = Promise.all(['B1', 'B2', 'B1'].map((id) => firstValueFrom(modify(id))));
    requests[1].next({ bundleItemId: 'B2' });
    requests[0].next({ bundleItemId: 'B1', dravModifyBundleUrl: '/modify' });
    expect(await urls).toEqual(['/modify', undefined, '/modify']);
    // B2 has a result without an address, which still counts as loaded, so the number of requests
    // stays at two.
    expect(await firstValueFrom(modify('B2'))).toBeUndefined();
    expect(requests).toHaveLength(2);
  });

  it('asks again for what has brought no address when the customer is back', async () => {
    [add(), modify('B1'), modify('B2')].forEach((url) => url.subscribe());
    requests[0].next({});
    requests[1].next({ bundleItemId: 'B1' });
    requests[2].next({ bundleItemId: 'B2', dravModifyBundleUrl: '/modify' });
    // The refresh drops the two results without an address and keeps that of B2. Only the addition
    // and B1 ask again, as requests 3 and 4, which makes five in all.
    TestBed.inject(Store).dispatch(refreshed());

    const urls = Promise.all([add(), modify('B1'), modify('B2')].map((url) => firstValueFrom(url)));
    requests[3].next({ dravAddBundleUrl: '/add' });
    requests[4].next({ bundleItemId: 'B1', dravModifyBundleUrl: '/modify-too' });
    expect(await urls).toEqual(['/add', '/modify-too', '/modify']);
    expect(requests).toHaveLength(5);
  });

  it('keeps no late address for the next customer', () => {
    // Nobody subscribes, yet the request starts, because the service dispatches as soon as it is
    // called.
    add();
    TestBed.inject(Store).dispatch(loggedOut());
    // The answer comes after the logout and must not reach the state. The next call therefore
    // finds nothing stored and makes a second request.
    requests[0].next({ dravAddBundleUrl: '/add' });
    expect(now(add())).toBeUndefined();
    expect(requests).toHaveLength(2);
  });
});
