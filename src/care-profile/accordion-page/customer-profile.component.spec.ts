import { TestBed } from '@angular/core/testing';
import { provideRouter, Router } from '@angular/router';
import { RouterTestingHarness } from '@angular/router/testing';
import {
  CareTrackingService,
  CustomerStoreService,
  ErrorService,
  EXTERNAL_SITES,
  HubNavigationService,
  ProductStoreService,
  ScrollService,
  UserStoreService,
  WhitelistStoreService,
} from '@care-core';
import { environment } from '@app-shell';
import { SessionChannel, SessionContext, TrackingService } from '@front-end-library';
import { provideCardSurroundings } from '@front-end-library/testing';
import { provideStore } from '@ngrx/store';
import { NEVER, of, Subject } from 'rxjs';
import { IdentityInitializationService } from '../identity/identity-initialization.service';
import { anna } from '../testing';
import texts from '../texts/en.json';
import { CustomerProfileComponent } from './customer-profile.component';

describe('care-customer-profile', () => {
  async function open(url: string, isRegLevelAbove24 = true) {
    const errors = new Subject<Error>();
    const setError = vi.fn();
    const scrolls: string[] = [];
    TestBed.configureTestingModule({
      providers: [
        provideCardSurroundings(texts),
        provideStore(),
        provideRouter([{ path: 'profile', component: CustomerProfileComponent }]),
        { provide: EXTERNAL_SITES, useValue: environment.sites },
        { provide: ErrorService, useValue: { setError } },
        { provide: HubNavigationService, useValue: {} },
        { provide: CareTrackingService, useValue: { trackPage: vi.fn() } },
        { provide: IdentityInitializationService, useValue: { initialize: vi.fn() } },
        {
          provide: ProductStoreService,
          useValue: {
            selectUnwrappedMobileSubscriptions: () => NEVER,
            selectOtherSubscriptions: () => NEVER,
            selectBundleItemsModel: () => NEVER,
          },
        },
        { provide: WhitelistStoreService, useValue: { isVavavezirWhitelistedAgent: () => of(false) } },
        { provide: ScrollService, useValue: { animate: ({ anchor }: { anchor: Element }) => scrolls.push(anchor.id) } },
        {
          provide: UserStoreService,
          useValue: {
            isAgent: () => of(false),
            selectUserChannel: () => of(SessionChannel.SELFCARE),
            selectLegacySessionContext: () => of(SessionContext.ONLINE),
            selectIsRegLevelAbove24: () => of(isRegLevelAbove24),
          },
        },
        {
          provide: CustomerStoreService,
          useValue: {
            selectCustomer: () => of(anna),
            selectCustomerVcn: () => NEVER,
            requireCustomerVcn: () => NEVER,
            selectCustomerLoadError: () => errors,
            isCompany: () => of(false),
          },
        },
      ],
    });
    const harness = await RouterTestingHarness.create(url);
    const openSections = () => {
      harness.detectChanges();
      return [...document.querySelectorAll('.header-button[aria-expanded="true"]')].map(({ id }) => id);
    };
    return { errors, setError, scrolls, openSections };
  }

  it('opens the section of its address, and moves both on with a tap', async () => {
    const page = await open('/profile?accordion=payment');
    const trackEvent = vi.spyOn(TestBed.inject(TrackingService), 'trackEvent');
    expect(page.openSections()).toEqual(['payment']);

    document.getElementById('addresses')?.click();
    await vi.waitFor(() => expect(page.scrolls).toEqual(['payment', 'addresses']));
    expect(page.openSections()).toEqual(['addresses']);
    expect(TestBed.inject(Router).url).toBe('/profile?accordion=addresses&openAccordion=addresses');
    expect(trackEvent.mock.lastCall?.[0]).toMatchObject({ category: 'change-address', label: 'address-accordion' });
  });

  it('offers only the log-in before the identity is checked, and hands on a failure of the customer', async () => {
    const page = await open('/profile?accordion=payment', false);
    expect(page.openSections()).toEqual(['login-and-password']);
    expect(document.querySelectorAll('care-accordion, care-step-up-box')).toHaveLength(2);

    page.errors.next(new Error('Failed'));
    expect(page.setError).toHaveBeenCalledOnce();
  });
});
