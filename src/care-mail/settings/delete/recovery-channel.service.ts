import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { backEndAddress } from '@front-end-library';
import { map, Observable } from 'rxjs';

@Injectable({ providedIn: 'root' })
export class RecoveryChannelService {
  private readonly http = inject(HttpClient);

  /** The address through which the user can reset his password, if there is one. */
  getRecoveryEmail(bavn: string): Observable<string | undefined> {
    const address = backEndAddress`/qox/rir/v1/identity/features/accountRecovery/getRecoveryChannels?bvn=${bavn}`;
    return this.http.get<{ email?: string | null } | null>(address).pipe(map((answer) => answer?.email || undefined));
  }
}
