import { HttpTestingController } from '@angular/common/http/testing';
import { DeferBlockBehavior, TestBed } from '@angular/core/testing';
import {
  buildEmptyItemModel,
  HubNavigationService,
  ItemModel,
  ItemStatus,
  PresentationStyle,
  ProductType,
  ResponsiveService,
  refreshed,
} from '@care-core';
import { loadProducts, logIn, provideCustomerAndBackEnd } from '@care-core/testing';
import { CardSubjects } from '@front-end-library';
import { failure, openCard, provideCardSurroundings, requestTo } from '@front-end-library/testing';
import { Store } from '@ngrx/store';
import { of, Subject } from 'rxjs';
import { provideMobilePanelStores } from '../products/mobile-panel.store';
import { anArea, aSim, aUnit } from '../testing';
import texts from '../texts/en.json';
import { FreeUnitState } from '../usage/usage';
import { PostpaidMobileHubComponent } from './postpaid-mobile-hub.component';

const { PHONE, DESKTOP } = PresentationStyle;
const navigateByUrl = vi.fn();

const line = (n: number, differences: Partial<ItemModel> = {}): ItemModel => ({
  ...buildEmptyItemModel(),
  id: `A${n}`,
  integrationId: `I${n}`,
  bundleIntegrationId: `B${n}`,
  subscriptionId: `S${n}`,
  name: `+4179000000${n}`,
  description: 'Quadra mobile M',
  productType: ProductType.MOBILE_VOICE,
  ...differences,
});

const forwarding = (toggleState: string) => [
  {
    name: 'callforwarding',
    toggleState,
    configuration: { type: 'basic', value: '41790000009' },
    links: [{}, { href: '/qox/toggle' }],
  },
];

/** By a piece of the address; a number is the status of a failure. */
const ordinary = {
  'subscription-change': {},
  freeunits: { freeunitAreas: [anArea('SWITZERLAND', [aUnit('Data')])] },
  'bundle-details': { price: 65, options: [{ title: 'Roaming' }] },
  'quick-actions': forwarding('deactivated'),
  restamount: { price: 30.5, restAmount: 450, remainingPeriod: 15, duration: 24 },
  '/imei/': { imeisv: '35' },
  serviceconfiguration: { connectivities: [aSim('89')] },
  warrantydates: [{ warrantyDate: '2001-02-03', assurance: true }],
};

/** Answers whatever is asked, also what the answers lead to, and gives the addresses. */
function answer(differences: Record<string, object | number> = {}): string[] {
  TestBed.tick();
  const requests = TestBed.inject(HttpTestingController).match(() => true);
  const answers = Object.entries({ ...ordinary, ...differences });
  for (const [piece, body] of answers) {
    const isFor = (address: string) => answers.find(([piece]) => address.includes(piece))?.[0] === piece;
    for (const open of requests.filter(({ request, cancelled }) => !cancelled && isFor(request.url))) {
      if (typeof body === 'number') open.flush(...failure(body));
      else open.flush(body);
    }
  }
  return requests.length ? [...requests.map(({ request }) => request.url), ...answer(differences)] : [];
}

async function open(mobileItem = line(1), { style = DESKTOP, isSme = false } = {}) {
  TestBed.configureTestingModule({
    deferBlockBehavior: mobileItem.status === ItemStatus.SUSPENDED ? DeferBlockBehavior.Manual : undefined,
    providers: [
      provideCustomerAndBackEnd(),
      provideCardSurroundings(texts, {
        COMMON: { YES: 'Yes' },
        PRICEANDBENEFIT: { BENEFIT: { MONTH: '.–/month' }, MONTH: { BENEFIT: '/month' } },
      }),
      provideMobilePanelStores(),
      { provide: ResponsiveService, useValue: { onPresentationStyleChange: () => of(style) } },
      { provide: HubNavigationService, useValue: { navigateByUrl } },
    ],
  });
  logIn({ vcn: '100' });
  loadProducts({ mobileSubscriptions: [mobileItem, line(2)] });
  const hub = openCard(PostpaidMobileHubComponent, { mobileItem, vcn: '100', isSme });
  await vi.dynamicImportSettled();
  TestBed.tick();
  return {
    ...hub,
    isWaiting: () => !!hub.find('.hub-widgets care-loader'),
    shown: () => [...(hub.find('.hub-widgets')?.querySelectorAll(':scope > :not([hidden]) h3') ?? [])].map(textOf),
    widget: (name: string) => hub.text(`care-${name} .body-section`),
  };
}

