/*
 * Gathers what the hub of one internet line shows, each part loaded on its own as a signal that
 * stays undefined until its answer is there. Most requests hang on the account number; speed
 * access waits for the vcn, and the bundle details also for the access id. `isReady` holds the
 * drawing back until the router entry is there and the hint is settled or out of time. The outages
 * loaded for the status tile also feed the hint, and the constructor tracks which router was
 * found.
 */
import { NgComponentOutlet } from '@angular/common';
import { Component, computed, effect, inject, input, Signal, untracked } from '@angular/core';
import { toObservable, toSignal } from '@angular/core/rxjs-interop';
import {
  BundleAdditionalParameters,
  BundleModel,
  CustomerStoreService,
  ItemModel,
  sideAnswer,
  WirelineBundleTitleService,
} from '@care-core';
import { HubBundleComponent, HubComponent, HubLoaderComponent } from '@care-ui';
import { cardWalk, injectTracker } from '@front-end-library';
import { catchError, combineLatest, EMPTY, filter, from, map, Observable, switchMap, take, timer } from 'rxjs';
import { FeatureAccessStoreService } from '../device/feature-access-store.service';
import { InternetDeviceService } from '../device/internet-device.service';
import { DeviceFamily } from '../device/router';
import { RouterStoreService } from '../device/router-store.service';
import { AccessIdService } from '../line/access-id.service';
import { InternetDetailsStoreService } from '../line/internet-details-store.service';
import { Outage } from '../line/outage';
import { ServiceStatusService } from '../line/service-status.service';
import { injectTexts } from '../texts/texts';
import { HintLine, HintService } from './hints/hint.service';
import { InternetAboInfoComponent } from './internet-abo-info.component';
import { InternetHubLinksComponent } from './internet-hub-links.component';
import { InternetReindeerComponent } from './internet-reindeer.component';
import { InternetSecurityComponent } from './internet-security.component';
import { InternetStatusComponent } from './internet-status.component';
import { WlanOverviewComponent } from './wlan-passwords/wlan-overview.component';

/**
 * The type admits undefined so that `includes` can be asked with the family of a router that is
 * still loading or has failed. The answer is then false.
 */
const TARVELO_FAMILIES: (DeviceFamily | undefined)[] = [
  DeviceFamily.ROUTELIA,
  DeviceFamily.DUNMIRA_BUSINESS,
  DeviceFamily.DUNMIRA_GRANDE,
  DeviceFamily.NETOPIA,
];

/** The hub opens without a hint that takes longer. */
const HINT_TIME_LIMIT_MS = 1500;

/**
 * The internet access of one home. It waits for the router, and a moment for the hint above it; all else fills in as it
 * comes, or stays away.
 */
@Component({
  selector: 'care-internet-hub',
  imports: [
    HubBundleComponent,
    HubComponent,
    HubLoaderComponent,
    InternetAboInfoComponent,
    InternetHubLinksComponent,
    InternetReindeerComponent,
    InternetSecurityComponent,
    InternetStatusComponent,
    NgComponentOutlet,
    WlanOverviewComponent,
  ],
  templateUrl: './internet-hub.component.html',
  styles: ':host { --tile-body: 5.75rem; }',
})
export class InternetHubComponent {
  readonly bundle = input.required<BundleModel>();
  readonly internetItem = input.required<ItemModel>();
  readonly internetBundleParams = input<BundleAdditionalParameters>();
  readonly accountNumber = input.required<string>();

  private readonly routers = inject(RouterStoreService);
  private readonly internetDetails = inject(InternetDetailsStoreService);
  private readonly hints = inject(HintService);
  private readonly devices = inject(InternetDeviceService);
  private readonly accessIds = inject(AccessIdService);
  private readonly featureAccess = inject(FeatureAccessStoreService);
  private readonly serviceStatus = inject(ServiceStatusService);
  private readonly bundleTitles = inject(WirelineBundleTitleService);
  private readonly tracker = injectTracker('internet-hub', 'router-type');

  /**
   * Kept as a stream besides the signal below, because `getOutages` has to wait for a value, while
   * the signal is simply undefined until one comes.
   */
  private readonly vcn$ = inject(CustomerStoreService).selectCustomerVcn();

  protected readonly t = injectTexts('INTERNET_HUB.LINKS');
  protected readonly vcn = toSignal(this.vcn$);
  protected readonly bundleItem = computed(() => this.bundleTitles.getBundleItem(this.bundle()));

  /**
   * A failed request also gives an entry, with `error` in place of `router`. That is why the hub
   * still opens when the router can't be loaded.
   */
  protected readonly routerEntry = sideAnswer(this.accountNumber, (accountNumber) =>
    this.routers.getRouter(accountNumber),
  );
  protected readonly hasRouterFailed = computed(() => !!this.routerEntry()?.error);
  protected readonly isTarveloRouter = computed(() =>
    TARVELO_FAMILIES.includes(this.routerEntry()?.router?.deviceFamily),
  );

