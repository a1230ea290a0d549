import { TestBed } from '@angular/core/testing';
import {
  buildEmptyItemModel,
  BundleModel,
  inventoryLoaded,
  ItemModel,
  productsFeature,
  ProductsResponse,
  ProductType,
  userLoaded,
  voxiloLoaded,
} from '@care-core';
import { logIn, provideCustomerAndBackEnd } from '@care-core/testing';
import { SessionChannel } from '@front-end-library';
import { provideCardSurroundings } from '@front-end-library/testing';
import { provideState, Store } from '@ngrx/store';
import { TranslationObject } from '@ngx-translate/core';
import { provideInternetStore } from './internet.store';
import texts from './texts/en.json';

/** The real stores, in English, with a back end that the test answers for. */
export const provideInternetSurroundings = (...tables: TranslationObject[]) => [
  provideCustomerAndBackEnd(),
  provideCardSurroundings(texts, ...tables),
  provideState(productsFeature),
  provideInternetStore(),
];

/** The line with account number 9001. */
export function createBundle(internetItem: Partial<ItemModel> = {}): BundleModel {
  const item = { ...buildEmptyItemModel(), selectedAccessId: 'ACC1' };
  return {
    bundleItemId: 'B1',
    integrationId: 'BI1',
    city: 'Bern',
    location: 'Musterweg 1',
    additionalPhoneNumberSubscriptionIds: null,
    bundleAdditionalParameters: {
      assetNumber: '9001',
      mainAccessTechnology: 'VDSL',
      zorinId: 'Z1',
      mainLineSpeed: { downloadSpeed: 80, uploadSpeed: 15 },
      mainBondingSpeed: null,
      skuCode: null,
    },
    items: [
      { ...item, id: 'B1', integrationId: 'BI1', name: 'Quadra home M', productType: ProductType.BUNDLE },
      {
        ...item,
        id: 'I1',
        integrationId: 'II1',
        assetNumber: '9001',
        name: 'Velmaro M',
        productType: ProductType.INTERNET,
        ...internetItem,
      },
    ],
  };
}

/** Customer 100 logs in and has these bundles. */
export function logInWith(bundles: BundleModel[], sessionChannel = SessionChannel.SELFCARE): void {
  logIn({ vcn: '100', bavn: '9001' });
  TestBed.inject(Store).dispatch(userLoaded({ user: { bavn: '9001', isRegLevelAbove24: true, sessionChannel } }));
  loadProducts(bundles);
}

export function loadProducts(bundleSubscriptions: BundleModel[]): void {
  const store = TestBed.inject(Store);
  store.dispatch(voxiloLoaded({}));
  store.dispatch(inventoryLoaded({ inventory: { bundleSubscriptions } as ProductsResponse }));
}
