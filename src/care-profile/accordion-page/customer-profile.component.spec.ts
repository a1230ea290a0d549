/*
 * Opens the profile page through a real router, so that the tests can follow a section from the
 * address to the page and back. The services around it are replaced by fakes, and two of these
 * record what the page does: the errors handed on and the anchors scrolled to. The open sections
 * are read from the `aria-expanded` state of the rendered headers.
 */
import { TestBed } from '@angular/core/testing';
import { provideRouter, Router } from '@angular/router';
import { RouterTestingHarness } from '@angular/router/testing';
import { environment } from '@app-shell';
import {
  CareTrackingService,
  CustomerStoreService,
  ErrorService,
  EXTERNAL_SITES,
  HubNavigationService,
  ScrollService,
} from '@care-core';
import { TrackingService } from '@front-end-library';
import { answer } from '@front-end-library/testing';
import { IdentityInitializationService } from '../identity/identity-initialization.service';
import { setUpProfile } from '../testing';
import { CustomerProfileComponent } from './customer-profile.component';

describe('care-customer-profile', () => {
  // Without `hasVcn` the customer has no number, which stands for an identity that isn't checked
  // yet.
  async function open(url: string, hasVcn = true) {
    const setError = vi.fn();
    const scrolls: string[] = [];
    setUpProfile(
      { customer: hasVcn ? {} : { vcn: undefined } },
      provideRouter([{ path: 'profile', component: CustomerProfileComponent }]),
      { provide: EXTERNAL_SITES, useValue: environment.sites },
      { provide: ErrorService, useValue: { setError } },
      { provide: HubNavigationService, useValue: {} },
      { provide: CareTrackingService, useValue: { trackPage: vi.fn() } },
      { provide: IdentityInitializationService, useValue: { initialize: vi.fn() } },
      { provide: ScrollService, useValue: { animate: ({ anchor }: { anchor: Element }) => scrolls.push(anchor.id) } },
    );
    const harness = await RouterTestingHarness.create(url);
    const openSections = () => {
      // A tap changes signals only, so the view has to be brought up to date before the headers
      // are read.
      harness.detectChanges();
      return [...document.querySelectorAll('.header-button[aria-expanded="true"]')].map(({ id }) => id);
    };
    return { setError, scrolls, openSections };
  }

  it('opens the section of its address, and moves both on with a tap', async () => {
    const page = await open('/profile?accordion=payment');
    const trackEvent = vi.spyOn(TestBed.inject(TrackingService), 'trackEvent');
    expect(page.openSections()).toEqual(['payment']);

    document.getElementById('addresses')?.click();
    // Each scroll starts after a delay of 500 ms, hence the wait. The first entry comes from the
    // address when the page opened, the second from the tap.
    await vi.waitFor(() => expect(page.scrolls).toEqual(['payment', 'addresses']));
    expect(page.openSections()).toEqual(['addresses']);
    expect(TestBed.inject(Router).url).toBe('/profile?accordion=addresses&openAccordion=addresses');
    // The section's id is `addresses`, but its tracking says `address`.
    expect(trackEvent.mock.lastCall?.[0]).toMatchObject({ category: 'change-address', label: 'address-accordion' });
  });

  it('offers only the log-in before the identity is checked', async () => {
    // The address asks for the payment section, yet the log-in has to be the open one.
    const page = await open('/profile?accordion=payment', false);
    expect(page.openSections()).toEqual(['login-and-password']);
    expect(document.querySelectorAll('care-accordion, care-step-up-box')).toHaveLength(2);
  });

  it('hands on a failure of the customer', async () => {
    const page = await open('/profile');
    TestBed.inject(CustomerStoreService).dispatchLoadCustomer();
    answer('/customers/v2', 500);
    // The count starts when the page opens, so an error set before the failed answer would break
    // this test too.
    expect(page.setError).toHaveBeenCalledOnce();
  });
});
