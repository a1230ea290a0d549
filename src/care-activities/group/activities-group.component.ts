/*
 * Shows activities as rows, of which one at a time can be unfolded. `expandedActivity` is the
 * centre: its id drives `detail`, which loads the content, and `loader`, which times the loading
 * sign, and `detailArea` merges the two into what the open row shows. Deleted leads are remembered
 * beside the input, and `rows` lays them over it, so `activities` stays untouched. A press and an
 * opening by address both end in `openActivityGroup`; the second adds tracking and its own scroll.
 */
import {
  booleanAttribute,
  Component,
  computed,
  DestroyRef,
  DOCUMENT,
  effect,
  inject,
  input,
  linkedSignal,
  output,
  signal,
  untracked,
} from '@angular/core';
import { takeUntilDestroyed, toObservable, toSignal } from '@angular/core/rxjs-interop';
import {
  ActivitiesTamsaInteractionService,
  Activity,
  ActivityStatus,
  ActivityType,
  createErrorStatusModel,
  createLoadingStatusModel,
  ErrorService,
  InteractionConstants,
  ScrollEasing,
  ScrollService,
  ScrollSpeed,
} from '@care-core';
import { VynIcon } from '@design-system';
import { CardState, cardWalk, injectTracker, isRefusal, TrackerDirective, TrackingDirective } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { catchError, EMPTY, first, Observable, of, Subscription, switchMap, timer } from 'rxjs';
import { ActivitiesDetailsService, ActivityDetailModel } from '../detail/activities-details.service';
import { ActivityDetailComponent } from '../detail/activity-detail.component';
import { LeadDetailService } from '../lead/lead-detail.service';
import { injectTexts } from '../texts/texts';
import { ActivitiesGroupStatusComponent } from './activities-group-status.component';
import { ActivitiesSearchFilterPipe } from './activities-search-filter.pipe';
import { getStyleForStatus } from './activity-icons';
import { ActivitySummaryComponent, isDeletedActivity } from './activity-summary.component';
import { DetailArea, followLoader, getDetailArea, Loader } from './detail-area';

const SCROLL_DELAY = 500;
/** As long as the style sheet takes to close a row. */
const FOLDING_TIME = 400;

/** A list of activities. One row at a time is open; its detail is loaded at every opening. */
@Component({
  selector: 'care-activities-group',
  imports: [
    ActivitiesGroupStatusComponent,
    ActivitiesSearchFilterPipe,
    ActivityDetailComponent,
    ActivitySummaryComponent,
    TrackerDirective,
    TrackingDirective,
    TranslatePipe,
    VynIcon,
  ],
  templateUrl: './activities-group.component.html',
  styleUrl: './activities-group.component.scss',
})
export class ActivitiesGroupComponent {
  readonly activities = input.required<Activity[]>();
  readonly activityStatus = input.required<ActivityStatus>();
  readonly titleKey = input<string>();
  readonly searchTerm = input<string>();
  /** The activity to open, if it is in this list. */
  readonly srIntegrationId = input<string>();
  readonly portInSignature = input(false, { transform: booleanAttribute });
  /** The customer has closed a deleted entry. */
  readonly reloadActivities = output<Activity>();

  private readonly detailsService = inject(ActivitiesDetailsService);
  private readonly interactionService = inject(ActivitiesTamsaInteractionService);
  private readonly errorService = inject(ErrorService);
  private readonly scrollService = inject(ScrollService);
  private readonly document = inject(DOCUMENT);
  private readonly destroyRef = inject(DestroyRef);
  /**
   * One scroll at most is waiting; a new one or a closed row cancels it.
   */
  private pendingScroll?: Subscription;

  protected readonly isDeletedActivity = isDeletedActivity;
  protected readonly loading = createLoadingStatusModel();
  protected readonly failure = createErrorStatusModel();
  protected readonly t = injectTexts('ACTIVITIES');
  protected readonly tracker = injectTracker('activities', 'accordion');
  protected readonly statusClass = computed(() => getStyleForStatus(this.activityStatus()));

  private readonly expandedActivity = signal<Activity | undefined>(undefined);
  /** The records themselves, not their ids: what a reload brings is shown as it comes. */
  private readonly deletedLeads = signal<Activity[]>([]);

  protected readonly rows = computed(() =>
    this.activities().map((activity) => (this.deletedLeads().includes(activity) ? this.asDeleted(activity) : activity)),
  );

  /** The customer reads a detail, or that a lead is gone. */
  readonly isInUse = computed(
    () => !!this.expandedActivity() || this.activities().some((activity) => this.deletedLeads().includes(activity)),
  );

  private readonly expandedId = computed(() => this.expandedActivity()?.integrationId);
  /** It is renewed while the row stands open, unless the customer has begun one of its forms. */
  private readonly detail = cardWalk({
    subject: this.expandedId,
    // Loading needs the whole record, while the id alone decides what counts as another subject.
    load: () => this.getActivitiesDetail(this.expandedActivity()),
  });
  /**
   * `switchMap` drops the timing of the previous row, so a new row starts its loader afresh; a
   * closed one has none.
   */
  private readonly loader = toSignal(
    toObservable(this.expandedId).pipe(switchMap((id) => (id ? followLoader() : of(Loader.NONE)))),
    { initialValue: Loader.NONE },
  );

