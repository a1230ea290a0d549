import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { Written } from '@front-end-library';
import { map, Observable, tap } from 'rxjs';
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

@Injectable({ providedIn: 'root' })
export class OrderDetailService {
  private readonly http = inject(HttpClient);
  private readonly written = inject(Written);

  loadOrderDetails(url: string): Observable<OrderDetailModel> {
    return this.http.get<OrderAnswer>(url).pipe(map(assembleOrder));
  }

  loadHypeDeviceNotificationModeSettings(url: string): Observable<SavedMode> {
    return this.http.get<SavedMode>(url).pipe(map((mode) => this.written.over(url, mode)));
  }

  updateHypeDeviceNotificationModeSettings(url: string, mode: NotificationMode): Observable<SavedMode> {
    return this.http
      .post<SavedMode>(url, mode)
      .pipe(tap(() => this.written.add<SavedMode>(url, (before) => ({ ...before, ...mode }))));
  }

  deleteHypeDeviceNotificationModeSettings(url: string): Observable<unknown> {
    return this.http
      .delete(url)
      .pipe(tap(() => this.written.add<SavedMode>(url, (before) => before && { ...before, pushNotification: false })));
  }
}
