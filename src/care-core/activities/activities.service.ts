/*
 * Talks to the back end's interactions interface on behalf of the current customer. For lists, the
 * customer's number comes from the stores, is put into the address, and the answer is checked
 * before it is passed on. Deletions are noted under the same key as the list of open activities
 * and laid over its later answers. Hints are matched against those hidden on this device.
 */
import { HttpClient, HttpParams } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { answerKey, backEndAddress, Written } from '@front-end-library';
import { subYears } from 'date-fns';
import { catchError, EMPTY, forkJoin, map, Observable, switchMap } from 'rxjs';
import { CustomerStoreService } from '../customer/customer-store.service';
import { CustomEncoder } from '../http/custom-encoder';
import { createUuid } from '../http/uuid';
import { NotificationsResponse, ProactiveHintModel } from '../notifications/notification';
import { UserStoreService } from '../user/user-store.service';
import { ActivitiesBrowserLocalStorageService, HiddenProactiveHint } from './activities-browser-local-storage.service';
import { ActivitiesResponse, ActivityStatus } from './activity';

const baseUrl = '/qox/rir/interactions';
/**
 * Serves as the key of the open list and as the test for its size. Both compare the joined text,
 * so the order of the statuses matters.
 */
const openStatuses = [ActivityStatus.OPEN, ActivityStatus.INPROGRESS].join();

/** What goes on between the customer and the operator: activities, documents, notifications and hints. */
@Injectable({ providedIn: 'root' })
export class ActivitiesService {
  private readonly http = inject(HttpClient);
  private readonly written = inject(Written);
  private readonly userStoreService = inject(UserStoreService);
  private readonly customerStoreService = inject(CustomerStoreService);
  private readonly activitiesBrowserLocalStorageService = inject(ActivitiesBrowserLocalStorageService);

  /** The open activities come all at once, any other choice page by page. Each new user record asks again. */
  getUserActivities(status: ActivityStatus[], cursor?: string): Observable<ActivitiesResponse> {
    // The user's registration level decides whether customer number or account number identifies
    // the list. A new user record makes switchMap drop a request still under way, so an answer for
    // the former record cannot arrive late.
    return this.userStoreService.selectUser().pipe(
      switchMap(({ isRegLevelAbove24 }) =>
        isRegLevelAbove24
          ? this.customerStoreService
              .requireCustomerVcn()
              .pipe(switchMap((vcn) => this.getUserActivitiesByVcn(vcn, status, cursor)))
          : this.customerStoreService
              .requireCustomerBavn()
              .pipe(switchMap((bavn) => this.getUserActivitiesByBavn(bavn, status, cursor))),
      ),
      map((response) => this.written.over(activitiesOf(status.join()), response)),
    );
  }

  /** The list of open activities may still hold it for a while. */
  noteDeleted(integrationId: string): void {
    // Returns a changed copy and leaves the answer itself alone. The key is 'Open,In Progress'; a
    // list asked for with other statuses, or with these in reverse, has another key.
    this.written.add(activitiesOf(openStatuses), (response: ActivitiesResponse) => ({
      ...response,
      activities: response.activities.filter((activity) => activity.integrationId !== integrationId),
    }));
  }

  getDocumentActivities(documentType: string): Observable<ActivitiesResponse> {
    return this.customerStoreService
      .requireCustomerVcn()
      .pipe(switchMap((vcn) => this.getDocumentActivitiesByVcn(vcn, documentType)));
  }

  /** Sends at once; nobody learns how it went. */
  confirmEmailWithSkivCustomerDataExchangeId(id: string): void {
    // HttpClient sends nothing until someone subscribes, so the method does it itself. Without the
    // catch, a failure would surface as an unhandled error.
    this.http
      .post(baseUrl + backEndAddress`/v1/update/email/confirmed/${id}`, null, { headers: createHeaders() })
      .pipe(catchError(() => EMPTY))
      .subscribe();
  }

  getNotifications(regLevelAbove24: boolean, vcn: string, bavn: string): Observable<NotificationsResponse | null> {
    // Only one of the two numbers is used, depending on the level. A null answer is passed on as
    // null.
    const customer = regLevelAbove24 ? backEndAddress`?vcn=${vcn}` : backEndAddress`/bavn/${bavn}`;
    return this.http.get<NotificationsResponse | null>(`${baseUrl}/v1/notifications/prioritize${customer}`);
  }

