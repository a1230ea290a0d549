import { ApplicationRef } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideHttpClient } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { provideRouter, Router } from '@angular/router';
import { RouterTestingHarness } from '@angular/router/testing';
import { AuthService, LinkService } from '@app-shell';
import {
  CustomerStoreService,
  PreSelectCustomerService,
  provideCustomerStore,
  provideProductStore,
  provideUserStore,
  refreshed,
  UserStoreService,
} from '@care-core';
import { provideEffects } from '@ngrx/effects';
import { provideStore, Store } from '@ngrx/store';
import { provideTranslateService } from '@ngx-translate/core';
import { EMPTY } from 'rxjs';

const line = { id: 'M1', uiCategory: 'Mobile Voice', name: 'Quadra mobile M', status: 'Active ' };
const home = {
  id: 'B1',
  uiCategory: 'Bundle',
  place: { type: 'Usage Address', address: { city: 'Musterstadt', street: 'Musterweg', houseNumber: '1' } },
};

/** What the back end answers to whatever has this in its address. */
const answers = {
  '/user/profile': {
    sessionChannel: 'selfcare',
    sessionFlavor: 'online',
    representsOwnerVcn: '100',
    permittedObjects: [{ type: 'BSAType', id: '9100000001' }],
  },
  '/reglevel-above-24': { permit: true },
  '/customers/v2': {
    scenario: 'ONE_CMA_RES_PERSON',
    customers: [{ vcn: '100', segment: 'RES', type: 'Person', customerDetails: [{ vcn: '100' }] }],
  },
  '/gorv/': [
    { ...line, assets: [{ id: 'A1', uiCategory: 'Mobile-N', assetNumber: '41790000001' }] },
    {
      ...home,
      assets: [
        {
          id: 'I1',
          uiCategory: 'Internet-N',
          name: 'Velmaro M',
          characteristics: [{ name: 'BARRING', value: 'BARRING.INTERNET.BLOCKED' }],
        },
      ],
    },
  ],
  '/prepaidnumberassets': [],
  '/services/voxiloes': { data: [{ voxiloes: [{ id: '%2B41790000001', phoneNumber: '079 000 00 01', isPro: true }] }] },
  '/messaging-services/': [{ msgCfsId: 'MSG1', migrated: true }],
  '/whitelists/': { status: true },
};
type Answers = Record<keyof typeof answers, unknown>;

const failure = Symbol('failure');
const late = Symbol('late');

