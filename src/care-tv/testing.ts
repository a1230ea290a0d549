import { HttpTestingController } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { provideRouter } from '@angular/router';
import {
  buildEmptyItemModel,
  BundleModel,
  HubNavigationService,
  ItemModel,
  ProductStoreService,
  ProductType,
} from '@care-core';
import { logIn, provideCustomerAndBackEnd } from '@care-core/testing';
import { provideCardSurroundings } from '@front-end-library/testing';
import { of } from 'rxjs';
import { provideSettopBoxStore } from './box-inventory/settop-box.store';
import { Lineup } from './lineups/store/lineup.service';
import { provideLineupStore } from './lineups/store/providers';
import texts from './texts/en.json';

/** For specs: a TV product in a home with the account number 91. */
export const tvItem: ItemModel = {
  ...buildEmptyItemModel(),
  id: 'T1',
  integrationId: 'TI1',
  parentId: 'B1',
  productType: ProductType.TV,
};

export const bundle: BundleModel = {
  bundleItemId: 'B1',
  integrationId: 'BI1',
  city: 'Bergdorf',
  location: 'Dorfstrasse 3',
  additionalPhoneNumberSubscriptionIds: null,
  items: [{ ...buildEmptyItemModel(), id: 'I1', productType: ProductType.INTERNET, assetNumber: '91' }, tvItem],
};

export const channels = ['Alpina', 'Télé Lac', 'Città', 'Kino Süd'].map((name, index) => ({
  identifier: 'abcd'[index],
  guid: `g${index}`,
  name,
  languages: ['de', 'fr'],
  shape: 'hd',
}));

export const family: Lineup = { id: '7', name: 'Family', channelIds: ['c', 'x', 'a'] };
export const sport: Lineup = { id: '8', name: 'Sport', channelIds: ['b'] };

const products = {
  isLoading: () => of(false),
  selectGorvProductsError: () => of(undefined),
  selectBundleModelContainingAssetId: () => of(bundle),
  selectBundleModelByBundleItemId: () => of(bundle),
  selectWirelineItemByItemIntegrationId: () => of(tvItem),
  selectSelectedItemId: () => of(tvItem.id),
  setSelectedItemId: () => undefined,
  removeSelectedItemId: () => undefined,
};

export function setUpTv(...providers: unknown[]): HttpTestingController {
  TestBed.configureTestingModule({
    providers: [
      provideCustomerAndBackEnd(),
      provideCardSurroundings(texts, { PROFILE: { CONTACT_DETAILS: { USE_CASE: { BUTTON: { NEXT: 'Next' } } } } }),
      provideRouter([]),
      provideLineupStore(),
      provideSettopBoxStore(),
      { provide: ProductStoreService, useValue: products },
      { provide: HubNavigationService, useValue: {} },
      providers,
    ],
  });
  logIn({ vcn: '100', bavn: '90' });
  return TestBed.inject(HttpTestingController);
}

/** The open requests about the account's line-ups. */
export const lineUpRequests = (method: string, path = '') =>
  TestBed.inject(HttpTestingController).match({ method, url: `/qox/rir/tv/lineup/v1/91${path}` });

/** Answers the one open request, with a failure for a status, and gives its body. */
export function answer(method: string, body: object | number, path = ''): unknown {
  TestBed.tick();
  const requests = lineUpRequests(method, path);
  if (requests.length !== 1) throw new Error(`${requests.length} requests are open for ${method} ${path}`);

  if (typeof body === 'number') requests[0].flush(null, { status: body, statusText: 'Failed' });
  else requests[0].flush(body);
  return requests[0].request.body;
}