const textOf = ({ textContent }: Element) => textContent?.trim();

describe('the hub', () => {
  it('asks for everything once, and shows and counts its widgets when all have reported', async () => {
    const hub = await open(line(1, { productId: '5-22QW9' }));
    expect([hub.isWaiting(), hub.events()]).toEqual([true, []]);

    const asked = answer();

    expect([asked.length, new Set(asked).size, hub.isWaiting()]).toEqual([7, 7, false]);
    expect(hub.shown()).toEqual([
      'Use of included units',
      'Device payment in instalments',
      'Quick access',
      'Active options',
    ]);
    expect(hub.events()).toEqual(
      ['simple-pay', 'quick-access', 'usage', 'active-options'].map(
        (name) => `view tile-${name} mobile-hub show-${name}-widget`,
      ),
    );
    expect(hub.widget('simple-pay-widget')).toBe(
      'Monthly instalment 30.50 15 of 24 still outstanding Remaining amount 450',
    );
  });

  it.each([
    [forwarding('activated'), 'visible'],
    [[], 'hidden'],
  ])('waits five seconds for a slow answer, whose place then stays (%#)', async (quickActions, visibility) => {
    vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'setInterval', 'clearInterval'] });
    const hub = await open();
    const slow = requestTo('quick-actions');
    answer();
    expect(hub.isWaiting()).toBe(true);

    vi.advanceTimersByTime(5000);
    const places = hub.shown();
    expect([hub.isWaiting(), places.length]).toEqual([false, 4]);
    slow.flush(quickActions);

    expect(hub.shown()).toEqual(places);
    expect(getComputedStyle(hub.find('care-quick-action')!).visibility).toBe(visibility);
    vi.useRealTimers();
  });

  it('waits for no order that holds a widget back, which gets its place', async () => {
    const hub = await open();
    const order = new Subject<void>();
    TestBed.inject(CardSubjects).order(line(2).name, order, { title: 'Roaming' }).subscribe();
    hub.setInputs({ mobileItem: line(2) });
    answer();
    expect([hub.isWaiting(), hub.shown().length, hub.find('care-switch')]).toEqual([false, 4, null]);

    order.complete();
    answer();
    expect([hub.shown().length, hub.find('care-switch')]).toEqual([4, expect.anything()]);
  });

  it('stays as it is when a refresh brings the same line anew', async () => {
    const hub = await open();
    answer();

    hub.setInputs({ mobileItem: line(1) });

    expect([hub.isWaiting(), answer(), hub.events().length]).toEqual([false, [], 4]);
  });

  it('tries its failed widgets again, each request once, when the customer is back', async () => {
    const hub = await open(line(1, { productId: '5-22QW9' }));
    answer({ freeunits: 500, 'bundle-details': 500, 'quick-actions': 500, restamount: 500, serviceconfiguration: 500 });
    expect(hub.find('[role="alert"]')).not.toBeNull();

    TestBed.inject(Store).dispatch(refreshed());
    const asked = answer();

    expect([asked.length, new Set(asked).size, hub.find('[role="alert"]')]).toEqual([7, 7, null]);
    expect(hub.text('care-mobile-hub-header')).toContain('65');
    expect(hub.text('care-hub-links')).toContain('Devices & SIM');
  });

  it.each(['price', 'remainingPeriod', 'duration'])('shows no instalment without its %s', async (field) => {
    const hub = await open(line(1, { productId: '5-22QW9' }));
    answer({ restamount: { ...ordinary.restamount, [field]: undefined } });
    expect(hub.find('care-simple-pay-widget [role="alert"]')).not.toBeNull();
  });

  it('starts over for another line, and keeps nothing of the one before', async () => {
    const hub = await open();
    answer();

    hub.setInputs({ mobileItem: line(2) });
    expect([hub.isWaiting(), hub.find('care-switch')]).toEqual([true, null]);
    answer({ 'bundle-details': 500, 'quick-actions': [] });

    expect(hub.text('care-mobile-hub-header')).toBe('079 000 00 02 Quadra mobile M');
    expect(hub.shown()).toEqual([
      'Use of included units',
      'Active options',
      'Phone A',
      'New Quadra mobile subscriptions',
    ]);
    expect(hub.find('care-postpaid-options-widget [role="alert"]')).not.toBeNull();

    hub.setInputs({ mobileItem: line(1) });
    answer();
    expect([hub.isWaiting(), hub.find('[role="alert"]')]).toEqual([false, null]);
  });

  it('tells a special price and the discount without a device', async () => {
    const hub = await open();
    answer({ 'bundle-details': { price: 64.5, hasSpecialPrice: true, benefits: [{ title: 'N_SIM Only' }] } });

    expect(hub.text('care-mobile-hub-header')).toContain(
      'Quadra mobile M, with discount on subscription price Your special price: 64.50/month',
    );
  });

  it.each([
    [403, false],
    [500, true],
  ])('offers a business user the new subscriptions unless the probe refuses (%i)', async (status, isOffered) => {
    const hub = await open(line(1), { isSme: true });
    answer({ 'subscription-change': status, 'bundle-details': { price: 65, showQuadraMobileGoPromotion: true } });

    expect(hub.shown().includes('New Quadra mobile subscriptions')).toBe(isOffered);
  });

  it('builds neither header, widgets nor links for a suspended line', async () => {
    const hub = await open(line(1, { status: ItemStatus.SUSPENDED }));

    expect(answer()).toEqual([expect.stringContaining('serviceconfiguration')]);
    expect(hub.find('.hub-columns, care-mobile-hub-header')).toBeNull();
  });

  it('names the device of a waiting SIM as text, and passes over a reason that it does not know', async () => {
    const hub = await open(line(1, { blockedReason: ['NEW_REASON'] }));
    const waiting = aSim('90', { connectivityStatus: 'pending', device: { brand: '<b>X</b>' } });
    answer({ serviceconfiguration: { connectivities: [aSim('89'), waiting] } });

    expect(hub.text('care-mobile-hub-notifications')).toBe(
      'Your replacement SIM for your <b>X</b> is not activated. Activate replacement SIM',
    );
    expect(hub.find('care-pending-sim-hint a')?.getAttribute('href')).toBe('dashboard/mobile/devices/B1/device/90');
    hub.press('care-hub-links a');
    expect(navigateByUrl).toHaveBeenLastCalledWith('dashboard/mobile/devices/B1');
  });

  it('has neither forwarding nor mailbox for a data line, and no usage page for an old plan', async () => {
    const hub = await open(line(1, { productType: ProductType.MOBILE_DATA, description: 'Classic' }));
    answer();

    expect(hub.shown()).not.toContain('Quick access');
    expect(hub.text('care-hub-links')).not.toMatch(/VOXILO|Revirevidi|Actual usage/);
    expect(hub.widget('postpaid-hub-usage')).toMatch(/^More information/);
  });
});

