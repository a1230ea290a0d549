import { TestBed } from '@angular/core/testing';
import { ViewStateStoreService } from '@care-core';
import { provideStoreAndBackEnd } from '@care-core/testing';
import { ORDER_WATCH } from '@front-end-library';
import { openCard } from '@front-end-library/testing';
import { provideTranslateService } from '@ngx-translate/core';
import { NotificationHeaderComponent } from './notification-header.component';

describe('notification header', () => {
  afterEach(() => {
    vi.useRealTimers();
    vi.restoreAllMocks();
  });

  it('gives each message its own time to be read, and closes in the last colour', () => {
    TestBed.configureTestingModule({ providers: [provideStoreAndBackEnd(), provideTranslateService()] });
    const { find, text } = openCard(NotificationHeaderComponent);
    vi.useFakeTimers();
    const show = (notificationType: string, messageKey: string, millisToShow: number) =>
      TestBed.inject(ViewStateStoreService).showNotificationHeader({
        notificationType,
        messageKey,
        messageParameters: null,
        millisToShow,
      });
    const after = (time: number) => {
      vi.advanceTimersByTime(time);
      return [text('.notification__body'), find('.notification--confirmation') ? 'green' : 'red'];
    };

    show('SUCCESS', 'first', 3000);
    expect(after(2000)).toEqual(['first', 'green']);
    show('OTHER', 'second', 5000);
    expect(after(4999)).toEqual(['second', 'red']);
    expect(after(1), 'what it covered').toEqual(['first', 'green']);
    expect(after(2999)).toEqual(['first', 'green']);
    expect(after(1)).toEqual(['', 'green']);

    show('OTHER', 'covered', 3000);
    TestBed.inject(ORDER_WATCH).failedUnseen('PIN');
    after(9000);
    TestBed.inject(ViewStateStoreService).removeNotificationHeader();
    expect(after(999)).toEqual(['SHARED_FRONTEND.CARD.FAILED_ORDERS', 'red']);
    expect(after(1)).toEqual(['', 'red']);

    const turn = (state: DocumentVisibilityState) => {
      vi.spyOn(document, 'visibilityState', 'get').mockReturnValue(state);
      document.dispatchEvent(new Event('visibilitychange'));
    };
    turn('hidden');
    show('ERROR', 'while away', 5000);
    expect(after(9000)).toEqual(['while away', 'red']);
    turn('visible');
    expect(after(4999)).toEqual(['while away', 'red']);
    expect(after(1)).toEqual(['', 'red']);
  });
});
