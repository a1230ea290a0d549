/*
 * Loads the open and the completed activities with two separate requests, or one list of
 * documents, and keeps the rows in place while it asks again. currentStatus describes the main
 * list; the completed ones have their own cursor, loading flag and status, so they can grow or
 * fail alone. Requests for lists pass through answerOf, which ends them when abandoned emits. A
 * returning customer or a deleted entry only marks the lists as old; an effect renews them once no
 * visible row is in use.
 */
import { HttpErrorResponse } from '@angular/common/http';
import {
  Component,
  computed,
  DestroyRef,
  DOCUMENT,
  effect,
  ElementRef,
  inject,
  signal,
  untracked,
  viewChild,
  viewChildren,
} from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { ActivatedRoute, Router } from '@angular/router';
import { NavigationService } from '@app-shell';
import {
  ActivitiesResponse,
  ActivitiesService,
  ActivitiesTamsaInteractionService,
  Activity,
  ActivityStatus,
  ComponentStatus,
  ComponentStatusModel,
  createErrorStatusModel,
  createLoadingStatusModel,
  createNotAuthorizedStatusModel,
  CustomerUrlFactoryService,
  ErrorService,
  injectFocusAfterRender,
  UserStoreService,
  waitingStatus,
} from '@care-core';
import { HubLoaderComponent } from '@care-ui';
import { CUSTOMER_BACK, isRefusal, isSame, keepSame } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { catchError, EMPTY, filter, first, map, Observable, Subject, takeUntil } from 'rxjs';
import { ActivitiesGroupStatusComponent } from '../group/activities-group-status.component';
import { ActivitiesGroupComponent } from '../group/activities-group.component';
import { injectTexts } from '../texts/texts';
import { ActivitiesEmptyStateComponent } from './activities-empty-state.component';

/**
 * The cursor that means there is no further page; a missing or empty cursor is turned into it.
 */
const LAST_PAGE = '-1';
const openStatuses = [ActivityStatus.OPEN, ActivityStatus.INPROGRESS];
const completedStatuses = [ActivityStatus.EMPTY, ActivityStatus.COMPLETED];

/** The customer's open and completed activities, or the documents of one type when the address asks for them. */
@Component({
  selector: 'care-activities',
  imports: [
    ActivitiesEmptyStateComponent,
    ActivitiesGroupComponent,
    ActivitiesGroupStatusComponent,
    HubLoaderComponent,
    TranslatePipe,
  ],
  templateUrl: './activities.component.html',
  styleUrl: './activities.component.scss',
})
export class ActivitiesComponent {
  private readonly route = inject(ActivatedRoute);
  private readonly router = inject(Router);
  private readonly navigationService = inject(NavigationService);
  private readonly activitiesService = inject(ActivitiesService);
  private readonly interactionService = inject(ActivitiesTamsaInteractionService);
  private readonly errorService = inject(ErrorService);
  private readonly urls = inject(CustomerUrlFactoryService);
  private readonly document = inject(DOCUMENT);
  private readonly destroyRef = inject(DestroyRef);
  private readonly focusAfterRender = injectFocusAfterRender();
  /**
   * Read once from the snapshot, so another value counts only for a newly built component.
   */
  private readonly documentType = this.route.snapshot.queryParamMap.get('documents');
  private readonly groups = viewChildren(ActivitiesGroupComponent);
  private readonly loadOthers = viewChild<ElementRef<HTMLElement>>('loadOthers');
  /** A reload, or the end of the page: nobody waits for the requests under way any more. */
  private readonly abandoned = new Subject<void>();

  protected readonly failure = createErrorStatusModel();
  protected readonly t = injectTexts('ACTIVITIES');

  /**
   * The router's paramMap emits on subscription, so the value is there when the constructor loads
   * the lists and noteVisit asks for it.
   */
  protected readonly srIntegrationId = toSignal(
    this.route.paramMap.pipe(map((parameters) => parameters.get('srIntegrationId') ?? undefined)),
  );
  protected readonly documentLink = toSignal(
    inject(UserStoreService).selectLegacySessionContext().pipe(map(this.urls.createDocumentUrl)),
  );

