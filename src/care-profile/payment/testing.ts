import { HttpTestingController } from '@angular/common/http/testing';
import { DeferBlockState, TestBed } from '@angular/core/testing';
import {
  buildEmptyItemModel,
  CustomerModel,
  CustomerStoreService,
  EXTERNAL_SITES,
  HubNavigationService,
  ItemModel,
  ProductStoreService,
  ScrollService,
} from '@care-core';
import { openCard } from '@front-end-library/testing';
import { provideStore } from '@ngrx/store';
import { BehaviorSubject, of } from 'rxjs';
import { anna, setUpProfile, Visitor } from '../testing';
import { CustomerBillingProfileDetail, DeliveryChannel } from './billing-profile';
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
  customer?: Partial<CustomerModel>;
  bundleItems?: ItemModel[];
}

/** The payment page while it loads. Its controls are those of the first card that has them. */
export function openPaymentPage({ customer, bundleItems = [], ...visitor }: Surroundings = {}) {
  const { customers } = setUpProfile(visitor);
  customers.next({ ...anna, ...customer });
  const mobiles = new BehaviorSubject<ItemModel[] | undefined>([aContract()]);
  const products = {
    selectUnwrappedMobileSubscriptions: () => mobiles,
    selectOtherSubscriptions: () => of([]),
    selectBundleItemsModel: () => of(bundleItems),
    reloadProducts: vi.fn(),
    renameContracts: vi.fn(),
  };
  TestBed.configureTestingModule({
    providers: [
      provideStore(),
      { provide: EXTERNAL_SITES, useValue: { ebill: 'https://ebill.example' } },
      { provide: HubNavigationService, useValue: {} },
      { provide: ProductStoreService, useValue: products },
      { provide: ScrollService, useValue: { animate: vi.fn() } },
    ],
  });
  Object.assign(TestBed.inject(CustomerStoreService), { requireCustomerVcn: () => of('100') });

  const http = TestBed.inject(HttpTestingController);
  const page = openCard(PaymentPageComponent);
  const request = (piece: string) => http.expectOne(({ url }) => url.includes(piece));
  return {
    ...page,
    http,
    request,
    mobiles,
    products,
    pressAll: (...names: string[]) => names.forEach((name) => page.press(name)),
    async load(...profiles: object[]) {
      TestBed.tick();
      request('customerBillingProfilesDetails?vcn=100').flush(profiles);
      TestBed.tick();
      for (const steps of await page.fixture.getDeferBlocks()) await steps.render(DeferBlockState.Complete);
    },
    /** Picks a payment method and goes on. */
    choose(method: string) {
      page.type('select', method);
      page.press('[type="submit"]');
    },
  };
}
