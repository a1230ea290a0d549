import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { getApiFormatRelaxed } from '@care-core';
import { backEndAddress } from '@front-end-library';
import { map, Observable } from 'rxjs';

export interface AnonymousStatus {
  /** The line hides its number. */
  active: boolean;
}

export interface DisplayedOutgoingNumber {
  /** What called parties see. */
  displayedOutgoingNumber?: string;
}

/** The settings of a fixed-line number. Phone numbers may come in any form. */
@Injectable({ providedIn: 'root' })
export class TelephonyService {
  private readonly http = inject(HttpClient);

  getAnonymousStatus(phoneNumber: string): Observable<AnonymousStatus> {
    return this.http
      .get<Partial<AnonymousStatus> | null>(
        backEndAddress`/qox/rir/telephony/outgoingnumber/anonymousstatus/v1?phoneNumber=${getApiFormatRelaxed(phoneNumber)}`,
      )
      .pipe(map(readAnonymousStatus));
  }

  updateAnonymousStatus(itemId: string, phoneNumber: string, active: boolean): Observable<unknown> {
    return this.http.put('/qox/rir/telephony/outgoingnumber/anonymousstatus/v1', {
      assetId: getAssetId(itemId),
      phoneNumber: getApiFormatRelaxed(phoneNumber),
      active,
    });
  }

  getDisplayedOutgoingNumber(phoneNumber: string): Observable<DisplayedOutgoingNumber> {
    return this.http.get<DisplayedOutgoingNumber>(
      backEndAddress`/qox/rir/telephony/outgoingnumber/numberdisplayed/v1?phoneNumber=${getApiFormatRelaxed(phoneNumber)}`,
    );
  }
}

function readAnonymousStatus(answer: Partial<AnonymousStatus> | null): AnonymousStatus {
  if (typeof answer?.active !== 'boolean') throw new Error('no anonymous status');
  return { active: answer.active };
}

/** The id of a number's item is made of the asset's id and the number's. */
const getAssetId = (itemId: string) => itemId.slice(0, Math.max(0, itemId.indexOf('-_-')));
