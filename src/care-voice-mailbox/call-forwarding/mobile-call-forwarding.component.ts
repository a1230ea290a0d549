import { HttpErrorResponse, HttpStatusCode } from '@angular/common/http';
import { Component, computed, inject, input, output } from '@angular/core';
import {
  CallForwardingCaseModel,
  CallForwardingCaseName,
  ErrorService,
  injectAgentView,
  injectIsSme,
  isForwarding,
  QuickActionModel,
  QuickActionService,
} from '@care-core';
import { CARD_KIT, SwitchTitleComponent } from '@care-ui';
import { CardState, CardSubjects, cardWalk, injectTracker } from '@front-end-library';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import {
  AsyncSubject,
  catchError,
  combineLatest,
  EMPTY,
  forkJoin,
  map,
  NEVER,
  Observable,
  of,
  share,
  startWith,
  switchMap,
  tap,
  throwError,
  throwIfEmpty,
} from 'rxjs';
import { CallForwardingService } from './call-forwarding.service';
import {
  CallForwardingChange,
  MobileCallForwardingConfigComponent,
} from './config/mobile-call-forwarding-config.component';
import { MobileCallForwardingOverviewComponent } from './overview/mobile-call-forwarding-overview.component';

type MobileCallForwardingStep = 'OVERVIEW' | 'CONFIG_VIEW';

interface Content {
  cases: CallForwardingCaseModel[];
  /** The cases don't wait for it. */
  quickActionsModel?: QuickActionModel;
  /** Shown like a failed load, but the cases are still good for the overview and the switch. */
  quickActionError?: HttpErrorResponse;
}

/** Shows where a mobile line forwards its calls, switches that on and off, and holds the form that changes it. */
@Component({
  selector: 'care-call-forwarding',
  imports: [
    CARD_KIT,
    MobileCallForwardingConfigComponent,
    MobileCallForwardingOverviewComponent,
    SwitchTitleComponent,
    TranslatePipe,
  ],
  templateUrl: './mobile-call-forwarding.component.html',
})
export class MobileCallForwardingComponent {
  readonly phoneNumber = input.required<string>();
  /** Says false, "not permitted", when a business customer's line has no right to forward. */
  readonly onPermissionDenied = output<boolean>();

  private readonly callForwardingService = inject(CallForwardingService);
  private readonly quickActionService = inject(QuickActionService);
  private readonly errorService = inject(ErrorService);
  private readonly translate = inject(TranslateService);
  private readonly subjects = inject(CardSubjects);
  private readonly isSme = injectIsSme();

  protected readonly agentView = injectAgentView();
  protected readonly tracker = injectTracker('tile-forward-calls', 'voxilo');

  protected readonly walk = cardWalk({
    subject: this.phoneNumber,
    load: (line): Observable<Content> =>
      combineLatest([this.loadCases(line), this.loadQuickAction(line)]).pipe(
        map(([cases, quickAction]) => ({ ...quickAction, cases })),
      ),
    rest: ({ quickActionError }) => (quickActionError ? CardState.INITIAL_ERROR : CardState.DEFAULT),
  });
  protected readonly currentStep = this.walk.ownStep<MobileCallForwardingStep>('OVERVIEW');

  private readonly isAtRest = computed(
    () => this.walk.state() === CardState.DEFAULT && this.currentStep() === 'OVERVIEW',
  );
  protected readonly isCallForwardingToggleDisabled = computed(() => this.walk.isBusy() || !this.isAtRest());
  protected readonly isCallForwardingActive = computed(() => {
    const content = this.walk.content();
    return content && isForwarding(content.cases);
  });
  /** On the way to the form, where nothing was to be saved yet. */
  private readonly hasAskedInVain = this.walk.ownStep(false);
  protected readonly isNotSaved = computed(
    () => !this.hasAskedInVain() && this.walk.error()?.status !== HttpStatusCode.Forbidden,
  );

  protected toggleCallForwarding(): void {
    const isWished = !this.isCallForwardingActive();
    this.walk.order({
      title: this.translate.instant(`VOXILO.CALL_FORWARDING.ORDER.${isWished ? 'ACTIVATE' : 'DEACTIVATE'}`),
      send: () => this.callForwardingService.putCallForwardingToggle(this.phoneNumber(), isWished),
      update: (content, cases) => ({ ...content, cases }),
      done: () => this.walk.close(),
    });
  }

