/*
 * Works out which links the hub offers and what a click on them does. Some are plain addresses
 * computed from the inputs. The others have handlers, which navigate inside the app or give open a
 * stream, because their address has to be asked for first. openInternetPortal is the shared way
 * for addresses that need both the session context and the vcn.
 */
import { Component, computed, inject, input } from '@angular/core';
import { toObservable } from '@angular/core/rxjs-interop';
import { Router } from '@angular/router';
import {
  BundleModel,
  DashboardUrlFactoryService,
  getBundleItemModel,
  injectLateLink,
  InternetRoutePath,
  InternetUrlFactoryService,
  PortalUrlFactoryService,
  TechSupportUrlFactoryService,
  UserStoreService,
  WirelineBundleConfiguratorStoreService,
} from '@care-core';
import { LinkComponent } from '@care-ui';
import { injectTracker, SessionContext, TrackerDirective } from '@front-end-library';
import { combineLatest, filter, map, Observable, switchMap, tap } from 'rxjs';
import { DeviceFamily } from '../device/router';
import { injectTexts } from '../texts/texts';

/** The ways on from the internet hub: to its pages in the app, and to the operator's portals. */
@Component({
  selector: 'care-internet-hub-links',
  imports: [LinkComponent, TrackerDirective],
  templateUrl: './internet-hub-links.component.html',
  host: { class: 'hub-links' },
})
export class InternetHubLinksComponent {
  readonly bundle = input.required<BundleModel>();
  readonly accountNumber = input.required<string>();
  readonly vcn = input<string>();
  readonly isSmeCustomer = input(false);
  readonly deviceFamily = input<DeviceFamily>();
  /** The page about it asks anew, and knows then whether the portal has to be opened. */
  readonly hasRouterFailed = input(false);
  readonly accessId = input<string>();
  readonly hasFixedIps = input<boolean>();
  readonly hasSpeedAccess = input<boolean>();
  /** The business edition of the bundle, which companies may change themselves. */
  readonly isQuadraKmu = input<boolean>();

  private readonly router = inject(Router);
  private readonly dashboardUrls = inject(DashboardUrlFactoryService);
  private readonly internetUrls = inject(InternetUrlFactoryService);
  private readonly portalUrls = inject(PortalUrlFactoryService);
  private readonly techSupportUrls = inject(TechSupportUrlFactoryService);
  private readonly configurator = inject(WirelineBundleConfiguratorStoreService);
  private readonly open = injectLateLink();

  /**
   * The vcn may come after the links are drawn. The filter makes a click wait for it instead of
   * building an address without it. toObservable needs an injection context, so the stream is
   * created here and not in a handler.
   */
  private readonly vcn$ = toObservable(this.vcn).pipe(filter((vcn) => vcn !== undefined));
  private readonly context$ = inject(UserStoreService).selectLegacySessionContext();
  private readonly hasHomeRouter = computed(() => this.deviceFamily() === DeviceFamily.ROUTELIA);

  protected readonly t = injectTexts('INTERNET_HUB.LINKS');
  protected readonly tracker = injectTracker('hub-navigation', 'internet-hub');
  /**
   * Private customers may always do so, companies only with the business edition. While it is
   * unknown whether they have that, the answer for them is no.
   */
  protected readonly mayAdjustProduct = computed(() => !this.isSmeCustomer() || !!this.isQuadraKmu());
  /**
   * An entry without an address is false or undefined, so a plain check for truth tells whether
   * there is a link. Accessories are tied to the home router and appear only once its family is
   * known.
   */
  protected readonly links = computed(() => ({
    speed: this.hasSpeedAccess() && this.dashboardUrls.getInternetSpeedSubpageUrl(this.accountNumber()),
    security: this.dashboardUrls.getInternetSecuritySubpageUrl(this.accountNumber()),
    accessories: this.hasHomeRouter() ? this.portalUrls.createBuyInternetAccessoriesUrlForResCustomer() : undefined,
  }));

  protected onWlanRouterLinkClicked(): void {
    this.trackLinkClick('wlan-router');
    // A family that is different or not known yet leads to the portal, unless loading the router
    // has failed.
    if (this.hasHomeRouter() || this.hasRouterFailed()) {
      void this.router.navigate([`/${InternetRoutePath.INTERNET_WLAN_ROUTER}`, this.accountNumber()]);
    } else {
      this.openInternetPortal('wlan-router', (context, vcn) =>
        this.internetUrls.createInternetSettingsUrl(this.accountNumber(), this.isSmeCustomer(), context, vcn),
      );
    }
  }

  protected onAboClicked(): void {
    const bundleItem = getBundleItemModel(this.bundle());
    const configuratorUrl$ = this.configurator.getBundleConfiguratorModifyBundleUrlIfEligible(bundleItem);

    // The click is tracked inside the stream, so it counts only when the address is there. If the
    // context or the configurator fails, nothing is tracked, unlike in onFixIpsClicked, which
    // tracks before it asks.
    this.open(
      combineLatest([this.context$, configuratorUrl$]).pipe(
        map(([context, configuratorUrl]) => this.getAboLink(context, configuratorUrl)),
        tap(() => this.trackLinkClick('subscription')),
      ),
      'subscription',
    );
  }

  protected onFixIpsClicked(): void {
    this.trackLinkClick('fix-ip');
    this.openInternetPortal('fix-ip', (context, vcn) =>
      this.internetUrls.createFixedIpUrl(this.accountNumber(), context, vcn),
    );
  }

  protected onTechSupportLinkClicked(): void {
    const { integrationId, bundleAdditionalParameters } = this.bundle();
    // This is the asset number of the bundle and not the accountNumber input of the component. It
    // is undefined when the bundle has no additional parameters.
    const accountNumber = bundleAdditionalParameters?.assetNumber;

    this.open(
      this.techSupportUrls
        .getTechnicalSupportUrlWithServiceAndIntegrationId('internet', integrationId, accountNumber)
        .pipe(tap(() => this.trackLinkClick('technical-support'))),
      'technical-support',
    );
  }

  private getAboLink(context: SessionContext, configuratorUrl?: string): string {
    // An empty configurator address counts as none, too, and falls back to the subscription page;
    // the ?? operator would let it through.
    return configuratorUrl || this.internetUrls.createAboUrl(this.accessId(), this.isSmeCustomer(), context);
  }

  /**
   * createUrl runs only when both context and vcn are known. If one of them changes while an
   * address is still being fetched, switchMap drops that request and starts again with the new
   * values.
   */
  private openInternetPortal(
    link: string,
    createUrl: (context: SessionContext, vcn: string) => Observable<string>,
  ): void {
    this.open(
      combineLatest([this.context$, this.vcn$]).pipe(switchMap(([context, vcn]) => createUrl(context, vcn))),
      link,
    );
  }

  private trackLinkClick(label: string): void {
    this.tracker.track('link', label);
  }
}
