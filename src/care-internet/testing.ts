import { buildEmptyItemModel, BundleModel, ItemModel, ProductType } from '@care-core';
import { loadProducts, logIn, provideCustomerAndBackEnd } from '@care-core/testing';
import { SessionChannel } from '@front-end-library';
import { provideCardSurroundings } from '@front-end-library/testing';
import { TranslationObject } from '@ngx-translate/core';
import { provideInternetStore } from './internet.store';
import texts from './texts/en.json';

/** The real stores, in English, with a back end that the test answers for. */
export const provideInternetSurroundings = (...tables: TranslationObject[]) => [
  provideCustomerAndBackEnd(),
  provideCardSurroundings(texts, ...tables),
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
export function logInWith(bundleSubscriptions: BundleModel[], sessionChannel = SessionChannel.SELFCARE): void {
  logIn({ vcn: '100', bavn: '9001' }, { sessionChannel });
  loadProducts({ bundleSubscriptions });
}
