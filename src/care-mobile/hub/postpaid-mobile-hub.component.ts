import { HttpErrorResponse } from '@angular/common/http';
import { booleanAttribute, Component, computed, effect, inject, input, linkedSignal } from '@angular/core';
import { ItemModel, ProductType, requireVcn, sideAnswer } from '@care-core';
import { HubComponent, LoaderComponent } from '@care-ui';
import { IsPermittedService, keepCard, TrackingEvent, TrackingService } from '@front-end-library';
import { catchError, EMPTY, map, Observable, of, throwError } from 'rxjs';
import { DeviceConfig } from '../devices/sims/device-config';
import { MobilesComponentService } from '../lines/mobiles-component.service';
import { TemporaryDisconnectionComponent } from '../subscription/contract/temporary-disconnection.component';
import { injectTexts } from '../texts/texts';
import { isLate } from './is-late';
import { addReport, decide, DisplayableWidgets, displayableOf, noReports } from './displayable-widgets';
import { HubLinksComponent } from './links/hub-links.component';
import { MobileHubHeaderComponent } from './mobile-hub-header.component';
import { MobileHubNotificationsComponent } from './notifications/mobile-hub-notifications.component';
import { PendingSimHintsComponent } from './notifications/pending-sim-hints.component';
import { MobileHubWidget, WidgetDisplayableEvent, WidgetDisplayableState } from './widget-report';
import { ChangeSubscriptionWidgetComponent } from './widgets/change-subscription-widget.component';
import { DeviceInformationWidgetComponent } from './widgets/device-information-widget.component';
import { PostpaidHubUsageComponent } from './widgets/postpaid-hub-usage.component';
import { PostpaidOptionsWidgetComponent } from './widgets/postpaid-options-widget.component';
import { QuickActionComponent } from './widgets/quick-action.component';
import { SimplePayWidgetComponent } from './widgets/simple-pay-widget.component';

/** No slow answer holds the other widgets up for longer. */
const LONGEST_WAIT_MS = 5000;

/**
 * One postpaid line at a glance. Each widget loads what it shows and reports whether that is anything.
 * They stay under a loader until all have reported, so the layout changes only once. One that is late moves no other.
 */
@Component({
  selector: 'care-postpaid-mobile-hub',
  imports: [
    ChangeSubscriptionWidgetComponent,
    DeviceInformationWidgetComponent,
    HubComponent,
    HubLinksComponent,
    LoaderComponent,
    MobileHubHeaderComponent,
    MobileHubNotificationsComponent,
    PendingSimHintsComponent,
    PostpaidHubUsageComponent,
    PostpaidOptionsWidgetComponent,
    QuickActionComponent,
    SimplePayWidgetComponent,
    TemporaryDisconnectionComponent,
  ],
  templateUrl: './postpaid-mobile-hub.component.html',
  styles: `
    /* Has no calls to forward, and less to count */
    .of-data-line {
      --widgets-height: 19.0625rem;
    }

    @media (width < 768px) {
      :not(.of-data-line) > care-postpaid-hub-usage {
        --height-to-come: 14.875rem;
      }
    }

    /* As high as the highest of them, whatever comes. So on a phone it doesn't share the rows of its pair. No other hub
       has it, and the style of all hubs would have to say it twice, to win over its rows for pairs. */
    .hub-widgets > .late {
      grid-template-rows: auto 1fr auto;
      min-height: 9.1875rem;

      @media (width >= 768px) {
        min-height: 15.25rem;
      }
    }

    /* With price and badges, which come with the contract */
    care-mobile-hub-header.late {
      min-height: 7.875rem;
    }

    .vacant {
      visibility: hidden;
    }

    care-pending-sim-hints {
      margin-top: var(--space-4);
    }
  `,
})
export class PostpaidMobileHubComponent {
  readonly mobileItem = input.required<ItemModel>();
  readonly vcn = input<string>();
  readonly isSme = input(false, { transform: booleanAttribute });
  readonly devices = input<DeviceConfig | null>();

  private readonly mobilesComponentService = inject(MobilesComponentService);
  private readonly isPermittedService = inject(IsPermittedService);
  private readonly trackingService = inject(TrackingService);

