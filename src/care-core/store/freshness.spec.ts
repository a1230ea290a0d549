/*
 * Checks how notifications in the header and failed orders share one place for messages, and how
 * an order is named. The watch's functions report orders that begin or fail, and the view state
 * then tells which message is on top.
 */
import { TestBed } from '@angular/core/testing';
import { ORDER_WATCH } from '@front-end-library';
import { OWNER } from '../layout/owner';
import { now, provideStoreAndBackEnd } from '../testing';
import { ViewStateStoreService } from '../view-state/view-state-store.service';
import { provideViewStateStore } from '../view-state/view-state.store';

it('tells first what has come last, and names all orders that have failed unseen until they are read or tried again', () => {
  TestBed.configureTestingModule({ providers: [provideStoreAndBackEnd(), provideViewStateStore()] });
  const viewState = TestBed.inject(ViewStateStoreService);
  const { begun, failedUnseen } = TestBed.inject(ORDER_WATCH);
  const message = () => now(viewState.selectNotificationHeader());
  const failed = (...orders: string[]) => ({
    messageKey: 'SHARED_FRONTEND.CARD.FAILED_ORDERS',
    messageParameters: { orders },
  });
  const other = { notificationType: 'ERROR', messageKey: 'blocked', messageParameters: null };

  viewState.showNotificationHeader(other);
  // PIN fails twice but is named once, in the order of first failure.
  ['PIN', 'Fax', 'PIN'].forEach(failedUnseen);
  expect(message()).toMatchObject(failed('PIN', 'Fax'));
  viewState.closeNotificationHeader();
  // Closing took away only the failures, so the earlier notification shows again.
  expect(message()).toBe(other);

  ['PIN', 'Fax'].forEach(failedUnseen);
  // One removal and one closing together leave neither the notification nor the failures.
  viewState.removeNotificationHeader();
  viewState.closeNotificationHeader();
  expect(message()).toBeUndefined();

  ['PIN', 'Fax'].forEach(failedUnseen);
  viewState.showNotificationHeader(other);
  // PIN is tried again while the other message covers the failures, so only Fax is left once that
  // is closed.
  begun('PIN');
  expect(message()).toBe(other);
  viewState.closeNotificationHeader();
  expect(message()).toMatchObject(failed('Fax'));
  viewState.closeNotificationHeader();
  expect(message()).toBeUndefined();
});

it('names the line of an order, as others have the same cards', () => {
  TestBed.configureTestingModule({ providers: [provideStoreAndBackEnd(), provideViewStateStore()] });
  const { nameOrder } = TestBed.inject(ORDER_WATCH);
  expect(nameOrder('PIN')).toBe('PIN');
  // Set after `nameOrder` was obtained, so the owner has to be read on each call.
  TestBed.inject(OWNER).set('079 000 00 01');
  expect(nameOrder('PIN')).toBe('PIN (079 000 00 01)');
});
