/*
 * Drives the hub through a real TestBed with HTTP answers given by hand, so each test decides
 * which back-end answer arrives, fails or stays out. Tests start with `open`, which sets up the
 * surroundings, renders the card and answers the router request, because nothing of the hub shows
 * before that. They then answer further requests and read tile texts, link titles, tracked events
 * and opened addresses. The order matters: an answer can only be given once the hub has sent the
 * matching request.
 */
import { TestBed } from '@angular/core/testing';
import { PresentationStyle } from '@care-core';
import { answer, openCard, requestsTo } from '@front-end-library/testing';
import { createBundle } from '../testing';
import { InternetHubComponent } from './internet-hub.component';
import { setUpHub } from './testing';

const { PHONE, DESKTOP } = PresentationStyle;
/**
 * Only the family varies between the tests. The model stays R2, so that a changed label or place
 * can only come from the family or from a failure.
 */
const routerOf = (deviceFamily: string) => ({
  oui: 'A',
  productClass: 'B',
  serialNumber: 'C',
  routerModel: 'R2',
  deviceType: 'ROUTELIA_2',
  deviceFamily,
});

/**
 * Opens the hub up to the point where the router is known. A number as `router` makes that request
 * fail with this HTTP status, an object is its successful answer. The helpers returned look the
 * page up anew at each call, so they can be used before and after a later answer.
 */
function open({
  style = DESKTOP,
  router = routerOf('ROUTELIA_FAMILY') as object | number,
  bundle = createBundle(),
} = {}) {
  const opened = setUpHub({ style, bundle });
  // Has to be stored before the card opens. The check after the router's answer moves no clock, so
  // the hint must be settled by then and not wait for its time limit.
  sessionStorage.setItem('hideAllHints.9001', 'true');
  const hub = openCard(InternetHubComponent, { accountNumber: '9001', bundle, internetItem: bundle.items[1] });
  // The two checks around the router's answer hold for every test that calls `open`, the failing
  // routers included: no hub before the answer, a hub right after it, even after a 404 or 503.
  expect(hub.find('care-hub')).toBeNull();
  answer('router/v1/9001', router);
  expect(hub.find('care-hub')).not.toBeNull();

  return {
    ...hub,
    opened,
    tile: (name: string) => hub.text(`care-internet-${name} .body-section`),
    links: () =>
      [...(hub.find('.hub-links')?.querySelectorAll('.row__title') ?? [])].map((row) => row.textContent.trim()),
    follow: (position: number) => hub.press(`care-link:nth-of-type(${position}) a`),
  };
}

