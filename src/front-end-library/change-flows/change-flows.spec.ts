import { HttpTestingController } from '@angular/common/http/testing';
import { Type } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { failure, openCard, provideCardSurroundings } from '../testing';
import { LibAboChangeComponent } from './abo-change.component';
import { LibOptionChangeComponent } from './option-change.component';
import { LibSimplePayTerminationComponent } from './simple-pay-termination.component';
import { LibTemporaryDisconnectionComponent } from './temporary-disconnection.component';
import { LibTvFluxOrderingCancellingComponent } from './tv-flux-ordering-cancelling.component';

const flows: Record<string, Type<unknown>> = {
  'abo-change': LibAboChangeComponent,
  'option-change': LibOptionChangeComponent,
  'tv-flux': LibTvFluxOrderingCancellingComponent,
  'temporary-disconnection': LibTemporaryDisconnectionComponent,
  'simple-pay-termination': LibSimplePayTerminationComponent,
};

const choice = (code: string, active = false) => ({ code, title: `<${code}>`, price: 9.9, active });
const plans = [choice('S'), choice('M'), choice('L')];

function open(kind: string, inputs: object, choices?: object[]) {
  TestBed.configureTestingModule({ providers: [provideCardSurroundings()] });
  const card = openCard(flows[kind], { vcn: '007', assetIntegrationId: 'MB/1', ...inputs });
  const backEnd = TestBed.inject(HttpTestingController);
  const url = `/qox/rir/contracts/v1/change-flows/${kind}/MB%2F1?vcn=007`;
  const answer = (choices?: object[]) => backEnd.expectOne({ method: 'GET', url }).flush({ choices });
  answer(choices);
  return { ...card, answer, orders: () => backEnd.match({ method: 'POST', url }) };
}

describe('change flows', () => {
  it.each([
    ['abo-change', {}, false, 'Change to <X>', ' per month'],
    ['option-change', {}, false, 'Activate <X>', ' per month'],
    ['option-change', {}, true, 'Deactivate <X>', ' per month'],
    ['tv-flux', { hasTvFlux: true }, false, 'Order <X>', ' per month'],
    ['tv-flux', { hasTvFlux: false }, true, 'Cancel <X>', ' per month'],
    ['temporary-disconnection', { subscriptionStatus: 'SUSPENDED' }, false, 'Disconnect line', ' per month'],
    ['temporary-disconnection', { subscriptionStatus: 'ACTIVE ' }, true, 'Reconnect line', ' per month'],
    ['simple-pay-termination', {}, true, 'Pay outstanding amount for device', ''],
  ])('%s with %o and a choice that is %s orders "%s" once it is confirmed', (kind, inputs, active, line, period) => {
    const { press, text, orders } = open(kind, inputs, [choice('X', active)]);

    press(line);
    expect(text('.order')).toBe(`${line} CHF 9.90${period}`);
    expect(orders()).toEqual([]);
    press('Confirm order');

    expect(orders().map(({ request }) => request.body)).toEqual([{ code: 'X', active: !active }]);
  });

  it.each([
    ['abo-change', { currentAboSkuCode: 'X' }, [choice('X'), choice('Y', true)], 'DEFAULT'],
    ['abo-change', { targetAboSkuCode: 'null' }, plans, 'PROCESS_START'],
    ['abo-change', { targetAboSkuCode: 'M', currentAboSkuCode: 'M' }, plans, 'PROCESS_START'],
    ['temporary-disconnection', { subscriptionStatus: 'BLOCKED' }, [choice('X'), choice('Y', true)], 'DEFAULT'],
    ['temporary-disconnection', { subscriptionStatus: 'ACTIVE', barringStatus: 'Barring_blocked' }, plans, 'DEFAULT'],
    ['option-change', {}, undefined, 'INITIAL_ERROR'],
    ['option-change', {}, [{ code: 'X' }], 'INITIAL_ERROR'],
  ])('%s with %o and %j stands at %s', (kind, inputs, choices, state) => {
    expect(open(kind, inputs, choices).state()).toBe(state);
  });

  it.each([
    [false, 'You can disconnect your line temporarily'],
    [true, 'Your line is temporarily disconnected.'],
  ])('tells of a line whose disconnection is %s how it stands', (active, text) => {
    const subscriptionStatus = active ? 'SUSPENDED' : 'ACTIVE';
    expect(open('temporary-disconnection', { subscriptionStatus }, [choice('X', active)]).text()).toContain(text);
  });

  it('opens at its target, goes back step by step, and orders what it showed', () => {
    const { press, text, state, setInputs, orders } = open('abo-change', { targetAboSkuCode: 'L' }, plans);
    expect(text('label:has(:checked)')).toContain('<L>');

    press('label:nth-of-type(2) input');
    press('Next');
    press('Back');
    press('Cancel');
    expect(state()).toBe('PROCESS_START');
    press('Change subscription');
    press('Next');
    setInputs({ currentAboSkuCode: 'M' });
    press('Confirm order');

    expect(orders()[0].request.body).toEqual({ code: 'M', active: true });
  });

  it('orders once for two quick presses, and then offers the way back, even if the back end lags behind', () => {
    const { press, find, orders, answer, text, events } = open('tv-flux', {}, [choice('X')]);
    press('Order <X>');
    const confirm = find('qox-card-process-check button');
    confirm?.click();
    confirm?.click();

    const [order, second] = orders();
    expect(second).toBeUndefined();
    order.flush({});
    press('Close confirmation');
    answer([choice('X')]);

    expect(text()).toContain('Cancel <X>');
    expect(events()).toContain('view tile-tv-flux change-flow success');
  });

  it('gives a line one subscription: the one before is on offer again, and no old answer says that it was ordered', () => {
    const choices = [choice('S', true), choice('M')];
    const { press, orders, answer, state } = open('abo-change', {}, choices);
    press('Change to <M>');
    press('Confirm order');
    orders()[0].flush({});
    press('Close confirmation');
    answer(choices);

    press('Change to <S>');
    press('Confirm order');
    orders()[0].flush(...failure());
    answer(choices);
    expect(state()).toBe('PROCESS_ERROR');
  });
});
