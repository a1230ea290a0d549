/*
 * Opens the whole internet hub with prepared answers and checks which hint appears, what closing
 * it stores and where its button leads. open builds the hub but answers nothing; chooseHint and
 * answerRouter do that afterwards, so a test decides on the order. openInTime runs both and waits
 * for the boxes, for tests in which the hint isn't late. Both storages are emptied before each
 * test, since a mark left by one would hide the hints of the next.
 */
import { TestBed } from '@angular/core/testing';
import { ItemStatus, refreshed } from '@care-core';
import { SessionChannel } from '@front-end-library';
import { answer, openCard, requestsTo } from '@front-end-library/testing';
import { Store } from '@ngrx/store';
import { createBundle } from '../../testing';
import { InternetHubComponent } from '../internet-hub.component';
import { setUpHub } from '../testing';

/**
 * The tags in the speed are there to be escaped: a test expects to find them as visible text in
 * the message.
 */
const teaser = { showTeaser: true, maxSpeedWithBooster: '<b>300</b>', orderLink: 'https://portal.example/booster' };
/**
 * The slash in the id has to arrive as %2F in the path of the delete request, and the tags of the
 * workaround have to stay markup.
 */
const advice = { id: 'R/1', subType: 'rule', workaround: { title: 'Slow', description: '<b>Restart</b>' } };
const CLOSE = 'care-close-icon button';
const LATER = '.button--secondary';

/**
 * Recommendations are either the list to answer with or a number such as 500, which makes the
 * request fail.
 */
function open({
  bundle = createBundle(),
  deviceFamily = 'ROUTELIA_FAMILY',
  booster = {},
  recommendations = [] as object[] | number,
  capability = {},
} = {}) {
  const hub = openCard(InternetHubComponent, {
    accountNumber: '9001',
    bundle,
    internetItem: bundle.items[1],
    internetBundleParams: bundle.bundleAdditionalParameters,
  });
  // A path that nobody has asked for is no error here: there is nothing to loop over then. So the
  // same helper serves visits that send different requests.
  const answerAll = (path: string, body: object | number) => requestsTo(path).forEach((asked) => answer(asked, body));
  const chooseHint = () => {
    answerAll('outages', { outages: [] });
    answerAll('internet-details', { internetBooster: booster });
    answerAll('whitelists', { status: true });
    answerAll('availableCapability', capability);
    answerAll('prioritized', typeof recommendations === 'number' ? recommendations : { outages: recommendations });
  };
  const answerRouter = () => answerAll('router/v1', { oui: 'A', productClass: 'B', serialNumber: 'C', deviceFamily });
  return {
    ...hub,
    chooseHint,
    answerRouter,
    message: () => hub.find('care-internet-hints .message')?.innerHTML,
    button: () => hub.find('care-internet-hints a.button'),
  };
}

/**
 * The answers for the hint come before that of the router, so the hub doesn't have to appear
 * without its hint.
 */
async function openInTime(options?: Parameters<typeof open>[0]) {
  const hub = open(options);
  hub.chooseHint();
  hub.answerRouter();
  await vi.dynamicImportSettled(); // the boxes are fetched
  return hub;
}

