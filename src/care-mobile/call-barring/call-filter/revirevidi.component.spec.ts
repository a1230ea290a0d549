import { HttpTestingController } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { logIn, provideCustomerAndBackEnd } from '@care-core/testing';
import { CardState } from '@front-end-library';
import { answer, openCard, provideCardSurroundings, requestTo } from '@front-end-library/testing';
import { provideDeviceSimStore } from '../../devices/sims/device-sim.store';
import texts from '../../texts/en.json';
import { ReviRevidiComponent } from './revirevidi.component';

const address = '/qox/rir/revirevidi/v1/41790000001';

describe('care-revirevidi', () => {
  beforeEach(() => {
    TestBed.configureTestingModule({
      providers: [provideCustomerAndBackEnd(), provideCardSurroundings(texts), provideDeviceSimStore()],
    });
    logIn({ vcn: '100' });
  });

  afterEach(() => TestBed.inject(HttpTestingController).verify());

  function visit(callers: object[] | number = []) {
    const card = openCard(ReviRevidiComponent, { phoneNumber: '+41790000001' });
    const request = requestTo(`${address}/blockedcallers`);
    answer(request, callers);
    return card;
  }

  function open(spamFilterActive: boolean, callers?: object[] | number) {
    const card = visit(callers);
    requestTo('/serviceconfiguration/').flush({ spamFilterActive });
    return card;
  }

  function activate() {
    const card = open(false);
    card.press('Activate the Revirevidi');
    expect(card.text()).toContain('you accept the terms');
    card.press('Confirm order');
    const order = requestTo(address);
    expect(order.request.body).toEqual({ active: true });
    expect(order.request.headers.get('requestId')).toHaveLength(36);
    return { card, order };
  }

  it('lists the blocked callers as they come', () => {
    const card = open(true, [
      { phoneNumber: '+41441112233', anonymous: false, timestamp: '2024-05-02T21:05:00' },
      { phoneNumber: '+41441112244', anonymous: true, timestamp: 'yesterday' },
    ]);
    card.press('The last five blocked numbers');

    expect(card.text('table')).toBe('044 111 22 33 02.05.2024, 21:05 Anonymous');
  });

  it.each([
    [{ active: true }, 'Revirevidi has been enabled', 'activate-confirmation'],
    [{ active: false }, 'The Revirevidi was deactivated.', 'deactivate-confirmation'],
    [null, 'Unfortunately, that didn’t work', 'activate-error'],
  ])('tells what the back end answered: %o', (answer, text, label) => {
    const { card, order } = activate();
    order.flush(answer);
    requestTo('/serviceconfiguration/');

    expect(card.text()).toContain(text);
    expect(card.events().at(-1)).toBe(`view tile-revirevidi call-barring ${label}`);
  });

  it('shows the next visit a change that was answered after the customer had left', () => {
    const { card, order } = activate();
    card.leave();
    order.flush({ active: true });

    expect(open(true).text()).toContain('Revirevidi blocks unwanted calls.');
  });

  it('can be used without the list, once its error is closed', () => {
    const card = open(true, 403);
    expect(card.state()).toBe(CardState.PROCESS_ERROR);

    card.press('Close error message');
    expect(card.text()).toContain('Revirevidi blocks unwanted calls.');
  });
});
