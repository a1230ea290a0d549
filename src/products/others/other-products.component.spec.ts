import { ApplicationRef } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideRouter, Router } from '@angular/router';
import { RouterTestingHarness } from '@angular/router/testing';
import { createSimpleItemModel, ProductType, ScrollService } from '@care-core';
import { loadProducts, logIn, provideCustomerAndBackEnd } from '@care-core/testing';
import { EmailTileService, MailStoreService } from '@care-mail';
import { SessionChannel, WhitelistToggleService, WindowRef } from '@front-end-library';
import { of, throwError } from 'rxjs';
import { OtherProductsComponent } from './other-products.component';

const email = createSimpleItemModel(ProductType.MAIL, 'E-Mail', { id: 'MSG1', link: 'https://portal.example/mail' });
const others = [
  createSimpleItemModel(ProductType.CLOUD, 'myVaulto', { id: 'myVaulto' }),
  createSimpleItemModel(ProductType.SIMPLE_PAY, 'Instalments', { id: 'simplePay' }),
  createSimpleItemModel(ProductType.LEGACY, 'Older products', { id: 'L1' }),
  createSimpleItemModel(ProductType.VOXILO, 'Mailbox', { id: 'stackedVoxilo', link: 'https://portal.example/voxilo' }),
];
const unanswered = throwError(() => new Error('No answer'));

describe('care-other-products', () => {
  const secureOpen = vi.fn();
  const animate = vi.fn();
  let page: HTMLElement;

  async function open({
    migrated = true,
    whitelist = of(true),
    isAgent = false,
    address = '/products',
  }): Promise<void> {
    const mail = { messagingService: { msgCfsId: 'MSG1', migrated }, error: null };
    TestBed.configureTestingModule({
      providers: [
        provideRouter([
          { path: 'products', pathMatch: 'full', component: OtherProductsComponent },
          { path: 'products', children: [{ path: '**', children: [] }] },
        ]),
        provideCustomerAndBackEnd(),
        { provide: EmailTileService, useValue: { getEmailTile: () => of(email) } },
        { provide: MailStoreService, useValue: { getMessagingService: () => of(mail) } },
        {
          provide: WhitelistToggleService,
          useValue: {
            isBavnInWhitelistOrWhitelistExpired: () => whitelist,
            isVcnInWhitelistOrWhitelistExpired: () => whitelist,
          },
        },
        { provide: WindowRef, useValue: { secureOpen } },
        { provide: ScrollService, useValue: { animate } },
      ],
    });
    logIn({ vcn: '100', bavn: '91' }, { sessionChannel: isAgent ? SessionChannel.VEKO : SessionChannel.SELFCARE });
    loadProducts({ otherSubscriptions: others });
    page = (await RouterTestingHarness.create(address)).fixture.nativeElement;
  }

  const tile = (name: string) => {
    const tiles = [...page.querySelectorAll('button')];
    return tiles.find(({ textContent }) => textContent.includes(name)) ?? expect.fail(`No tile ${name}`);
  };

  async function tap(name: string): Promise<void> {
    tile(name).click();
    await TestBed.inject(ApplicationRef).whenStable();
  }

  afterEach(() => vi.clearAllMocks());

  it.each([
    { name: 'myVaulto', customer: {}, page: '/products/my-vaulto-hub' },
    { name: 'Instalments', customer: {}, page: '/products/installment-hub' },
    { name: 'Mailbox', customer: {}, page: '/products/voxilo-listing' },
    { name: 'Mailbox', customer: { whitelist: of(false) }, page: undefined },
    { name: 'Mailbox', customer: { whitelist: unanswered }, page: undefined },
    { name: 'E-Mail', customer: { whitelist: of(false) }, page: '/products/mail' },
    { name: 'E-Mail', customer: { migrated: false }, page: '/products/mail' },
    { name: 'E-Mail', customer: { migrated: false, whitelist: of(false) }, page: undefined },
  ])('leads from $name to $page, else to the portal, $customer', async ({ name, customer, page }) => {
    await open(customer);
    expect(tile(name).role).toBe(page ? null : 'link');
    await tap(name);
    expect(TestBed.inject(Router).url).toBe(page ?? '/products');
    expect(secureOpen).toHaveBeenCalledTimes(page ? 0 : 1);
  });

  it('selects the product of the address, and older products by a tap', async () => {
    await open({ address: '/products?hub=simplePay' });
    const selected = () => [...page.querySelectorAll('[aria-expanded=true]')].map((tile) => tile.textContent);
    expect(selected()).toEqual([expect.stringContaining('Instalments')]);
    expect(animate).toHaveBeenCalledOnce();

    expect(tile('Older products').querySelector('.icon-exclamation-mark-circle')).not.toBeNull();
    await tap('Older products');
    expect(selected()).toEqual([expect.stringContaining('Older products')]);
    await tap('Older products');
    expect(selected()).toEqual([]);
  });

  it.each([true, false])('gives a hint to agents only (%s)', async (isAgent) => {
    await open({ isAgent });
    expect(page.textContent.includes('PRODUCTLISTING.AGENT_HINT_TILE_DESCRIPTION')).toBe(isAgent);
    expect(page.querySelector('care-agent-hint-tile :is(button, [role=link])')).toBeNull();
  });
});
