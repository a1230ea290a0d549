/*
 * Plays the start of the app against a fake back end, with the stores for user, customer and
 * products working together. Three calls set everything going, then the answers are given one by
 * one. Their order is the point of the test: each request must be out by the time its line is
 * reached.
 */
import { provideHttpClient, withInterceptors } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { provideEffects } from '@ngrx/effects';
import { provideStore } from '@ngrx/store';
import { provideTranslateService } from '@ngx-translate/core';
import { CustomerStoreService } from '../customer/customer-store.service';
import { provideCustomerStore } from '../customer/customer.store';
import { PreSelectCustomerService } from '../customer/pre-select-customer.service';
import { headerInterceptor } from '../http/header-interceptor';
import { ProductStoreService } from '../products/product-store.service';
import { provideProductStore } from '../products/products.effects';
import { now } from '../testing';
import { UserStoreService } from '../user/user-store.service';
import { provideUserStore } from '../user/user.store';

describe('The start of the app', () => {
  it('asks each question as soon as its answer can be given', () => {
    TestBed.configureTestingModule({
      providers: [
        provideStore(),
        provideEffects(),
        provideUserStore(),
        provideCustomerStore(),
        provideProductStore(),
        provideHttpClient(withInterceptors([headerInterceptor])),
        provideHttpClientTesting(),
        provideTranslateService({ lang: 'de' }),
      ],
    });
    const http = TestBed.inject(HttpTestingController);
    // `expectOne` throws unless exactly one open request matches, so a question that comes too
    // late or twice fails here. A part of the address is enough to match.
    const answer = (address: string, body: object) => http.expectOne(({ url }) => url.includes(address)).flush(body);

    // All three start before anything is answered, so none of them can count on a user or customer
    // being there.
    TestBed.inject(UserStoreService).loadUser();
    TestBed.inject(CustomerStoreService).dispatchLoadCustomer();
    TestBed.inject(PreSelectCustomerService).preSelectCustomer().subscribe();

    answer('/permittedObjects', { permit: true });
    answer('/user/profile', { sessionChannel: 'selfcare', permittedObjects: [{ type: 'BSAType', id: '9100000001' }] });
    answer('/customers/v2', {
      scenario: 'ONE_CMA_RES_PERSON',
      customers: [{ vcn: '100', segment: 'RES', type: 'Person', customerDetails: [{ vcn: '100' }] }],
    });
    answer('/voxiloes', { data: [] });
    answer('/prepaidnumberassets', []);
    answer('/assetsBundle', []);
    // The empty lists have to arrive as an empty list: undefined, for products still unknown,
    // would fail.
    expect(now(TestBed.inject(ProductStoreService).selectMobileSubscriptions())).toEqual([]);
  });
});
