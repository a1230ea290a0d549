/*
 * Runs the prepaid pages and cards against a back end that the tests answer by hand. A case calls
 * `setUpPrepaid` first, then opens a component, and answers its requests in the order that the
 * case is about. `setUpPrepaid` returns the list of opened addresses, which shows where a press
 * has led. Besides the normal content, the cases cover failed loads, a line that changes its type,
 * and repeated presses.
 */
import { Type } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { Router } from '@angular/router';
import { ProductType } from '@care-core';
import { loadProducts } from '@care-core/testing';
import { answer, openCard, requestTo } from '@front-end-library/testing';
import { PrepaidCurrentUsageComponent } from './current-usage/prepaid-current-usage.component';
import { ChangeToPostpaidSubscriptionComponent } from './info/change-to-postpaid-subscription.component';
import { PrepaidInfoComponent } from './info/prepaid-info.component';
import { TopUpPrepaidBalanceWidgetComponent } from './info/top-up-prepaid-balance-widget.component';
import { PrepaidPackagesComponent } from './packages/prepaid-packages.component';
import { aPackage, calls, data, packagesAnswer, prepaidLine, setUpPrepaid } from './testing';

/**
 * The same id and number as the first line that `setUpPrepaid` loads.
 */
const line = { bundleIntegrationId: 'B1', msisdn: '+41790000001' };

describe('the usage page', () => {
  it.each([
    [false, 1],
    [true, 0],
  ])('opens the first package where there is room, and draws a bar only for data (phone: %s)', (isPhone, open) => {
    setUpPrepaid({ isPhone });
    const page = openCard(PrepaidCurrentUsageComponent);
    // 499 of 1000 is just below half, so the bar of package A is low. In package B `calls`
    // overrides the title key of `data()`, which puts the unit in the check list instead of a bar.
    answer('prepaidFreeunits', packagesAnswer(aPackage('A', data(499)), aPackage('B', { ...data(), ...calls })));

    // Without a subpage this gives undefined and not 0, so the case that expects no open accordion
    // can't pass on an empty page.
    const count = (selector: string) => page.find('care-subpage')?.querySelectorAll(selector).length;
    expect(['care-accordion.open', '.usage', '.usage--low'].map(count)).toEqual([open, 1, 1]);
    expect(page.text('.check-list')).toBe('All calls');
  });
});

describe('the packages page', () => {
  it('words what the back end left out, and tracks a package without its first blank', () => {
    setUpPrepaid();
    const page = openCard(PrepaidPackagesComponent);
    answer('prepaidFreeunits', {
      ...packagesAnswer({ ...aPackage('A B C', data()), renewalText: '' }),
      warningMessage: '!',
    });

    // The renewal text has a wording of its own for the missing period; the general one follows
    // for the option title, which `data()` doesn't have.
    expect(page.text()).toBe('Validity currently not available currently not available Manage packet');
    expect(page.events()).toEqual(['view tile-package-AB C prepaid-packages show-prepaid-package']);
  });
});

it.each<Type<unknown>>([PrepaidCurrentUsageComponent, PrepaidPackagesComponent])(
  'tells packages that failed to load from none, and loads them again (page %#)',
  (component) => {
    setUpPrepaid();
    const page = openCard(component);
    answer('prepaidFreeunits', 500);
    page.press('care-missing-packages care-card-error button');
    answer('prepaidFreeunits', packagesAnswer());
    expect(page.find('care-missing-packages')).toBeNull();
  },
);

