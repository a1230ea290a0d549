import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { map, Observable } from 'rxjs';
import { backEndAddress } from '../platform/back-end-address';

export type IsPermittedCheckWidgetsEnum =
  'BUY_ACCESSORIES' | 'OPTION_CHANGE' | 'CANCEL_SUBSCRIPTION' | 'MODIFY_TV_FLUX_MOBILE';

interface Permission {
  permit: boolean;
}

@Injectable({ providedIn: 'root' })
export class IsPermittedService {
  private readonly http = inject(HttpClient);

  /** Whether the user has proved who he is: his registration level is above 24. */
  getRegLevelAbove24Permission(): Observable<Permission> {
    return this.http.get<Permission>(backEndAddress`/qox/dax/v1/permittedObjects/reglevel-above-24`);
  }

  isPermitted(vcn: string, widget: IsPermittedCheckWidgetsEnum): Observable<Permission> {
    return this.http
      .get<Permission | null>(backEndAddress`/qox/dax/v1/permissions/usecase/${widget}?vcn=${vcn}`)
      .pipe(map(requireVerdict));
  }

  /** Answers when the customer may change the subscription; fails with status 403 when not. */
  postIsPermitted(vcn: string, subscriptionId: string): Observable<unknown> {
    return this.http.post(backEndAddress`/qox/dax/v1/permissions/usecase/subscription-change`, { vcn, subscriptionId });
  }
}

/** An answer that says neither yes nor no is a failure. */
function requireVerdict(answer: Permission | null): Permission {
  if (typeof answer?.permit !== 'boolean') throw new Error('The answer does not say whether it is permitted');
  return answer;
}
