/*
 * Runs the whole subpage against faked back-end answers and checks what customers read, which
 * addresses open and what is tracked. The tests cover the offer, the licences of a subscriber, the
 * two refusals to manage them, and the cases where the details fail or the line is unknown. Most
 * go through `open`, which answers the request for the internet details before anything else is
 * checked.
 */
import { TestBed } from '@angular/core/testing';
import { refreshed } from '@care-core';
import { SessionChannel } from '@front-end-library';
import { answer, requestsTo } from '@front-end-library/testing';
import { Store } from '@ngrx/store';
import { openSubpage } from '../subpage.testing';
import { createBundle } from '../testing';
import { InternetSecuritySubpageComponent } from './internet-security-subpage.component';

const links = { fsecureLink: 'https://licences.example', wendrixInternetSecurityLink: 'https://order.example' };
/**
 * One entry is enough to count as a subscriber, whatever other options stand beside it.
 */
const subscribed = { ...links, options: ['Backup', 'Internet Security'] };

/**
 * A number instead of an object stands for a failed request with that HTTP status. The tick lets
 * signals and effects settle, so that cards and page tracking are up to date when the page is
 * returned.
 */
function open(details: object | number, options?: Parameters<typeof openSubpage>[1]) {
  const page = openSubpage(InternetSecuritySubpageComponent, options);
  answer('/internet-details', details);
  TestBed.tick();
  return page;
}

describe('care-internet-security-subpage', () => {
  it('offers the product with its prices in order', () => {
    // In lower case the option doesn't count as the product: the page still shows the offer and is
    // tracked as `security-order`.
    const page = open({ ...links, options: ['internet security'] });
    // Deliberately out of order, with prices both as numbers and as a string. The list must come
    // out as 3, 5, 10, and 7.5 as 7.50, while a whole 5 stays without decimals.
    answer('/subscription-info', {
      subscriptionInfos: [
        { licencesMax: 10, price: 9.9 },
        { licencesMax: 3, price: 5 },
        { licencesMax: 5, price: '7.5' },
      ],
    });
    page.press('care-collapsible button');
    page.press('Order Internet Security');

    expect(page.text().match(/\d+ devices for \S+ \//g)).toEqual([
      '3 devices for 5 /',
      '5 devices for 7.50 /',
      '10 devices for 9.90 /',
    ]);
    expect(page.opened).toEqual(['https://order.example']);
    expect(page.trackedPages).toEqual(['dashboard security-order']);
    expect(page.events().at(-1)).toBe('button tile-internet-security internet-security-order order');
  });

  // Zero in use is a proper figure and is shown, but a maximum of zero leads to the general text.
  // Missing figures end like a failed request, with the general text as well.
  it.each([
    [{ licencesInUse: 0, licencesMax: 5 }, 'You are currently using 0 of 5 licenses.'],
    [{ licencesInUse: 0, licencesMax: 0 }, 'You can manage your licenses here.'],
    [{}, 'You can manage your licenses here.'],
    [500, 'You can manage your licenses here.'],
  ])('says for the licences %j "%s"', (licences, text) => {
    const page = open(subscribed);
    answer('/9001/licences', licences);
    page.press('Configure');
    page.press('Manage');

    expect(page.text('.licences')).toBe(text);
    // The order of the clicks shows in the addresses: the first button leads to the licences, the
    // second to the order portal.
    expect(page.opened).toEqual(['https://licences.example', 'https://order.example']);
    expect(page.trackedPages).toEqual(['dashboard security']);
    expect(requestsTo('/subscription-info')).toHaveLength(1);
  });

  // The refresh triggers a second request. Its answer has no figures, which must not wipe out the
  // 3 of 5 that are already on the page.
  it('keeps the licences when a later answer lacks them', () => {
    const page = open(subscribed);
    answer('/9001/licences', { licencesInUse: 3, licencesMax: 5 });
    TestBed.inject(Store).dispatch(refreshed());
    answer('/9001/licences', {});

    expect(page.text('.licences')).toContain('3 of 5');
  });

  // The first line is the selected account but is opened by an agent. The second is opened by a
  // customer whose selected account is a different one.
  it.each([
    ['9001', SessionChannel.VEKO, 'As an agent', 'non_agent_usecase'],
    ['9002', SessionChannel.SELFCARE, 'you do not have permission', 'not_matching_accountnumber'],
  ])('keeps the licences of line %s from channel %s', (accountNumber, channel, message, label) => {
    const bundle = createBundle();
    // Gives the bundle the line from the path. Otherwise 9002 would be a line the customer doesn't
    // have, and the page would never get as far as the licences.
    Object.assign(bundle.bundleAdditionalParameters ?? {}, { assetNumber: accountNumber });
    const page = open(subscribed, { bundle, channel, path: { accountNumber } });
    answer('/licences', { licencesInUse: 3, licencesMax: 5 });

    page.press('Configure');
    expect(page.text()).toContain(message);
    // The refusal has to come before the opening, so no address may have been opened by the time
    // the error shows.
    expect(page.opened).toEqual([]);
    expect(page.events().at(-1)).toBe(`view tile-internet-security internet-security ${label}`);

    page.press('Close error message');
    expect(page.text()).toContain('3 of 5');
  });

  // A failed load shows the error on the offer card and is tracked as the offer. Closing it sends
  // a new request, and once that tells of the option, the licences take the offer's place.
  it('offers nothing while it does not know what the customer has, and asks again', () => {
    const page = open(500);
    expect(page.text()).toContain('unavailable at the moment');
    expect(page.trackedPages).toEqual(['dashboard security-order']);

    page.press('Close error message');
    answer('/internet-details', subscribed);

    expect(page.find('care-internet-security-licences')).not.toBeNull();
  });

  // Uses `openSubpage` directly, because `open` would answer a request for details that this line
  // isn't expected to make.
  it('neither waits for nor reports a line that the customer does not have', () => {
    const page = openSubpage(InternetSecuritySubpageComponent, { path: { accountNumber: '7' } });

    expect(page.text()).toContain('unavailable at the moment');
    expect(page.trackedPages).toEqual([]);
  });
});
