/*
 * Shows whether the two connections of an Internet Booster are in order and reports that state to
 * tracking. The answer for the account, or the kind of failure, becomes a `BoosterStatus`. The
 * rows of the template, the verdict of `worksWell` and the tracked label all derive from this one
 * status, so they can't contradict each other.
 */
import { Component, computed, effect, inject, input } from '@angular/core';
import { sideAnswer } from '@care-core';
import { CARD_KIT } from '@care-ui';
import { VynLoadingSpinner } from '@design-system';
import { injectTracker, WindowRef } from '@front-end-library';
import { map } from 'rxjs';
import { InternetDeviceService } from '../../device/internet-device.service';
import { ToolkitConnectionInfo } from '../../device/toolkit';
import { injectTexts } from '../../texts/texts';
import { BoosterOrientationRecommendationComponent } from './booster-orientation-recommendation.component';

/**
 * Holds the outcome of the request, good or bad. While the request is still running there is no
 * such object at all.
 */
interface BoosterStatus {
  /** Missing when the booster cannot be reached. */
  connection?: ToolkitConnectionInfo;
  /**
   * True only after a 404. Any other failure sets it to false and also leaves `connection` out.
   */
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
  /**
   * Makes the function below available to the template.
   */
  protected readonly worksWell = worksWell;

  /**
   * Failures become a status of their own, so that the page can tell them apart: a 404 means a
   * booster still to be set up, a 500 one that can't be reached at the moment.
   */
  protected readonly status = sideAnswer(
    this.accountNumber,
    (accountNumber) =>
      this.devices.getToolkitConnectionInfo(accountNumber).pipe(map((connection): BoosterStatus => ({ connection }))),
    { ifFailed: ({ status }): BoosterStatus => ({ toolkitNotYetInstalled: status === 404 }) },
  );
  /**
   * Either both rows or none. The list is empty while loading as well as after a failure, so it
   * can't serve to tell these two apart.
   */
  protected readonly connections = computed(() => {
    const connection = this.status()?.connection;
    if (!connection) return [];
    return [
      { name: 'CONNECTION_ROUTER', isOk: connection.routerStatusOk },
      { name: 'CONNECTION_MOBILE', isOk: connection.mobileStatusOk },
    ] as const;
  });

  /**
   * The effect runs again whenever the status changes, so a refresh with a new outcome is reported
   * too. While loading there is nothing to report.
   */
  constructor() {
    effect(() => {
      const status = this.status();
      if (status) this.trackBoosterView(status);
    });
  }

  protected handleGoToToolkitHelpClick(): void {
    this.windowRef.secureOpen(this.t('HELP_LINK.URL'), '_blank');
  }

  /**
   * `trouble` counts only if the booster doesn't work. A status without a connection that isn't a
   * 404 is reported as `in-operation-not-ok`.
   */
  private trackBoosterView(status: BoosterStatus): void {
    const trouble = status.toolkitNotYetInstalled ? 'not-yet-installed' : 'in-operation-not-ok';
    this.tracker.track('view', worksWell(status) ? 'in-operation-ok' : trouble);
  }
}

/**
 * Both connections have to be in order. A missing flag counts as not in order, as does a missing
 * connection.
 */
function worksWell({ connection }: BoosterStatus): boolean {
  return !!connection?.routerStatusOk && connection.mobileStatusOk;
}
