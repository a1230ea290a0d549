import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { createUuid, requireList, toApiNumber } from '@care-core';
import { backEndAddress } from '@front-end-library';
import { defer, map, Observable } from 'rxjs';

export interface BlockedCaller {
  phoneNumber: string;
  anonymous: boolean;
  timestamp?: string | number;
}

/** The filter against advertising calls of a mobile line. */
@Injectable({ providedIn: 'root' })
export class ReviRevidiService {
  private readonly http = inject(HttpClient);

  getBlockedCaller(phoneNumber: string): Observable<BlockedCaller[]> {
    return defer(() => this.http.get<BlockedCaller[] | null>(getUrl(phoneNumber), getConfigOptions())).pipe(
      map((callers) => requireList(callers ?? [])),
    );
  }

  /** Answers how the filter stands now, which need not be as it was ordered. */
  putReviRevidiState(phoneNumber: string, active: boolean): Observable<{ active: boolean }> {
    return defer(() =>
      this.http.put<{ active?: boolean } | null>(getPutUrl(phoneNumber), { active }, getConfigOptions()),
    ).pipe(
      map((state) => {
        if (typeof state?.active !== 'boolean') throw new Error('The answer does not say how the filter stands');
        return { active: state.active };
      }),
    );
  }
}

const getPutUrl = (phoneNumber: string) => backEndAddress`/qox/rir/revirevidi/v1/${toApiNumber(phoneNumber)}`;

const getUrl = (phoneNumber: string) => `${getPutUrl(phoneNumber)}/blockedcallers`;

const getConfigOptions = () => ({ headers: { requestId: createUuid() } });