// Each page has its own counterpart among the subscription pages.
it.each<[Type<unknown>, string]>([
  [PrepaidCurrentUsageComponent, 'current-usage'],
  [PrepaidInfoComponent, 'subscription'],
  [PrepaidPackagesComponent, 'options'],
])('gives way once the line has become a subscription (page %#)', (component, subscriptionPage) => {
  setUpPrepaid();
  const page = openCard(component);
  // The mocked method keeps the router from really leaving the page. It is in place before the
  // line changes, so the call can't be missed.
  const navigate = vi.spyOn(TestBed.inject(Router), 'navigateByUrl').mockResolvedValue(true);
  // The id stays B1 and only the product type changes: the page still finds its line, but no
  // longer as a prepaid one.
  loadProducts({ mobileSubscriptions: [{ ...prepaidLine(1), productType: ProductType.MOBILE_VOICE }] });
  page.text();

  // With `replaceUrl` the back button doesn't return to a page that would give way again.
  expect(navigate).toHaveBeenCalledExactlyOnceWith(`dashboard/mobile/${subscriptionPage}/B1`, { replaceUrl: true });
});

describe('the top-up card', () => {
  it('states no credit that it has not got, and opens the start of the portal when there is no better address', () => {
    const opened = setUpPrepaid();
    const card = openCard(TopUpPrepaidBalanceWidgetComponent, line);
    // Pressed while the credit is still loading, because the button must not wait for it.
    card.press('Top up credit');
    expect(card.text()).not.toContain('CHF');

    // The credit and the address of the portal are separate requests. The first failure changes
    // the sentence, the second sends the tap to the start of the portal.
    answer('prepaidBalance', 500);
    answer('top-up-balance', 500);
    expect([card.text(), opened]).toEqual([expect.stringContaining('cannot be displayed'), ['/portal']]);
  });

  it('opens the start of the portal for a tap whose address does not come', () => {
    // The clock has to be faked before the press, as a timer that is already running would stay on
    // real time.
    vi.useFakeTimers();
    const opened = setUpPrepaid();
    openCard(TopUpPrepaidBalanceWidgetComponent, line).press('Top up credit');
    vi.advanceTimersByTime(5000);
    // Restored before the check, so that a failed expectation doesn't leave the fake clock to
    // later cases.
    vi.useRealTimers();
    expect(opened).toEqual(['/portal']);
  });
});

describe('the change to a subscription', () => {
  // The `&` in the id has to arrive as `%26`; otherwise the shop would read "b" as a parameter of
  // its own.
  it.each([
    [false, /subscription-tariffs.*\?exchangeId=a%26b$/],
    [true, /^\/browsing_veko\?exchangeId=a%26b$/],
  ])('deposits the line once and opens the shop (agent: %s)', (isAgent, address) => {
    const opened = setUpPrepaid({ isAgent });
    const card = openCard(ChangeToPostpaidSubscriptionComponent, line);
    card.press('Switch to subscription');
    // A second press while the deposit is under way must not open the shop twice, hence the single
    // address at the end.
    card.press('Switch to subscription');
    const deposit = requestTo('vcn/100?ttl=120');
    deposit.flush({ exchangeId: 'a&b' });

    // Turned into a list of "name=value", the body is compared with the order of its fields and
    // without room for extra ones.
    expect(Object.entries(deposit.request.body as object).map((entry) => entry.join('='))).toEqual([
      'vcn=100',
      'lang=en',
      'assetIntegrationId=B1',
      'msisdn=+41790000001',
      'useCase=pre2post',
      'aspect=ng',
      `returnUrl=${location.href}`,
      `cancelUrl=${location.href}`,
    ]);
    expect(opened).toEqual([expect.stringMatching(address)]);
  });

  it('shows that it waits, and an error when the deposit fails or the number is missing', () => {
    const opened = setUpPrepaid();
    const card = openCard(ChangeToPostpaidSubscriptionComponent, line);
    card.press('Switch to subscription');
    expect(card.state()).toBe('SPINNER');
    answer('parameterexchange', 500);
    expect([card.state(), opened]).toEqual(['PROCESS_ERROR', []]);

    card.press('care-card-error button');
    // Without a number the error shows right after the press, with no answer from the back end in
    // between.
    card.setInputs({ msisdn: '' });
    card.press('Switch to subscription');
    expect(card.state()).toBe('PROCESS_ERROR');
  });
});
