import { HttpTestingController } from '@angular/common/http/testing';
import { ComponentFixture, TestBed } from '@angular/core/testing';
import { createSimpleItemModel, ItemModel, LinkTaps, ProductType } from '@care-core';
import { logIn, provideCustomerAndBackEnd } from '@care-core/testing';
import { LocationRef, TrackingService, WindowRef } from '@front-end-library';
import { failure } from '@front-end-library/testing';
import { TranslateService } from '@ngx-translate/core';
import { defer, of, Subject } from 'rxjs';
import { ProductTileComponent } from './product-tile.component';

const fixora = createSimpleItemModel(ProductType.FIXORA, 'Fixora');

describe('care-product-tile', () => {
  const secureOpen = vi.fn();
  const trackEvent = vi.fn();
  const selected = vi.fn();
  let fixture: ComponentFixture<ProductTileComponent>;
  let backEnd: HttpTestingController;

  async function show(product: ItemModel, inputs: Record<string, unknown> = {}): Promise<void> {
    TestBed.configureTestingModule({
      providers: [
        provideCustomerAndBackEnd(),
        { provide: WindowRef, useValue: { secureOpen } },
        { provide: LocationRef, useValue: { nativeLocation: { href: 'https://app.example/' } } },
        { provide: TrackingService, useValue: { trackEvent } },
      ],
    });
    logIn({ vcn: '100', bavn: '91' }, { representsOwnerVcn: '100' });
    TestBed.inject(TranslateService).use('it');
    backEnd = TestBed.inject(HttpTestingController);
    fixture = TestBed.createComponent(ProductTileComponent);
    fixture.componentInstance.onItemSelect.subscribe(selected);
    Object.entries({ product, ...inputs }).forEach(([name, value]) => fixture.componentRef.setInput(name, value));
    await fixture.whenStable();
  }

  const tap = () => fixture.nativeElement.querySelector('.box').click();
  const lines = (selector: string) =>
    [...fixture.nativeElement.querySelectorAll(selector)].map(({ textContent }) => textContent.trim());

  afterEach(() => vi.clearAllMocks());

  it.each([
    [fixora, '/rovovaruv-crm/change-subscription/encrypt', 'https://portal.example/?id=1&lang=it', '_blank'],
    [
      createSimpleItemModel(ProductType.VISTACAST_OTT, 'Vistacast', { integrationId: 'VCI1' }),
      '/wendrix-deeplink/vistacast-modification/encrypt?assetIntegrationId=VCI1&accountNumber=100',
      'https://portal.example/?id=1',
      '_self',
    ],
  ])('opens the address that the back end makes, once for a double tap', async (product, request, address, target) => {
    await show(product);
    tap();
    tap();
    backEnd.expectOne(({ urlWithParams }) => urlWithParams.includes(request)).flush('https://portal.example/?id=1');
    expect(secureOpen).toHaveBeenCalledExactlyOnceWith(address, target);
    expect(trackEvent).toHaveBeenCalledTimes(2);
    expect(selected).not.toHaveBeenCalled();
  });

  it('opens nothing when another link has been tapped meanwhile', async () => {
    await show(fixora);
    tap();
    TestBed.inject(LinkTaps).next();
    expect(backEnd.expectOne(() => true).cancelled).toBe(true);

    tap();
    backEnd.expectOne(() => true).flush('https://portal.example/?id=1');
    expect(secureOpen).toHaveBeenCalledOnce();
  });

  it('tells that the address could not be made, until the next tap', async () => {
    await show(fixora);
    tap();
    backEnd.expectOne(() => true).flush(...failure());
    await fixture.whenStable();
    expect(lines('.box__problem, [role=alert]')).toEqual(['PRODUCTLISTING.LINK_FAILED', 'PRODUCTLISTING.LINK_FAILED']);

    tap();
    await fixture.whenStable();
    expect(lines('.box__problem, [role=alert]')).toEqual([]);
    backEnd.expectOne(() => true).flush('https://portal.example/?id=1');
    expect(secureOpen).toHaveBeenCalledOnce();
  });

  it.each([
    { link: 'https://portal.example/', isSuppressed: false, opens: 'https://portal.example/' },
    { link: defer(() => of('https://portal.example/late')), isSuppressed: false, opens: 'https://portal.example/late' },
    { link: 'https://portal.example/', isSuppressed: true, opens: undefined },
    { link: '', isSuppressed: false, opens: undefined },
  ])('opens $opens, else it is selected, once for an impatient customer', async ({ link, isSuppressed, opens }) => {
    const product = createSimpleItemModel(ProductType.MAIL, 'E-Mail', { link });
    const suppressLinkAction = new Subject<boolean>();
    await show(product, { suppressLinkAction });
    tap();
    tap();
    suppressLinkAction.next(isSuppressed);
    expect(secureOpen.mock.calls).toEqual(opens ? [[opens, '_self']] : []);
    expect(selected.mock.calls).toEqual(opens ? [] : [[product]]);
  });

  it('puts the number of a telephone line first, and speaks the other one too', async () => {
    const numbers = { description: '41440000011', subDescription: '41440000012' };
    await show(createSimpleItemModel(ProductType.VOIP, 'Fixed line', { ...numbers, iconClass: 'icon-handset' }));
    expect(fixture.nativeElement.querySelector('vyn-icon').iconName).toBe('icon-handset');
    expect(lines('.box__text > span')).toEqual(['044 000 00 11', 'Fixed line']);
    expect(lines('.box__spoken')).toEqual(['Fixed line 044 000 00 11 044 000 00 12']);
  });

  it('is out of reach for a business service, whose name is still read', async () => {
    await show(createSimpleItemModel(ProductType.BUSINESS_SERVICE, 'Backup'));
    expect(fixture.nativeElement.querySelector('button')).toBeNull();
    expect(lines('.box__spoken')).toEqual(['Backup']);

    tap();
    expect(trackEvent).not.toHaveBeenCalled();
    expect(selected).not.toHaveBeenCalled();
  });

  it.each([
    [ProductType.INTERNET, ' Net S / Plus ', { bundleName: ' Home ' }, 'open', 'internet-hub', 'home-net-s--plus'],
    [ProductType.VOXILO_STACKED, 'VOXILO', {}, 'open', 'voxilo-list', 'list-of-voxiloes'],
    [ProductType.PBX, 'PBX', {}, 'open', 'product-drawer', 'PBX'],
  ])('tells the analytics about %s', async (productType, name, inputs, action, location, label) => {
    await show(createSimpleItemModel(productType, name), inputs);
    tap();
    expect(trackEvent).toHaveBeenCalledExactlyOnceWith(
      expect.objectContaining({ action, location, category: 'product-listing', label }),
    );
  });
});
