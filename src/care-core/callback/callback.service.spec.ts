/*
 * Checks the question whether a callback is possible and the filing of one, against stores filled
 * by hand and a fake back end. The order within a test matters: log in, subscribe, load the
 * products, then look at the requests. The closing verify rejects any request beyond the expected
 * ones.
 */
import { HttpTestingController } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { firstValueFrom } from 'rxjs';
import { createSimpleItemModel } from '../products/product-item';
import { ProductType } from '../products/product-type';
import { homeWith, loadProducts, logIn, now, provideCustomerAndBackEnd } from '../testing';
import { CallbackService } from './callback.service';

const prepaid = createSimpleItemModel(ProductType.MOBILE_PREPAID, '41790000004');
const postpaid = createSimpleItemModel(ProductType.MOBILE_VOICE, '41790000001');
/**
 * A landline has its number in the description, whereas the mobiles above have it in the name.
 */
const landline = createSimpleItemModel(ProductType.VOIP, '', { description: '41443334455' });

describe('CallbackService', () => {
  let service: CallbackService;
  let http: HttpTestingController;

  beforeEach(() => {
    TestBed.configureTestingModule({ providers: [provideCustomerAndBackEnd()] });
    service = TestBed.inject(CallbackService);
    http = TestBed.inject(HttpTestingController);
  });

  afterEach(() => http.verify());

  it('asks whether a call is possible, unless the topic is for another language', async () => {
    logIn({ vcn: '100' });
    // A French topic for a German session is refused at once; verify would report a request.
    expect(now(service.isContactAvailable('order', 'tv', 'fr'))).toBe(false);

    const isAvailable = firstValueFrom(service.isContactAvailable('order', 'tv&box', 'de'));
    http
      .expectOne('/qox/dax/call-me-back/v1/contact-available?topic=order&subtopic=tv%26box&segment=RES&language=de')
      .flush({ contactAvailable: true });
    expect(await isAvailable).toBe(true);
  });

  // Postpaid wins although prepaid stands first in the list. With prepaid alone, the landline is
  // taken, and without a landline the number is null.
  it.each([
    [[prepaid, postpaid], [landline], '41790000001'],
    [[prepaid], [landline], '41443334455'],
    [[prepaid], [], null],
  ])('files one request with a number of the customer (%#)', (mobileSubscriptions, items, phoneNumber) => {
    logIn({ vcn: '100' });
    service.requestCallback('+41791234567', 'order', 'tv').subscribe();
    loadProducts({ mobileSubscriptions, bundleSubscriptions: [{ ...homeWith(), items }] });
    // The second load empties the products after the request was filed. It must neither change the
    // number nor file another request, and expectOne would fail on two.
    loadProducts({});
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
    logIn({ bavn: '91' });
    // No products are loaded here, so the rejection also shows that a lacking customer number is
    // not held up by the wait for them.
    await expect(firstValueFrom(service.requestCallback('+41791234567', 'order', 'tv'))).rejects.toThrow();
  });
});
