import { TestBed } from '@angular/core/testing';
import { LocationRef, SessionChannel, WindowRef } from '@front-end-library';
import { createSimpleItemModel } from '../../products/product-item';
import { ProductType } from '../../products/product-type';
import { loadProducts, logIn, provideCustomerAndBackEnd } from '../../testing';
import { HomescreenStickyNavigationService } from './homescreen-sticky-navigation.service';
import { KelmStickyNavigationService } from './kelm-sticky-navigation.service';

const { SELFCARE, VEKO } = SessionChannel;
const site = 'https://www.test.example';

describe('the way back to the application that opened a page', () => {
  it.each([
    ['?returnTo=Homescreen', true, false],
    ['?returnTo=KelmSelfcare', false, true],
    ['?returnTo=homescreen', false, false],
    ['', false, false],
  ])('is asked for by "%s"', (query, toHomescreen, toKelm) => {
    const { homescreen, kelm } = openPage(query);
    expect(homescreen.shouldGoBackToHomescreenApplication()).toBe(toHomescreen);
    expect(kelm.shouldGoBackToKelmSelfcare()).toBe(toKelm);
  });

  it.each([
    [VEKO, '', 'MB-1', 'pold/homeScreen.html?accountNumber=12&openUi=true&lang=de#/?selectedWireless=41790000001'],
    [VEKO, 'norvel', 'unknown', 'norvel/homeScreen.html?accountNumber=12&lang=de#/?selectedWireless='],
    [VEKO, 'norvel', undefined, 'norvel/homeScreen.html?accountNumber=12&lang=de#/?selectedWireless='],
    [SELFCARE, '', 'MB-1', 'online/homeScreen.html?lang=de'],
    [SELFCARE, 'pold', undefined, 'online4pold/homeScreen.html?lang=de'],
  ])('leads in a session of %s (%s) from the line %s to its home screen', (sessionChannel, sessionFlavor, id, page) => {
    const { homescreen, secureOpen } = openPage('?accountNumber=12', { sessionChannel, sessionFlavor });
    homescreen.goBackToHomescreen(id);
    expect(secureOpen).toHaveBeenCalledExactlyOnceWith(`${site}/homescreen/${page}`, '_self');
  });

  it('leads to the self-care portal', () => {
    const { kelm, secureOpen } = openPage('');
    kelm.goBackToKelmSelfcare();
    expect(secureOpen).toHaveBeenCalledExactlyOnceWith(
      `${site}/kelm/online/app/Halvorn?lang=de&mode=selfcare`,
      '_self',
    );
  });
});

function openPage(query: string, user = {}) {
  const secureOpen = vi.fn();
  TestBed.configureTestingModule({
    providers: [
      provideCustomerAndBackEnd(),
      { provide: WindowRef, useValue: { secureOpen } },
      { provide: LocationRef, useValue: { nativeLocation: { href: site + query, hostname: site } } },
    ],
  });
  const line = createSimpleItemModel(ProductType.MOBILE_VOICE, '41790000001', { integrationId: 'MB-1' });
  logIn({ vcn: '100' }, user);
  loadProducts({ mobileSubscriptions: [line] });
  return {
    homescreen: TestBed.inject(HomescreenStickyNavigationService),
    kelm: TestBed.inject(KelmStickyNavigationService),
    secureOpen,
  };
}
