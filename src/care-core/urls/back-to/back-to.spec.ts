import { TestBed } from '@angular/core/testing';
import { LocationRef, SessionContext, WindowRef } from '@front-end-library';
import { provideTranslateService } from '@ngx-translate/core';
import { of } from 'rxjs';
import { ProductStoreService } from '../../products/product-store.service';
import { UserStoreService } from '../../user/user-store.service';
import { HomescreenStickyNavigationService } from './homescreen-sticky-navigation.service';
import { KelmStickyNavigationService } from './kelm-sticky-navigation.service';

const { ONLINE, ONLINE_4_POLD, NORVEL, POLD } = SessionContext;
const site = 'https://www.test.example';

describe('the way back to the application that opened a page', () => {
  it.each([
    ['?returnTo=Homescreen', true, false],
    ['?returnTo=KelmSelfcare', false, true],
    ['?returnTo=homescreen', false, false],
    ['', false, false],
  ])('is asked for by "%s"', (query, toHomescreen, toKelm) => {
    const { homescreen, kelm } = openPage(query, ONLINE);
    expect(homescreen.shouldGoBackToHomescreenApplication()).toBe(toHomescreen);
    expect(kelm.shouldGoBackToKelmSelfcare()).toBe(toKelm);
  });

  it.each([
    [POLD, 'MB-1', '?accountNumber=12&openUi=true&lang=de#/?selectedWireless=41790000001'],
    [NORVEL, 'unknown', '?accountNumber=12&lang=de#/?selectedWireless='],
    [NORVEL, undefined, '?accountNumber=12&lang=de#/?selectedWireless='],
    [ONLINE, 'MB-1', '?lang=de'],
    [ONLINE_4_POLD, undefined, '?lang=de'],
  ])('leads to the home screen of %s from the line %s', (context, id, rest) => {
    const { homescreen, secureOpen } = openPage('?accountNumber=12', context);
    homescreen.goBackToHomescreen(id);
    expect(secureOpen).toHaveBeenCalledExactlyOnceWith(`${site}/homescreen/${context}/homeScreen.html${rest}`, '_self');
  });

  it('leads to the self-care portal', () => {
    const { kelm, secureOpen } = openPage('', ONLINE);
    kelm.goBackToKelmSelfcare();
    expect(secureOpen).toHaveBeenCalledExactlyOnceWith(
      `${site}/kelm/online/app/Halvorn?lang=de&mode=selfcare`,
      '_self',
    );
  });
});

function openPage(query: string, context: SessionContext) {
  const secureOpen = vi.fn();
  const selectMobileProductByIntegrationId = (id: string) => of(id === 'MB-1' ? { name: '41790000001' } : undefined);
  TestBed.configureTestingModule({
    providers: [
      provideTranslateService({ lang: 'de' }),
      { provide: WindowRef, useValue: { secureOpen } },
      { provide: LocationRef, useValue: { nativeLocation: { href: site + query, hostname: site } } },
      { provide: UserStoreService, useValue: { selectLegacySessionContext: () => of(context) } },
      { provide: ProductStoreService, useValue: { selectMobileProductByIntegrationId } },
    ],
  });
  return {
    homescreen: TestBed.inject(HomescreenStickyNavigationService),
    kelm: TestBed.inject(KelmStickyNavigationService),
    secureOpen,
  };
}
