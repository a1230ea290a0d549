import { HttpTestingController } from '@angular/common/http/testing';
import { DeferBlockState, TestBed } from '@angular/core/testing';
import {
  buildEmptyItemModel,
  CustomerBillingProfileDetail,
  DeliveryChannel,
  EXTERNAL_SITES,
  HubNavigationService,
  ItemModel,
  ProductsResponse,
  ScrollService,
} from '@care-core';
import { loadProducts } from '@care-core/testing';
import { openCard } from '@front-end-library/testing';
import { setUpProfile, Visitor } from '../testing';
import { PaymentPageComponent } from './payment-page.component';

export const IBAN = 'CH9300762011623852957';

/** Paid by slip and delivered by post, with fields that the app does not know on every level. */
export function aProfile(changes: Partial<CustomerBillingProfileDetail> = {}, delivery: DeliveryChannel = {}) {
  return {
    billingProfileIntegrationId: 'BP/1',
    billingProfileName: 'Home',
    billingMethod: 'PaymentSlip',
    bankDetails: { clearing: 762 } as CustomerBillingProfileDetail['bankDetails'],
    cycle: 'Monthly',
    ...changes,
    deliveryChannel: {
      billSentByPostActivated: true,
      billSentByEmailActivated: false,
      billingEmailAddress: 'bills@mail.example',
      billingPostalAddress: { streetName: 'Weg', streetNumber: '1', zipCode: '3000', cityName: 'Bern', land: 'CH' },
      language: 'de',
      ...delivery,
    },
  };
}

export const aContract = (changes: Partial<ItemModel> = {}) => ({
  ...buildEmptyItemModel(),
  billingProfile: 'BP/1',
  ...changes,
});

interface Surroundings extends Visitor {
  /** Null for a load that has failed. */
  products?: Partial<ProductsResponse> | null;
}

export const withLines = (...mobileSubscriptions: ItemModel[]) => ({ mobileSubscriptions });

/** The payment page while it loads. Its controls are those of the first card that has them. */
export function openPaymentPage({ products = withLines(aContract()), ...visitor }: Surroundings = {}) {
  setUpProfile(
    visitor,
    { provide: EXTERNAL_SITES, useValue: { ebill: 'https://ebill.example' } },
    { provide: HubNavigationService, useValue: {} },
    { provide: ScrollService, useValue: { animate: vi.fn() } },
  );
  loadProducts(products ?? undefined);

  const http = TestBed.inject(HttpTestingController);
  const page = openCard(PaymentPageComponent);
  const request = (piece: string) => http.expectOne(({ url }) => url.includes(piece));
  let stored: object[] = [];
  return {
    ...page,
    http,
    request,
    pressAll: (...names: string[]) => names.forEach((name) => page.press(name)),
    async load(...profiles: object[]) {
      stored = profiles;
      TestBed.tick();
      request('customerBillingProfilesDetails?vcn=100').flush(profiles);
      TestBed.tick();
      for (const steps of await page.fixture.getDeferBlocks()) await steps.render(DeferBlockState.Complete);
    },
    /** The request that saves, after the one for what is stored by now. */
    expectSave(...profiles: object[]) {
      request('customerBillingProfilesDetails?vcn=100').flush(profiles.length ? profiles : stored);
      return request('updateBillingProfilesDetails');
    },
    /** Picks a payment method and goes on. */
    choose(method: string) {
      page.type('select', method);
      page.press('[type="submit"]');
    },
  };
}
