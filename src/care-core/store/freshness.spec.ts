import { TestBed } from '@angular/core/testing';
import { ORDER_WATCH } from '@front-end-library';
import { OWNER } from '../layout/owner';
import { now, provideStoreAndBackEnd } from '../testing';
import { ViewStateStoreService } from '../view-state/view-state-store.service';
import { provideViewStateStore } from '../view-state/view-state.store';

it('names all orders that have failed unseen until the customer closes the message or tries again', () => {
  TestBed.configureTestingModule({ providers: [provideStoreAndBackEnd(), provideViewStateStore()] });
  const viewState = TestBed.inject(ViewStateStoreService);
  const fail = (name?: string) => {
    TestBed.inject(ORDER_WATCH).failedUnseen(name);
    return now(viewState.selectNotificationHeader());
  };

  expect(fail()).toMatchObject({ messageKey: 'SHARED_FRONTEND.CARD.PROCESS_ERROR' });
  fail('PIN');
  const both = { messageKey: 'SHARED_FRONTEND.CARD.FAILED_ORDERS', messageParameters: { orders: ['PIN', 'Fax'] } };
  expect(fail('Fax')).toMatchObject(both);
  expect(fail('PIN'), 'tried again').toMatchObject(both);
  TestBed.inject(ORDER_WATCH).begun('PIN');
  expect(now(viewState.selectNotificationHeader())).toMatchObject({ messageParameters: { orders: ['Fax'] } });
  TestBed.inject(ORDER_WATCH).begun('Fax');
  expect(now(viewState.selectNotificationHeader())).toBeUndefined();
  fail('PIN');
  viewState.removeNotificationHeader();
  expect(fail('Fax')).toMatchObject({ messageParameters: { orders: ['Fax'] } });
});

it('names the line of an order, as others have the same cards', () => {
  TestBed.configureTestingModule({ providers: [provideStoreAndBackEnd(), provideViewStateStore()] });
  const { nameOrder } = TestBed.inject(ORDER_WATCH);
  expect(nameOrder('PIN')).toBe('PIN');
  TestBed.inject(OWNER).set('079 000 00 01');
  expect(nameOrder('PIN')).toBe('PIN (079 000 00 01)');
  expect(nameOrder(undefined)).toBeUndefined();
});
