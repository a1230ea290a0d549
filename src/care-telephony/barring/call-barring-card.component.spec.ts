import { HttpTestingController } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { ScrollService } from '@care-core';
import { CardState } from '@front-end-library';
import { openCard, provideCardSurroundings } from '@front-end-library/testing';
import { voipItem } from '../testing';
import texts from '../texts/en.json';
import { CallBarringCardComponent } from './call-barring-card.component';

const address = '/qox/rir/telephony/barring/v1';

describe('care-call-barring-card', () => {
  let http: HttpTestingController;

  function open(userBarring: string) {
    TestBed.configureTestingModule({
      providers: [provideCardSurroundings(texts), { provide: ScrollService, useValue: { animate: vi.fn() } }],
    });
    http = TestBed.inject(HttpTestingController);
    const card = openCard(CallBarringCardComponent, { item: voipItem });
    answerLoad(userBarring);
    return { ...card, chosen: () => card.find(':checked')?.id };
  }

  const answerLoad = (userBarring: string) =>
    http.expectOne(`${address}?phoneNumber=41440000011`).flush({ userBarring });

  afterEach(() => http.verify());

  it.each([
    ['BASE', /^Protect yourself .* services\. Adjust settings$/, /^$/],
    ['SP3', /^Active blocks: 0906 numbers Adjust/, /^$/],
    ['SP5', /^Active blocks: All 0900 numbers Adjust/, /wake-up call/],
  ])('starts from the level %s, and explains only the chosen one', (level, start, explanation) => {
    const card = open(level);
    expect(card.text()).toMatch(start);

    card.press('Adjust settings');

    expect(card.chosen()).toBe(`radio-${level}`);
    expect(card.text('.choice__more')).toMatch(explanation);
  });

  it('keeps the choice on the way back from the check, orders it, and then loads again', () => {
    const card = open('BASE');
    card.press('Adjust settings');
    card.press('#radio-SP1');
    card.press('Next');
    expect(card.text()).toContain('Block all numbers Emergency numbers can be called');
    card.press('Back');
    expect(card.chosen()).toBe('radio-SP1');
    card.press('Next');
    card.press('Confirm order');

    const order = http.expectOne({ method: 'PUT', url: address });
    expect(order.request.body).toEqual({ assetId: 'V1', phoneNumber: '41440000011', callBarringType: 'SP1' });
    order.flush({});
    expect(card.text()).toContain('All numbers are blocked.');

    card.press('Close confirmation');
    answerLoad('SP1');
    expect(card.text()).toContain('Active blocks: All numbers');
    expect(document.activeElement?.textContent).toBe('Active blocks:');
    expect(card.events()).toEqual(
      ['start', 'next', 'back', 'next', 'confirm'].map(
        (label) => `button tile-call-barring telephony-barring ${label}`,
      ),
    );
  });

  it('drops a choice that was not ordered', () => {
    const card = open('BASE');
    card.press('Adjust settings');
    card.press('#radio-SP2');
    card.press('Cancel');
    expect(card.state()).toBe(CardState.INITIAL_LOADING);
    answerLoad('BASE');

    card.press('Adjust settings');

    expect(card.chosen()).toBe('radio-BASE');
  });
});
