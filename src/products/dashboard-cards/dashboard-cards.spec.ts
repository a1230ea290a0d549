/*
 * Tests the two dashboard cards from the outside, through their text, their link and the calls
 * they make. Each test sets up a customer, opens a card and moves a fake clock past the minimal
 * loading time, since before that the card shows no link to press. Navigation and scrolling are
 * replaced by spies, so that nothing leaves the test page.
 */
import { HttpTestingController } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { Router } from '@angular/router';
import {
  CustomerType,
  HubNavigationService,
  MINIMAL_LOADING_TIME,
  PresentationStyle,
  ResponsiveService,
  ScrollService,
  UrlService,
} from '@care-core';
import { logIn, provideCustomerAndBackEnd } from '@care-core/testing';
import { CustomerSegment } from '@front-end-library';
import { failure, openCard, provideCardSurroundings } from '@front-end-library/testing';
import { of } from 'rxjs';
import { MyDataComponent } from './my-data.component';
import { MyProductsComponent } from './my-products.component';

const address = {
  street: 'Musterweg',
  houseNumber: '1',
  houseName: '',
  postCode: '3000',
  city: 'Bern',
  locationCity: '',
};

/**
 * Without arguments this is a private person on a desktop with no contact details. The contact
 * fields are spread last, so they can also replace the name or the address.
 */
function setUp({ contact = {}, isCompany = false, isSme = false, style = PresentationStyle.DESKTOP } = {}) {
  TestBed.configureTestingModule({
    providers: [
      provideCustomerAndBackEnd(),
      provideCardSurroundings(),
      { provide: HubNavigationService, useValue: {} },
      { provide: ResponsiveService, useValue: { onPresentationStyleChange: () => of(style) } },
    ],
  });
  logIn(
    { vcn: '100', fullName: 'Anna Muster', givenName: 'Anna', address, ...contact },
    {},
    {
      segment: isSme ? CustomerSegment.SME : CustomerSegment.RES,
      type: isCompany ? CustomerType.Company : CustomerType.Person,
    },
  );
}

describe('dashboard cards', () => {
  // The clock must be replaced before a card is created, because its loading timer starts with it.
  beforeEach(() => vi.useFakeTimers());
  afterEach(() => vi.useRealTimers());

  // In the third case the street follows directly on "Anna", so the given name is shown instead of
  // the full one. The third and fourth differ only in the style: as a tile the company gets the
  // business title, on the desktop it does not, because it is not in the SME segment.
  it.each([
    [{}, /^MY_DATA.TITLE .* Anna Muster Musterweg 1 3000 Bern .*NO_CONTACT_DATA/],
    [
      { contact: { email: 'a@mail.example', phoneNumber: '41790000001' } },
      /a@mail.example \+41 79 000 00 01 MY_DATA.SHOW/,
    ],
    [{ isCompany: true }, /^MY_DATA.TITLE .* Anna Musterweg/],
    [{ isCompany: true, style: PresentationStyle.PHONE }, /^DASHBOARD.MY_DATA_SME.TITLE Anna Muster MY_DATA.SHOW/],
  ])('show the customer %o after a moment', (situation, shown) => {
    setUp(situation);
    const { text } = openCard(MyDataComponent);
    expect(text()).toBe('');
    vi.advanceTimersByTime(MINIMAL_LOADING_TIME);
    expect(text('qox-card')).toMatch(shown);
  });

  // The segment decides the target: the portal for SME customers, a route of the app for the
  // others.
  it.each([false, true])('lead to the profile although the visit cannot be recorded (SME: %s)', (isSme) => {
    setUp({ isSme });
    const navigate = vi.spyOn(TestBed.inject(Router), 'navigate').mockResolvedValue(true);
    const openPortal = vi.spyOn(TestBed.inject(UrlService), 'navigateToUrl').mockReturnValue();
    const { press, events } = openCard(MyDataComponent);
    vi.advanceTimersByTime(MINIMAL_LOADING_TIME);
    press('[card-link]');
    // The failure has to be answered before anything is checked, since the card navigates only
    // after the recording has ended. It also proves that exactly one visit was posted.
    TestBed.inject(HttpTestingController)
      .expectOne({ method: 'POST' })
      .flush(...failure());

    // Both ways out are put into one list, so that a single expected entry also rules out a second
    // navigation by the other way.
    const opened = [...navigate.mock.calls, ...openPortal.mock.calls].map(String);
    expect(opened).toEqual([expect.stringContaining(isSme ? '/online/app/MyDataSme' : '/myprofile')]);
    expect(events()).toEqual(['link dashboard my-data show-details-and-settings']);
  });

  it('scroll to the products when the page has them', () => {
    setUp();
    const animate = vi.spyOn(TestBed.inject(ScrollService), 'animate').mockReturnValue();
    const { press, fixture } = openCard(MyProductsComponent);
    vi.advanceTimersByTime(MINIMAL_LOADING_TIME);
    press('[card-link]');
    // Without the section on the page the press has no effect and throws nothing.
    expect(animate).not.toHaveBeenCalled();

    // Added after the card was opened, which shows that the card looks for the section at each
    // press and not once at the start.
    const anchor = Object.assign(document.createElement('div'), { id: 'products-section' });
    fixture.nativeElement.append(anchor);
    press('[card-link]');
    expect(animate).toHaveBeenCalledExactlyOnceWith({ anchor });
  });
});
