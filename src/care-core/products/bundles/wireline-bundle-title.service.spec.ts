/*
 * Checks how a bundle's product names are joined and how its details are asked for. Real
 * translation and HTTP services run with a small set of texts and a testing back end, so the whole
 * path from item to request is covered. The items are shared between the tests and never changed;
 * a variant is made as a copy.
 */
import { provideHttpClient } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { provideTranslateService, TranslateService } from '@ngx-translate/core';
import { buildEmptyItemModel, ItemModel } from '../item.model';
import { ProductType } from '../product-type';
import { BundleModel } from './bundle.model';
import { WirelineBundleTitleService } from './wireline-bundle-title.service';

const item = (productType: ProductType, details?: Partial<ItemModel>) => ({
  ...buildEmptyItemModel(),
  productType,
  ...details,
});

const bundleOf = (...items: ItemModel[]): BundleModel => ({
  bundleItemId: 'B1',
  integrationId: 'BI1',
  location: '',
  city: '',
  items,
  additionalPhoneNumberSubscriptionIds: null,
});

describe('WirelineBundleTitleService', () => {
  const [internet, tv, voip] = [ProductType.INTERNET, ProductType.TV, ProductType.VOIP].map((type) => item(type));
  const bundle = item(ProductType.BUNDLE, { name: 'Quadra home L', integrationId: 'BI1' });
  let service: WirelineBundleTitleService;

  beforeEach(() => {
    TestBed.configureTestingModule({
      providers: [provideHttpClient(), provideHttpClientTesting(), provideTranslateService()],
    });
    const translate = TestBed.inject(TranslateService);
    // The keys must match those in the service's title table; a missing one would show up as the
    // key itself in the joined names.
    translate.setTranslation('en', {
      DRAWER: { INTERNET: { TITLE: 'Internet' }, PHONE: { TITLE: 'Telephony' } },
      TV_HUB: { TITLE: 'TV' },
    });
    translate.use('en');
    service = TestBed.inject(WirelineBundleTitleService);
  });

  // The rows cover a repeated type that is named once, a hidden tile that is left out, a single
  // name without a separator, and a bundle item that has no product name.
  it.each([
    ['Internet, TV & Telephony', [bundle, internet, tv, voip, voip]],
    ['TV & Telephony', [{ ...internet, isTileHidden: true }, tv, voip]],
    ['Internet', [internet]],
    ['', [bundle]],
  ])('names the products "%s"', (names, items) => {
    expect(service.getBundleProductNames(bundleOf(...items))).toBe(names);
  });

  it('asks for the details of the bundle itself', () => {
    const [next, complete] = [vi.fn(), vi.fn()];
    service.getBundle('100', bundleOf(bundle)).subscribe(next);
    // The answer needs at least one field the details service looks for, here the price, or the
    // observable would fail.
    TestBed.inject(HttpTestingController)
      .expectOne('/qox/rir/contracts/v1/wireline-subscriptions/BI1/bundle-details?vcn=100')
      .flush({ price: '89' });
    expect(next).toHaveBeenCalledWith({ price: '89' });

    // Without a bundle item no request is made, so this completes at once and nothing has to be
    // flushed.
    service.getBundle('100', bundleOf(internet)).subscribe({ complete });
    expect(complete).toHaveBeenCalledOnce();
  });
});
