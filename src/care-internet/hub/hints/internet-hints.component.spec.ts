import { ItemStatus } from '@care-core';
import { SessionChannel } from '@front-end-library';
import { answer, openCard, requestsTo } from '@front-end-library/testing';
import { createBundle } from '../../testing';
import { setUpHub } from '../testing';
import { InternetHintsComponent } from './internet-hints.component';

const teaser = { showTeaser: true, maxSpeedWithBooster: '<b>300</b>', orderLink: 'https://portal.example/booster' };
const advice = { id: 'R/1', subType: 'rule', workaround: { title: 'Slow', description: '<b>Restart</b>' } };
const CLOSE = 'care-close-icon button';
const LATER = '.button--secondary';

function open({ booster = {}, recommendations = [] as object[] | number, inputs = {}, capability = {} } = {}) {
  const { items, bundleAdditionalParameters } = createBundle();
  const hints = openCard(InternetHintsComponent, {
    accountNumber: '9001',
    accessId: 'ACC1',
    internetItem: items[1],
    internetBundleParams: bundleAdditionalParameters,
    outages: [],
    ...inputs,
  });
  requestsTo('internet-details').forEach((call) => call.flush({ internetBooster: booster }));
  requestsTo('whitelists').forEach((call) => call.flush({ status: true }));
  answer('availableCapability', capability);
  answer('prioritized', typeof recommendations === 'number' ? recommendations : { outages: recommendations });
  return { ...hints, message: () => hints.find('.message')?.innerHTML, button: () => hints.find('a.button') };
}

describe('care-internet-hints', () => {
  beforeEach(() => [localStorage, sessionStorage].forEach((storage) => storage.clear()));

  it('says why a line is blocked and that its router is outdated, also when the recommendations fail', () => {
    setUpHub();
    const blocked = createBundle({ status: ItemStatus.BLOCKED, blockedReason: ['BARRING_INTERNET_BLOCKED'] });
    const hints = open({ booster: teaser, recommendations: 500, inputs: { internetItem: blocked.items[1] } });
    answer('router/v1', { oui: 'A', productClass: 'B', serialNumber: 'C', deviceFamily: 'DUNMIRA_GRANDE_FAMILY' });

    expect(hints.text('care-infobox-container')).toMatch(/INTERNET\.BLOCKED.*ROUTER_END_OF_LIFE/);
    expect(hints.find('care-booster-teaser')).toBeNull();
  });

  it.each([
    [LATER, 'Internet Booster'],
    [CLOSE, 'Slow'],
  ])('shows no hint in the session after "%s", and in the next one "%s"', (control, nextHint) => {
    setUpHub();
    const visit = () => open({ booster: teaser, recommendations: [advice] });
    const hints = visit();
    expect(hints.message()).toContain('up to &lt;b&gt;300');

    hints.press(control);
    expect([hints.message(), visit().message()]).toEqual([undefined, undefined]);

    sessionStorage.clear();
    expect(visit().message()).toContain(nextHint);
  });

  it.each([
    [SessionChannel.SELFCARE, CLOSE, 1, null],
    [SessionChannel.SELFCARE, LATER, 0, 'true'],
    [SessionChannel.VEKO, CLOSE, 0, 'true'],
  ])('in channel %s lets "%s" delete a recommendation %d times', (channel, control, deletions, sessionMark) => {
    setUpHub({ channel });
    const hints = open({ recommendations: [advice] });
    expect([hints.message(), hints.button()]).toEqual(['Slow<br><b>Restart</b>', null]);

    hints.press(control);

    expect(requestsTo('/100/recommendation/R%2F1')).toHaveLength(deletions);
    expect([hints.message(), sessionStorage.getItem('hideAllHints.9001')]).toEqual([undefined, sessionMark]);
    expect(localStorage).toHaveLength(0);
  });

  it('words a recommendation without a workaround by its title and description', () => {
    setUpHub();

    expect(open({ recommendations: [{ title: 'a < b', description: 'Call' }] }).message()).toBe('a &lt; b<br>Call');
  });

  it('leads to the catalogue when the booster needs another plan', () => {
    setUpHub();
    const button = open({ booster: { ...teaser, aboUpgradeNeeded: true } }).button();

    expect(button?.textContent).toBe('Switch to Quadra home');
    expect(button?.getAttribute('href')).toContain(
      '/map/online/qualifyOrder.html?mode=catalogRES&selectedAccessId=ACC1',
    );
  });

  it('orders the new fibre standard with the speeds that are known, and speaks no tags', () => {
    setUpHub();
    const internetItem = createBundle({ name: 'Velmaro Top' }).items[1];
    const hints = open({
      inputs: { bundleId: '5-2B7TI', assetIntegrationId: 'BI1', internetItem },
      capability: { technology: 'SHARED_FIBER', maxDownSpeed: 1_000_000, minUpSpeed: 5 },
    });
    expect(hints.message()).toContain('Upgrade to 1 Gbit/s now<br><br>');
    expect(hints.text('p.sr-only')).toContain('Upgrade to 1 Gigabits per second now The new');

    expect(answer('sidegrade/encrypt', 'https://portal.example/fibre').urlWithParams).toContain(
      '?vcn=100&assetIntegrationId=BI1&currentTechnology=VDSL&targetTechnology=XGSPON&accessId=ACC1' +
        '&uniqueAddressId=Z1&maxDownSpeed=1000000&minUpSpeed=5&lang=',
    );
    expect(hints.button()?.getAttribute('href')).toBe('https://portal.example/fibre');
  });
});