describe('the usage', () => {
  const limited = aUnit('Limited', { type: 'subscription', state: FreeUnitState.WARNING });
  const flat = aUnit('Flat', { unlimited: true });

  it.each([
    [[anArea('ZONE_A', [flat]), anArea('SWITZERLAND', [limited, aUnit('Home')])], 'SWITZERLAND', 'Period 1'],
    [[anArea('SWITZERLAND', [aUnit('Home')]), anArea('ZONE_A', [limited])], 'ZONE_A', 'Period 1'],
    [[anArea('SWITZERLAND', [flat]), anArea('ZONE_A', [flat])], 'ZONE_A', ''],
  ])('shows the first zone with a limit, or else the first (%#)', async (freeunitAreas, zone, period) => {
    const hub = await open(line(1), { style: PHONE });
    answer({ freeunits: { freeunitAreas } });
    expect(hub.text('care-usage-tile .period')).toBe(period);

    hub.press('care-usage-tile a');

    expect(hub.events().at(-1)).toBe(`link tile-consumption-Title of ${zone} mobile-hub go-to-current-usage`);
    expect(navigateByUrl).toHaveBeenLastCalledWith('dashboard/mobile/current-usage/B1');
  });

  it.each([
    [true, 403, /^Further information/],
    [false, 403, /^Unavailable/],
    [true, { freeunitAreas: [] }, /^Unavailable/],
  ])('fails unless a business user (%s) is refused (%j)', async (isSme, freeunits, text) => {
    const hub = await open(line(1), { style: PHONE, isSme });
    answer({ freeunits });

    expect(hub.widget('usage-tile')).toMatch(text);
  });
});

