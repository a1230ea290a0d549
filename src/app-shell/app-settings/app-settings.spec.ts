/*
 * Tests the settings menu, the choice of the main number and the opening of other apps as rendered
 * cards. `setUp` replaces login state, environment and platform and loads the mobile lines; the
 * tests then read the text or press an entry. What reaches the phone is checked through its
 * settings and the native actions asked of it.
 */
import { signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { buildEmptyItemModel } from '@care-core';
import { loadProducts } from '@care-core/testing';
import { Environment, SYSTEM_ENVIRONMENT } from '@front-end-library';
import { openCard } from '@front-end-library/testing';
import { AuthService } from '../auth/auth.service';
import { NativeAction } from '../native/native-action';
import { PlatformService } from '../native/platform.service';
import { phone, provideShell } from '../testing';
import { MainNumberComponent } from './main-number.component';
import { SettingsMenuComponent } from './settings-menu.component';
import { TarveloAppsComponent } from './tarvelo-apps.component';

describe('app settings', () => {
  const [first, second] = ['41790000001', '41790000002'].map((name) => ({
    ...buildEmptyItemModel(),
    id: name,
    name,
  }));

  // The defaults are a logged-in customer with two lines on iOS in production, so a test names
  // only what differs. It must run before a card is opened.
  function setUp({ isLoggedIn = true, lines = [first, second], environment = Environment.PROD, isIOS = true } = {}) {
    TestBed.configureTestingModule({
      providers: [
        provideShell(),
        { provide: AuthService, useValue: { isLoggedIn: signal(isLoggedIn) } },
        { provide: SYSTEM_ENVIRONMENT, useValue: environment },
        { provide: PlatformService, useValue: { isIOS } },
      ],
    });
    loadProducts({ mobileSubscriptions: lines });
  }

  const forEverybody = 'Language Tarvelo apps Imprint';

  // The last two cases differ only in the lines: without one, the entry for the main number is
  // missing.
  it.each([
    [{ isLoggedIn: false }, forEverybody],
    [{ isLoggedIn: false, environment: Environment.PRE_PROD }, `${forEverybody} Dev Menu`],
    [{ lines: [] }, `App settings ${forEverybody} Logout`],
    [{}, `App settings Personalize homepage ${forEverybody} Logout`],
  ])('with %j the menu offers: %s', (situation, entries) => {
    setUp(situation);
    const menu = openCard(SettingsMenuComponent);
    // Cuts off the profile part above the settings, up to its last link. When logged out the
    // pattern finds nothing and the whole text is compared.
    expect(menu.text('.sheets').replace(/^Profile.*Event log /, '')).toBe(entries);
    // A label that is the first child of its link has no icon before it.
    expect(menu.find('a > .row__text:first-child'), 'a row without an icon').toBeNull();
  });

  // With nothing stored, a single line counts as chosen but several don't. The text `{` is broken
  // JSON and must leave the page usable.
  it.each([
    ['the stored line', JSON.stringify(second), [first, second], '079 000 00 02'],
    ['the only line', '', [first], '079 000 00 01'],
    ['none of several lines', '', [first, second], ''],
    ['none when the stored one can’t be read', '{', [first, second], ''],
  ])('ticks %s as the main number, then the tapped one', (_what, stored, lines, ticked) => {
    setUp({ lines });
    // Stored before the card opens, as the component subscribes to the choice when it is created.
    phone().settings.set('main_number', stored);
    const { text, press } = openCard(MainNumberComponent);
    expect(text('[aria-checked=true]')).toBe(ticked);

    press('079 000 00 01');
    expect(text('[aria-checked=true]')).toBe('079 000 00 01');
    // The whole line is stored as JSON, not just its number.
    expect(phone().settings.get('main_number')).toBe(JSON.stringify(first));
  });

  it.each([
    [true, ['domisto://open', 'id100000003']],
    [false, ['example.tarvelo.domisto', 'example.tarvelo.domisto']],
  ])('opens another app (on iOS: %s) by %j', (isIOS, args) => {
    setUp({ isIOS });
    openCard(TarveloAppsComponent).press('Domisto');
    // iOS gets the address and the store id, the other platform its package id twice.
    expect(phone().asked(NativeAction.OPEN_APP)).toEqual([args]);
  });
});
