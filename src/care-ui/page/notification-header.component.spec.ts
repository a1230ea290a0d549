import { TestBed } from '@angular/core/testing';
import { provideViewStateStore, ViewStateStoreService } from '@care-core';
import { provideStore } from '@ngrx/store';
import { openCard } from '@front-end-library/testing';
import { provideTranslateService } from '@ngx-translate/core';
import { NotificationHeaderComponent } from './notification-header.component';

describe('notification header', () => {
  afterEach(() => {
    vi.useRealTimers();
    vi.restoreAllMocks();
  });

  it('gives each message its own time to be read, and closes in the last colour', () => {
    TestBed.configureTestingModule({ providers: [provideStore(), provideViewStateStore(), provideTranslateService()] });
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

    show('OTHER', 'first', 3000);
    expect(after(1000)).toEqual(['first', 'red']);
    show('SUCCESS', 'second', 5000);
    expect(after(4999)).toEqual(['second', 'green']);
    expect(after(1)).toEqual(['', 'green']);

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
