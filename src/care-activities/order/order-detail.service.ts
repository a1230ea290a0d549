import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { finalize, map, Observable } from 'rxjs';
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

@Injectable({ providedIn: 'root' })
export class OrderDetailService {
  private readonly http = inject(HttpClient);
  /** By address. */
  private readonly modesBeingSaved = new Map<string, NotificationMode>();

  loadOrderDetails(url: string): Observable<OrderDetailModel> {
    return this.http.get<OrderAnswer>(url).pipe(map(assembleOrder));
  }

  loadHypeDeviceNotificationModeSettings(url: string): Observable<Partial<NotificationMode> | null> {
    return this.http.get(url);
  }

  updateHypeDeviceNotificationModeSettings(
    url: string,
    mode: NotificationMode,
  ): Observable<Partial<NotificationMode> | null> {
    this.modesBeingSaved.set(url, mode);
    return this.http
      .post<Partial<NotificationMode> | null>(url, mode)
      .pipe(finalize(() => this.modesBeingSaved.delete(url)));
  }

  /** For who has folded the delivery meanwhile, and opens it again. */
  findModeBeingSaved(url: string): NotificationMode | undefined {
    return this.modesBeingSaved.get(url);
  }

  deleteHypeDeviceNotificationModeSettings(url: string): Observable<unknown> {
    return this.http.delete(url);
  }
}
