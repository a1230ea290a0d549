import { ApplicationRef } from '@angular/core';
import { DeferBlockBehavior, TestBed } from '@angular/core/testing';
import { provideRouter, Router } from '@angular/router';
import { RouterTestingHarness } from '@angular/router/testing';
import { buildEmptyItemModel, ItemModel, ProductsResponse, ProductType, ScrollService } from '@care-core';
import { loadProducts, provideCustomerAndBackEnd } from '@care-core/testing';
import { TrackingService, WindowRef } from '@front-end-library';
import { MobileProductsComponent } from './mobile-products.component';

const line = (productType: ProductType, name: string, details?: Partial<ItemModel>): ItemModel => ({
  ...buildEmptyItemModel(),
  productType,
  name,
  ...details,
});

const products: Partial<ProductsResponse> = {
  stackedMobileVoiceItem: line(ProductType.MOBILE_VOICE_STACKED, 'STACKED.VOICE', {
    id: 'stackedMobileVoice',
    description: '(5)',
  }),
  stackedMobileDataItem: line(ProductType.MOBILE_DATA_STACKED, 'STACKED.DATA', { id: 'stackedMobileData' }),
  mobileSubscriptions: [
    line(ProductType.MOBILE_PREPAID, '41790000001', { id: 'A1', description: 'Prepaid', subDescription: '3' }),
    line(ProductType.MOBILE_PREPAID_PPB, '41790000002', { link: 'https://portal.example/2' }),
    line(ProductType.MOBILE_PREPAID_PPB, '41790000003', { link: 'https://portal.example/3' }),
  ],
};

describe('MobileProductsComponent', () => {
  const secureOpen = vi.fn();
  const trackEvent = vi.fn();
  const animate = vi.fn();
  let page: HTMLElement;

  /** Without products they still load. */
  async function open(address: string, products?: Partial<ProductsResponse>): Promise<void> {
    TestBed.configureTestingModule({
      deferBlockBehavior: DeferBlockBehavior.Manual,
      providers: [
        provideRouter([
          { path: 'products', component: MobileProductsComponent },
          { path: 'mobile-hub', children: [{ path: '**', children: [] }] },
        ]),
        provideCustomerAndBackEnd(),
        { provide: WindowRef, useValue: { secureOpen } },
        { provide: TrackingService, useValue: { trackEvent } },
        { provide: ScrollService, useValue: { animate } },
      ],
    });
    if (products) loadProducts(products);
    page = (await RouterTestingHarness.create(address)).fixture.nativeElement;
  }

  const tiles = () => [...page.querySelectorAll('button')];
  const openTile = () => tiles().findIndex((tile) => tile.ariaExpanded === 'true');
  const address = () => TestBed.inject(Router).url;

  async function tap(tile: number): Promise<void> {
    tiles()[tile].click();
    await TestBed.inject(ApplicationRef).whenStable();
  }

  afterEach(() => vi.clearAllMocks());

  it.each([undefined, {}])('shows nothing without lines (%j)', async (products) => {
    await open('/products', products);
    expect(page.textContent?.trim()).toBe('');
  });

  it('speaks the number of devices', async () => {
    await open('/products', products);
    const spoken = tiles()[2].querySelector('.box__spoken')?.textContent;
    expect(spoken?.replace(/\s+/g, ' ').trim()).toBe('079 000 00 01 Prepaid (3 MULTIDEVICE.LABEL.DESCRIPTION)');
  });

  it.each([
    [0, '/mobile-hub/stacked-mobile-voice', ['open', 'mobile-list', 'list-of-subscriptions']],
    [1, '/mobile-hub?hub=stackedMobileData', ['open', 'mobile-list', 'list-of-subscriptions']],
    [2, '/mobile-hub?hub=A1', ['open', 'prepaid-hub', 'Prepaid']],
  ])('leads from tile %i to %s', async (tile, hubAddress, [action, location, label]) => {
    await open('/products', products);
    await tap(tile);
    expect(address()).toBe(hubAddress);
    expect(trackEvent).toHaveBeenCalledExactlyOnceWith(
      expect.objectContaining({ action, location, category: 'product-listing', label }),
    );
  });

  it('opens the portal for lines that are only links', async () => {
    await open('/products?hub=', products);
    expect(openTile()).toBe(-1);
    await tap(4);
    expect(secureOpen).toHaveBeenCalledExactlyOnceWith('https://portal.example/3', '_self');
    expect(trackEvent).toHaveBeenCalledWith(expect.objectContaining({ action: 'link', location: 'prepaid-tile' }));
    expect(address()).toBe('/products?hub=');
  });

  it('selects the line of the address, even when it comes later, until it is tapped', async () => {
    await open('/products?hub=A1');
    loadProducts(products);
    await TestBed.inject(ApplicationRef).whenStable();
    expect(openTile()).toBe(2);
    expect(animate).toHaveBeenCalledTimes(1);

    await tap(2);
    expect(address()).toBe('/products');
    expect(openTile()).toBe(-1);
  });
});
