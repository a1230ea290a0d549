import {
  createEnvironmentInjector,
  ElementRef,
  EnvironmentInjector,
  runInInjectionContext,
  signal,
} from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { EMPTY, of, Subject } from 'rxjs';
import { CUSTOMER_BACK, ORDER_WATCH } from '../access/freshness';
import { SESSION_END } from '../access/session-end';
import { CardState } from './card-state';
import { cardWalk, CardWalkOptions } from './card-walk';
import { keepCard } from './keep-card';

const { DEFAULT, DISABLED, INITIAL_ERROR, INITIAL_LOADING, SPINNER } = CardState;
const { PROCESS_CHECK, PROCESS_CHOOSE, PROCESS_ERROR, PROCESS_SUCCESS } = CardState;
const failure = { status: 500 };

/** A card whose loads are streams that the test feeds, as a store would. */
function open(options: Partial<CardWalkOptions<string>> = {}, element = 'care-lamp') {
  const subject = signal<string | undefined>('A');
  const loads: { subject: string; again: boolean; stream: Subject<string> }[] = [];
  const load = (subject: string, again: boolean) => {
    const stream = new Subject<string>();
    loads.push({ subject, again, stream });
    return stream;
  };
  const host = document.createElement(element);
  const providers = [{ provide: ElementRef, useValue: { nativeElement: host } }];
  const injector = createEnvironmentInjector(providers, TestBed.inject(EnvironmentInjector));
  const walk = runInInjectionContext(injector, () => cardWalk({ subject, load, ...options }));
  TestBed.tick();

  return {
    walk,
    loads,
    store: () => loads[loads.length - 1].stream,
    /** All that the newest load has to say. */
    answer: (content: string) => {
      loads[loads.length - 1].stream.next(content);
      loads[loads.length - 1].stream.complete();
    },
    shows: () => {
      TestBed.tick();
      return [walk.state(), walk.content(), walk.error()].filter(Boolean);
    },
    moveTo: (next: string | undefined) => {
      subject.set(next);
      TestBed.tick();
    },
    closeSection: () => host.setAttribute('inert', ''),
    leave: () => injector.destroy(),
  };
}

function openLoaded(options?: Partial<CardWalkOptions<string>>) {
  const card = open(options);
  card.store().next('old');
  return card;
}

/** A card whose load has ended, unlike a store's. */
function openAnswered(options?: Partial<CardWalkOptions<string>>) {
  const card = open(options);
  card.answer('old');
  return card;
}

const watchOrders = () => ({
  ended: vi.fn(),
  nameOrder: (title: string) => `${title} of mine`,
  begun: vi.fn(),
  failedUnseen: vi.fn(),
});

/** An order or a question that the test answers. */
function request() {
  const answer = new Subject<string>();
  const update = vi.fn((content: string, answer: string) => `${content}+${answer}`);
  return { title: 'Lamp', answer, send: vi.fn(() => answer), update, done: vi.fn(), failed: vi.fn() };
}

