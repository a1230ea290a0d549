import { HttpTestingController } from '@angular/common/http/testing';
import { Type } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideCustomerAndBackEnd } from '@care-core/testing';
import { CardState } from '@front-end-library';
import { failure, openCard, provideCardSurroundings, requestTo } from '@front-end-library/testing';
import texts from '../texts/en.json';
import { MobileBarring, MobileBarringName, withBarrings } from './mobile-barring';
import { RoamingInfoSettingsComponent } from './roaming/roaming-info-settings.component';
import { RoamingSettingsComponent } from './roaming/roaming-settings.component';
import { BarringSettingsComponent } from './sets/barring-settings.component';
import { VasSettingsComponent } from './value-added/vas-settings.component';

type Barred = 'nobody' | 'customer' | 'operator';
type Choice = HTMLElement & { value: string; checked: boolean; disabled: boolean };

const barring = (name: keyof typeof MobileBarringName, by: Barred = 'nobody', isYouthSensitive = false) => ({
  type: { name: MobileBarringName[name], isYouthSensitive },
  customerBarringActive: by === 'customer',
  operatorBarringActive: by === 'operator',
  furtherField: name,
});
const saveRequest = () => requestTo('/wireless-subscriptions/MB1/bundle-details/barrings?vcn=100');

function open(component: Type<unknown>, barrings: MobileBarring[], enforceYouthProtection = false) {
  const id =
    component === RoamingInfoSettingsComponent ? { mobileIntegrationId: 'MI1' } : { bundleIntegrationId: 'MB1' };
  const barringSummary = { barrings, enforceYouthProtection };
  const card = openCard(component, { ...id, vcn: '100', barringSummary, currentCardState: CardState.DEFAULT });
  const { saved } = card.fixture.componentInstance as Partial<BarringSettingsComponent>;
  saved?.subscribe((saved) => card.setInputs({ barringSummary: withBarrings(barringSummary, saved) }));
  const group = () => card.find<HTMLElement & { changeCallback: (values: string[]) => void }>('vyn-input-group');
  return {
    ...card,
    choose: (...values: string[]) => group()?.changeCallback(values),
    valuesThatAre: (quality: 'checked' | 'disabled') =>
      [...(group()?.querySelectorAll<Choice>('vyn-input-item') ?? [])]
        .filter((item) => item[quality])
        .map(({ value }) => value),
  };
}

beforeEach(() => {
  vi.useFakeTimers();
  TestBed.configureTestingModule({ providers: [provideCustomerAndBackEnd(), provideCardSurroundings(texts)] });
});

afterEach(() => {
  vi.useRealTimers();
  TestBed.inject(HttpTestingController).verify();
});

describe('care-barring-settings', () => {
  const [adult, abroad, premium] = [
    barring('BARRING_0906X', 'nobody', true),
    barring('INTERNATIONAL_RESTRICTION', 'operator'),
    barring('BARRING_0900X_0901X', 'customer'),
  ];

  it('saves its own records in their order, and never a barring of the operator as the customer’s', () => {
    const card = open(BarringSettingsComponent, [adult, barring('ROAMING_RESTRICTION'), abroad, premium]);
    card.press('Manage settings');
    expect(card.text()).toContain('Some numbers have been blocked by Tarvelo');
    card.choose('BARRING_0906X', 'INTERNATIONAL_RESTRICTION');
    card.press('Save changes');
    card.press('Save changes');

    const save = saveRequest();
    expect(save.request.body).toEqual([
      { ...adult, customerBarringActive: true },
      abroad,
      { ...premium, customerBarringActive: false },
    ]);
    save.flush('');
    card.press('Close confirmation');

    expect(card.text()).toMatch(
      /^0906 numbers: blocked International .*: blocked 0900-0901 numbers: not blocked Manage/,
    );
    expect(card.events().slice(1, 3)).toEqual([
      'button tile-barring-set-settings call-barring save-settings',
      'view tile-barring-set-settings call-barring confirmation,barring_0906x:locked,international_restriction:unlocked,barring_0900x_0901x:unlocked selfCared',
    ]);
  });

  it('locks the boxes of operator and youth protection', () => {
    const card = open(BarringSettingsComponent, [adult, abroad, premium], true);
    card.press('Manage settings');

    expect(card.valuesThatAre('disabled')).toEqual(['BARRING_0906X', 'INTERNATIONAL_RESTRICTION']);
    expect(card.valuesThatAre('checked')).toEqual(['INTERNATIONAL_RESTRICTION', 'BARRING_0900X_0901X']);
    expect(card.text()).toContain('under the age of 16');
  });

  it('drops ticks that were not saved, and sends nothing when nothing has changed', () => {
    const card = open(BarringSettingsComponent, [adult, premium]);
    card.press('Manage settings');
    card.choose('BARRING_0906X');
    card.press('care-close-icon button');
    card.press('Manage settings');
    card.press('Save changes');

    expect(card.text()).toMatch(/saved successfully.* 0906 numbers: not blocked 0900-0901 numbers: blocked$/);
  });
});

