/*
 * Requests the text of one SMS.
 */
import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { backEndAddress } from '@front-end-library';
import { Observable } from 'rxjs';
import { ActivityDocument } from './activity-document';

@Injectable({ providedIn: 'root' })
export class OrderSmsService {
  private readonly http = inject(HttpClient);

  /**
   * The address tag escapes what is put in: the id `D/1` goes out as `D%2F1` and does not split
   * the path.
   */
  getDocumentSms({ id }: ActivityDocument, vcn: string): Observable<{ content?: string } | null> {
    return this.http.get(backEndAddress`/qox/rir/documents/v1/${vcn}/${id}/sms`);
  }
}
