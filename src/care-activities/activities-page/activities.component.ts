import { HttpErrorResponse } from '@angular/common/http';
import { Component, computed, DestroyRef, DOCUMENT, ElementRef, inject, signal, viewChild } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { ActivatedRoute, Router } from '@angular/router';
import { NavigationService } from '@app-shell';
import {
  ActivitiesService,
  ActivitiesTamsaInteractionService,
  Activity,
  ActivityStatus,
  ComponentStatus,
  ComponentStatusModel,
  createErrorStatusModel,
  createNotAuthorizedStatusModel,
  CustomerUrlFactoryService,
  ErrorService,
  injectFocusAfterRender,
  UserStoreService,
} from '@care-core';
import { HubLoaderComponent } from '@care-ui';
import { isRefusal } from '@front-end-library';
import { catchError, EMPTY, first, map, Observable, Subject, takeUntil } from 'rxjs';
import { ActivitiesGroupStatusComponent } from '../group/activities-group-status.component';
import { ActivitiesGroupComponent } from '../group/activities-group.component';
import { injectTexts } from '../texts/texts';
import { ActivitiesEmptyStateComponent } from './activities-empty-state.component';

const LAST_PAGE = '-1';

/** The customer's open and completed activities, or the documents of one type when the address asks for them. */
@Component({
  selector: 'care-activities',
  imports: [
    ActivitiesEmptyStateComponent,
    ActivitiesGroupComponent,
    ActivitiesGroupStatusComponent,
    HubLoaderComponent,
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
  private readonly focusAfterRender = injectFocusAfterRender();
  private readonly loadOthers = viewChild<ElementRef<HTMLElement>>('loadOthers');
  /** A reload, or the end of the page: nobody waits for the requests under way any more. */
  private readonly abandoned = new Subject<void>();

  protected readonly ActivityStatus = ActivityStatus;
  protected readonly ComponentStatus = ComponentStatus;
  protected readonly t = injectTexts('ACTIVITIES');

  protected readonly srIntegrationId = toSignal(
    this.route.paramMap.pipe(map((parameters) => parameters.get('srIntegrationId') ?? undefined)),
  );
  protected readonly documentLink = toSignal(
    inject(UserStoreService).selectLegacySessionContext().pipe(map(this.urls.createDocumentUrl)),
  );

  /** Of the main list: the open activities, or the documents. */
  protected readonly currentStatus = signal(ComponentStatus.LOADING);
  protected readonly openActivities = signal<Activity[]>([]);
  protected readonly documentActivities = signal<Activity[] | undefined>(undefined);
  protected readonly completedActivities = signal<Activity[]>([]);
  protected readonly isLoadingCompleted = signal(false);
  protected readonly componentStatusModelForCompleted = signal<ComponentStatusModel | undefined>(undefined);
  private readonly completedActivityNextCursor = signal(LAST_PAGE);

  protected readonly hasOthers = computed(
    () => this.completedActivityNextCursor() !== LAST_PAGE && this.completedActivities().length > 0,
  );
  protected readonly isEmpty = computed(() => {
    const lists = [this.openActivities(), this.completedActivities(), this.documentActivities()];
    const areAllKnown = !this.isLoadingCompleted() && !this.componentStatusModelForCompleted();
    return areAllKnown && lists.every((list) => !list?.length);
  });

  constructor() {
    inject(DestroyRef).onDestroy(() => this.abandoned.next());

    const query = this.route.snapshot.queryParamMap;
    const documentType = query.get('documents');
    if (documentType) this.loadDocumentActivities(documentType);
    else this.loadActivities();

    const exchangeId = query.get('skivCustomerDataExchangeId');
    if (exchangeId) this.activitiesService.confirmEmailWithSkivCustomerDataExchangeId(exchangeId);
  }

  protected loadActivities(): void {
    this.abandoned.next();
    if (!this.srIntegrationId()) {
      this.answerOf(this.interactionService.postActivitiesTamsaInteraction())
        .pipe(catchError(() => EMPTY))
        .subscribe();
    }
    this.getOpenActivities();
    this.getCompletedActivityDetails();
  }

  protected onLoadOthersButtonClick(): void {
    if (!this.isLoadingCompleted()) this.getCompletedActivityDetails(this.completedActivityNextCursor());
  }

  protected navigateToOpenAndClosedActivities(): void {
    const address = this.router.parseUrl(this.router.url);
    delete address.queryParams['documents'];
    void this.navigationService.rebuildPage(this.router.serializeUrl(address));
  }

  private getOpenActivities(): void {
    const statuses = [ActivityStatus.OPEN, ActivityStatus.INPROGRESS];
    this.answerOf(this.activitiesService.getUserActivities(statuses)).subscribe({
      next: ({ activities }) => {
        this.openActivities.set(activities);
        this.currentStatus.set(ComponentStatus.DEFAULT);
      },
      error: (error: HttpErrorResponse) => {
        this.currentStatus.set(ComponentStatus.ERROR);
        if (isRefusal(error)) return;

        this.errorService.setWarning();
        if (this.componentStatusModelForCompleted()) this.errorService.setError(error);
      },
    });
  }

  private getCompletedActivityDetails(cursor?: string): void {
    const statuses = [ActivityStatus.EMPTY, ActivityStatus.COMPLETED];
    this.isLoadingCompleted.set(true);
    this.componentStatusModelForCompleted.set(undefined);
    this.answerOf(this.activitiesService.getUserActivities(statuses, cursor)).subscribe({
      next: ({ activities, nextCursor }) => {
        this.isLoadingCompleted.set(false);
        this.completedActivities.update((earlier) => (cursor ? [...earlier, ...activities] : activities));
        this.completedActivityNextCursor.set(nextCursor || LAST_PAGE);
        if (activities.length) this.keepFocus(activities[0]);
      },
      error: (error: HttpErrorResponse) => {
        this.isLoadingCompleted.set(false);
        if (isRefusal(error)) return this.componentStatusModelForCompleted.set(createNotAuthorizedStatusModel());

        this.componentStatusModelForCompleted.set(createErrorStatusModel());
        this.errorService.setWarning();
      },
    });
  }

  /** The last page takes the button away that asked for it. Who works without a mouse goes on from the first new row. */
  private keepFocus({ integrationId }: Activity): void {
    const button = this.loadOthers()?.nativeElement;
    if (this.hasOthers() || !button || this.document.activeElement !== button) return;

    const focus = () => this.document.getElementById(`header_${integrationId}`)?.focus({ preventScroll: true });
    this.focusAfterRender(() => ({ focus }));
  }

  private loadDocumentActivities(documentType: string): void {
    this.answerOf(this.activitiesService.getDocumentActivities(documentType)).subscribe({
      next: ({ activities }) => {
        this.documentActivities.set(activities);
        this.currentStatus.set(ComponentStatus.DEFAULT);
      },
      error: (error: HttpErrorResponse) => {
        this.currentStatus.set(ComponentStatus.ERROR);
        if (isRefusal(error)) return;

        this.errorService.setWarning();
        this.errorService.setError(error);
      },
    });
  }

  private answerOf<Answer>(request: Observable<Answer>): Observable<Answer> {
    return request.pipe(first(), takeUntil(this.abandoned));
  }
}