  protected readonly t = injectTexts('HUB');
  protected readonly isDataLine = computed(() => this.mobileItem().productType === ProductType.MOBILE_DATA);
  /** A line that was just resumed says so first. */
  protected readonly isSuspended = keepCard(
    () => this.mobilesComponentService.isSuspended(this.mobileItem()),
    () => this.mobileItem().bundleIntegrationId,
  );

  /** A refresh brings a new record of the same line: its widgets have nothing new to report. */
  private readonly lineOfWidgets = computed(() => (this.isSuspended() ? undefined : this.mobileItem().id));
  private readonly displayableWidgets = linkedSignal({ source: this.lineOfWidgets, computation: () => noReports });
  protected readonly allWidgetShowableDataAvailable = computed(() => !!this.displayableWidgets().late);
  protected readonly areDevicesLate = isLate(this.lineOfWidgets, this.devices);
  /** Then the links below are shown before them. */
  protected readonly areWidgetsLate = isLate(
    this.lineOfWidgets,
    computed(() => this.displayableWidgets().late),
  );
  /** They stand below the widgets, and nobody knows yet how many stay. */
  protected readonly areLinksHeldBack = computed(
    () => !this.allWidgetShowableDataAvailable() && this.areWidgetsLate() === undefined,
  );
  /** The notice of a SIM that waits to be activated stands above everything, unless it comes late. */
  protected readonly isHeldBack = computed(
    () => !!this.lineOfWidgets() && !this.devices() && this.areDevicesLate() === undefined,
  );
  /** This widget waits for nothing else. */
  protected readonly isContractLate = computed(
    () => !!this.displayableWidgets().late?.includes(MobileHubWidget.CHANGE_SUBSCRIPTION_WIDGET),
  );

  private readonly permission = sideAnswer(
    () => (this.isSme() ? this.mobileItem().bundleIntegrationId : undefined),
    (subscriptionId) => (subscriptionId ? this.mayChangeSubscription(subscriptionId) : EMPTY),
  );
  protected readonly hasSubscriptionPermission = computed(() => this.permission() ?? true);

  constructor() {
    effect((onCleanup) => {
      if (!this.lineOfWidgets()) return;
      const timer = setTimeout(() => this.change(decide), LONGEST_WAIT_MS);
      onCleanup(() => clearTimeout(timer));
    });
  }

  protected setDisplayableWidgets(event: WidgetDisplayableEvent): void {
    this.change((widgets) => addReport(widgets, event));
  }

  protected isHidden(widget: MobileHubWidget): boolean {
    return this.allWidgetShowableDataAvailable() && this.hasNothingToShow(widget) && !this.isHeld(widget);
  }

  /** The others stand already, so its place stays as it is, even when there is nothing to show in it. */
  protected placeOf(widget: MobileHubWidget): string {
    if (!this.isHeld(widget)) return '';
    return this.hasNothingToShow(widget) ? 'late vacant' : 'late';
  }

  private isHeld(widget: MobileHubWidget): boolean {
    return this.displayableWidgets().held.includes(widget);
  }

  private hasNothingToShow(widget: MobileHubWidget): boolean {
    return this.displayableWidgets().states.get(widget) === WidgetDisplayableState.NOT_DISPLAYABLE;
  }

  private change(step: (widgets: DisplayableWidgets) => DisplayableWidgets): void {
    const wasDecided = this.allWidgetShowableDataAvailable();
    this.displayableWidgets.update(step);
    if (!wasDecided && this.allWidgetShowableDataAvailable()) this.triggerViewEvents();
  }

  private triggerViewEvents(): void {
    for (const name of displayableOf(this.displayableWidgets())) {
      this.trackingService.trackEvent(new TrackingEvent('view', `tile-${name}`, 'mobile-hub', `show-${name}-widget`));
    }
  }

  /** Only a refusal takes the way away, not a failure; the page behind it checks again. */
  private mayChangeSubscription(subscriptionId: string): Observable<boolean> {
    return this.isPermittedService.postIsPermitted(requireVcn(this.vcn()), subscriptionId).pipe(
      map(() => true),
      catchError((error: HttpErrorResponse) => (error.status === 403 ? of(false) : throwError(() => error))),
    );
  }
}
