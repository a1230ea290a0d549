/*
 * Runs the speed subpage against faked answers and checks the speeds shown, the recommendation
 * chosen, its tracking and the line sent to the log. `open` brings the page to rest with a
 * standard customer, and each test changes only what it is about. Tests on waiting, failing or
 * repeated requests call `openSubpage` themselves, since they need to control when each answer
 * arrives. The last tests deal with customers who already have the booster.
 */
import { TestBed } from '@angular/core/testing';
import { BundleAdditionalParameters, refreshed } from '@care-core';
import { UserAgentService } from '@front-end-library';
import { answer, requestsTo } from '@front-end-library/testing';
import { Store } from '@ngrx/store';
import { openSubpage } from '../subpage.testing';
import { createBundle } from '../testing';
import { InternetSpeedSubpageComponent } from './internet-speed-subpage.component';

/**
 * What a test may change about the customer. `line` and `details` are merged into the defaults,
 * while `capability` and `rules` replace the whole answer. A number stands for an HTTP error
 * status.
 */
interface Line {
  line?: Partial<BundleAdditionalParameters>;
  details?: object;
  capability?: object | number;
  rules?: object | number;
}

/**
 * Leaves out an element that is in the page but hidden, so that finding nothing means that no
 * recommendation is visible.
 */
const CARD = 'care-speed-recommendations:not([hidden])';
/**
 * The upload speed stays at the usual 15 unless given: `speed(200)` is a line of 200/15.
 */
const speed = (downloadSpeed: number, uploadSpeed = 15) => ({ downloadSpeed, uploadSpeed });

/** Unless told otherwise: 80/15 on VDSL, a plan of 100/20, and a network that tells nothing. */
function open({ line, details, capability = 500, rules = 500 }: Line = {}) {
  const bundle = createBundle();
  // Has to happen before the page is opened, because the page reads the line from this bundle.
  Object.assign(bundle.bundleAdditionalParameters ?? {}, line);
  const page = openSubpage(InternetSpeedSubpageComponent, { bundle });
  // The test's own details come last and so win over the plan of 100/20.
  answer('/internet-details', { downloadSpeed: '100 Mbit/s', uploadSpeed: '20 Mbit/s', ...details });
  answer('/availableCapability', capability);
  // The cards still have to wait here, because the rules and the whitelist haven't answered yet.
  // Only after those two and a tick may the waiting state be gone.
  expect(page.find('.card-grid.waiting')).not.toBeNull();
  answer('/recommendations/', rules);
  answer('/whitelists/XGS_PON_SIDEGRADE', { status: true });
  TestBed.tick();
  expect(page.find('.card-grid.waiting')).toBeNull();
  return page;
}

/**
 * Returns the message that the page sent to the log. The 500 means that the tests which call it
 * also run with a log that fails.
 */
const loggedLine = () => answer('/logging', 500).body.message;