describe('cardWalk', () => {
  describe('loads', () => {
    it('once it has a subject, and anew for another one', () => {
      const card = openLoaded();
      card.walk.goTo(PROCESS_CHOOSE);

      card.moveTo(undefined);
      expect(card.shows()).toEqual([INITIAL_LOADING]);
      expect(card.store().observed).toBe(false);

      card.moveTo('B');
      card.store().next('other');
      expect(card.shows()).toEqual([DEFAULT, 'other']);
      expect(card.loads).toMatchObject([{ subject: 'A' }, { subject: 'B', again: false }]);
    });

    it('again when its error is closed, without the old content and error', () => {
      const card = open();
      card.store().error(failure);
      expect(card.shows()).toEqual([INITIAL_ERROR, failure]);

      card.walk.close();
      expect(card.shows()).toEqual([INITIAL_LOADING]);
      card.store().next('new');
      expect(card.shows()).toEqual([DEFAULT, 'new']);

      card.walk.close();
      expect(card.shows()).toEqual([DEFAULT, 'new']);
      card.walk.reload();
      expect(card.shows()).toEqual([INITIAL_LOADING]);
      expect(card.loads.map(({ again }) => again)).toEqual([false, true, true]);
    });

    it('in vain when the stream ends without an answer', () => {
      expect(open({ load: () => EMPTY }).walk.state()).toBe(INITIAL_ERROR);
    });

    it('nothing for a form, and rests where the card says', () => {
      const rest = signal<CardState>(DISABLED);
      const card = open({ load: undefined, rest });
      expect(card.shows()).toEqual([DISABLED]);

      rest.set(DEFAULT);
      expect(card.shows()).toEqual([DEFAULT]);
      card.walk.order({ title: 'Lamp', send: () => of({}) });
      expect(card.shows()).toEqual([PROCESS_SUCCESS]);
    });
  });

  describe("with a store's stream", () => {
    it('takes a new value as content only: step, running order and error stay', () => {
      const card = openLoaded();
      const step = card.walk.ownStep(1);
      const order = request();
      step.set(2);
      card.walk.goTo(PROCESS_CHECK);
      card.store().next('second');
      expect(card.shows()).toEqual([PROCESS_CHECK, 'second']);

      card.walk.order(order);
      card.store().next('third');
      card.walk.order(order);
      expect(card.shows()).toEqual([SPINNER, 'third']);
      expect(order.send).toHaveBeenCalledOnce();

      order.answer.error(failure);
      card.store().next('fourth');
      expect(card.shows()).toEqual([PROCESS_ERROR, 'fourth', failure]);
      expect(order.failed).toHaveBeenCalledExactlyOnceWith(failure);
      expect(step()).toBe(2);

      card.walk.close();
      expect(card.shows()).toEqual([DEFAULT, 'fourth']);
    });

    it('updates the newest content', () => {
      const card = openLoaded();
      const order = request();
      card.walk.order(order);
      card.store().next('newest');
      order.answer.next('saved');

      expect(card.shows()).toEqual([PROCESS_SUCCESS, 'newest+saved']);
      expect(order.done).toHaveBeenCalledExactlyOnceWith('saved');
    });

    it('keeps what it shows when the stream fails later', () => {
      const card = openLoaded();
      card.store().error(failure);
      expect(card.shows()).toEqual([DEFAULT, 'old']);
    });
  });

  describe.each(['order', 'ask'] as const)('%s', (kind) => {
    it('is refused before the load has answered, beside another request and after a failed load', () => {
      const card = open();
      const [running, refused] = [request(), request()];
      card.walk[kind](refused);

      card.store().next('old');
      card.walk[kind]({ ...running, spinner: false });
      expect([card.walk.state(), card.walk.isBusy()]).toEqual([DEFAULT, true]);
      card.walk.order(refused);
      card.walk.ask(refused);

      running.answer.next('done');
      card.walk.reload();
      TestBed.tick();
      card.store().error(failure);
      card.walk[kind](refused);
      expect(refused.send).not.toHaveBeenCalled();
    });

    it('fails when it ends without an answer, and can be sent again', () => {
      const card = openLoaded();
      card.walk[kind]({ title: 'Lamp', send: () => EMPTY });
      expect(card.walk.state()).toBe(PROCESS_ERROR);

      card.walk[kind]({ title: 'Lamp', send: () => of({}) });
      expect(card.shows()).toEqual([kind === 'order' ? PROCESS_SUCCESS : DEFAULT, 'old']);
    });

    it('may be followed by an order at once', () => {
      const card = openLoaded();
      card.walk[kind]({ title: 'Lamp', send: () => of({}), done: () => card.walk.order(request()) });

      expect([card.walk.state(), card.walk.isBusy()]).toEqual([SPINNER, true]);
    });
  });

  describe('an order', () => {
    it.each([
      ['leaves', 'next'],
      ['leaves', 'error'],
      ['moves on', 'next'],
      ['moves on', 'error'],
    ] as const)('runs on when the customer %s, and its %s reaches nobody', (what, ending) => {
      const card = openLoaded();
      const order = request();
      card.walk.order(order);
      if (what === 'leaves') card.leave();
      else card.moveTo('B');
      expect([order.answer.observed, card.loads[0].stream.observed]).toEqual([true, false]);

      order.answer[ending]('late');
      [order.update, order.done, order.failed].forEach((callback) => expect(callback).not.toHaveBeenCalled());
      if (what === 'moves on') expect(card.shows()).toEqual([INITIAL_LOADING]);
    });

    it.each([
      ['next', true],
      ['error', false],
    ] as const)('of a card that is gone keeps its subject busy until %s', (ending, isChangeFlow) => {
      const orderWatch = watchOrders();
      TestBed.configureTestingModule({ providers: [{ provide: ORDER_WATCH, useValue: orderWatch }] });
      const card = openLoaded();
      const [order, refused] = [request(), request()];
      card.walk.order({ ...order, isChangeFlow: true });
      card.leave();

      const [same, form, other] = [open(), open({ load: undefined }), open({ subject: () => 'B' })];
      form.walk.order(refused);
      expect([same.loads.length, other.loads.length, refused.send.mock.calls.length]).toEqual([0, 1, 0]);
      expect([same, form].map(({ walk }) => [walk.state(), walk.isBusy()])).toEqual([
        [INITIAL_LOADING, true],
        [INITIAL_LOADING, true],
      ]);
      expect(orderWatch.ended).not.toHaveBeenCalled();

      order.answer[ending]('end');
      expect(orderWatch.ended).toHaveBeenCalledExactlyOnceWith({ isChangeFlow });
      expect([form.shows(), same.loads.length]).toEqual([[DEFAULT], 1]);
    });

    it.each([
      ['the same card, when the customer is back there', ['care-lamp'], 0],
      ['the page, when there are two of them', ['care-lamp', 'care-lamp'], 1],
      ['the page, when there are only others', ['care-door'], 1],
    ])('that has failed after its card was left is told by %s', (_, opened, count) => {
      const orderWatch = watchOrders();
      TestBed.configureTestingModule({ providers: [{ provide: ORDER_WATCH, useValue: orderWatch }] });
      const card = openLoaded();
      const order = request();
      card.walk.order(order);
      expect(orderWatch.begun).toHaveBeenCalledExactlyOnceWith('Lamp of mine');
      card.leave();

      const cards = opened.map((element) => open({}, element));
      order.answer.error(failure);
      expect(orderWatch.failedUnseen.mock.calls).toEqual(Array(count).fill(['Lamp of mine']));
      const told = cards.filter(({ shows }) => shows()[0] === PROCESS_ERROR);
      expect(told).toHaveLength(1 - count);
    });

    it.each(['has stayed', 'is back'])(
      'that fails in a closed section is told by the page when the customer %s',
      (what) => {
        const orderWatch = watchOrders();
        TestBed.configureTestingModule({ providers: [{ provide: ORDER_WATCH, useValue: orderWatch }] });
        const card = openLoaded();
        const order = request();
        card.walk.order(order);
        if (what === 'is back') card.leave();

        const shown = what === 'is back' ? open() : card;
        shown.closeSection();
        order.answer.error(failure);
        expect(orderWatch.failedUnseen).toHaveBeenCalledExactlyOnceWith('Lamp of mine');
        expect(shown.shows()[0]).toBe(PROCESS_ERROR);
      },
    );

    it.each(['close', 'reload'] as const)('shows its outcome even after a %s', (leaveForm) => {
      const card = openLoaded();
      const order = request();
      card.walk.order(order);
      card.walk[leaveForm]();
      expect(card.shows()[0]).toBe(leaveForm === 'close' ? DEFAULT : INITIAL_LOADING);
      expect(card.walk.isBusy()).toBe(true);

      order.answer.error(failure);
      expect([card.walk.state(), card.walk.error()]).toEqual([PROCESS_ERROR, failure]);
    });
  });

  describe('a question', () => {
    it('comes back to its step, or shows the error state that it names', () => {
      const card = openLoaded();
      const [first, second] = [request(), request()];
      card.walk.goTo(PROCESS_CHOOSE);
      card.walk.ask(first);
      expect(card.shows()).toEqual([SPINNER, 'old']);
      first.answer.next('yes');
      expect(card.shows()).toEqual([PROCESS_CHOOSE, 'old+yes']);
      expect(first.done).toHaveBeenCalledExactlyOnceWith('yes');

      card.walk.ask({ ...second, errorState: INITIAL_ERROR });
      second.answer.error(failure);
      expect(card.shows()).toEqual([INITIAL_ERROR, 'old+yes', failure]);
    });

    it.each<[string, (card: ReturnType<typeof open>) => void]>([
      ['closes', ({ walk }) => walk.close()],
      ['goes to another step', ({ walk }) => walk.goTo(PROCESS_CHOOSE)],
      ['moves on', ({ moveTo }) => moveTo('B')],
      ['leaves', ({ leave }) => leave()],
    ])('ends when the customer %s', (_, goElsewhere) => {
      const card = openLoaded();
      const question = request();
      card.walk.ask(question);

      goElsewhere(card);

      expect([question.answer.observed, card.walk.isBusy()]).toEqual([false, false]);
    });
  });

  describe('when the customer is back', () => {
    const customerBack = new Subject<void>();
    beforeEach(() =>
      TestBed.configureTestingModule({ providers: [{ provide: CUSTOMER_BACK, useValue: customerBack }] }),
    );

    function comeBack(): void {
      customerBack.next();
      TestBed.tick();
    }

    it('loads again behind what it shows, and keeps that when the load fails', () => {
      const card = openAnswered();
      comeBack();
      expect(card.shows()).toEqual([DEFAULT, 'old']);
      card.answer('new');
      expect(card.shows()).toEqual([DEFAULT, 'new']);

      comeBack();
      card.store().error(failure);
      expect(card.shows()).toEqual([DEFAULT, 'new']);

      comeBack();
      card.answer('newest');
      expect(card.shows()).toEqual([DEFAULT, 'newest']);
      expect(card.loads.map(({ again }) => again)).toEqual([false, false, false, false]);
    });

    it('sets nothing when the answer says the same', () => {
      const content = { names: ['Anna'] };
      const walk = TestBed.runInInjectionContext(() =>
        cardWalk({ subject: () => 'A', load: () => of({ names: [...content.names] }) }),
      );
      TestBed.tick();
      const before = walk.content();
      comeBack();
      expect(before).toEqual(content);
      expect(walk.content()).toBe(before);
    });

    it("leaves a store's stream alone, which brings its news itself", () => {
      const following = openLoaded();
      comeBack();
      expect([following.shows(), following.loads.length]).toEqual([[DEFAULT, 'old'], 1]);
    });

    it('asks once more when a renewal is still under way', () => {
      const card = openAnswered();
      comeBack();
      comeBack();
      expect(card.loads.map(({ stream }) => stream.observed)).toEqual([false, false, true]);
      card.answer('new');
      expect(card.shows()).toEqual([DEFAULT, 'new']);
    });

    it('starts a load anew that has failed or is still under way', () => {
      const card = open();
      comeBack();
      expect(card.loads[0].stream.observed).toBe(false);
      expect(card.shows()).toEqual([INITIAL_LOADING]);
      card.store().error(failure);
      expect(card.shows()).toEqual([INITIAL_ERROR, failure]);

      comeBack();
      expect(card.shows()).toEqual([INITIAL_LOADING]);
      card.answer('new');
      expect(card.shows()).toEqual([DEFAULT, 'new']);
      expect(card.walk.hasReturned(), 'takes the focus').toBe(false);
      expect(card.loads.map(({ again }) => again)).toEqual([false, true, true]);
    });

    it('keeps a plain no while it asks again, until there is an answer', () => {
      const no = { status: 403 };
      const card = open();
      card.store().error(no);
      comeBack();
      expect(card.shows()).toEqual([INITIAL_ERROR, no]);
      card.store().error(failure);
      expect(card.shows()).toEqual([INITIAL_ERROR, no]);

      comeBack();
      card.answer('allowed now');
      expect(card.shows()).toEqual([DEFAULT, 'allowed now']);
    });

    it.each<[string, (card: ReturnType<typeof open>) => () => void]>([
      [
        'a step',
        ({ walk }) => {
          walk.goTo(PROCESS_CHOOSE);
          return () => walk.close();
        },
      ],
      [
        'a step of its own',
        ({ walk }) => {
          const step = walk.ownStep('first');
          step.set('second');
          return () => step.set('first');
        },
      ],
      [
        'an order and its outcome',
        ({ walk }) => {
          walk.order({ title: 'Lamp', send: () => of({}) });
          return () => walk.close();
        },
      ],
      [
        'an order of another card',
        () => {
          const [other, order] = [openLoaded(), request()];
          other.walk.order(order);
          return () => order.answer.next('saved');
        },
      ],
      [
        'a card that is fed with its content',
        () => {
          const fed = open({ load: undefined });
          fed.walk.goTo(PROCESS_CHOOSE);
          return fed.leave;
        },
      ],
    ])('does not disturb %s: it loads afterwards', (_, begin) => {
      const card = openAnswered();
      const end = begin(card);
      comeBack();
      expect([card.shows()[1], card.loads.length]).toEqual(['old', 1]);

      end();
      card.shows();
      card.answer('new');
      expect(card.shows()).toEqual([DEFAULT, 'new']);
    });

    it('throws an answer away that an order has overtaken, and asks again', () => {
      const card = openAnswered();
      const order = request();
      comeBack();
      card.walk.order({ ...order, spinner: false, done: () => card.walk.close() });
      card.answer('overtaken');
      expect(card.shows()).toEqual([DEFAULT, 'old']);

      order.answer.next('saved');
      expect(card.shows()).toEqual([DEFAULT, 'old+saved']);
      card.answer('new');
      expect(card.shows()).toEqual([DEFAULT, 'new']);
    });
  });

  describe('once an order has ended', () => {
    it.each(['next', 'error'] as const)('with %s, all cards of its subject load again behind what they show', (how) => {
      const [own, sibling, other] = [openAnswered(), openAnswered(), openAnswered({ subject: () => 'B' })];
      const order = request();
      own.walk.order(order);
      order.answer[how]('saved');
      TestBed.tick();
      expect([own, sibling, other].map(({ loads }) => loads.length)).toEqual([1, 2, 1]);

      own.walk.close();
      for (const card of [own, sibling]) {
        expect(card.shows()[0]).toBe(DEFAULT);
        card.answer('new');
        expect(card.shows()).toEqual([DEFAULT, 'new']);
        expect(card.loads).toHaveLength(2);
      }
    });

    it.each<[string, (card: ReturnType<typeof open>) => () => void]>([
      [
        'closes its success at once',
        ({ walk }) =>
          () =>
            walk.close(),
      ],
      [
        'loads at once',
        ({ walk }) =>
          () =>
            walk.reload(),
      ],
    ])('a card that %s asks no second time', (_, getDone) => {
      const card = openAnswered();
      const order = request();
      card.walk.order({ ...order, done: getDone(card) });
      order.answer.next('saved');
      TestBed.tick();
      card.answer('new');
      expect(card.shows()).toEqual([DEFAULT, 'new']);
      expect(card.loads).toHaveLength(2);
    });
  });

  it.each<[string, (card: ReturnType<typeof open>) => void]>([
    ['a close', ({ walk }) => walk.close()],
    ['a reload', ({ walk }) => walk.reload()],
    ['another subject', ({ moveTo }) => moveTo('B')],
  ])('begins its own steps anew after %s, also when nobody reads them', (_, startAnew) => {
    const card = openLoaded();
    const step = card.walk.ownStep('first');
    step.set('second');
    startAnew(card);
    expect(step()).toBe('first');

    card.walk.close();
    step.set('third');
    expect(step()).toBe('third');
  });

  it('has its page keep it until its outcome is closed', () => {
    const [isWanted, order] = [signal(true), request()];
    const card = open({ load: undefined });
    const isShown = TestBed.runInInjectionContext(() => keepCard(isWanted, () => 'A'));
    card.walk.order(order);
    expect(isShown()).toBe(true);

    isWanted.set(false);
    order.answer.next('saved');
    expect(isShown()).toBe(true);
    card.walk.close();
    expect(isShown()).toBe(false);
    card.walk.goTo(PROCESS_CHOOSE);
    expect(isShown()).toBe(false);
  });

  it('ends an order with the session, and starts no load that waited for it', () => {
    const [sessionEnd, orderWatch] = [new Subject<void>(), watchOrders()];
    TestBed.configureTestingModule({
      providers: [
        { provide: SESSION_END, useValue: sessionEnd },
        { provide: ORDER_WATCH, useValue: orderWatch },
      ],
    });
    const order = request();
    openLoaded().walk.order(order);
    const waiting = open();

    sessionEnd.next();
    expect(waiting.shows()).toEqual([INITIAL_LOADING]);
    expect([order.answer.observed, waiting.loads.length]).toEqual([false, 0]);
    expect(open().loads).toHaveLength(1);
    expect(orderWatch.ended).not.toHaveBeenCalled();
  });
});
