import { inject, Injectable } from '@angular/core';
import { LanguageService } from '@app-shell';
import { LabelValuePair, NotificationItem, NotificationsResponse, NotificationsStoreService } from '@care-core';
import { map, Observable, startWith, switchMap } from 'rxjs';

type Dictionary = Partial<Record<string, string>>;

/** The customer's notifications, with words in place of their codes. They follow the language. */
@Injectable({ providedIn: 'root' })
export class NotificationsService {
  private readonly notificationsStoreService = inject(NotificationsStoreService);
  private readonly languageService = inject(LanguageService);

  getTranslatedNotifications(): Observable<NotificationItem[]> {
    return this.languageService.onLanguageChange().pipe(
      startWith(null),
      switchMap(() => this.languageService.getTranslation<Dictionary>('NOTIFICATIONS')),
      switchMap((dictionary) =>
        this.notificationsStoreService
          .getNotifications()
          .pipe(map((response) => translateNotificationItem(response, dictionary))),
      ),
    );
  }
}

const translateNotificationItem = (response: NotificationsResponse | null, dictionary: Dictionary) =>
  (response?.notifications ?? []).map((item) => translateNotificationContent(item, dictionary));

const translateNotificationContent = (item: NotificationItem, dictionary: Dictionary): NotificationItem => ({
  ...item,
  title: translateIfUpperCase(item.title, dictionary),
  subTitle: translateValuePair(item.subTitle, dictionary),
  descriptionOne: translateValuePair(item.descriptionOne, dictionary),
  descriptionTwo: translateValuePair(item.descriptionTwo, dictionary),
});

const translateValuePair = (pair: LabelValuePair | undefined, dictionary: Dictionary) =>
  pair && { label: translateIfUpperCase(pair.label, dictionary), value: translateIfUpperCase(pair.value, dictionary) };

const translateIfUpperCase = (value: string, dictionary: Dictionary) =>
  /^[A-Z_]*$/.test(value) ? (dictionary[value] ?? value) : value;
