import { HttpErrorResponse, HttpStatusCode } from '@angular/common/http';
import { Component, computed, inject, input, output, signal } from '@angular/core';
import { ErrorService, injectAgentView, injectIsSme, QuickActionModel, QuickActionService } from '@care-core';
import { CARD_KIT, SwitchTitleComponent } from '@care-ui';
import { CardState, CardSubjects, cardWalk, injectTracker } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import {
  AsyncSubject,
  catchError,
  EMPTY,
  forkJoin,
  ignoreElements,
  merge,
  NEVER,
  Observable,
  of,
  tap,
  throwError,
  throwIfEmpty,
} from 'rxjs';
import { CallForwardingCaseModel, hasAllCases, isForwarding } from './call-forwarding.model';
import { CallForwardingService } from './call-forwarding.service';
import {
  CallForwardingChange,
  MobileCallForwardingConfigComponent,
} from './config/mobile-call-forwarding-config.component';
import { MobileCallForwardingOverviewComponent } from './overview/mobile-call-forwarding-overview.component';

type MobileCallForwardingStep = 'OVERVIEW' | 'CONFIG_VIEW';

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
  private readonly subjects = inject(CardSubjects);
  private readonly isSme = injectIsSme();

  protected readonly agentView = injectAgentView();
  protected readonly tracker = injectTracker('tile-forward-calls', 'voxilo');

  protected readonly quickActionsModel = signal<QuickActionModel | undefined>(undefined);
  /** Shown like a failed load, but the cases are still good for the overview and the switch. */
  protected readonly quickActionError = signal<HttpErrorResponse | undefined>(undefined);

  protected readonly walk = cardWalk({
    subject: this.phoneNumber,
    load: (line) => merge(this.loadCases(line), this.loadQuickAction(line)),
    rest: () => (this.quickActionError() && !this.quickActionsModel() ? CardState.INITIAL_ERROR : CardState.DEFAULT),
  });
  protected readonly currentStep = this.walk.ownStep<MobileCallForwardingStep>('OVERVIEW');
  protected readonly callForwardingCases = this.walk.content;

  private readonly isAtRest = computed(
    () => this.walk.state() === CardState.DEFAULT && this.currentStep() === 'OVERVIEW',
  );
  protected readonly isCallForwardingToggleDisabled = computed(() => this.walk.isBusy() || !this.isAtRest());
  protected readonly isCallForwardingActive = computed(() => {
    const cases = this.callForwardingCases();
    return cases && isForwarding(cases);
  });
  /** On the way to the form, where nothing was to be saved yet. */
  private readonly hasAskedInVain = this.walk.ownStep(false);
  protected readonly isNotSaved = computed(
    () => !this.hasAskedInVain() && this.walk.error()?.status !== HttpStatusCode.Forbidden,
  );

  protected toggleCallForwarding(): void {
    this.walk.order({
      send: () => this.callForwardingService.putCallForwardingToggle(this.phoneNumber()),
      update: (_, cases) => cases,
      done: () => this.walk.close(),
    });
  }

  /** The form needs the permission, all four cases and the quick action. What is missing is asked for again. */
  protected onConfigureButtonPressed(cases: CallForwardingCaseModel[]): void {
    const line = this.phoneNumber();
    const quickAction = this.quickActionsModel();
    this.walk.ask({
      send: () =>
        forkJoin([
          hasAllCases(cases) ? of(cases) : this.requireAllCases(line),
          quickAction ? of(quickAction) : this.quickActionService.getQuickActionsDetail(line, 'callforwarding'),
          this.callForwardingService.putCallForwardingConfigPermission(line),
        ]),
      spinner: false,
      update: (_, [allCases]) => allCases,
      done: ([, knownQuickAction]) => {
        this.quickActionsModel.update((newest) => newest ?? knownQuickAction);
        this.currentStep.set('CONFIG_VIEW');
      },
      failed: () => this.hasAskedInVain.set(true),
    });
  }

  /**
   * The outcome is that of the cases alone. The quick access is an order of its own, for which whoever shows the line
   * later on waits. If it fails, or there is no way to change it, it stands as before.
   */
  protected save({ cases, quickActionChecked }: CallForwardingChange, quickAction: QuickActionModel): void {
    const line = this.phoneNumber();
    const preference = new AsyncSubject<unknown>();
    this.walk.order({
      send: () => {
        this.subjects
          .order(line, this.quickActionService.putCallForwardingQuickAction(quickActionChecked, quickAction))
          .pipe(throwIfEmpty())
          .subscribe(preference);
        return this.callForwardingService
          .updateCallForwardingCase(cases, line)
          .pipe(catchError(() => throwError(() => new Error('not saved'))));
      },
      spinner: false,
      update: (_, savedCases) => savedCases,
      done: () => {
        const saved = { ...quickAction, isVisible: quickActionChecked };
        this.currentStep.set('OVERVIEW');
        this.quickActionsModel.set(saved);
        preference.subscribe({
          error: () => this.quickActionsModel.update((newest) => (newest === saved ? quickAction : newest)),
        });
      },
      failed: () => this.currentStep.set('OVERVIEW'),
    });
  }

  protected onCloseCallForwardingConfig(): void {
    this.quickActionError.set(undefined);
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
  private loadQuickAction(line: string): Observable<never> {
    const isFirst = !this.walk.content();
    if (isFirst) {
      this.quickActionsModel.set(undefined);
      this.quickActionError.set(undefined);
    }

    const before = this.quickActionsModel();
    return this.quickActionService.getQuickActionsDetail(line, 'callforwarding').pipe(
      tap((quickAction) => this.quickActionsModel.update((newest) => (newest === before ? quickAction : newest))),
      ignoreElements(),
      catchError((error: HttpErrorResponse) => {
        if (isFirst) this.quickActionError.set(error);
        this.errorService.setWarning();
        return EMPTY;
      }),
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
