import { provideHttpClient } from '@angular/common/http';
import { provideHttpClientTesting } from '@angular/common/http/testing';
import { toSignal } from '@angular/core/rxjs-interop';
import { TestBed } from '@angular/core/testing';
import { CustomerSegment, SessionChannel } from '@front-end-library';
import { provideEffects } from '@ngrx/effects';
import { provideStore, Store } from '@ngrx/store';
import { provideTranslateService } from '@ngx-translate/core';
import { Observable } from 'rxjs';
import { CustomerModel, CustomerProfileModel, CustomerType } from './customer/customer.model';
import { customerLoaded, provideCustomerStore } from './customer/customer.store';
import { PreSelectCustomerService } from './customer/pre-select-customer.service';
import { BundleModel } from './products/bundles/bundle.model';
import { createSimpleItemModel } from './products/product-item';
import { ProductType } from './products/product-type';
import { noProducts, ProductsResponse } from './products/products-response';
import { inventoryFailed, inventoryLoaded, provideProductState, voxiloLoaded } from './products/products.store';
import { forgetOnLogOut } from './store/log-out';
import { provideFreshness } from './store/freshness';
import { UserModel } from './user/user.model';
import { provideUserStore, userLoaded } from './user/user.store';
import { provideViewStateStore } from './view-state/view-state.store';

/** The store as the app has it, and a back end that the test answers for. The slices are the test's own. */
export const provideStoreAndBackEnd = () => [
  provideStore({}, { metaReducers: [forgetOnLogOut] }),
  provideEffects(),
  provideFreshness(),
  provideViewStateStore(),
  provideHttpClient(),
  provideHttpClientTesting(),
];

/** The same, in German, with the slices that `logIn` and `loadProducts` fill. */
export const provideCustomerAndBackEnd = () => [
  provideStoreAndBackEnd(),
  provideUserStore(),
  provideCustomerStore(),
  provideProductState(),
  provideTranslateService({ lang: 'de' }),
];

/** Brings user and customer as the start does. Without `vcn` the user has a low registration level. */
export function logIn(
  customer: Partial<CustomerModel>,
  user: Partial<UserModel> = {},
  { segment = CustomerSegment.RES, type = CustomerType.Person } = {},
): void {
  const address = { street: '', houseNumber: '', houseName: '', postCode: '', city: '', locationCity: '' };
  const profile = new CustomerProfileModel('', segment, type, [{ address, ...customer }]);
  const store = TestBed.inject(Store);
  TestBed.inject(PreSelectCustomerService).preSelectCustomer().subscribe();
  const ownUser = { bavn: customer.bavn, isRegLevelAbove24: !!customer.vcn, sessionChannel: SessionChannel.SELFCARE };
  store.dispatch(userLoaded({ user: { ...ownUser, ...user } }));
  store.dispatch(customerLoaded({ customerScenario: profile }));
}

/** Ends a load of the products, which has failed without any. */
export function loadProducts(products?: Partial<ProductsResponse>): void {
  const store = TestBed.inject(Store);
  store.dispatch(voxiloLoaded({}));
  store.dispatch(
    products
      ? inventoryLoaded({ inventory: { ...noProducts, ...products } })
      : inventoryFailed({ error: new Error('The products failed to load') }),
  );
}

/** The contract of a home with one product of each type. */
export const homeWith = (...types: ProductType[]): BundleModel => ({
  bundleItemId: 'B1',
  integrationId: 'BI1',
  location: 'Musterweg 1',
  city: 'Bern',
  items: types.map((type) => createSimpleItemModel(type, '')),
  additionalPhoneNumberSubscriptionIds: null,
});

/** What a stream says at once; undefined when it waits. */
export function now<T>(stream: Observable<T>): T | undefined {
  return toSignal(stream, { manualCleanup: true })();
}