describe('care-internet-hints', () => {
  beforeEach(() => [localStorage, sessionStorage].forEach((storage) => storage.clear()));
  // Restoring the timers here, rather than at the end of the test that fakes them, works even when
  // that test fails.
  afterEach(() => vi.useRealTimers());

  it('says why a line is blocked and that its router is outdated, even when the recommendations fail', async () => {
    setUpHub();
    const blocked = createBundle({ status: ItemStatus.BLOCKED, blockedReason: ['BARRING_INTERNET_BLOCKED'] });
    // The booster teaser would be on offer, but getHint fails along with the recommendations, so
    // no hint is chosen. The info boxes depend only on the item and the router and appear
    // nevertheless.
    const hints = await openInTime({
      bundle: blocked,
      deviceFamily: 'DUNMIRA_GRANDE_FAMILY',
      booster: teaser,
      recommendations: 500,
    });

    expect(hints.text('care-infobox-container')).toMatch(/INTERNET\.BLOCKED.*ROUTER_END_OF_LIFE/);
    expect(hints.find('care-booster-teaser')).toBeNull();
  });

  // The "later" button leaves only the session mark, so the booster is offered again in the next
  // session. The close icon also leaves a permanent one, and the recommendation moves up in its
  // place.
  it.each([
    [LATER, 'Internet Booster'],
    [CLOSE, 'Slow'],
  ])('shows no hint in the session after "%s", and in the next one "%s"', async (control, nextHint) => {
    setUpHub();
    const visit = () => openInTime({ booster: teaser, recommendations: [advice] });
    const hints = await visit();
    expect(hints.message()).toContain('up to &lt;b&gt;300');

    hints.press(control);
    expect([hints.message(), (await visit()).message()]).toEqual([undefined, undefined]);

    // This stands for a new session: the session mark goes, while permanent marks in localStorage
    // stay.
    sessionStorage.clear();
    // Empties the choices kept in HintService. Otherwise the next visit would start from the
    // booster hint again, even where it has been closed for good.
    TestBed.inject(Store).dispatch(refreshed());
    expect((await visit()).message()).toContain(nextHint);
  });

  // The last two columns are the expected number of delete requests and the expected session mark.
  // Only closing for good in the customer's own channel reaches the back end, and it leaves no
  // session mark; the other rows end in close(false), which sets one.
  it.each([
    [SessionChannel.SELFCARE, CLOSE, 1, null],
    [SessionChannel.SELFCARE, LATER, 0, 'true'],
    [SessionChannel.VEKO, CLOSE, 0, 'true'],
  ])('in channel %s lets "%s" delete a recommendation %d times', async (channel, control, deletions, sessionMark) => {
    setUpHub({ channel });
    const hints = await openInTime({ recommendations: [advice] });
    expect([hints.message(), hints.button()]).toEqual(['Slow<br><b>Restart</b>', null]);

    hints.press(control);

    expect(requestsTo('/100/recommendation/R%2F1')).toHaveLength(deletions);
    expect([hints.message(), sessionStorage.getItem('hideAllHints.9001')]).toEqual([undefined, sessionMark]);
    // Recommendations leave no permanent mark on the device, whichever way they are closed.
    expect(localStorage).toHaveLength(0);
  });

  it('takes the offer of a booster away from who has ordered one', async () => {
    setUpHub();
    const hints = await openInTime({ booster: teaser });
    expect(hints.message()).toContain('Internet Booster');

    TestBed.inject(Store).dispatch(refreshed());
    // Only the internet details are answered again, not the other questions behind a choice. The
    // teaser must go because of the new details alone.
    answer('internet-details', { internetBooster: { ...teaser, showTeaser: false } });
    expect(hints.message()).toBeUndefined();
  });

  it('words a recommendation without a workaround by its title and description', async () => {
    setUpHub();

    expect((await openInTime({ recommendations: [{ title: 'a < b', description: 'Call' }] })).message()).toBe(
      'a &lt; b<br>Call',
    );
  });

  it('keeps a hint that would push the hub down for the next visit, until it is closed for good', async () => {
    // setTimeout is left real on purpose, as the dynamic imports awaited further down still have
    // to settle.
    vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval', 'Date'] });
    setUpHub();
    const hints = open({ recommendations: [advice] });
    hints.answerRouter();
    // After the router has answered, the hub still holds its place for the hint at 1499 ms. The
    // next millisecond completes 1500, and the hub appears without it; the hint chosen after that
    // is too late and is only kept.
    vi.advanceTimersByTime(1499);
    TestBed.tick();
    expect(hints.find('care-hub')).toBeNull();

    vi.advanceTimersByTime(1);
    hints.chooseHint();
    expect([!!hints.find('care-hub'), hints.message()]).toEqual([true, undefined]);

    // Nothing is answered during this visit, so its hint can only be the one kept from the visit
    // before.
    const nextVisit = open();
    await vi.dynamicImportSettled();
    expect(nextVisit.message()).toContain('Slow');
    nextVisit.press(`care-internet-hints ${CLOSE}`);
    const lastVisit = open();
    await vi.dynamicImportSettled();
    expect(lastVisit.message()).toBeUndefined();
  });

  it('leads to the catalogue when the booster needs another plan', async () => {
    setUpHub();
    const button = (await openInTime({ booster: { ...teaser, aboUpgradeNeeded: true } })).button();

    expect(button?.textContent).toBe('Switch to Quadra home');
    expect(button?.getAttribute('href')).toContain(
      '/map/online/qualifyOrder.html?mode=catalogRES&selectedAccessId=ACC1',
    );
  });

  it('orders the new fibre standard with the speeds that are known, and speaks no tags', async () => {
    setUpHub();
    const bundle = createBundle({ name: 'Velmaro Top' });
    bundle.items[0].productId = '5-2B7TI';
    const hints = await openInTime({
      bundle,
      capability: { technology: 'SHARED_FIBER', maxDownSpeed: 1_000_000, minUpSpeed: 5 },
    });
    expect(hints.message()).toContain('Upgrade to 1&nbsp;Gbit/s now<br><br>');
    expect(hints.text('p.sr-only')).toContain('Upgrade to 1 Gigabits per second now The new');

    // SHARED_FIBER goes out under the name XGSPON. Of the speeds, only the two in the capability
    // appear, because the others are left out rather than sent empty.
    expect(answer('sidegrade/encrypt', 'https://portal.example/fibre').urlWithParams).toContain(
      '?vcn=100&assetIntegrationId=BI1&currentTechnology=VDSL&targetTechnology=XGSPON&accessId=ACC1' +
        '&uniqueAddressId=Z1&maxDownSpeed=1000000&minUpSpeed=5&lang=',
    );
    expect(hints.button()?.getAttribute('href')).toBe('https://portal.example/fibre');
  });
});