  /** Of the main list: the open activities, or the documents. */
  protected readonly currentStatus = signal<ComponentStatus>('LOADING');
  protected readonly openActivities = signal<Activity[]>([]);
  protected readonly documentActivities = signal<Activity[] | undefined>(undefined);
  protected readonly completedActivities = signal<Activity[]>([]);
  /**
   * Also true while a further page is loading. An abandoned request doesn't reset it, which renew
   * relies on.
   */
  protected readonly isLoadingCompleted = signal(false);
  /**
   * Undefined while there is nothing to report. Any value hides the completed rows.
   */
  protected readonly componentStatusModelForCompleted = signal<ComponentStatusModel | undefined>(undefined);
  private readonly completedActivityNextCursor = signal(LAST_PAGE);
  /** Since the lists were loaded, the customer was away or has deleted an entry. */
  private readonly areListsOld = signal(false);
  /**
   * A row that is open but hidden doesn't count: the customer couldn't close it, and the lists
   * would never be renewed.
   */
  private readonly isInUse = computed(() => this.groups().some((group) => group.isInUse() && !this.isHidden(group)));

  protected readonly hasOthers = computed(
    () => this.completedActivityNextCursor() !== LAST_PAGE && this.completedActivities().length > 0,
  );
  /**
   * Lists that were never asked for count as empty, so this works for activities and documents
   * alike. It doesn't look at currentStatus and means something only once the main list is there.
   */
  protected readonly isEmpty = computed(() => {
    const lists = [this.openActivities(), this.completedActivities(), this.documentActivities()];
    const areAllKnown = !this.isLoadingCompleted() && !this.componentStatusModelForCompleted();
    return areAllKnown && lists.every((list) => !list?.length);
  });

  constructor() {
    // Ends the requests for lists with the component, since answerOf listens to nothing else.
    this.destroyRef.onDestroy(() => this.abandoned.next());
    this.load();
    inject(CUSTOMER_BACK)
      .pipe(takeUntilDestroyed())
      .subscribe(() => this.areListsOld.set(true));
    // Runs again when the lists become old or, while they are, when the last row in use is closed.
    // untracked keeps the signals that renew reads from triggering it too.
    effect(() => {
      if (this.areListsOld() && !this.isInUse()) untracked(() => this.renew());
    });

    const exchangeId = this.route.snapshot.queryParamMap.get('skivCustomerDataExchangeId');
    if (exchangeId) this.activitiesService.confirmEmailWithSkivCustomerDataExchangeId(exchangeId);
  }

  /** The customer has read that an entry is deleted. It goes at once; the others stay while they are asked for anew. */
  protected dropActivity({ integrationId }: Activity): void {
    // The order is taken before the entry goes, because its neighbours are found by its old place.
    const rows = [...this.openActivities(), ...this.completedActivities()];
    const place = rows.findIndex((activity) => activity.integrationId === integrationId);
    const isOther = (activity: Activity) => activity.integrationId !== integrationId;
    this.openActivities.update((activities) => activities.filter(isOther));
    this.completedActivities.update((activities) => activities.filter(isOther));
    // Focus goes to the row below, or above for the last one: in A, B without B, at(2) is
    // undefined and at(0) gives A. For a single entry at(-1) is the removed one itself, whose
    // header is gone, so nothing gets the focus.
    this.focusRow(rows.at(place + 1) ?? rows.at(place - 1));
    this.areListsOld.set(true);
    this.noteVisit();
  }

  protected onLoadOthersButtonClick(): void {
    // A second press would ask for the same cursor again.
    if (!this.isLoadingCompleted()) this.getCompletedActivityDetails(this.completedActivityNextCursor());
  }

  protected navigateToOpenAndClosedActivities(): void {
    const address = this.router.parseUrl(this.router.url);
    // Only this parameter goes; the rest of the address stays. The page has to be rebuilt because
    // documentType is read only once.
    delete address.queryParams['documents'];
    void this.navigationService.rebuildPage(this.router.serializeUrl(address));
  }

