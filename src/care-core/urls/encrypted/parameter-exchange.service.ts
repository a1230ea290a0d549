import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { backEndAddress } from '@front-end-library';
import { Observable } from 'rxjs';

/** Deposits parameters with the back end, so that a portal's address carries only the id of the deposit. */
@Injectable({ providedIn: 'root' })
export class ParameterExchangeService {
  private readonly http = inject(HttpClient);

  /** `ttl` is the deposit's life in minutes. */
  generateExchangeId(
    payload: Record<string, string | null>,
    vcn: string,
    ttl?: number,
    contractName?: string,
    version?: string,
  ): Observable<{ exchangeId: string }> {
    const params = {
      ...(ttl && { ttl }),
      ...(contractName && { contractName }),
      ...(version && { version }),
    };
    return this.http.post<{ exchangeId: string }>(
      backEndAddress`/qox/dax/parameterexchange/v1/secure/vcn/${vcn}`,
      payload,
      { params },
    );
  }
}