describe('ProductsComponent', () => {
  let page: HTMLElement;

  beforeEach(async () => {
    TestBed.configureTestingModule({
      providers: [
        provideRouter([
          { path: 'products', loadChildren: () => import('./products.routes') },
          { path: 'internet-n-hub', children: [] },
        ]),
        provideHttpClient(),
        provideHttpClientTesting(),
        provideTranslateService({ lang: 'de' }),
        provideStore(),
        provideEffects(),
        provideUserStore(),
        provideCustomerStore(),
        provideProductStore(),
        { provide: AuthService, useValue: { isLoggedIn: () => true, onLogOut: EMPTY } },
        { provide: LinkService, useValue: { getLink: () => 'https://help.example/' } },
      ],
    });
    page = (await RouterTestingHarness.create('/products')).fixture.nativeElement;
    TestBed.inject(UserStoreService).loadUser();
    TestBed.inject(CustomerStoreService).dispatchLoadCustomer();
    TestBed.inject(PreSelectCustomerService).preSelectCustomer().subscribe();
  });

  /** Each answer may lead to the next question. */
  async function answer(changes: Partial<Answers> = {}): Promise<void> {
    const backEnd = TestBed.inject(HttpTestingController);
    const known = Object.entries({ ...answers, ...changes }).filter(([, body]) => body !== late);
    const next = () =>
      known.flatMap(([part, body]) =>
        backEnd.match(({ url }) => url.includes(part)).map((request) => ({ request, body })),
      );
    for (let asked = next(); asked.length; asked = next()) {
      for (const { request, body } of asked) {
        if (request.cancelled) continue;
        if (body === failure) request.flush(null, { status: 500, statusText: 'Failed' });
        else request.flush(body as object);
      }
      await TestBed.inject(ApplicationRef).whenStable();
      // What lies below the mobile lines comes a frame later, and may ask too.
      await new Promise(requestAnimationFrame);
      await TestBed.inject(ApplicationRef).whenStable();
    }
  }

  const texts = (selector: string) =>
    [...page.querySelectorAll(selector)].map(({ textContent }) => textContent.replace(/\s+/g, ' ').trim());
  const products = () => texts('h2, .box__spoken');

  const mobileAndHome = [
    'PRODUCTLISTING.MOBILES.TITLE',
    '079 000 00 01 Quadra mobile M',
    'Musterstadt, Musterweg 1',
    'Velmaro M',
  ];
  const others = ['OTHER_PRODUCTS.FURTHER_PRODUCTS', 'E-Mail', 'myVaulto', '079 000 00 01 VOXILO.TYPE.PRO'];

  it('shows the products, and those below only when the e-mail has found its place', async () => {
    await answer({ '/gorv/': late, '/messaging-services/': late });
    expect(products()).toEqual([]);

    await answer({ '/messaging-services/': late });
    expect(products()).toEqual([...mobileAndHome, 'OTHER_PRODUCTS.FURTHER_PRODUCTS']);
    expect(texts('a')).toEqual([]);

    await answer();
    expect(products()).toEqual([...mobileAndHome, ...others]);
    expect(texts('a')).toEqual(['PRODUCTLISTING.ADD_PRODUCT']);
  });

  it('tells that the inventory failed, and loads again', async () => {
    await answer({ '/gorv/': failure });
    expect(texts('[role=alert] h2')).toEqual(['PRODUCTS_LOAD_ERROR.TITLE']);
    expect(texts('.box__spoken')).toEqual(['E-Mail', '079 000 00 01 VOXILO.TYPE.PRO']);

    page.querySelector<HTMLElement>('[role=alert] button')?.click();
    await TestBed.inject(ApplicationRef).whenStable();
    expect(products()).toEqual([]);
    await answer();
    expect(products()).toEqual([...mobileAndHome, ...others]);
  });

  it('tells that the mailboxes failed, above the products that did load', async () => {
    await answer({ '/services/voxiloes': failure });
    expect(products()).toEqual(['PRODUCTS_LOAD_ERROR.TITLE_PARTLY', ...mobileAndHome, ...others.slice(0, -1)]);

    page.querySelector<HTMLElement>('[role=alert] button')?.click();
    await answer();
    expect(products()).toEqual([...mobileAndHome, ...others]);
  });

  it.each([
    ['another try', () => page.querySelector<HTMLElement>('[role=alert] button')?.click()],
    ['a refresh', () => TestBed.inject(Store).dispatch(refreshed())],
  ])('brings back a failed e-mail tile with %s', async (_how, loadAgain) => {
    await answer({ '/gorv/': failure, '/messaging-services/': failure });
    expect(products()).not.toContain('E-Mail');

    loadAgain();
    await answer();
    expect(products()).toEqual([...mobileAndHome, ...others]);
  });

  it.each([{}, { '/gorv/': failure, '/services/voxiloes': failure }])(
    'keeps the products during a refresh, %o',
    async (changes) => {
      await answer();
      TestBed.inject(Store).dispatch(refreshed());
      await answer({ '/gorv/': late, '/services/voxiloes': late });
      expect(products()).toEqual([...mobileAndHome, ...others]);
      await answer(changes);
      expect(products()).toEqual([...mobileAndHome, ...others]);
    },
  );

  it('leads from a blocked internet access to its hub', async () => {
    await answer();
    const tile = page.querySelector<HTMLElement>('kiv-bundle-products .box--alert');
    expect(tile?.querySelector('care-state-icon vyn-icon')).toMatchObject({
      srHint: 'PRODUCTLISTING.STATUS.BLOCKED.ARIA',
    });

    tile?.click();
    await TestBed.inject(ApplicationRef).whenStable();
    const { pathname, searchParams } = new URL(TestBed.inject(Router).url, 'https://app.example');
    expect(pathname).toBe('/internet-n-hub');
    expect(Object.fromEntries(searchParams)).toEqual({
      hub: 'I1',
      bundleId: 'MusterstadtMusterweg%201',
      productType: 'Internet-N',
    });
  });

  it('offers the identity check when the back end tells too little about the customer', async () => {
    await answer({ '/reglevel-above-24': { permit: false } });
    expect(texts('care-step-up-box p')).toEqual(['PROFILE.STEP_UP.TEXT']);
  });

  it('helps a customer who has nothing yet', async () => {
    const nobody = { ...answers['/customers/v2'].customers[0], customerDetails: [{}] };
    await answer({
      '/customers/v2': { scenario: 'ONE_CMA_RES_PERSON', customers: [nobody] },
      '/services/voxiloes': { data: [] },
    });
    expect(products()).toEqual(['PRODUCTLISTING.NO_PRODUCTS', 'HELP.FIND_ANSWER']);
    expect([...page.querySelectorAll('a')].map((link) => link.getAttribute('href'))).toEqual([
      '/products/add-product',
      'https://help.example/',
    ]);
  });
});
