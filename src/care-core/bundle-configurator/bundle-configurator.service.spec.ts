/*
 * Checks what is deposited at the back end and which address comes out of the exchange id. Each
 * test subscribes first, then answers the request by hand, then awaits the result. The closing
 * verify makes every unexpected request a failure.
 */
import { HttpTestingController } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { provideRouter, Router } from '@angular/router';
import { LocationRef } from '@front-end-library';
import { failure } from '@front-end-library/testing';
import { provideTranslateService } from '@ngx-translate/core';
import { BehaviorSubject, firstValueFrom, lastValueFrom } from 'rxjs';
import { CustomerStoreService } from '../customer/customer-store.service';
import { buildEmptyItemModel } from '../products/item.model';
import { provideStoreAndBackEnd } from '../testing';
import { BundleConfiguratorService } from './bundle-configurator.service';

const site = 'https://www.test.example';
/**
 * The end of the expected body as raw text. Comparing the serialised string also proves that an
 * undefined place or bundle id is left out, which a comparison of objects could hide.
 */
const wayBack = '"returnUrl":"/vavavezir","cancelUrl":"/vavavezir","uiLanguage":"it"';

describe('BundleConfiguratorService', () => {
  // Call it after add or modify has subscribed: it fails unless exactly one request is waiting.
  const input = () => TestBed.inject(HttpTestingController).expectOne('/qox/rir/drav/common/v1/input');
  // lastValueFrom settles on completion, so this also proves that the stream ends, although the
  // address comes from a BehaviorSubject that stays open.
  const add = () => lastValueFrom(TestBed.inject(BundleConfiguratorService).createDravAddBundleUrlIfEligible());
  const modify = (name: string) =>
    firstValueFrom(
      TestBed.inject(BundleConfiguratorService).createDravModifyBundleUrlIfEligible({
        ...buildEmptyItemModel(),
        id: 'B1',
        bundleIntegrationId: 'BI1',
        name,
      }),
    );

  beforeEach(() => {
    TestBed.configureTestingModule({
      providers: [
        provideStoreAndBackEnd(),
        provideRouter([{ path: ':exchangeId', children: [] }]),
        provideTranslateService({ lang: 'it' }),
        { provide: LocationRef, useValue: { nativeLocation: { hostname: site } } },
        {
          provide: CustomerStoreService,
          useValue: { selectMainAddress: () => new BehaviorSubject({ zorinId: 'Z1' }) },
        },
      ],
    });
  });

  afterEach(() => TestBed.inject(HttpTestingController).verify());

  it('deposits the bundle to change', async () => {
    const result = modify('Quadra Promo');
    const request = input();
    request.flush({ exchangeId: 'a&b' });

    // The id "a&b" has to arrive as "a%26b", or the ampersand would start a new query parameter.
    expect(request.request.serializeBody()).toBe(`{"bundleAssetIntegrationId":"BI1",${wayBack}}`);
    expect(await result).toEqual({
      bundleItemId: 'B1',
      dravModifyBundleUrl: `${site}/bundle-configurator?exchangeId=a%26b`,
    });
  });

  it("deposits the customer's place for a new bundle", async () => {
    const result = add();
    const request = input();
    request.flush({ exchangeId: 'ex-2' });

    expect(request.request.serializeBody()).toBe(`{"locationId":"Z1",${wayBack}}`);
    expect(await result).toEqual({ dravAddBundleUrl: `${site}/bundle-configurator?exchangeId=ex-2` });
  });

  it('hands on the exchange id that the page was opened with', async () => {
    // The page must be open before the request is made, as the return address is worked out at
    // that moment. The old id "ex-1" then stays in the path and the new id "ex-2" goes into the
    // query.
    await TestBed.inject(Router).navigateByUrl('/ex-1');
    const result = add();
    const request = input();
    request.flush({ exchangeId: 'ex-2' });

    expect(request.request.body).toMatchObject({ returnUrl: '/vavavezir/ex-1' });
    expect(await result).toEqual({ dravAddBundleUrl: `${site}/bundle-configurator/ex-1/?exchangeId=ex-2` });
  });

  // No request is answered here; one that was sent would be caught by verify after the test. The
  // second name shows that case does not matter and that a hyphen ends the word.
  it.each(['Quadra PRO L', 'sme-office'])('does not ask for the business bundle "%s"', async (name) => {
    expect(await modify(name)).toEqual({ bundleItemId: 'B1' });
  });

  it.each([
    [() => modify('Quadra home'), { bundleItemId: 'B1' }],
    [add, {}],
  ])('takes a refusal for not eligible (%#)', async (ask, notEligible) => {
    const result = ask();
    input().flush(...failure(403));
    expect(await result).toEqual(notEligible);
  });

  it('offers no configurator that would not know the bundle', async () => {
    const result = modify('Quadra home');
    // An answer without an exchange id is a success for HTTP, yet must end like a refusal.
    input().flush({});
    expect(await result).toEqual({ bundleItemId: 'B1' });
  });
});
