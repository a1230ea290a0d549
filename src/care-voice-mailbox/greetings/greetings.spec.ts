import { HttpTestingController } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { HubNavigationService, ViewStateStoreService } from '@care-core';
import { CardState } from '@front-end-library';
import { failure, openCard } from '@front-end-library/testing';
import { proVoxilo, setUpVoiceMailbox } from '../testing';
import { VoxiloDefaultGreetingComponent } from './default-greeting.component';
import { GreetingType } from './greeting.model';
import { VoxiloPersonalGreetingComponent } from './personal-greeting.component';

const { msisdn } = proVoxilo;
const saved = 'The greeting setting has been saved';

function greetingsWith(active: GreetingType[]) {
  const personal = (type: GreetingType) => ({
    recorded: true,
    allowVoxiloMessage: true,
    active: active.includes(type),
  });
  return {
    defaultGreeting: { language: 'FR', withPhoneNumber: true, active: active.includes('DEFAULT') },
    primaryGreeting: personal('PRIMARY'),
    secondaryGreeting: personal('SECONDARY'),
    internationalGreeting: personal('INTERNATIONAL'),
  };
}

function open(greetingType: GreetingType, isVoxiloBasic = false) {
  const card =
    greetingType === 'DEFAULT'
      ? openCard(VoxiloDefaultGreetingComponent, { msisdn })
      : openCard(VoxiloPersonalGreetingComponent, { greetingType, msisdn: msisdn.phoneNumber, isVoxiloBasic });
  const box = (name: string) =>
    card.find<HTMLElement & { checked: boolean; changeCallback(checked: boolean): void }>(`[name="${name}"]`);
  return {
    ...card,
    box,
    title: () => card.text('qox-card-title'),
    edit: () => card.press('qox-card-button button'),
    untick: (name: string) => box(name)?.changeCallback(false),
  };
}

describe('the cards of the greetings', () => {
  let backEnd: ReturnType<typeof setUpVoiceMailbox>;

  beforeEach(() => {
    backEnd = setUpVoiceMailbox({
      providers: [HubNavigationService, ViewStateStoreService].map((provide) => ({ provide, useValue: {} })),
    });
  });

  const load = (...active: GreetingType[]) => backEnd.request('greetings').flush(greetingsWith(active));
  const order = () => TestBed.inject(HttpTestingController).expectOne({ method: 'PUT' });

  it.each<[GreetingType, GreetingType[], boolean, string, string]>([
    ['DEFAULT', ['DEFAULT'], true, 'Save and activate', `${saved} and will remain active.`],
    ['DEFAULT', ['PRIMARY'], false, 'Save', `${saved}.`],
    ['DEFAULT', [], true, 'Save and activate', `${saved} and activated.`],
    ['PRIMARY', ['PRIMARY'], true, 'Save', `${saved} and will remain active.`],
    [
      'SECONDARY',
      ['DEFAULT'],
      true,
      'Save and activate',
      `${saved} and activated. The Default greeting has therefore been deactivated.`,
    ],
    ['INTERNATIONAL', ['DEFAULT'], true, 'Save and activate', `${saved} and activated.`],
    [
      'INTERNATIONAL',
      ['PRIMARY', 'INTERNATIONAL'],
      false,
      'Save and deactivate',
      `${saved} and deactivated. The following greeting will be played for all calls: First personal greeting`,
    ],
  ])('save %s while %j are active, to be active: %s', (type, activeBefore, active, button, message) => {
    const card = open(type);
    load(...activeBefore);
    card.edit();
    expect(!!card.box('activate')).toBe(type === 'INTERNATIONAL' || !activeBefore.includes(type));
    if (!active) card.untick('activate');
    card.untick(type === 'DEFAULT' ? 'withPhoneNumber' : 'allowVoxiloMessage');
    card.press(button);

    const running = order();
    expect(running.request.body).toEqual(
      type === 'DEFAULT' ? { active, withPhoneNumber: false } : { type, active, allowVoxiloMessage: false },
    );
    running.flush('');
    load(type);

    expect(card.text()).toBe(message);
    const place = `tile-${type === 'DEFAULT' ? 'standard' : type.toLowerCase()}-greeting greetings`;
    expect(card.events()).toEqual([
      `button ${place} manage-greeting`,
      `button ${place} ${button.toLowerCase().replaceAll(' ', '-')}-greeting`,
      `view ${place} success`,
    ]);
  });

  it('show the new state in every card, even when the saving card is gone and the back end is late', () => {
    const [standard, primary] = [open('DEFAULT'), open('PRIMARY')];
    load('DEFAULT');
    expect(standard.title()).toBe('Default greeting Activated');
    expect(standard.text()).toBe('Your active standard greeting Message with telephone number French Edit greeting');

    standard.edit();
    standard.press('Save and activate');
    order().flush('');
    load('DEFAULT');
    expect(standard.text()).toBe(`${saved} and will remain active.`);

    primary.edit();
    primary.press('Save and activate');
    primary.leave();
    order().flush('');
    expect(standard.title()).toBe('Default greeting');
    expect(standard.text()).toMatch(/^Your standard greeting is deactivated/);

    load('DEFAULT');
    expect(standard.title()).toBe('Default greeting');
  });

  it('keep the greetings after a failed save, and forget what was ticked', () => {
    const card = open('DEFAULT');
    load('PRIMARY');
    card.edit();
    card.untick('withPhoneNumber');
    card.press('Save and activate');
    order().flush(...failure());
    expect(card.text()).toBe('The greeting settings could not be saved.');

    card.press('care-card-error button');
    card.press('Activate greeting');
    expect(card.box('withPhoneNumber')?.checked).toBe(true);
  });

  it('come back together when one of them closes the error of a failed load', () => {
    const cards = [open('DEFAULT'), open('PRIMARY')];
    backEnd.request('greetings').flush(...failure());
    expect(cards.map((card) => card.state())).toEqual([CardState.INITIAL_ERROR, CardState.INITIAL_ERROR]);

    cards[1].press('care-card-error button');
    load('DEFAULT');
    expect(cards.map((card) => card.state())).toEqual([CardState.DEFAULT, CardState.DEFAULT]);
  });

  it('let a basic mailbox activate its greeting, and then only listen to it', () => {
    const card = open('PRIMARY', true);
    load('DEFAULT');
    card.edit();
    expect(card.find('vyn-input-item')).toBeNull();
    card.press('Activate greeting');
    const running = order();
    expect(running.request.body).toEqual({ type: 'PRIMARY', active: true, allowVoxiloMessage: true });
    running.flush('');
    load('PRIMARY');

    card.press('qox-card-close button');
    expect(card.text()).toBe('Your active first personal greeting Listen to greeting');
    card.edit();
    expect(card.text()).toMatch(/Activating the standard greeting deactivates the personal greeting\.$/);
  });

  it('say how to record a greeting that is active but not recorded', () => {
    const card = open('PRIMARY');
    backEnd.request('greetings').flush({ ...greetingsWith([]), primaryGreeting: { recorded: false, active: true } });

    expect([card.title(), card.text('strong'), card.find('.button')]).toEqual(['Personal greeting 1', '1', null]);
    expect(card.text()).toMatch(/^You have not yet recorded .* Greeting recorded\?/);
    card.press('Further information');
    expect(backEnd.openedUrls).toHaveLength(1);
    expect(card.events()).toEqual(['link tile-primary-greeting greetings voxilo-help-page']);
  });
});
