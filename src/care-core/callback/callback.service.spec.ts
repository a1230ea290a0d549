import { HttpTestingController } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { BehaviorSubject, firstValueFrom, of } from 'rxjs';
import { ProductStoreService } from '../products/product-store.service';
import { ProductType } from '../products/product-type';
import { logIn, now, provideCustomerAndBackEnd } from '../testing';
import { CallbackService } from './callback.service';

const prepaid = { name: '41790000004', productType: ProductType.MOBILE_PREPAID };
const postpaid = { name: '41790000001', productType: ProductType.MOBILE_VOICE };
const landline = { description: '41443334455' };

describe('CallbackService', () => {
  function setUp(mobiles: object[] = [], voipItems: object[] = []) {
    const mobiles$ = new BehaviorSubject(mobiles);
    const products = { selectUnwrappedMobileSubscriptions: () => mobiles$, selectVoipItems: () => of(voipItems) };
    TestBed.configureTestingModule({
      providers: [provideCustomerAndBackEnd(), { provide: ProductStoreService, useValue: products }],
    });
    return { service: TestBed.inject(CallbackService), http: TestBed.inject(HttpTestingController), mobiles$ };
  }

  afterEach(() => TestBed.inject(HttpTestingController).verify());

  it('asks whether a call is possible, unless the topic is for another language', async () => {
    const { service, http } = setUp();
    logIn({ vcn: '100' });
    expect(now(service.isContactAvailable('order', 'tv', 'fr'))).toBe(false);

    const isAvailable = firstValueFrom(service.isContactAvailable('order', 'tv&box', 'de'));
    http
      .expectOne('/qox/dax/call-me-back/v1/contact-available?topic=order&subtopic=tv%26box&segment=RES&language=de')
      .flush({ contactAvailable: true });
    expect(await isAvailable).toBe(true);
  });

  it.each([
    [[prepaid, postpaid], [landline], '41790000001'],
    [[prepaid], [landline], '41443334455'],
    [[prepaid], [], null],
  ])('files one request with a number of the customer (%#)', (mobiles, voipItems, phoneNumber) => {
    const { service, http, mobiles$ } = setUp(mobiles, voipItems);
    logIn({ vcn: '100' });
    service.requestCallback('+41791234567', 'order', 'tv').subscribe();
    mobiles$.next([]);
    expect(http.expectOne('/qox/dax/call-me-back/v1/call-me-back').request.body).toEqual({
      topic: 'order',
      subtopic: 'tv',
      source: location.href,
      eventCategory: 'contact',
      segment: 'RES',
      phoneNumber,
      numberToCall: '+41791234567',
      vcn: '100',
      language: 'de',
    });
  });

  it('fails at once without a customer number', async () => {
    const { service } = setUp();
    logIn({ bavn: '91' });
    await expect(firstValueFrom(service.requestCallback('+41791234567', 'order', 'tv'))).rejects.toThrow();
  });
});
