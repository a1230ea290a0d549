import { HttpTestingController } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { provideRouter } from '@angular/router';
import { buildEmptyItemModel, BundleModel, HubNavigationService, ItemModel, ProductType } from '@care-core';
import { loadProducts, logIn, provideCustomerAndBackEnd } from '@care-core/testing';
import { answer, backEnd, provideCardSurroundings } from '@front-end-library/testing';
import { provideSettopBoxStore } from './box-inventory/settop-box.store';
import { Lineup } from './lineups/store/lineup.service';
import { provideLineupStore } from './lineups/store/providers';
import texts from './texts/en.json';

/** For specs: a TV product in a home with the account number 91. */
const tvItem: ItemModel = {
  ...buildEmptyItemModel(),
  id: 'T1',
  integrationId: 'TI1',
  parentId: 'B1',
  productType: ProductType.TV,
};

const bundle: BundleModel = {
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

export function setUpTv(...providers: unknown[]): HttpTestingController {
  TestBed.configureTestingModule({
    providers: [
      provideCustomerAndBackEnd(),
      provideCardSurroundings(texts, { PROFILE: { CONTACT_DETAILS: { USE_CASE: { BUTTON: { NEXT: 'Next' } } } } }),
      provideRouter([]),
      provideLineupStore(),
      provideSettopBoxStore(),
      { provide: HubNavigationService, useValue: {} },
      providers,
    ],
  });
  logIn({ vcn: '100', bavn: '90' });
  loadProducts({ bundleSubscriptions: [bundle] });
  return TestBed.inject(HttpTestingController);
}

/** The open requests about the account's line-ups. */
export const lineUpRequests = (method: string, path = '') =>
  backEnd().match({ method, url: `/qox/rir/tv/lineup/v1/91${path}` });

/** Answers the one open request, with a failure for a status, and gives its body. */
export function answerLineUps(method: string, body: object | number, path = ''): unknown {
  TestBed.tick();
  const requests = lineUpRequests(method, path).filter(({ cancelled }) => !cancelled);
  if (requests.length !== 1) throw new Error(`${requests.length} requests are open for ${method} ${path}`);

  return answer(requests[0], body).body;
}
