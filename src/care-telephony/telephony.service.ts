import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { getApiFormatRelaxed as relaxed, injectSharedGet } from '@care-core';
import { backEndAddress } from '@front-end-library';
import { forkJoin, map, Observable } from 'rxjs';
import {
  AnonymousStatus,
  CallBarringState,
  CallBarringType,
  CallForwarding,
  CallForwardingType,
  CallHistory,
  DisplayedOutgoingNumber,
  getStateForType,
  REVIREVIDI_FIELDS,
  ReviRevidiState,
  ReviRevidiType,
} from './telephony.model';

/** The settings of a fixed-line number. Phone numbers may come in any form; `bavn` is the home's account number. */
@Injectable({ providedIn: 'root' })
export class TelephonyService {
  private readonly http = inject(HttpClient);
  private readonly get = injectSharedGet();

  getRevirevidiState(bavn: string, phoneNumber: string): Observable<ReviRevidiState> {
    return this.getComplete(
      backEndAddress`/qox/rir/telephony/revirevidi/v1?bavn=${bavn}&selectedPhoneNumber=${relaxed(phoneNumber)}`,
      (state) => Object.values(REVIREVIDI_FIELDS).every((field) => typeof state[field] === 'boolean'),
    );
  }

  /** One request for each switch, side by side. When one fails, those that got through stay applied. */
  updateRevirevidiState(
    bavn: string,
    itemId: string,
    phoneNumber: string,
    state: ReviRevidiState,
  ): Observable<unknown[]> {
    return forkJoin(
      Object.values(ReviRevidiType).map((type) =>
        this.updateSpecificReviRevidi(bavn, itemId, phoneNumber, type, getStateForType(state, type)),
      ),
    );
  }

  updateSpecificReviRevidi(
    bavn: string,
    itemId: string,
    phoneNumber: string,
    reviRevidiType: ReviRevidiType,
    activate: boolean,
  ): Observable<unknown> {
    return this.http.put('/qox/rir/telephony/revirevidi/v1', {
      bavn,
      assetId: getAssetId(itemId),
      selectedPhoneNumber: relaxed(phoneNumber),
      reviRevidiType,
      activate,
    });
  }

  /** At most one of each type. */
  getCallForwardings(bavn: string, phoneNumber: string): Observable<CallForwarding[]> {
    return this.get<CallForwarding[] | null>(
      backEndAddress`/qox/rir/telephony/callforwardings/v1?bavn=${bavn}&selectedPhoneNumber=${relaxed(phoneNumber)}`,
    ).pipe(map((forwardings) => forwardings ?? []));
  }

  updateCallForwarding(...change: Parameters<typeof createCallForwardingUpdate>): Observable<unknown> {
    return this.http.put('/qox/rir/telephony/callforwardings/v1/ownnumber', createCallForwardingUpdate(...change));
  }

  /** Changes nothing, and fails when the customer may not make this change. */
  checkCallForwardingUpdatePermission(...change: Parameters<typeof createCallForwardingUpdate>): Observable<unknown> {
    return this.http.put(
      '/qox/rir/telephony/callforwardings/v1/ownnumber?checkPermissionOnly=true',
      createCallForwardingUpdate(...change),
    );
  }

  getCallBarrings(phoneNumber: string): Observable<CallBarringState> {
    return this.getComplete(
      backEndAddress`/qox/rir/telephony/barring/v1?phoneNumber=${relaxed(phoneNumber)}`,
      ({ userBarring }) => Object.values(CallBarringType).some((level) => level === userBarring),
    );
  }

  updateCallBarrings(itemId: string, phoneNumber: string, callBarringType: CallBarringType): Observable<unknown> {
    return this.http.put('/qox/rir/telephony/barring/v1', {
      assetId: getAssetId(itemId),
      phoneNumber: relaxed(phoneNumber),
      callBarringType,
    });
  }

  getAnonymousStatus(phoneNumber: string): Observable<AnonymousStatus> {
    return this.getComplete(
      backEndAddress`/qox/rir/telephony/outgoingnumber/anonymousstatus/v1?phoneNumber=${relaxed(phoneNumber)}`,
      ({ active }) => typeof active === 'boolean',
    );
  }

  updateAnonymousStatus(itemId: string, phoneNumber: string, active: boolean): Observable<unknown> {
    return this.http.put('/qox/rir/telephony/outgoingnumber/anonymousstatus/v1', {
      assetId: getAssetId(itemId),
      phoneNumber: relaxed(phoneNumber),
      active,
    });
  }

  getDisplayedOutgoingNumber(phoneNumber: string): Observable<DisplayedOutgoingNumber> {
    return this.http.get<DisplayedOutgoingNumber>(
      backEndAddress`/qox/rir/telephony/outgoingnumber/numberdisplayed/v1?phoneNumber=${relaxed(phoneNumber)}`,
    );
  }

  getCallHistory(bavn: string, phoneNumber: string): Observable<CallHistory> {
    return this.getComplete(
      backEndAddress`/qox/rir/telephony/callhistory/v1?bavn=${bavn}&phoneNumber=${relaxed(phoneNumber)}`,
      ({ calls }) => Array.isArray(calls),
    );
  }

  blockNumber(itemId: string, phoneNumber: string, numberToBlock: string): Observable<unknown> {
    return this.http.put('/qox/rir/telephony/revirevidi/block/v1', {
      selectedNumber: relaxed(phoneNumber),
      numberToBlock: relaxed(numberToBlock),
      assetId: getAssetId(itemId),
    });
  }

  allowNumber(itemId: string, phoneNumber: string, numberToAllow: string): Observable<unknown> {
    return this.http.put('/qox/rir/telephony/revirevidi/allow/v1', {
      selectedNumber: relaxed(phoneNumber),
      numberToAllow: relaxed(numberToAllow),
      assetId: getAssetId(itemId),
    });
  }

  /** An answer that lacks what the screen would state is a failure. */
  private getComplete<Answer>(address: string, isComplete: (answer: Partial<Answer>) => boolean): Observable<Answer> {
    return this.http.get<Answer | null>(address).pipe(
      map((answer) => {
        if (!answer || !isComplete(answer)) throw new Error('incomplete answer');
        return answer;
      }),
    );
  }
}

const createCallForwardingUpdate = (
  bavn: string,
  itemId: string,
  phoneNumber: string,
  callForwardingType: CallForwardingType,
  active: boolean,
  targetPhoneNumber: string,
  numberOfRings: number | undefined,
) => ({
  bavn,
  assetId: getAssetId(itemId),
  selectedPhoneNumber: relaxed(phoneNumber),
  callForwardingType,
  active,
  forwardToPhoneNumber: relaxed(targetPhoneNumber),
  numberOfRings,
});

/** The id of a number's item is made of the asset's id and the number's. */
const getAssetId = (itemId: string) => itemId.slice(0, Math.max(0, itemId.indexOf('-_-')));
