import { Component, computed, inject, input } from '@angular/core';
import { toObservable } from '@angular/core/rxjs-interop';
import {
  BundleModel,
  CustomerStoreService,
  DashboardUrlFactoryService,
  EXTERNAL_SITES,
  FeatureToggle,
  getBundleItemModel,
  injectLateLink,
  ItemModel,
  orElse,
  sideAnswer,
  TechSupportUrlFactoryService,
  TvUrlFactoryService,
  UserStoreService,
  WirelineBundleConfiguratorStoreService,
  WirelineTvDetails,
} from '@care-core';
import { LinkComponent } from '@care-ui';
import { injectTracker, SessionContext, WhitelistToggleService } from '@front-end-library';
import { combineLatest, first, map, Observable, switchMap, take } from 'rxjs';
import type table from '../texts/de.json';
import { injectTexts } from '../texts/texts';
import { NetflixTokenService } from './netflix-token.service';

interface TvHubLink {
  name: keyof typeof table.TV_HUB.LINKS;
  trackingLabel: string;
  href?: string;
  /** For a row whose address is asked for only after the tap. */
  askAddress?: () => Observable<string>;
  /** True unless given. */
  show?: boolean;
  disabledForAgent?: boolean;
}

/** What decides where the rows lead. */
interface Ways {
  context: SessionContext;
  isAgent: boolean;
  configuratorUrl: string | undefined;
  hasLineupsPage: boolean;
  hasYouthProtectionPage: boolean;
}

/** The subpages of TV, and its pages in the portals. A subpage that isn't released for the customer is the portal's. */
@Component({
  selector: 'care-tv-hub-links',
  imports: [LinkComponent],
  templateUrl: './tv-hub-links.component.html',
})
export class TvHubLinksComponent {
  readonly bundle = input.required<BundleModel>();
  readonly tvItem = input.required<ItemModel>();
  /** Null when they have failed. Only the rows that need them are missing then. */
  readonly tvDetails = input<WirelineTvDetails | null>();
  readonly isSmeCustomer = input(false);

  private readonly userStoreService = inject(UserStoreService);
  private readonly customerStoreService = inject(CustomerStoreService);
  private readonly configurator = inject(WirelineBundleConfiguratorStoreService);
  private readonly whitelistToggleService = inject(WhitelistToggleService);
  private readonly netflixTokenService = inject(NetflixTokenService);
  private readonly pages = inject(DashboardUrlFactoryService);
  private readonly portal = inject(TvUrlFactoryService);
  private readonly techSupport = inject(TechSupportUrlFactoryService);
  private readonly sites = inject(EXTERNAL_SITES);
  private readonly open = injectLateLink();
  private readonly tracker = injectTracker('hub-navigation', 'tv-hub');
  private readonly detailsAnswered = toObservable(computed(() => this.tvDetails() !== undefined)).pipe(first(Boolean));

  protected readonly t = injectTexts('TV_HUB.LINKS');
  protected readonly ways = sideAnswer(this.bundle, (bundle) => this.findWays(bundle));
  protected readonly outboundLinks = computed(() => {
    const ways = this.ways();
    return ways ? this.createLinks(ways).filter(({ show = true }) => show) : [];
  });

  /** When no address comes nothing happens, and the customer may tap again. */
  protected onClick({ askAddress, trackingLabel }: TvHubLink): void {
    if (!askAddress) return;

    this.tracker.track('link', trackingLabel);
    this.open(askAddress(), trackingLabel);
  }

  private createLinks(ways: Ways): TvHubLink[] {
    const { context } = ways;
    const { adjustOptionsLink, netflixIncluded } = this.tvDetails() ?? {};
    const { id, integrationId, selectedAccessId } = this.tvItem();
    const bundle = this.bundle();
    const assetNumber = bundle.bundleAdditionalParameters?.assetNumber ?? '';
    return [
      {
        name: 'TV_PROGRAMS',
        trackingLabel: 'tv-programs',
        href: ways.hasLineupsPage
          ? this.pages.getTvRadioLineupsOverviewUrl(id)
          : this.portal.createTvChannelsProgrammingUrl(assetNumber, context),
      },
      {
        name: 'RADIO_PROGRAMS',
        trackingLabel: 'radio-programs',
        href: this.portal.createRadioChannelsProgrammingUrl(assetNumber, context),
      },
      {
        name: 'EDIT_PRODUCT',
        trackingLabel: 'edit-product',
        href:
          ways.configuratorUrl ||
          this.portal.createCustomizeBundleProductUrl(selectedAccessId, this.isSmeCustomer(), context),
      },
      {
        name: 'EDIT_TV_OPTIONS',
        trackingLabel: 'edit-tv-options',
        href: adjustOptionsLink,
        show: !!adjustOptionsLink,
        disabledForAgent: true,
      },
      { name: 'TV_BOXES', trackingLabel: 'tv-boxes', href: this.pages.getTvBoxInventoryUrl(id) },
      {
        name: 'TV_NETFLIX',
        trackingLabel: 'netflix-pairing',
        askAddress: () => this.netflixTokenService.getNetflixToken(integrationId),
        show: !!netflixIncluded,
      },
      {
        name: 'AGE_PROTECTION',
        trackingLabel: 'youth-purchase-protection',
        href: ways.hasYouthProtectionPage
          ? this.pages.getTvYouthPurchaseProtectionOverviewUrl(id)
          : this.portal.createYouthPurchaseProtectionUrl(context),
      },
      { name: 'TV_FLUX_LIVE', trackingLabel: 'tv-flux-live', href: `${this.sites.tvFlux}/home` },
      {
        name: 'TECHNICAL_SUPPORT',
        trackingLabel: 'technical-support',
        askAddress: () =>
          this.techSupport.getTechnicalSupportUrlWithServiceAndIntegrationId('tv', bundle.integrationId, assetNumber),
      },
    ];
  }

  /** Ends with the details too, so that no row pushes away another that the customer is about to tap. */
  private findWays(bundle: BundleModel): Observable<Ways> {
    const configuratorUrl$ = this.configurator.getBundleConfiguratorModifyBundleUrlIfEligible(
      getBundleItemModel(bundle),
    );

    return combineLatest({
      detailsAnswered: this.detailsAnswered,
      context: this.userStoreService.selectLegacySessionContext(),
      isAgent: this.userStoreService.isAgent(),
      configuratorUrl: configuratorUrl$.pipe(orElse(undefined)),
      hasLineupsPage: this.isSubpageWhitelisted(FeatureToggle.DARKLAUNCH_TV_LINEUPS_PARTICIPANTS),
      hasYouthProtectionPage: this.isSubpageWhitelisted(
        FeatureToggle.DARKLAUNCH_YOUTH_PURCHASE_PROTECTION_PARTICIPANTS,
      ),
    }).pipe(take(1));
  }

  /** While the toggle is active, only the accounts on its list have the page; a customer without one is on no list. */
  private isSubpageWhitelisted(toggle: FeatureToggle): Observable<boolean> {
    return this.customerStoreService.selectCustomerBavnOrUndefined().pipe(
      take(1),
      switchMap((bavn) =>
        bavn
          ? this.whitelistToggleService.isBavnInWhitelistOrWhitelistExpired(toggle, bavn)
          : this.whitelistToggleService.isFeatureToggleActive(toggle).pipe(map((isActive) => !isActive)),
      ),
      orElse(false),
    );
  }
}
