import { TestBed } from '@angular/core/testing';
import { buildEmptyItemModel, ItemModel, ProductType } from '@care-core';
import { loadProducts, logIn, provideCustomerAndBackEnd } from '@care-core/testing';
import { provideCardSurroundings } from '@front-end-library/testing';
import texts from './texts/en.json';
import { VoipItem } from './voip-item';

/** For specs: a number in a home with the account number 91. */
export const voipItem: VoipItem = {
  id: 'V1-_-N1',
  assetId: 'V1',
  integrationId: 'VI1',
  phoneNumber: '+41 44 000 00 11',
  name: 'Landline',
  billingProfile: '',
  selectedAccessId: '',
  bavn: '91',
};

interface Numbers {
  landlines?: string[];
  mobiles?: string[];
}

/** Logs a customer in who has these numbers. The stores are the real ones, over a back end that the test answers for. */
export function setUpTelephony(
  { landlines = [voipItem.phoneNumber], mobiles = [] }: Numbers = {},
  ...providers: unknown[]
): void {
  TestBed.configureTestingModule({
    providers: [provideCustomerAndBackEnd(), provideCardSurroundings(texts), providers],
  });
  logIn({ vcn: '100', bavn: '90' });

  const item = (details: Partial<ItemModel>): ItemModel => ({ ...buildEmptyItemModel(), ...details });
  const home = {
    bundleItemId: 'B1',
    integrationId: 'BI1',
    city: 'Bergdorf',
    location: 'Dorfstrasse 3',
    additionalPhoneNumberSubscriptionIds: null,
    items: landlines.map((description) => item({ productType: ProductType.VOIP, description })),
  };
  loadProducts({ bundleSubscriptions: [home], mobileSubscriptions: mobiles.map((name) => item({ name })) });
}