describe('care-internet-speed-subpage', () => {
  // The slower of line and plan is shown, for each direction on its own. A bonding speed is added
  // to the line first: 80 + 30 gives 110, which the plan caps at 100, while 15 + 2 gives 17 and
  // stays below 20. A line of 2500/2500 with a plan of 1000/20 shows 1 Gbit/s and 20 Mbit/s. A
  // plan of zero is a value like any other and shows as 0.
  it.each([
    [{}, '80 Mbit/s', '15 Mbit/s'],
    [{ line: { mainBondingSpeed: speed(30, 2) } }, '100 Mbit/s', '17 Mbit/s'],
    [{ line: { mainLineSpeed: speed(2500, 2500) }, details: { downloadSpeed: '1000' } }, '1 Gbit/s', '20 Mbit/s'],
    [{ details: { downloadSpeed: '0', uploadSpeed: '0' } }, '0 Mbit/s', '0 Mbit/s'],
  ])('shows for %j the speeds %s and %s', (line, down, up) => {
    const page = open(line);

    expect(page.text('.band')).toBe(`Download ${down} Upload ${up}`);
    expect(page.text('care-internet-speed qox-card-title')).toBe('At your address Bern, Musterweg 1');
  });

  // A speed of 1000 checks the change of unit too, as the card has to say 1 Gbit/s.
  const teaser = { showTeaser: true, maxSpeedWithBooster: 1000, orderLink: 'https://order.example' };
  // Only English has content. The languages without it must not get in the way of the one that is
  // displayed.
  const extension = { de: {}, fr: {}, it: {}, en: { header: 'Soon', description: 'Fibre next year' } };

  // One case for each kind of recommendation apart from the change of technology, which has its
  // own test. A poor-speed rule leads to support. A line of 200 is faster than the plan of 100 and
  // leads to the offers. The teaser leads to the booster, and a planned expansion shows its own
  // text. The last case changes nothing: with a network that tells nothing, the form to stay
  // informed is what is left.
  it.each([
    {
      line: { rules: [{ type: 'qip_poor_speed_rule' }] },
      text: /^Optimisation required .* To the technical support$/,
      events: ['tile-optimization', 'poor-speed', 'optimization', 'to-technical-support'],
      address: /symptomId=domainmodel.service.internet.BadSpeed/,
      log: 'poorSpeedRecommendation: true, bondingEligibility: undefined, recommendation: POOR_SPEED',
    },
    {
      line: { line: { mainLineSpeed: speed(200) } },
      text: /up to 200 Mbit\/s\. .* up to 200 Megabits per second\. Go to offers$/,
      events: ['tile-faster-internet', 'offers', 'faster-internet', 'to-offers'],
      address: /qualifyOrder.html\?mode=catalogRES&selectedAccessId=ACC1/,
      log: 'maximalPossibleSpeed: undefined/undefined, currentTechnology: VDSL, availableTechnology: undefined',
    },
    {
      line: { details: { internetBooster: teaser } },
      text: /up to 1 Gbit\/s\. .* up to 1 Gigabits per second/,
      events: ['tile-increase-speed', 'internet-booster', 'increase-speed', 'to-internet-booster'],
      address: /^https:\/\/order.example$/,
      log: 'bondingEligibility: true, maxSpeedWithBonding: 1000, recommendation: INTERNET_BOOSTER',
    },
    {
      line: { capability: { technology: 'VDSL', extension } },
      text: /even faster! Fibre next year To the expansion form$/,
      events: ['tile-expansion-planned', 'expansion', 'expansion-planned', 'to-contact-form'],
      address: /network-expansion.html$/,
      log: 'networkExtension: [{header: Soon}, {description: Fibre next year}], recommendation: NETWORK_EXPANSION',
    },
    {
      line: {},
      text: /Stay informed! As soon as/,
      events: ['tile-expansion-information', 'expansion-checker', 'expansion-information', 'to-contact-form'],
      address: /network-expansion.html$/,
      log: 'recommendation: CHECKER_NETWORK_EXPANSION_FORM',
    },
  ])('shows, reports and follows $events.1', ({ line, text, events: [location, ...labels], address, log }) => {
    const page = open(line);
    expect(page.text(CARD)).toMatch(text);
    // Read before the click, as the log line belongs to the display of the recommendation and not
    // to its use.
    expect(loggedLine()).toContain(log);

    page.press(`${CARD} button`);

    expect(page.opened).toEqual([expect.stringMatching(address)]);
    // The first label in `events` is the location, the other three follow in the order of the
    // events. Two views are reported on display and one button on the click, so a view that is
    // tracked twice would fail here.
    expect(page.events()).toEqual(
      ['view', 'view', 'button'].map((action, index) => `${action} ${location} internet-speed ${labels[index]}`),
    );
  });

  // The log and the portal name the current technology differently: `BX` is logged as
  // `STANDALONE_FIBER` but handed over as `BX`.
  it.each([
    ['VDSL', 'VDSL', 'BX', 'By switching to optical fibre'],
    ['BX', 'STANDALONE_FIBER', 'XGSPON', 'The new optical fibre standard'],
  ])('hands a change from %s over to the order portal', (current, name, technology, text) => {
    // The teaser is there but switched off, hence `bondingEligibility: false` in the log. The
    // speeds of the network are in kbit/s: 500000 is logged as 500, while the portal gets the
    // number unchanged.
    const page = open({
      line: { mainAccessTechnology: current },
      details: { internetBooster: { showTeaser: false } },
      capability: { technology, maxDownSpeed: 500000, maxUpSpeed: 100000 },
    });
    expect(page.text(CARD)).toContain(text);
    expect(loggedLine()).toBe(
      'Internet Speed component for customer (accountNumber: 9001, vcn: 100) -- abo: Velmaro M 100/20, ' +
        `accessSpeed: 80/15, effectiveSpeed: 80/15, maximalPossibleSpeed: 500/100, currentTechnology: ${name}, ` +
        `availableTechnology: ${technology}, poorSpeedRecommendation: false, bondingEligibility: false, ` +
        'recommendation: SIDEGRADE',
    );

    page.press('Check now');

    // The click doesn't open the portal directly. It first sends the data of the order to be
    // encrypted, and the answer to that request is the address that opens.
    expect(answer('/encrypt', 'https://order.example').urlWithParams).toContain(
      `vcn=100&assetIntegrationId=BI1&currentTechnology=${current}&targetTechnology=${technology}` +
        '&accessId=ACC1&uniqueAddressId=Z1&maxDownSpeed=500000&maxUpSpeed=100000&lang=en',
    );
    expect(page.opened).toEqual(['https://order.example']);
  });

  // On a desktop the page offers the speed test, on a phone the app, and each phone gets its own
  // store.
  it.each([
    ['desktop', 'To Speedtest', /cnlab/],
    ['ios', 'Discover the Home app', /appstore/],
    ['android', 'Discover the Home app', /play/],
  ])('offers one way to measure on %s', (device, button, address) => {
    // Builds the check for one kind of device, so that exactly one of the three answers true.
    const is = (kind: string) => () => device === kind;
    const userAgent = { isDesktop: is('desktop'), isIosDevice: is('ios'), isAndroidDevice: is('android') };
    // Must come before `open`, because a provider can't be overridden any more once the page has
    // been created.
    TestBed.overrideProvider(UserAgentService, { useValue: userAgent });
    const page = open();
    page.press(button);

    expect(page.opened).toEqual([expect.stringMatching(address)]);
    // The two ways to measure must not appear next to each other.
    expect(page.find('care-internet-speed-test + care-home-app')).toBeNull();
  });

  // The line delivers 100, all the download speed of the plan, and offers no more than that. With
  // the usual 80 the same silent network would lead to the form to stay informed. The log line is
  // written even without a card.
  it('has no card when there is nothing to recommend', () => {
    const page = open({ line: { mainLineSpeed: speed(100) } });

    expect([page.find(CARD), page.events()]).toEqual([null, []]);
    expect(loggedLine()).toMatch(/recommendation: NONE, networkExtensionButtonDisplayed: false$/);
  });

  it('waits no longer than 5 s for answers that it can do without', () => {
    // Comes before the page is opened, so that its timeout runs on the fake clock.
    vi.useFakeTimers();
    // Registered at once, so that the real clock returns even if an expectation fails.
    onTestFinished(() => void vi.useRealTimers());
    const page = openSubpage(InternetSpeedSubpageComponent);
    // Only the details are answered. The requests about the network stay open for the whole test.
    answer('/internet-details', { downloadSpeed: '100', uploadSpeed: '20' });

    // One millisecond short of the limit the cards still wait, and the next one ends it.
    vi.advanceTimersByTime(4999);
    TestBed.tick();
    expect(page.find('.card-grid.waiting')).not.toBeNull();
    vi.advanceTimersByTime(1);
    TestBed.tick();

    expect(page.find('.card-grid.waiting')).toBeNull();
  });

  // Goes through four rounds. Failed details give no card at all. A failed capability gives the
  // form, but only for the time being. With failed rules, fibre isn't recommended yet, although
  // the network reports it. Only when all three requests succeed does the fibre card appear, and
  // from then on a return to the page asks the network nothing more.
  it('looks for a recommendation until it has one that rests on no failure, and keeps it for the visit', () => {
    // Stands for a return to the page: the same component stays, but its data is asked for again.
    const comeBack = () => TestBed.inject(Store).dispatch(refreshed());
    const page = openSubpage(InternetSpeedSubpageComponent);
    answer('/internet-details', 500);
    expect(page.find(CARD)).toBeNull();

    comeBack();
    answer('/internet-details', { downloadSpeed: '100', uploadSpeed: '20' });
    // Answers the latest request to each path, in the order capability, rules, whitelist.
    const answerNetwork = (...answers: (object | number)[]) =>
      ['/availableCapability', '/recommendations/', 'XGS_PON'].forEach((path, index) =>
        answer(requestsTo(path).at(-1)!, answers[index]),
      );
    answerNetwork(500, [], {});
    expect(page.text(CARD)).toContain('Stay informed!');

    comeBack();
    answerNetwork({ technology: 'BX' }, 500, {});
    expect(page.text(CARD)).toContain('Stay informed!');
    comeBack();
    answerNetwork({ technology: 'BX' }, [], {});
    expect(page.text(CARD)).toContain('By switching to optical fibre');

    comeBack();
    expect(requestsTo('/availableCapability')).toEqual([]);
  });

  // An exception to keeping the recommendation for the visit: once the details report the booster
  // as ordered, its card has to go and the information about the booster takes its place.
  it('no longer recommends the booster that was ordered', () => {
    const page = open({ details: { internetBooster: teaser } });
    expect(page.text(CARD)).toContain('Internet Booster');

    TestBed.inject(Store).dispatch(refreshed());
    answer('/internet-details', { downloadSpeed: '100', uploadSpeed: '20', hasInternetBoosterAbo: true });

    expect(page.find('care-internet-booster-information')).not.toBeNull();
    expect(page.find(CARD)).toBeNull();
  });

  // Without an upload speed the details count as failed, although the request succeeded. The page
  // then shows neither a card nor a waiting state, and the log names the reason. After the second
  // answer the band shows 80, as the line is slower than the plan of 100.
  it('logs missing speeds, and asks again when their error is closed', () => {
    const page = openSubpage(InternetSpeedSubpageComponent);
    answer('/availableCapability', {});
    answer('/internet-details', { downloadSpeed: '100' });
    expect([page.find(CARD), page.find('.waiting')]).toEqual([null, null]);
    expect(loggedLine()).toMatch(/loading error .*9001, vcn: 100\) -- Subscription speed missing\.$/);

    page.press('Close error message');
    answer('/internet-details', { downloadSpeed: '100', uploadSpeed: '20' });

    expect(page.text('.band')).toContain('80 Mbit/s');
  });

  // The second case leaves out the mobile flag, which has to count as not OK. The two failures
  // differ in text and label: a 404 asks the customer to set the booster up, a 500 calls it
  // unavailable.
  it.each([
    [{ routerStatusOk: true, mobileStatusOk: true }, /router is OK .* network is OK$/, 'in-operation-ok'],
    [{ routerStatusOk: true }, /router is OK .* network is not OK Display help$/, 'in-operation-not-ok'],
    [404, /Please set up your Internet Booster\. Display help$/, 'not-yet-installed'],
    [500, /currently unavailable.* Display help$/, 'in-operation-not-ok'],
  ])('tells the state of a booster that answers %j', (connection, text, label) => {
    const page = open({ details: { hasInternetBoosterAbo: true } });
    answer('/connectionInfo', connection);

    expect(page.text('.card-centre')).toMatch(text);
    expect(page.events()).toContain(`view tile-internet-booster internet-speed ${label}`);
  });

  it('follows a booster through its errors, but not through a lost connection', () => {
    const page = open({ details: { hasInternetBoosterAbo: true } });
    // Answers the open request and then refreshes, so that the next call finds a new one to
    // answer. The text is read while that one is still open, which also shows that a refresh
    // doesn't clear the display.
    const status = (connection: object | number) => {
      answer('/connectionInfo', connection);
      TestBed.inject(Store).dispatch(refreshed());
      return page.text('.card-centre .rows');
    };

    expect(status({ routerStatusOk: true, mobileStatusOk: true })).toContain('router is OK');
    expect(status(500)).toContain('currently unavailable');
    expect(status(404)).toContain('set up');
    // Angular reports a status of 0 when no response came at all. That says nothing about the
    // booster, so the text of the 404 before it has to stay.
    expect(status(0)).toContain('set up');
  });

  const northEast = { order: 2, direction: 'NORTH-EAST', speed: 150 };
  const anywhere = { order: 1, direction: 'ALL', speed: 80 };

  // The number of directions decides the element: two make a numbered list, one a plain list, and
  // a failed request the info box.
  it.each([
    [[northEast, anywhere], 'ol', /^North-East \(maximum 150 Mbit\/s\) All directions/],
    [[anywhere], 'ul', /^All directions possible \(maximum 80 Mbit\/s\)$/],
    [500, '.info-box', /^No recommendations/],
  ])('lists the directions %j as %s', (directions, element, text) => {
    const page = open({ details: { hasInternetBoosterAbo: true } });
    answer('/orientationinfo', directions);

    expect(page.text(`care-booster-orientation-recommendation ${element}`)).toMatch(text);
  });
});
