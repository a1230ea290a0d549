import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { injectLanguage } from '@care-core';
import { map, Observable } from 'rxjs';

/** Whether a subscription is due for a new phone. */
interface RetentionDetails {
  /** The first day on which it is. */
  authorisedRetentionDate?: string;
  daysTooEarly?: number;
  earlyRetention?: unknown;
  /** Why it isn't yet. */
  reasonCode: RetentionReasonCode[];
  /** "GREEN" when it is now. */
  retentionTrafficLight?: string;
}

interface RetentionReasonCode {
  code: string;
  message: string;
}

type RetentionAnswer = { retentionDetails?: Partial<RetentionDetails> | null } | null;

@Injectable({ providedIn: 'root' })
export class RetentionService {
  private readonly http = inject(HttpClient);
  private readonly language = injectLanguage();

  getRetentionDetails(bundleAssetIntegrationId: string): Observable<RetentionDetails> {
    const headers = { lang: this.language(), 'Content-Type': 'application/json' };
    return this.http
      .post<RetentionAnswer>('/qox/sor/v1/retentionDetails', { bundleAssetIntegrationId }, { headers })
      .pipe(map(getRetentionObject));
  }
}

function getRetentionObject(answer: RetentionAnswer): RetentionDetails {
  const details = answer?.retentionDetails;
  if (!Array.isArray(details?.reasonCode)) throw new Error('The answer holds no retention details');
  return { ...details, reasonCode: details.reasonCode };
}
