import { Component, computed, inject, input } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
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
import { combineLatest, EMPTY, Observable, switchMap, take, tap } from 'rxjs';
import { InternetDeviceService } from '../device/internet-device.service';
import { DeviceFamily } from '../device/router';
import { RouterStoreService } from '../device/router-store.service';
import { RouterEntry } from '../device/router.store';
import { AccessIdService } from '../line/access-id.service';
import { InternetDetailsStoreService } from '../line/internet-details-store.service';
import { Outage } from '../line/outage';
import { ServiceStatusService } from '../line/service-status.service';
import { injectTexts } from '../texts/texts';
import { InternetHintsComponent } from './hints/internet-hints.component';
import { InternetAboInfoComponent } from './internet-abo-info.component';
import { InternetHubLinksComponent } from './internet-hub-links.component';
import { InternetReindeerComponent } from './internet-reindeer.component';
import { InternetSecurityComponent } from './internet-security.component';
import { InternetStatusComponent } from './internet-status.component';
import { WlanOverviewComponent } from './wlan-passwords/wlan-overview.component';

const TARVELO_FAMILIES: (DeviceFamily | undefined)[] = [
  DeviceFamily.ROUTELIA,
  DeviceFamily.DUNMIRA_BUSINESS,
  DeviceFamily.DUNMIRA_GRANDE,
  DeviceFamily.NETOPIA,
];

/** The internet access of one home. It waits for the router only; all else fills in as it comes, or stays away. */
@Component({
  selector: 'care-internet-hub',
  imports: [
    HubBundleComponent,
    HubComponent,
    HubLoaderComponent,
    InternetAboInfoComponent,
    InternetHintsComponent,
    InternetHubLinksComponent,
    InternetReindeerComponent,
    InternetSecurityComponent,
    InternetStatusComponent,
    WlanOverviewComponent,
  ],
  templateUrl: './internet-hub.component.html',
})
export class InternetHubComponent {
  readonly bundle = input.required<BundleModel>();
  readonly internetItem = input.required<ItemModel>();
  readonly internetBundleParams = input<BundleAdditionalParameters>();
  readonly accountNumber = input.required<string>();

  private readonly routers = inject(RouterStoreService);
  private readonly internetDetails = inject(InternetDetailsStoreService);
  private readonly devices = inject(InternetDeviceService);
  private readonly accessIds = inject(AccessIdService);
  private readonly serviceStatus = inject(ServiceStatusService);
  private readonly bundleTitles = inject(WirelineBundleTitleService);
  private readonly tracker = injectTracker('internet-hub', 'router-type');

  private readonly vcn$ = inject(CustomerStoreService).selectCustomerVcn();

  protected readonly t = injectTexts('INTERNET_HUB.LINKS');
  protected readonly vcn = toSignal(this.vcn$);
  protected readonly bundleItem = computed(() => this.bundleTitles.getBundleItem(this.bundle()));

  protected readonly routerEntry = sideAnswer(this.accountNumber, (accountNumber) =>
    this.routers.getRouter(accountNumber).pipe(tap((entry) => this.trackRouter(entry))),
  );
  protected readonly isTarveloRouter = computed(() =>
    TARVELO_FAMILIES.includes(this.routerEntry()?.router?.deviceFamily),
  );

  protected readonly hasFixedIps = sideAnswer(this.accountNumber, (accountNumber) =>
    this.devices.hasFixedIps(accountNumber),
  );
  protected readonly accessId = sideAnswer(this.accountNumber, (accountNumber) => this.getAccessId(accountNumber));
  protected readonly bundleDetails = sideAnswer(
    () => this.accessId() && this.vcn(),
    (vcn) => (vcn ? this.bundleTitles.getBundle(vcn, this.bundle()) : EMPTY),
  );
  protected readonly status = cardWalk({
    subject: this.accountNumber,
    load: (accountNumber) => this.getOutages(accountNumber),
  });

  protected readonly details = cardWalk({
    subject: () => this.internetItem().integrationId,
    load: (_, again) => this.internetDetails.followInternetDetails(this.accountNumber(), again),
  });

  private getAccessId(accountNumber: string): Observable<string> {
    return this.accessIds.getAccessId(accountNumber, this.bundle());
  }

  private getOutages(accountNumber: string): Observable<Outage[]> {
    return combineLatest([this.vcn$, this.getAccessId(accountNumber)]).pipe(
      switchMap(([vcn, accessId]) => this.serviceStatus.getOutages(vcn, accessId, 'INTERNET')),
      take(1),
    );
  }

  private trackRouter({ error, router }: RouterEntry): void {
    const label = error ? 'router-error' : router?.routerModel;
    if (label) this.tracker.track('view', label);
  }
}