  /** The form needs the permission, all four cases and the quick action. What is missing is asked for again. */
  protected onConfigureButtonPressed({ cases, quickActionsModel }: Content): void {
    const line = this.phoneNumber();
    this.walk.ask({
      send: () =>
        forkJoin([
          hasAllCases(cases) ? of(cases) : this.requireAllCases(line),
          quickActionsModel
            ? of(quickActionsModel)
            : this.quickActionService.getQuickActionsDetail(line, 'callforwarding'),
          this.callForwardingService.putCallForwardingConfigPermission(line),
        ]),
      spinner: false,
      update: (_, [allCases, knownQuickAction]) => ({ cases: allCases, quickActionsModel: knownQuickAction }),
      done: () => this.currentStep.set('CONFIG_VIEW'),
      failed: () => this.hasAskedInVain.set(true),
    });
  }

  /**
   * The outcome is that of the cases alone. The quick access is an order of its own, for which whoever shows the line
   * later on waits. If it fails, or there is no way to change it, it stands as before.
   */
  protected save({ cases, quickActionChecked }: CallForwardingChange, quickAction: QuickActionModel): void {
    const line = this.phoneNumber();
    const saved = { ...quickAction, isVisible: quickActionChecked };
    const isAsked = quickActionChecked !== quickAction.isVisible;
    const title = isAsked
      ? this.translate.instant(`VOXILO.QUICKACTION.${quickActionChecked ? 'SHOW' : 'HIDE'}`)
      : undefined;
    const preference = new AsyncSubject<unknown>();
    this.walk.order({
      title: this.translate.instant('VOXILO.CALL_FORWARDING.ORDER.CHANGE'),
      send: () => {
        const savedCases = this.callForwardingService.updateCallForwardingCase(cases, line).pipe(
          catchError(() => throwError(() => new Error('not saved'))),
          share({ connector: () => new AsyncSubject(), resetOnError: false, resetOnComplete: false }),
        );
        // Where nothing was saved the card says so. To name the quick access alone would belie that.
        const failBesideSavedCases = (error: HttpErrorResponse) =>
          savedCases.pipe(
            catchError(() => EMPTY),
            switchMap(() => throwError(() => error)),
          );
        const quickAccess = this.quickActionService
          .putCallForwardingQuickAction(quickActionChecked, quickAction, line)
          .pipe(catchError(failBesideSavedCases));
        this.subjects.order(line, quickAccess, { title }).pipe(throwIfEmpty()).subscribe(preference);
        return savedCases;
      },
      spinner: false,
      update: (_, savedCases) => ({ cases: savedCases, quickActionsModel: saved }),
      done: () => {
        this.currentStep.set('OVERVIEW');
        preference.subscribe({
          error: () =>
            this.walk.update((content) =>
              content.quickActionsModel === saved ? { ...content, quickActionsModel: quickAction } : content,
            ),
        });
      },
      failed: () => this.currentStep.set('OVERVIEW'),
    });
  }

  protected onCloseCallForwardingConfig(): void {
    this.walk.update((content) => ({ ...content, quickActionError: undefined }));
    this.walk.close();
  }

  private loadCases(line: string): Observable<CallForwardingCaseModel[]> {
    return this.callForwardingService.getCallForwardingCasesStatus(line).pipe(
      catchError((error: HttpErrorResponse) => {
        if (error.status === HttpStatusCode.Forbidden && this.isSme()) {
          this.onPermissionDenied.emit(false);
          return NEVER;
        }
        this.errorService.setWarning();
        throw error;
      }),
    );
  }

  /** A failure shows only with the first load: behind the card it leaves what is there. */
  private loadQuickAction(line: string): Observable<Omit<Content, 'cases'>> {
    const before: Omit<Content, 'cases'> | undefined = this.walk.content();
    return this.quickActionService.getQuickActionsDetail(line, 'callforwarding').pipe(
      map((quickActionsModel) => ({ quickActionsModel })),
      catchError((quickActionError: HttpErrorResponse) => {
        this.errorService.setWarning();
        return of(before ?? { quickActionError });
      }),
      startWith(before ?? {}),
    );
  }

  private requireAllCases(line: string): Observable<CallForwardingCaseModel[]> {
    return this.callForwardingService.getCallForwardingCasesStatus(line).pipe(
      tap((cases) => {
        if (!hasAllCases(cases)) throw new Error('incomplete answer');
      }),
    );
  }
}

const hasAllCases = (cases: CallForwardingCaseModel[]) =>
  Object.values(CallForwardingCaseName).every((wanted) => cases.some(({ name }) => name === wanted));
