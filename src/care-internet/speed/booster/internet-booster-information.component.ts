import { HttpErrorResponse } from '@angular/common/http';
import { Component, computed, effect, inject, input } from '@angular/core';
import { sideAnswer } from '@care-core';
import { CARD_KIT } from '@care-ui';
import { VynLoadingSpinner } from '@design-system';
import { injectTracker, WindowRef } from '@front-end-library';
import { catchError, map, Observable, of, throwError } from 'rxjs';
import { InternetDeviceService } from '../../device/internet-device.service';
import { ToolkitConnectionInfo } from '../../device/toolkit';
import { injectTexts } from '../../texts/texts';
import { BoosterOrientationRecommendationComponent } from './booster-orientation-recommendation.component';

interface BoosterStatus {
  /** Missing when the booster cannot be reached. */
  connection?: ToolkitConnectionInfo;
  toolkitNotYetInstalled?: boolean;
}

/** Whether the customer's Internet Booster works, and where it should point. */
@Component({
  selector: 'care-internet-booster-information',
  imports: [BoosterOrientationRecommendationComponent, CARD_KIT, VynLoadingSpinner],
  templateUrl: './internet-booster-information.component.html',
  styleUrl: './internet-booster-information.component.scss',
})
export class InternetBoosterInformationComponent {
  readonly accountNumber = input.required<string>();

  private readonly devices = inject(InternetDeviceService);
  private readonly windowRef = inject(WindowRef);

  protected readonly t = injectTexts('INTERNET_SPEED_SUBPAGE.INTERNET_BOOSTER_INFORMATION');
  protected readonly tracker = injectTracker('tile-internet-booster', 'internet-speed');
  protected readonly worksWell = worksWell;

  protected readonly status = sideAnswer(this.accountNumber, (accountNumber) => this.getStatus(accountNumber), {
    ifFailed: (): BoosterStatus => ({}),
  });
  protected readonly connections = computed(() => {
    const connection = this.status()?.connection;
    if (!connection) return [];
    return [
      { name: 'CONNECTION_ROUTER', isOk: connection.routerStatusOk },
      { name: 'CONNECTION_MOBILE', isOk: connection.mobileStatusOk },
    ] as const;
  });

  constructor() {
    effect(() => {
      const status = this.status();
      if (status) this.trackBoosterView(status);
    });
  }

  protected handleGoToToolkitHelpClick(): void {
    this.windowRef.secureOpen(this.t('HELP_LINK.URL'), '_blank');
  }

  /** The back end's errors tell about the booster too, unlike a lost connection or an answer that can't be read. */
  private getStatus(accountNumber: string): Observable<BoosterStatus> {
    return this.devices.getToolkitConnectionInfo(accountNumber).pipe(
      map((connection) => ({ connection })),
      catchError((error: HttpErrorResponse) =>
        error.status >= 400 ? of({ toolkitNotYetInstalled: error.status === 404 }) : throwError(() => error),
      ),
    );
  }

  private trackBoosterView(status: BoosterStatus): void {
    const trouble = status.toolkitNotYetInstalled ? 'not-yet-installed' : 'in-operation-not-ok';
    this.tracker.track('view', worksWell(status) ? 'in-operation-ok' : trouble);
  }
}

function worksWell({ connection }: BoosterStatus): boolean {
  return !!connection?.routerStatusOk && connection.mobileStatusOk;
}
