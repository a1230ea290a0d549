import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { backEndAddress } from '@front-end-library';
import { map, Observable } from 'rxjs';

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
    return this.http
      .post<{ exchangeId?: string } | null>(backEndAddress`/qox/dax/parameterexchange/v1/secure/vcn/${vcn}`, payload, {
        params,
      })
      .pipe(map(readExchangeId));
  }
}

function readExchangeId(answer: { exchangeId?: string } | null): { exchangeId: string } {
  if (!answer?.exchangeId) throw new Error('The answer names no exchange id');
  return { exchangeId: answer.exchangeId };
}
