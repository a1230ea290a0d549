import { HttpClient, HttpErrorResponse } from '@angular/common/http';
import { ErrorHandler, inject, Injectable } from '@angular/core';
import { backEndAddress } from '@front-end-library';
import { catchError, defer, EMPTY, map, Observable, of, throwError } from 'rxjs';
import { toApiNumber } from '../phone-numbers/phone-number';
import { QuickActionModel, QuickActionOption, QuickActionResponse } from './quick-action';
import { getQuickActionsFromResponse, getQuickActionsModel } from './quick-action-mapper';

/** The quick actions of a mobile line. Each brings along the addresses that change it. */
@Injectable({ providedIn: 'root' })
export class QuickActionService {
  private readonly http = inject(HttpClient);
  private readonly errorHandler = inject(ErrorHandler);

  getQuickActions(phoneNumber: string): Observable<QuickActionOption[]> {
    return this.toOptions(defer(() => this.http.get<QuickActionResponse[]>(getQuickActionsUrl(phoneNumber))));
  }

  /** Toggles an option, and answers with the new list. */
  putQuickActions(href: string): Observable<QuickActionOption[]> {
    return this.toOptions(this.http.put<QuickActionResponse[]>(href, {}));
  }

  getQuickActionsDetail(phoneNumber: string, detail: 'callforwarding'): Observable<QuickActionModel> {
    return defer(() => this.http.get<QuickActionResponse>(getQuickActionsUrl(phoneNumber, detail))).pipe(
      map(getQuickActionsModel),
    );
  }

  /** Whether the hub shows the quick action. Without a link for it nothing is sent, and no answer comes. */
  putCallForwardingQuickAction(show: boolean, { links }: QuickActionModel): Observable<unknown> {
    const href = links.find(({ rel }) => rel === getQuickActionShowParameter(show))?.href;
    return href ? this.putQuickActionsPreference(href) : EMPTY;
  }

  putQuickActionsPreference(href: string): Observable<unknown> {
    return this.http.put(href, null);
  }

  private toOptions(request: Observable<QuickActionResponse[]>): Observable<QuickActionOption[]> {
    return request.pipe(
      map(getQuickActionsFromResponse),
      catchError((error: unknown) => this.handleError(error)),
    );
  }

  /** An answer that makes no sense is reported and leaves the line without quick actions. */
  private handleError(error: unknown): Observable<QuickActionOption[]> {
    if (error instanceof HttpErrorResponse) return throwError(() => error);

    this.errorHandler.handleError(`Failed to map quickActions correctly - ${String(error)}`);
    return of([]);
  }
}

function getQuickActionsUrl(phoneNumber: string, detail?: 'callforwarding'): string {
  return `/qox/rir/quick-actions/v1${detail ? `/${detail}` : ''}` + backEndAddress`?msisdn=${toApiNumber(phoneNumber)}`;
}

const getQuickActionShowParameter = (show: boolean) => (show ? 'show' : 'hide');