  protected readonly detailArea = linkedSignal<Parameters<typeof getDetailArea>[0], DetailArea>({
    source: () => ({
      id: this.expandedId(),
      loader: this.detail.isBusy() ? Loader.SHOWN : this.loader(),
      isLoaded: this.detail.state() === CardState.DEFAULT,
      detail: this.detail.content(),
      error: this.detail.error(),
    }),
    // The earlier value is handed on only within the same row. From A to B it is dropped, so the
    // detail of A cannot show under B.
    computation: (source, before) =>
      getDetailArea(source, before && before.source.id === source.id ? before.value : undefined),
  });

  constructor() {
    // Reports a deletion by id; `deleteActivity` ignores an id that is not in this list.
    inject(LeadDetailService)
      .deletedMeanwhile.pipe(takeUntilDestroyed())
      .subscribe((integrationId) => this.deleteActivity(integrationId));

    effect(() => {
      const error = this.detail.error();
      if (error && !isRefusal(error)) untracked(() => this.errorService.setWarning());
    });
    // Must react to the address alone. `openByAddress` also reads the rows and the open activity;
    // if those were tracked, each press would open the addressed row again.
    effect(() => {
      const integrationId = this.srIntegrationId();
      if (integrationId) untracked(() => this.openByAddress(integrationId));
    });
  }

  protected openActivityGroup(activity: Activity): void {
    // Read before the signal is set, as afterwards it would be true for every opening.
    const wasAnyOpen = !!this.expandedActivity();
    if (this.isActivityExpanded(activity)) {
      this.resetActivity();
    } else if (isDeletedActivity(activity)) {
      this.resetActivity();
      this.reloadActivities.emit(activity);
    } else if (activity.integrationId) {
      this.expandedActivity.set(activity);
      this.postInteraction(activity);
      // The row that was open folds for 400 ms and shifts the headers, so the scroll waits 400 +
      // 500 = 900 ms. With no row open before, a press does not scroll.
      if (wasAnyOpen) this.scrollToActivity(activity.integrationId, FOLDING_TIME + SCROLL_DELAY);
    }
  }

  protected deleteActivity(integrationId: string): void {
    const activity = this.activities().find((candidate) => candidate.integrationId === integrationId);
    if (!activity) return;

    // Other types are not marked; their row merely closes.
    if (activity.type === ActivityType.LEAD) this.deletedLeads.update((leads) => [...leads, activity]);
    if (!this.isActivityExpanded(activity)) return;

    this.resetActivity();
    // The focused control goes away with the detail, so the focus moves to the header of the row.
    this.headerOf(integrationId)?.focus();
  }

  protected isActivityExpanded({ integrationId }: Activity): boolean {
    // Without the first check, an activity that has no id would count as open whenever no row is,
    // since undefined equals undefined.
    return !!integrationId && this.expandedActivity()?.integrationId === integrationId;
  }

  /** Without the first phone number. */
  protected getAnalyticsActivityTitle({ title }: Activity): string {
    // Nine digits are tried before seven, or two would be left over. 'Mobile 0791234567 Order'
    // gives 'mobile__order'.
    return (title ?? '')
      .toLowerCase()
      .replace(/(\+41|\+423|0041|00423|0)(\d{9}|\d{7})/, '')
      .replaceAll(' ', '_');
  }

  private openByAddress(integrationId: string): void {
    const activity = this.rows().find((candidate) => candidate.integrationId === integrationId);
    if (!activity) return;

    const wasAnyOpen = !!this.expandedActivity();
    this.openActivityGroup(activity);
    this.tracker.track('open', `${this.getAnalyticsActivityTitle(activity)}_${this.activityStatus()}`);
    // If another row was open, `openActivityGroup` has already planned the scroll with the longer
    // delay.
    if (!wasAnyOpen) this.scrollToActivity(integrationId, SCROLL_DELAY);
  }

  private resetActivity(): void {
    this.expandedActivity.set(undefined);
    // Otherwise the page would still scroll to a row that has just been closed.
    this.pendingScroll?.unsubscribe();
  }

  private getActivitiesDetail(activity: Activity | undefined): Observable<ActivityDetailModel | undefined> {
    // `loadDetails` may return undefined instead of a stream; the walk then gets an empty content
    // without a request.
    return (activity && this.detailsService.loadDetails(activity)) ?? of(undefined);
  }

  private postInteraction({ interactionId }: Activity): void {
    // Runs in the background. `catchError` stands after `first`, so it also swallows the error
    // that `first` raises on an empty stream.
    this.interactionService
      .postActivitiesTamsaInteraction(interactionId, InteractionConstants.ACTIVITIES_DETAILS)
      .pipe(
        first(),
        catchError(() => EMPTY),
        takeUntilDestroyed(this.destroyRef),
      )
      .subscribe();
  }

  private scrollToActivity(integrationId: string, delay: number): void {
    const options = { offset: 50, speed: ScrollSpeed.Speed_400, easing: ScrollEasing.EaseOutCubic };
    this.pendingScroll?.unsubscribe();
    this.pendingScroll = timer(delay)
      .pipe(takeUntilDestroyed(this.destroyRef))
      .subscribe(() => {
        // Looked up after the delay, because the row may be gone by then.
        const anchor = this.headerOf(integrationId);
        if (anchor) this.scrollService.animate({ anchor, options: { ...options, updateURL: false } });
      });
  }

  private asDeleted(lead: Activity): Activity {
    const title = this.t('LEAD.DELETE_LEAD.SUCCESS');
    // The copy keeps `integrationId`, so header and lookups still match, while the dates are
    // emptied.
    return { ...lead, title, type: ActivityType.DELETED_ACTIVITY, creationDate: '', lastUpdatedDate: undefined };
  }

  private headerOf(integrationId: string): HTMLElement | null {
    return this.document.getElementById(`header_${integrationId}`);
  }
}
