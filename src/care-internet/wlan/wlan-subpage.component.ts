import { Component, computed, inject } from '@angular/core';
import { takeUntilDestroyed, toObservable, toSignal } from '@angular/core/rxjs-interop';
import { ActivatedRoute } from '@angular/router';
import {
  CareTrackingService,
  CustomerStoreService,
  DeepLinkQueryParameter,
  injectVcn,
  InternetUrlFactoryService,
  isInTime,
  sideAnswer,
  UserStoreService,
} from '@care-core';
import { AccordionComponent, CARD_KIT } from '@care-ui';
import { DeepLinkUseCase, SubpageSpotLightOverlayComponent, WindowRef } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { catchError, combineLatest, EMPTY, first, map, Observable, scan, switchMap, take } from 'rxjs';
import { InternetDeviceService } from '../device/internet-device.service';
import { DeviceFamily } from '../device/router';
import { RouterStoreService } from '../device/router-store.service';
import { profilesOf, Wlan } from '../device/wlan';
import { WlanStoreService } from '../device/wlan-store.service';
import { subpageInternetLine } from '../line/subpage-internet-line';
import { injectTexts } from '../texts/texts';
import { RouterAccordionItemComponent } from './router/router-accordion-item.component';
import { WlanAccordionItemComponent } from './wlan-accordion-item.component';
import { WlanStatusComponent } from './wlan-status.component';

/** The last segment of the page's address. */
enum WlanSubpageAccordion {
  WLAN = 'wlanOpen',
  ROUTER = 'routerOpen',
}

/** The WLANs of a home router, and the router itself. Other routers are managed in the portal. */
@Component({
  selector: 'care-wlan-subpage',
  imports: [
    AccordionComponent,
    CARD_KIT,
    RouterAccordionItemComponent,
    SubpageSpotLightOverlayComponent,
    TranslatePipe,
    WlanAccordionItemComponent,
    WlanStatusComponent,
  ],
  templateUrl: './wlan-subpage.component.html',
})
export class WlanSubpageComponent {
  private readonly route = inject(ActivatedRoute);
  private readonly wlanStore = inject(WlanStoreService);
  private readonly routerStore = inject(RouterStoreService);
  private readonly devices = inject(InternetDeviceService);
  private readonly customers = inject(CustomerStoreService);
  private readonly users = inject(UserStoreService);
  private readonly urls = inject(InternetUrlFactoryService);

  protected readonly t = injectTexts('WLAN_SUBPAGE');
  /** These identify a WLAN: it keeps its cards, and what is typed in them, even when another one comes or goes. */
  protected readonly profilesOf = profilesOf;
  protected readonly accountNumber = subpageInternetLine().accountNumber;
  protected readonly vcn = injectVcn();

  /** Missing until either load has brought a list. */
  protected readonly wlans = sideAnswer(this.accountNumber, (accountNumber) => this.followWlans(accountNumber));
  protected readonly wlansError = sideAnswer(this.accountNumber, (accountNumber) =>
    this.wlanStore.selectWlansError(accountNumber),
  );
  protected readonly isWaiting = computed(() => !this.wlans() && !this.wlansError());
  protected readonly areWlansInTime = isInTime(computed(() => !this.isWaiting() || undefined));
  protected readonly hasLiveLoadFailed = sideAnswer(this.accountNumber, (accountNumber) =>
    this.wlanStore.getWlansFromDevice(accountNumber).pipe(map(({ error }) => !!error)),
  );
  protected readonly router = sideAnswer(this.accountNumber, (accountNumber) =>
    this.routerStore.getRouter(accountNumber).pipe(map(({ router }) => router ?? undefined)),
  );
  protected readonly isUserInHomeNetwork = sideAnswer(
    this.accountNumber,
    (accountNumber) =>
      this.devices.checkHomeNetworkConnection(accountNumber).pipe(map(({ userInHomeNetwork }) => userInHomeNetwork)),
    { ifFailed: () => false },
  );
  protected readonly routerInformationOpen = toSignal(
    combineLatest([this.route.paramMap, this.route.queryParamMap]).pipe(
      map(
        ([path, query]) =>
          path.get(DeepLinkQueryParameter.OPEN_ACCORDION) === WlanSubpageAccordion.ROUTER ||
          query.get(DeepLinkQueryParameter.USE_CASE) === DeepLinkUseCase.ROUTER_PASSWORD,
      ),
    ),
    { requireSync: true },
  );

  constructor() {
    const windowRef = inject(WindowRef);
    toObservable(this.accountNumber)
      .pipe(
        switchMap((accountNumber) => this.portalOfOtherRouter(accountNumber)),
        takeUntilDestroyed(),
      )
      .subscribe((address) => windowRef.secureOpen(address));
    inject(CareTrackingService).trackPage('dashboard', 'internet/wlan-router');
  }

  protected reloadWlans(): void {
    this.wlanStore.reloadWlans(this.accountNumber());
  }

  private followWlans(accountNumber: string): Observable<Wlan[] | undefined> {
    return this.wlanStore
      .getWlans(accountNumber)
      .pipe(
        scan((shown, { wlans }) => (wlans ? applyWlans(shown ?? [], wlans) : shown), undefined as Wlan[] | undefined),
      );
  }

  /** At most one address, and none for a home router. */
  private portalOfOtherRouter(accountNumber: string): Observable<string> {
    return this.routerStore.getRouter(accountNumber).pipe(
      first(({ router, error }) => !error && router?.deviceFamily !== DeviceFamily.ROUTELIA),
      switchMap(() => combineLatest([this.users.selectLegacySessionContext(), this.customers.requireCustomerVcn()])),
      take(1),
      switchMap(([context, vcn]) => this.urls.createInternetSettingsUrl(accountNumber, false, context, vcn)),
      catchError(() => EMPTY),
    );
  }
}

/** The new values. As long as they are those of the same WLANs, each keeps its place. */
function applyWlans(shown: Wlan[], incoming: Wlan[]): Wlan[] {
  const placeOf = (wlan: Wlan) => shown.map(profilesOf).indexOf(profilesOf(wlan));
  const areTheSame = incoming.length === shown.length && incoming.every((wlan) => placeOf(wlan) >= 0);
  return areTheSame ? [...incoming].sort((one, other) => placeOf(one) - placeOf(other)) : incoming;
}
