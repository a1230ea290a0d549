/*
 * Fetches the user's profile from the back end, and offers a logout that does nothing by itself.
 */
import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { Observable } from 'rxjs';
import { backEndAddress } from '../platform/back-end-address';
import { UserProfile } from './user-profile';

@Injectable({ providedIn: 'root' })
export class QOXLoginEnablerService {
  private readonly http = inject(HttpClient);

  getUserProfile(exchangeId?: string | null): Observable<UserProfile> {
    // An empty exchange id is treated like a missing one: the parameter is left out altogether.
    return this.http.get<UserProfile>(
      exchangeId
        ? backEndAddress`/qox/dax/v1/user/profile?exchangeId=${exchangeId}`
        : backEndAddress`/qox/dax/v1/user/profile`,
    );
  }

  logout(_argument?: unknown): void {
    // The native app logs out.
  }
}