  protected loadAgain(): void {
    this.currentStatus.set(ComponentStatus.LOADING);
    // A failure of the earlier try must not count in this one: getOpenActivities reports an error
    // if it finds a status here.
    this.componentStatusModelForCompleted.set(undefined);
    this.load();
  }

  private load(): void {
    // Comes first, so that late answers to earlier requests can't overwrite the new ones.
    this.abandoned.next();
    if (this.documentType) this.loadDocumentActivities(this.documentType);
    else this.loadActivities();
  }

  private loadActivities(): void {
    this.noteVisit();
    this.getOpenActivities();
    this.getCompletedActivityDetails();
  }

  private noteVisit(): void {
    // An address that names an entry leads to that entry, so no visit of the lists is noted.
    if (this.srIntegrationId()) return;
    this.interactionService
      .postActivitiesTamsaInteraction()
      .pipe(
        catchError(() => EMPTY),
        takeUntilDestroyed(this.destroyRef),
      )
      .subscribe();
  }

  /**
   * What shows stays meanwhile, and what has failed or is still under way is asked anew: phones cut off the requests of
   * an app that sleeps. Documents don't change.
   */
  private renew(): void {
    // Reset before asking, so that a return or a row opened during the requests can mark the lists
    // as old again.
    this.areListsOld.set(false);
    this.abandoned.next();
    // Without a loaded main list there are no rows worth keeping, so everything starts over with
    // the loading status.
    if (this.currentStatus() !== ComponentStatus.DEFAULT) return this.loadAgain();
    if (this.documentType) return;

    this.renewalOf(openStatuses).subscribe(({ activities }) =>
      this.openActivities.update((before) => keepSame(before, activities)),
    );
    // The request was just abandoned and will neither answer nor fail, so the flag would stay true
    // for good. With no rows, the first page is asked for anew, and that is enough. Otherwise the
    // further page is asked for again by its cursor, and the newest page is renewed as well.
    if (this.isLoadingCompleted()) {
      if (!this.completedActivities().length) return this.getCompletedActivityDetails();
      this.getCompletedActivityDetails(this.completedActivityNextCursor());
    }
    this.renewalOf(completedStatuses).subscribe((newest) => this.renewCompletedActivities(newest));
  }

  /** The newest page goes above those that the customer has loaded; the next one still begins where it did. */
  private renewCompletedActivities({ activities, nextCursor }: ActivitiesResponse): void {
    const before = this.completedActivities();
    this.componentStatusModelForCompleted.set(undefined);
    // With C, D shown and A, C arriving, D is all that remains of the old rows, and the result is
    // A, C, D.
    this.completedActivities.set(keepSame(before, [...activities, ...withoutThose(activities, before)]));
    // With rows already shown, the old cursor stays: that of the newest page would lead back over
    // pages already loaded.
    if (!before.length) this.completedActivityNextCursor.set(nextCursor || LAST_PAGE);
  }

  private renewalOf(statuses: ActivityStatus[]): Observable<ActivitiesResponse> {
    // A failure ends the renewal silently, and the rows stay as they are.
    return this.answerOf(this.activitiesService.getUserActivities(statuses)).pipe(
      catchError(() => EMPTY),
      filter(() => {
        // What the customer has opened meanwhile stays, and the lists are asked for once more when he has closed it.
        if (this.isInUse()) this.areListsOld.set(true);
        return !this.isInUse();
      }),
    );
  }

  private getOpenActivities(): void {
    this.answerOf(this.activitiesService.getUserActivities(openStatuses)).subscribe({
      next: ({ activities }) => {
        this.openActivities.set(activities);
        this.currentStatus.set(ComponentStatus.DEFAULT);
      },
      error: (error: HttpErrorResponse) => {
        this.currentStatus.set(waitingStatus(error));
        if (isRefusal(error)) return;

        this.errorService.setWarning();
        // Reports an error only when the completed list has already failed or been refused, so
        // that nothing is left to show. If it fails later, the warnings have to do.
        if (this.componentStatusModelForCompleted()) this.errorService.setError(error);
      },
    });
  }