  /** The first hint that the customer has not hidden. */
  getProactiveHint(vcn: string): Observable<ProactiveHintModel | undefined> {
    // Gives its result once both sources have completed, which the request and the single read of
    // the storage do. The back end's order decides which hint is first; if all are hidden, the
    // result is undefined.
    return forkJoin([
      this.getProactiveHints(vcn),
      this.activitiesBrowserLocalStorageService.getHiddenProactiveHints(),
    ]).pipe(map(([hints, hidden]) => hints.find((hint) => !hidden.some((entry) => hides(entry, hint)))));
  }

  private getUserActivitiesByVcn(vcn: string, status: ActivityStatus[], cursor?: string) {
    return this.getList('/v1/activities', { vcn: encodeURIComponent(vcn), ...createActivityQuery(status, cursor) });
  }

  private getUserActivitiesByBavn(bavn: string, status: ActivityStatus[], cursor?: string) {
    // In the path the address template does the encoding, so the number is not encoded beforehand
    // as it is for the query.
    return this.getList(backEndAddress`/v1/activities/bavn/${bavn}`, createActivityQuery(status, cursor));
  }

  private getDocumentActivitiesByVcn(vcn: string, documentType: string) {
    return this.getList('/v1/document-activities', {
      vcn: encodeURIComponent(vcn),
      documentType: encodeURIComponent(documentType.toUpperCase()),
    });
  }

  /** The lists want their query values raw: what comes from outside must be encoded before. */
  private getList(path: string, query: Record<string, string>): Observable<ActivitiesResponse> {
    const params = new HttpParams({ fromObject: query, encoder: new CustomEncoder() });
    return this.http.get<ActivitiesResponse | null>(baseUrl + path, { params, headers: createHeaders() }).pipe(
      map((response) => {
        // An answer without a list becomes an error, so callers can tell it from a customer who
        // has no activities. An empty array passes.
        if (!response?.activities) throw new Error('The answer holds no list of activities');
        return response;
      }),
    );
  }

  private getProactiveHints(vcn: string): Observable<ProactiveHintModel[]> {
    // Unlike the activities, a null answer here simply means that there are no hints.
    return this.http
      .get<ProactiveHintModel[] | null>(baseUrl + backEndAddress`/v2/notifications/proactive-hints?vcn=${vcn}`)
      .pipe(map((hints) => hints?.map(toProactiveHint) ?? []));
  }
}

/**
 * Reading and noting a deletion both build their key here; if they differed, a deleted activity
 * would not be taken out of the list.
 */
const activitiesOf = (statuses: string) => answerKey<ActivitiesResponse>('activities', statuses);

/**
 * A function rather than a constant, so that a request gets an id of its own.
 */
const createHeaders = () => ({ requestId: createUuid(), version: 'v1' });

/**
 * The time is taken once, so that both ends of the range belong to the same moment. 'Open,In
 * Progress' gets a limit of 1000, anything else 20, even 'In Progress,Open'. A missing or empty
 * cursor adds no parameter.
 */
function createActivityQuery(statuses: ActivityStatus[], cursor?: string): Record<string, string> {
  const now = new Date();
  const status = statuses.join();
  return {
    status,
    fromdate: subYears(now, 10).toISOString(),
    todate: now.toISOString(),
    limit: status === openStatuses ? '1000' : '20',
    displayfilter: 'Online',
    ...(cursor && { cursor }),
  };
}

/**
 * Passes on these five fields alone; others in the answer, such as a rank, are dropped.
 */
function toProactiveHint({ proactiveHintType, id, title, text, endpointUrl }: ProactiveHintModel): ProactiveHintModel {
  return { proactiveHintType, id, title, text, endpointUrl };
}

/**
 * The type must match in either case. With the right type, an id of null hides any hint and '2'
 * hides only the hint '2'.
 */
const hides = ({ proactiveHintType, id }: HiddenProactiveHint, hint: ProactiveHintModel) =>
  proactiveHintType === hint.proactiveHintType && (id === null || id === hint.id);