describe('care-vas-settings', () => {
  const barrings = (adult: Barred, premium: Barred) => [
    barring('BARRING_VAS_ADULT', adult),
    barring('BARRING_VAS_PREMIUM', premium),
  ];

  it.each<[Barred, Barred, boolean, string[], string[], RegExp]>([
    ['nobody', 'nobody', false, ['NO_VAS_BARRING'], [], /^$/],
    ['customer', 'nobody', false, ['BARRING_VAS_ADULT'], [], /^$/],
    ['nobody', 'customer', false, ['BARRING_VAS_PREMIUM'], [], /^$/],
    ['operator', 'nobody', false, ['BARRING_VAS_ADULT'], ['NO_VAS_BARRING'], /^Adult entertainment will be blocked/],
    ['operator', 'customer', true, ['BARRING_VAS_PREMIUM'], ['NO_VAS_BARRING'], /under the age of 16/],
    ['nobody', 'nobody', true, [], ['NO_VAS_BARRING'], /under the age of 16/],
  ])(
    'with adult entertainment barred by %s, payments by %s, youth protection %s',
    (adult, premium, youth, checked, disabled, notice) => {
      const card = open(VasSettingsComponent, barrings(adult, premium), youth);
      card.press('Manage settings');

      expect(card.valuesThatAre('checked')).toEqual(checked);
      expect(card.valuesThatAre('disabled')).toEqual(disabled);
      expect(card.text('care-barring-notice')).toMatch(notice);
    },
  );

  it.each([
    ['NO_VAS_BARRING', [false, false]],
    ['BARRING_VAS_ADULT', [true, false]],
    ['BARRING_VAS_PREMIUM', [true, true]],
  ])('saves %s, and keeps the old values when that fails', (action, wanted) => {
    const card = open(VasSettingsComponent, barrings('nobody', 'customer'));
    card.press('Manage settings');
    card.choose(action);
    card.press('Save settings');

    const save = saveRequest();
    expect(save.request.body.map((saved: MobileBarring) => saved.customerBarringActive)).toEqual(wanted);
    save.flush(...failure());
    card.press('Close error message');
    expect(card.text()).toMatch(/^Adult entertainment: not blocked Purchases\/Mobile payments: blocked/);
    expect(card.events()).toContain('view tile-barring-mobile-payment call-barring process_error');
  });

  it.each([
    [barrings('nobody', 'operator'), CardState.PROCESS_WARNING],
    [[barring('BARRING_VAS_ADULT')], CardState.INITIAL_ERROR],
  ])('offers no choice that it could not keep', (records, state) => {
    expect(open(VasSettingsComponent, records).state()).toBe(state);
  });
});

describe('care-roaming-settings', () => {
  function activate() {
    const card = open(RoamingSettingsComponent, [barring('ROAMING_RESTRICTION', 'operator')]);
    card.press('Activate the Roaming Blocking');
    card.press('Confirm order');
    card.press('Confirm order');
    return card;
  }

  it('sends one order, and tells a quick answer at once', () => {
    const card = activate();
    const save = saveRequest();
    expect(save.request.body).toEqual([{ ...barring('ROAMING_RESTRICTION', 'operator'), customerBarringActive: true }]);
    vi.advanceTimersByTime(399);
    save.flush('');

    expect(card.text()).toContain('The Roaming Blocking has been enabled.');
    expect(card.events()).toEqual([
      'button tile-roaming call-barring activate',
      'button tile-roaming call-barring activate-confirm-order',
      'view tile-roaming call-barring confirmation,roaming:locked selfCared',
    ]);
  });

  it('holds a slow answer back until the spinner has had its time', () => {
    const card = activate();
    vi.advanceTimersByTime(1000);
    saveRequest().flush(...failure());
    vi.advanceTimersByTime(1399);
    expect(card.state()).toBe(CardState.SPINNER);

    vi.advanceTimersByTime(10);
    card.press('Close error message');
    expect(card.text()).toMatch(/^Activate the roaming block/);
  });

  it('offers nothing without its record', () => {
    expect(open(RoamingSettingsComponent, []).state()).toBe(CardState.INITIAL_ERROR);
  });
});

describe('care-roaming-info-settings', () => {
  it.each<[Barred, Barred, RegExp]>([
    ['nobody', 'nobody', /always .* by SMS\. Adjust/],
    ['operator', 'nobody', /never/],
    ['customer', 'customer', /except in neighbouring countries/],
  ])('with the SMS barred worldwide by %s and next door by %s', (worldwide, nextDoor, text) => {
    const barrings = [
      barring('BLOCK_ROAMING_INFO_SMS_WORLDWIDE', worldwide),
      barring('BLOCK_ROAMING_INFO_SMS_IN_NEIGHBOUR_COUNTRIES_ONLY', nextDoor),
    ];
    expect(open(RoamingInfoSettingsComponent, barrings).text()).toMatch(text);
  });
});