describe('care-internet-hub', () => {
  // The component keeps its template in a file of its own, so compiling is asynchronous and the
  // returned promise must be awaited. `setUpHub` may still add providers later, as nothing has
  // been injected yet.
  beforeEach(() => TestBed.configureTestingModule({ imports: [InternetHubComponent] }).compileComponents());

  it.each([
    [routerOf('ROUTELIA_FAMILY'), 'R2', { wlan: true, reindeer: false }],
    [routerOf('NETOPIA_FAMILY'), 'R2', { wlan: true, reindeer: true }],
    [routerOf('OTHER'), 'R2', { wlan: false, reindeer: true }],
    [404, 'router-error', { wlan: false, reindeer: true }],
    [503, 'router-error', { wlan: true, reindeer: true }],
  ])('with the router %j', async (router, label, places) => {
    // The two failures differ: after a 404 the WLAN tile is gone, after a 503 it stays. Both are
    // tracked as `router-error`.
    const hub = open({ router });
    // Parts of the hub may come after the first drawing. Without this wait a missing element could
    // merely be a late one.
    await hub.fixture.whenStable();

    expect({ wlan: !!hub.find('care-wlan-overview'), reindeer: !!hub.find('care-reindeer-flyout') }).toEqual(places);
    // Compares the whole filtered list, so a second view event for the same router would fail the
    // test too.
    expect(hub.events().filter((event) => event.includes('router-type'))).toEqual([
      `view internet-hub router-type ${label}`,
    ]);
  });

  it('lets no tile wait for ever when the access id cannot be had, and tries again when asked', () => {
    const hub = open({ style: PHONE, bundle: createBundle({ selectedAccessId: '' }) });
    // Status and subscription both hang on the access id. Its failure must bring each tile to a
    // final text instead of leaving it loading, and the bundle details must not be asked for at
    // all.
    answer('accessid/9001', 500);

    expect(hub.tile('status')).toBe('Unavailable');
    expect(hub.tile('abo-info')).toBe('N/A N/A Max. up and download');
    expect(requestsTo('bundle-details')).toEqual([]);

    // Closing the error of one card starts the chain from its beginning: first the access id
    // again, then the details that need it.
    hub.press('care-internet-security care-card-error button');
    answer('accessid/9001', { accessId: 'ACC1' });
    answer('internet-details', { options: ['internet security'] });
    expect(hub.text('[card-link]')).toBe('Find out more Order Internet Security');
  });

  describe('status', () => {
    const info = (type: string) => ({ type, label: type, value: '<b>' });
    // Covers the cases of picking times: an entry without a type, mixed case in `endTime`, and an
    // end listed before the start. The incident shows start, then end, and leaves out the
    // estimate. The maintenance gets only the first two entries, so its estimate is all there is
    // to show. The value `<b>` must appear as plain text, not as markup.
    const infos = [{}, info('ESTIMATEDENDTIME'), info('endTime'), info('STARTTIME')];
    const incident = { id: 'a b', type: 'INCIDENT', title: 'Down', additionalInfos: infos };
    const maintenance = { type: 'CHANGE', title: 'Work', additionalInfos: infos.slice(0, 2) };

    it.each([
      [DESKTOP, [], 'Internet connection ok', [], 'icon-check-mark-2-circle'],
      [PHONE, [], 'Internet ok', [], 'icon-check-mark-2-circle'],
      [DESKTOP, [incident, maintenance], 'Down STARTTIME: <b> endTime: <b>', ['connection-problem'], 'icon-flash'],
      [DESKTOP, [maintenance], 'Work ESTIMATEDENDTIME: <b>', ['scheduled-maintenance'], 'icon-setting'],
      [PHONE, [incident], 'Disruption', ['connection-problem'], 'icon-flash'],
      [DESKTOP, [{ type: 'OTHER', title: 'Odd' }], 'Odd', [], undefined],
    ])('tells (%s) %j as "%s"', (style, outages, text, labels, icon) => {
      const hub = open({ style });
      answer('outages/v1/100?accessId=ACC1&services=INTERNET', { outages });

      expect(hub.tile('status')).toBe(text);
      expect(hub.icons('care-internet-status vyn-icon')[0]).toBe(icon);
      // The first event is the router view tracked during `open`, so it is cut off. An outage of
      // type OTHER shows its title but has neither an icon nor a view event.
      expect(hub.events().slice(1)).toEqual(labels.map((label) => `view tile-internet-status internet-hub ${label}`));
    });

    it.each([
      [incident, '#outageId=a%20b'],
      [maintenance, ''],
    ])('opens the status page on the outage', (outage, fragment) => {
      const hub = open();
      answer('outages', { outages: [outage] });
      hub.press('care-internet-status a');

      // The id `a b` must arrive encoded as `a%20b`. The maintenance has no id and so opens the
      // page without a fragment.
      expect(hub.opened).toEqual([`/en/residential/help/network-and-service-status.html${fragment}`]);
    });
  });

  describe('subscription', () => {
    // From 1000 Mbit/s on the speed is told in Gbit/s, so 2500 becomes 2.5. With 100 both ways the
    // phone tells a single figure for up and download.
    it.each([
      [DESKTOP, '2500', '2.5 Gbit/s max. Download 2.5 Gigabits per second max. Download 100 Mbit/s max. Upload'],
      [PHONE, '1000', '1 Gbit/s 1 Gigabits per second max. Download 100 Mbit/s 100 Megabits per second max. Upload'],
      [PHONE, '100', '100 Mbit/s 100 Megabits per second Max. up and download'],
    ])('shows (%s) a download of %s', (style, downloadSpeed, text) => {
      const hub = open({ style });
      expect(hub.tile('abo-info')).toContain('Download is being loaded...');
      answer('internet-details', { downloadSpeed, uploadSpeed: '100' });

      expect(hub.tile('abo-info')).toContain(text);
    });

    // With a backup the booster subscription decides between stick and toolkit, in the text and in
    // the picture. `RZ2` belongs to the device type ROUTELIA_2 from `routerOf`.
    it.each([
      [{}, 'R2', 'RZ2'],
      [{ internetBackup: 'YES' }, 'R2 + Internet Stick', 'BackupStick_RZ2'],
      [{ internetBackup: 'YES', hasInternetBoosterAbo: true }, 'R2 + Internet Booster', 'Toolkit_RZ2'],
    ])('shows the router of a line with %j', (details, line, picture) => {
      const hub = open();
      answer('internet-details', { options: [], ...details });

      expect(hub.text('.facts p:last-child')).toBe(line);
      expect(hub.find('.facts img')?.getAttribute('src')).toBe(`assets/care-internet/images/router/${picture}.jpg`);
    });
  });

  describe('links', () => {
    it('adds speed and fixed IP addresses when the back end has said yes', () => {
      const hub = open();
      expect(hub.links()).toEqual(['WLAN & Router', 'Adjust product', 'Security', 'Accessories', 'Technical support']);

      answer('features/internet-speed', { allowed: true });
      answer('fixedips', { hasFixedIps: true });
      // Speed goes in before Security and Fixed IP after it, so the links behind them move down.
      // `follow` counts positions and would then reach other links.
      expect(hub.links().slice(2, 5)).toEqual(['Speed', 'Security', 'Fixed IP']);
    });

    it('leads to the portal for the settings of another router, once for two taps', () => {
      const hub = open({ router: routerOf('DUNMIRA_BUSINESS_FAMILY') });
      hub.follow(1);
      // The second tap comes while the first exchange is still unanswered. One answer must lead to
      // exactly one opened page.
      hub.follow(1);

      expect(answer('parameterexchange', { exchangeId: 'X' }).body).toEqual({ bundle: '9001' });
      expect(hub.opened).toEqual([expect.stringMatching(/InternetService.*exchangeId=X/)]);
      expect(hub.links()).not.toContain('Accessories');
    });

    it('tracks the technical support only when it opens', () => {
      const hub = open();
      const tracked = () => hub.events().filter((event) => event.startsWith('link'));
      hub.follow(5);
      answer('parameterexchange', 500);
      // After the failed exchange nothing may be opened or tracked. The second tap then shows that
      // the link can still be used.
      expect([hub.opened, tracked()]).toEqual([[], []]);

      hub.follow(5);
      answer('parameterexchange', { exchangeId: 'X' });
      expect(hub.opened).toEqual([expect.stringContaining('pesId=X')]);
      expect(tracked()).toEqual(['link hub-navigation internet-hub technical-support']);
    });
  });
});