  protected readonly hasFixedIps = sideAnswer(this.accountNumber, (accountNumber) =>
    this.devices.hasFixedIps(accountNumber),
  );
  /** Asked for here, since a row that comes after the hub pushes others away. */
  protected readonly hasSpeedAccess = sideAnswer(this.vcn, (vcn) =>
    vcn ? this.featureAccess.hasInternetSpeedAccess(vcn) : EMPTY,
  );
  /**
   * The source builds a new object whenever the account number or the bundle changes, so `subject`
   * names the account number as what the answer belongs to.
   */
  protected readonly accessId = sideAnswer(
    () => ({ accountNumber: this.accountNumber(), bundle: this.bundle() }),
    ({ accountNumber, bundle }) => this.accessIds.getAccessId(accountNumber, bundle),
    { subject: ({ accountNumber }) => accountNumber },
  );
  protected readonly bundleDetails = sideAnswer(
    () => ({ vcn: this.accessId() && this.vcn(), bundle: this.bundle() }),
    ({ vcn, bundle }) => (vcn ? this.bundleTitles.getBundle(vcn, bundle) : EMPTY),
    { subject: ({ bundle }) => bundle.integrationId },
  );
  protected readonly status = cardWalk({
    subject: this.accountNumber,
    load: (accountNumber) => this.getOutages(accountNumber),
  });

  protected readonly details = cardWalk({
    subject: this.accountNumber,
    load: (accountNumber, again) => this.internetDetails.followInternetDetails(accountNumber, again),
  });

  /**
   * Has to be a field, since `toObservable` needs an injection context, which is gone when
   * `describeLine` runs later. It must stay below `status`, which it reads at once. The filter
   * drops only the undefined of the time before the answer; an empty list passes, as "no outage"
   * is an answer too.
   */
  private readonly outages$ = toObservable(this.status.content).pipe(filter((outages) => !!outages));
  /**
   * Null means there is no hint to wait for, undefined that the answer is still out. `ifFailed`
   * turns a failure into null, so that it doesn't cost the whole time limit. `isReady` is handed
   * over inside a function because it is defined further down and itself depends on this hint.
   */
  protected readonly hint = sideAnswer(
    this.accountNumber,
    (accountNumber) => this.hints.getHint(this.describeLine(accountNumber), () => this.isReady()),
    { ifFailed: () => null },
  );
  /** Fetched while the router is asked for. A deferred block would draw it after the hub, and push that down. */
  protected readonly hintsComponent = toSignal(
    from(import('./hints/internet-hints.component')).pipe(
      map(({ InternetHintsComponent }) => InternetHintsComponent),
      catchError(() => EMPTY),
    ),
  );
  private readonly hasWaited = sideAnswer(this.accountNumber, () => timer(HINT_TIME_LIMIT_MS).pipe(map(() => true)));
  /**
   * A router after 400 ms and a hint after 2000 ms open the hub at 1500 ms. A router after 1800 ms
   * opens it at 1800 ms, hint or not, for the time limit never replaces the router. The written
   * type is needed since `hint` and `isReady` refer to each other.
   */
  protected readonly isReady: Signal<boolean> = computed(
    () => !!this.routerEntry() && (this.hint() !== undefined || !!this.hasWaited()),
  );

  constructor() {
    // A computed of its own, so that the effect runs again only when the label changes. A reloaded
    // entry with the same model, say R2 after R2, is not tracked twice.
    const routerLabel = computed(() => {
      const entry = this.routerEntry();
      return entry && (entry.router ? entry.router.routerModel : 'router-error');
    });
    effect(() => {
      const label = routerLabel();
      // `untracked` keeps signals that the tracker may read from becoming triggers of this effect.
      if (label) untracked(() => this.tracker.track('view', label));
    });
  }

  /**
   * The access id and the outages go along as streams, because they may not have arrived when the
   * hint is asked for. The other values are read at this moment.
   */
  private describeLine(accountNumber: string): HintLine {
    return {
      accountNumber,
      internetItem: this.internetItem(),
      bundleItem: this.bundleItem(),
      parameters: this.internetBundleParams(),
      accessId: this.getAccessId(accountNumber),
      outages: this.outages$,
    };
  }

  private getAccessId(accountNumber: string): Observable<string> {
    return this.accessIds.getAccessId(accountNumber, this.bundle());
  }

  /**
   * `combineLatest` waits until both the vcn and the access id are there. If either changes before
   * the outages arrive, `switchMap` drops the running request for a new one. After the first
   * answer `take(1)` ends the stream, so later changes of the vcn don't load the tile again.
   */
  private getOutages(accountNumber: string): Observable<Outage[]> {
    return combineLatest([this.vcn$, this.getAccessId(accountNumber)]).pipe(
      switchMap(([vcn, accessId]) => this.serviceStatus.getOutages(vcn, accessId, 'INTERNET')),
      take(1),
    );
  }
}
