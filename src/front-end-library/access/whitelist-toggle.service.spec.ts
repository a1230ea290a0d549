/*
 * Runs the whitelist service against a mocked HTTP back end, with a plain Subject in place of the
 * signal that the customer is back. Each test calls setUp first, so it starts with a fresh service
 * that remembers no answers. The tests cover how an answer becomes a boolean, which calls share a
 * request, and what makes the service ask again.
 */
import { provideHttpClient } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { Subject } from 'rxjs';
import { failure } from '../testing';
import { CUSTOMER_BACK } from './freshness';
import { WhitelistToggleService } from './whitelist-toggle.service';

describe('WhitelistToggleService', () => {
  const address = '/qox/dax/v1/qox_dax_common/whitelists/Toggle';

  const customerBack = new Subject();

  function setUp() {
    TestBed.configureTestingModule({
      providers: [provideHttpClient(), provideHttpClientTesting(), { provide: CUSTOMER_BACK, useValue: customerBack }],
    });
    return { service: TestBed.inject(WhitelistToggleService), backEnd: TestBed.inject(HttpTestingController) };
  }

  it.each([
    { answer: { status: true, expired: false }, listed: true, listedOrExpired: true },
    { answer: { status: false, expired: true }, listed: false, listedOrExpired: true },
    { answer: { status: false, expired: false }, listed: false, listedOrExpired: false },
  ])('reads $answer', ({ answer, listed, listedOrExpired }) => {
    const { service, backEnd } = setUp();
    const results: boolean[] = [];

    // All four calls subscribe before any answer comes, so the two that ask for vcn 100 have to
    // share one request.
    service.isFeatureToggleActive('Toggle').subscribe((result) => results.push(result));
    service.isVcnInWhitelist('Toggle', '100').subscribe((result) => results.push(result));
    service.isVcnInWhitelistOrWhitelistExpired('Toggle', '100').subscribe((result) => results.push(result));
    service.isBavnInWhitelistOrWhitelistExpired('Toggle', '9').subscribe((result) => results.push(result));
    // Four subscriptions make three addresses. expectOne fails on a second request to the same
    // address, so this line also proves the sharing.
    [address, `${address}?vcn=100`, `${address}?bavn=9`].forEach((url) => backEnd.expectOne(url).flush(answer));

    // The order follows the flushes: first the plain toggle, then both vcn readers in the order
    // they subscribed, then the bavn.
    expect(results).toEqual([listed, listed, listedOrExpired, listedOrExpired]);
  });

  it('asks anew when the customer is back, as the phone may have cut off what was under way', () => {
    const { service, backEnd } = setUp();
    const ask = () => service.isFeatureToggleActive('Toggle').subscribe();
    // Nothing has been answered yet, so the second call joins the open request of the first. Only
    // the call after the resume adds another, which makes two.
    [ask, ask].forEach((ask) => ask());
    customerBack.next('resume');
    ask();

    expect(backEnd.match(address)).toHaveLength(2);
  });

  it('passes a failure on and asks again for the next one', () => {
    const { service, backEnd } = setUp();
    const failed = vi.fn();
    const answered = vi.fn();

    service.isFeatureToggleActive('Toggle').subscribe({ error: failed });
    backEnd.expectOne(address).flush(...failure());
    // The same address is asked for again. Had the error been replayed, no second request would be
    // open for the next expectOne.
    service.isFeatureToggleActive('Toggle').subscribe(answered);
    backEnd.expectOne(address).flush({ status: true });

    expect(failed).toHaveBeenCalledOnce();
    expect(answered).toHaveBeenCalledExactlyOnceWith(true);
  });
});
