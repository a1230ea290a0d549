/*
 * Talks to the back end about orders and about the notice for devices in high demand. An order is
 * assembled as soon as it arrives, and an error thrown there reaches the subscriber as a failed
 * request. What was saved or deleted is noted in Written, and later loads of the mode are passed
 * through it.
 */
import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { answerKey, Written } from '@front-end-library';
import { map, Observable } from 'rxjs';
import { assembleOrder } from './assemble-order';
import { OrderAnswer } from './order-answer';
import { OrderDetailModel } from './order-detail.model';

export enum NotificationModeType {
  EMAIL = 'email',
  SMS = 'sms',
}

/** Whether and where the customer is told the shipping date of a device in high demand. */
export interface NotificationMode {
  pushNotification: boolean;
  notificationType: NotificationModeType;
  /** E.164 with its plus. */
  phoneNumber: string | null;
  emailAddress: string | null;
}

type SavedMode = Partial<NotificationMode> | null;

/**
 * Loading, saving and deleting must share this key; otherwise a load would miss what was written
 * for the same URL.
 */
const savedModeAt = (url: string) => answerKey<SavedMode>(url);

@Injectable({ providedIn: 'root' })
export class OrderDetailService {
  private readonly http = inject(HttpClient);
  private readonly written = inject(Written);

  loadOrderDetails(url: string): Observable<OrderDetailModel> {
    return this.http.get<OrderAnswer>(url).pipe(map(assembleOrder));
  }

  loadHypeDeviceNotificationModeSettings(url: string): Observable<SavedMode> {
    return this.http.get<SavedMode>(url).pipe(map((mode) => this.written.over(savedModeAt(url), mode)));
  }

  updateHypeDeviceNotificationModeSettings(url: string, mode: NotificationMode): Observable<SavedMode> {
    // If nothing was known before, spreading null adds nothing and the sent mode stands alone.
    return this.http
      .post<SavedMode>(url, mode)
      .pipe(this.written.onceSaved(savedModeAt(url), (before: SavedMode) => ({ ...before, ...mode })));
  }

  deleteHypeDeviceNotificationModeSettings(url: string): Observable<unknown> {
    // Only the flag is switched off, which is enough for the card to show no registration; a null
    // from before stays null.
    return this.http
      .delete(url)
      .pipe(
        this.written.onceSaved(
          savedModeAt(url),
          (before: SavedMode) => before && { ...before, pushNotification: false },
        ),
      );
  }
}