  protected getCompletedActivityDetails(cursor?: string): void {
    const isFirst = !this.completedActivities().length;
    this.isLoadingCompleted.set(true);
    // After a failure without rows, a loading status takes its place. With rows, the status is
    // cleared, and they show again while the page loads.
    this.componentStatusModelForCompleted.update((before) =>
      before && isFirst ? createLoadingStatusModel() : undefined,
    );
    this.answerOf(this.activitiesService.getUserActivities(completedStatuses, cursor)).subscribe({
      next: ({ activities, nextCursor }) => {
        // Read when the answer arrives, because a renewal may have changed the rows meanwhile.
        // Without a cursor it is the first page, which replaces them.
        const earlier = cursor ? this.completedActivities() : [];
        const added = withoutThose(earlier, activities);
        this.isLoadingCompleted.set(false);
        this.componentStatusModelForCompleted.set(undefined);
        this.completedActivities.set([...earlier, ...added]);
        this.completedActivityNextCursor.set(nextCursor || LAST_PAGE);
        // Comes after the cursor is set, since keepFocus learns from it whether the button will
        // go.
        if (added.length) this.keepFocus(added[0]);
      },
      // The cursor stays as it was, so the next try asks for the same page.
      error: (error: HttpErrorResponse) => {
        this.isLoadingCompleted.set(false);
        if (isRefusal(error)) return this.componentStatusModelForCompleted.set(createNotAuthorizedStatusModel());

        this.componentStatusModelForCompleted.set(this.failure);
        this.errorService.setWarning();
      },
    });
  }

  /** The status of a failed page stands in the place of the completed ones. */
  private isHidden(group: ActivitiesGroupComponent): boolean {
    return group.activityStatus() === ActivityStatus.COMPLETED && !!this.componentStatusModelForCompleted();
  }

  /** The last page removes the button that asked for it. Keyboard users carry on from the first new row. */
  private keepFocus(activity: Activity): void {
    const button = this.loadOthers()?.nativeElement;
    // Focus moves only if it is on the button now; otherwise the customer is busy elsewhere.
    if (!this.hasOthers() && button && this.document.activeElement === button) this.focusRow(activity);
  }

  private focusRow(activity: Activity | undefined): void {
    // The element is looked up only when focus is called, as a new row isn't in the document
    // before. Without an activity no header matches, and nothing happens.
    const focus = () =>
      this.document.getElementById(`header_${activity?.integrationId}`)?.focus({ preventScroll: true });
    this.focusAfterRender(() => ({ focus }));
  }

  private loadDocumentActivities(documentType: string): void {
    this.answerOf(this.activitiesService.getDocumentActivities(documentType)).subscribe({
      next: ({ activities }) => {
        this.documentActivities.set(activities);
        this.currentStatus.set(ComponentStatus.DEFAULT);
      },
      error: (error: HttpErrorResponse) => {
        this.currentStatus.set(waitingStatus(error));
        if (isRefusal(error)) return;

        // Documents have no second list that could still show something, so a failure counts as a
        // warning and an error at once.
        this.errorService.setWarning();
        this.errorService.setError(error);
      },
    });
  }

  private answerOf<Answer>(request: Observable<Answer>): Observable<Answer> {
    // The order matters: with takeUntil in front, an abandoned request would complete empty, and
    // first would turn that into an EmptyError.
    return request.pipe(first(), takeUntil(this.abandoned));
  }
}

/**
 * Keeps the order of the second list and compares only with the first, so repeats within the
 * second one stay.
 */
const withoutThose = (shown: Activity[], activities: Activity[]) =>
  activities.filter((activity) => !shown.some((other) => isSameActivity(activity, other)));

/**
 * Entries without an id are compared as a whole; by id alone, all of them would be the same.
 */
const isSameActivity = (one: Activity, other: Activity) =>
  one.integrationId ? one.integrationId === other.integrationId : isSame(one, other);
