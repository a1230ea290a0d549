/*
 * Talks to the back end about contract transfers: one call asks whether a contract may go, the
 * other submits the order.
 */
import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { backEndAddress } from '@front-end-library';
import { Observable } from 'rxjs';

/**
 * Text, not a number: the code of the answer is compared strictly.
 */
export const TAKE_OVER_ALLOWED = '0';

/**
 * The values are matched against the answer and also form part of text keys, so they must not be
 * renamed on their own.
 */
export enum TakeOverErrorCode {
  /** An order is open. */
  BLOCK_SR_18_TAKEOVER = 'BLOCK_SR_18_TAKEOVER',
  /** Instalments are open. */
  TAKEOVER_NOT_ALLOWED_ZUVK = 'TAKEOVER_NOT_ALLOWED_ZUVK',
}

/** Both dates are "yyyy-MM-dd". */
export interface TakeOverOrder {
  takeOverDate: string;
  receiverFirstName: string;
  receiverLastName: string;
  /**
   * The contact step delivers the birthday as typed, so it needs converting first, as toIsoDate
   * does.
   */
  receiverBirthday: string;
  receiverEmail: string;
  receiverSalutation: string;
}

@Injectable({ providedIn: 'root' })
export class TakeOverService {
  private readonly http = inject(HttpClient);

  getTakeOverValidation(bundleAssetIntegrationId: string): Observable<{ code?: string } | null> {
    return this.http.get<{ code?: string } | null>(
      backEndAddress`/qox/rir/v1/validation/genericValidationSiebelBased?bundleAssetIntegrationId=${bundleAssetIntegrationId}&scenarioKeyword=TakeOver`,
    );
  }

  /** The back end then invites the transferee by e-mail. */
  postTakeOverOrder(order: TakeOverOrder, assetIntegrationId: string, vcn: string): Observable<unknown> {
    // Nothing is sent until someone subscribes, and each further subscription would submit the
    // order again.
    return this.http.post(
      backEndAddress`/qox/rir/customerprofiles/v1/submitTakeOverOrder?vcn=${vcn}&assetIntegrationId=${assetIntegrationId}`,
      order,
    );
  }
}
