/*
 * Runs the two tiles that load data against a simulated back end, from the request to the text,
 * the navigation and the tracked events. `open` renders a tile, `load` picks up its one pending
 * request, and the test answers that with `flush` before it looks at the card. Whatever was asked
 * and not expected makes the test fail afterwards.
 */
import { Type } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { HubNavigationService, PresentationStyle, ResponsiveService, ViewStateStoreService } from '@care-core';
import { CardState } from '@front-end-library';
import { backEnd, failure, openCard, provideCardSurroundings } from '@front-end-library/testing';
import { of } from 'rxjs';
import { voipItem } from '../testing';
import texts from '../texts/en.json';
import { CallForwardingTileComponent } from './call-forwarding-tile.component';
import { GlobalSpamTileComponent } from './global-spam-tile.component';

const { PHONE, DESKTOP } = PresentationStyle;
/**
 * Shared by the tests, which therefore look at its last call instead of counting calls.
 */
const navigateByUrl = vi.fn();

/**
 * Without `bavn` the tile is opened as for a customer whose account number isn't known.
 */
function open(tile: Type<unknown>, style: PresentationStyle, bavn?: string) {
  TestBed.configureTestingModule({
    providers: [
      provideCardSurroundings(texts),
      { provide: ResponsiveService, useValue: { onPresentationStyleChange: () => of(style) } },
      { provide: HubNavigationService, useValue: { navigateByUrl } },
      { provide: ViewStateStoreService, useValue: {} },
    ],
  });
  // The tiles take the item differently: the filter only its id, the forwardings the whole item.
  const item = tile === GlobalSpamTileComponent ? { id: voipItem.id } : { telephonyItem: voipItem };
  return openCard(tile, { bavn, e164phoneNumber: voipItem.phoneNumber, ...item });
}

/**
 * Matches the full address, so it also checks that account and number are sent; it throws unless
 * exactly one such request is open.
 */
const load = (path: string) =>
  backEnd().expectOne(`/qox/rir/telephony/${path}/v1?bavn=91&selectedPhoneNumber=41440000011`);

// Fails on requests still open. This is what proves that a tile without an account number asks
// nothing.
afterEach(() => backEnd().verify());

describe('care-telephony-call-forwarding', () => {
  it('lists the forwardings that are on, and leads to their page', () => {
    const tile = open(CallForwardingTileComponent, PHONE, '91');
    load('callforwardings').flush([
      { type: 'NO_ANSWER', active: false, targetPhoneNumber: '41790000002' },
      { type: 'BUSY', active: true, targetPhoneNumber: '41790000001' },
    ]);
    expect(tile.text()).toBe('If busy Forward to +41 79 000 00 01 active');

    tile.press('Adjust settings');

    expect(navigateByUrl).toHaveBeenLastCalledWith('dashboard/telephony/callforwarding/V1-_-N1');
    expect(tile.events()).toEqual([
      'list-item tile-hub-callforwarding telephony-hub BUSY',
      'link tile-hub-callforwarding telephony-hub manage-settings',
    ]);
  });

  // Closing the error message starts the second request. Its null answer must count as no
  // forwardings, not as another failure.
  it('invites to set one up when the answer is empty, at the second attempt', () => {
    const tile = open(CallForwardingTileComponent, PHONE, '91');
    load('callforwardings').flush(...failure());
    tile.press('Close error message');
    load('callforwardings').flush(null);

    expect(tile.text()).toMatch(/^Determine what happens/);
  });
});

describe('care-telephony-hub-global-spam', () => {
  const more = 'link tile-hub-revirevidi telephony-hub additional-settings';
  const activate = 'button tile-hub-revirevidi telephony-hub activate-revirevidi';

  // The other two switches stay the same in each row, one on and one off, so that only
  // `globalSpam` can account for the difference. When it is off, the link activates the filter
  // instead of leading to more settings, and the event tells which.
  it.each([
    [PHONE, true, 'Revirevidi activated', more],
    [PHONE, false, 'Revirevidi deactivated Activate Revirevidi', activate],
    [DESKTOP, true, 'Revirevidi activated Advertising calls will be blocked Other settings', more],
    [
      DESKTOP,
      false,
      'Revirevidi deactivated Activate Revirevidi to block unwanted advertising calls. Activate Revirevidi',
      activate,
    ],
  ])(
    'shows on a %s whether advertising is blocked (%s), whatever the other switches',
    (style, globalSpam, text, event) => {
      const tile = open(GlobalSpamTileComponent, style, '91');
      // Before the answer the link must not offer to activate a filter that may be on already.
      expect(tile.text('[card-link]'), 'while it loads').toBe('Other settings');
      load('revirevidi').flush({ globalSpam, anonymousCallRejection: true, unavailableCallRejection: false });
      expect(tile.text('qox-card')).toBe(`Advertising calls ${text}`);
      expect(!!tile.find('[data-color="GREEN"]'), 'in green').toBe(globalSpam);

      tile.press('[card-link]');

      expect(navigateByUrl).toHaveBeenLastCalledWith('dashboard/telephony/barring/V1-_-N1');
      expect(tile.events()).toEqual([event]);
    },
  );
});

// The error is reported under another place on a phone than on a desktop, where the tile's own
// name is used.
it.each([
  [CallForwardingTileComponent, PHONE, 'call-forwarding telephony'],
  [GlobalSpamTileComponent, PHONE, 'additional-settings telephony'],
  [GlobalSpamTileComponent, DESKTOP, 'tile-hub-revirevidi telephony-hub'],
])('a tile without an account number asks nothing, and reports its error (%#)', (component, style, place) => {
  const tile = open(component, style);

  expect([tile.state(), tile.events()]).toEqual([CardState.INITIAL_ERROR, [`view ${place} initial-error`]]);
});
