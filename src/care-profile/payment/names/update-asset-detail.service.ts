/*
 * Sends a whole list of contract names to the server in one PUT; HttpClient requests are cold, so
 * nothing goes out until a caller subscribes.
 */
import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { Observable } from 'rxjs';

export interface AssetDetailUpdate {
  assetIntegrationId: string;
  /** The customer's own name for the contract. */
  assetName: string;
  subscriptionId: string;
}

@Injectable({ providedIn: 'root' })
export class UpdateAssetDetailService {
  private readonly http = inject(HttpClient);

  updateAssetDetail(contracts: AssetDetailUpdate[]): Observable<unknown> {
    return this.http.put('/qox/rir/contracts/v1/updateAssetBillingInfo', contracts);
  }
}
