import { HttpClient, HttpErrorResponse } from '@angular/common/http';
import { ErrorHandler, inject, Injectable } from '@angular/core';
import { backEndAddress } from '@front-end-library';
import { catchError, defer, EMPTY, map, Observable, of, switchMap, tap, throwError } from 'rxjs';
import { required } from '../http/required';
import { toApiNumber } from '../phone-numbers/phone-number';
import { QuickActionModel, QuickActionOption, QuickActionResponse } from './quick-action';
import { getQuickActionsFromResponse, getQuickActionsModel } from './quick-action-mapper';
import { WrittenForwarding } from './written-forwarding';

/** The quick actions of a mobile line. Each brings along the addresses that change it. */
@Injectable({ providedIn: 'root' })
export class QuickActionService {
  private readonly http = inject(HttpClient);
  private readonly errorHandler = inject(ErrorHandler);
  private readonly writtenForwarding = inject(WrittenForwarding);

  getQuickActions(phoneNumber: string): Observable<QuickActionOption[]> {
    return this.toOptions(defer(() => this.http.get<QuickActionResponse[]>(getQuickActionsUrl(phoneNumber)))).pipe(
      map((options) => this.writtenForwarding.over('quickAccess', phoneNumber, options)),
      map((options) => this.writtenForwarding.over('options', phoneNumber, options)),
    );
  }

  /** Answers with the new list. The request only toggles, so it goes out only if the option isn't as wished already. */
  putQuickActions(href: string, phoneNumber: string, checked: boolean): Observable<QuickActionOption[]> {
    const toggled = this.toOptions(this.http.put<QuickActionResponse[]>(href, {})).pipe(
      tap((options) => options.forEach((option) => this.writtenForwarding.setSwitch(phoneNumber, option))),
    );
    return this.getQuickActions(phoneNumber).pipe(
      switchMap((options) =>
        required(options.at(0), 'The line has no quick action').checked === checked ? of(options) : toggled,
      ),
    );
  }

  getQuickActionsDetail(phoneNumber: string, detail: 'callforwarding'): Observable<QuickActionModel> {
    return defer(() => this.http.get<QuickActionResponse>(getQuickActionsUrl(phoneNumber, detail))).pipe(
      map((entry) => this.writtenForwarding.over('quickAction', phoneNumber, getQuickActionsModel(entry))),
    );
  }

  /** Whether the hub shows the quick action. Without a link for it nothing is sent, and no answer comes. */
  putCallForwardingQuickAction(show: boolean, quickAction: QuickActionModel, phoneNumber: string): Observable<unknown> {
    const href = quickAction.links.find(({ rel }) => rel === getQuickActionShowParameter(show))?.href;
    if (!href) return EMPTY;
    return this.putQuickActionsPreference(href).pipe(
      tap(() => this.writtenForwarding.setQuickAccess(phoneNumber, show, quickAction)),
    );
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