it.each([
  [DESKTOP, 'A B C Multi Device'],
  [PHONE, 'A B ...'],
])('lists the options that fit on a %s', async (style, text) => {
  const hub = await open(line(1), { style });
  answer({
    'bundle-details': {
      options: [{ title: 'A' }, { title: 'B' }],
      otherOptions: [{ title: 'C', countAsOption: true }, { title: 'D' }],
    },
    serviceconfiguration: { connectivities: [aSim('89'), aSim('90')] },
  });

  expect(hub.widget('postpaid-options-widget')).toBe(text);
  expect(hub.shown()).not.toContain('Devices & SIM');
});

it.each([
  [{}, 'Manufacturer: Phone Guarantee expired on: 03.02.2001 Insurance: Yes'],
  [{ warrantydates: [{ warrantyDate: '2999-02-03' }] }, 'Manufacturer: Phone Guarantee until: 03.02.2999'],
  [{ warrantydates: [{ warrantyDate: 'soon' }] }, 'Manufacturer: Phone'],
  [{ '/imei/': 500 }, 'Manufacturer: Phone'],
])('tells what is known of the main device (%j)', async (differences, text) => {
  const hub = await open();
  answer(differences);
  expect(hub.widget('device-information-widget')).toBe(text);

  hub.press('care-device-information-widget a');

  expect(navigateByUrl).toHaveBeenLastCalledWith('dashboard/mobile/devices/B1/device/89?useCase=viewMobileDeviceInfo');
});

it.each([
  [PHONE, 500, 'toggle-on', 'Error'],
  [DESKTOP, forwarding('activated'), 'off', 'Your configuration was saved and activated.'],
])('switches the forwarding once on a %s, and reads it anew afterwards', async (style, toggle, action, outcome) => {
  const hub = await open(line(1), { style });
  answer();
  expect(hub.widget('quick-action')).toMatch(/All to:? \+41 79 000 00 09 switched off/);

  hub.press('switched off');
  hub.press('care-switch input');

  expect(answer({ toggle }).filter((url) => url === '/qox/toggle')).toHaveLength(1);
  expect(hub.widget('quick-action')).toBe(outcome);
  expect(hub.events().slice(4)).toEqual([`${action} tile-quick-access mobile-hub forward-calls`]);

  hub.press('qox-card-close button');
  answer({ 'quick-actions': forwarding('activated') });
  expect(hub.widget('quick-action')).toMatch(/switched on$/);
});
