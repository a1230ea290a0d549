/*
 * Builds the list of rows that lead from the TV hub to its subpages, to the portal and to other
 * sites. Several answers are collected as signals first: session, agent, configurator address and
 * the two page releases, besides the TV details from the parent. Only when none of them is
 * undefined does the computed list go from empty to complete. Rows with a fixed address carry it
 * from the start, while two rows ask for theirs in the click handler.
 */
import { Component, computed, inject, input, Signal } from '@angular/core';
import { toObservable, toSignal } from '@angular/core/rxjs-interop';
import {
  BundleModel,
  CustomerStoreService,
  DashboardUrlFactoryService,
  EXTERNAL_SITES,
  FeatureToggle,
  getBundleItemModel,
  injectLateLink,
  injectSessionContext,
  inTime,
  ItemModel,
  sideAnswer,
  TechSupportUrlFactoryService,
  TvUrlFactoryService,
  UserStoreService,
  WirelineBundleConfiguratorStoreService,
  WirelineTvDetails,
} from '@care-core';
import { LinkComponent } from '@care-ui';
import { injectTracker, SessionContext, WhitelistToggleService } from '@front-end-library';
import { filter, map, Observable } from 'rxjs';
import type table from '../texts/de.json';
import { injectTexts } from '../texts/texts';
import { NetflixTokenService } from './netflix-token.service';

interface TvHubLink {
  /**
   * Checked against the German texts at compile time, so a row can't get a name that has no entry
   * there.
   */
  name: keyof typeof table.TV_HUB.LINKS;
  trackingLabel: string;
  href?: string;
  /** For a row whose address is asked for only after the tap. */
  askAddress?: () => Observable<string>;
  /** True unless given. */
  show?: boolean;
  disabledForAgent?: boolean;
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

  // Each is undefined until it is known.
  private readonly areDetailsAnswered = toSignal(
    toObservable(computed(() => this.tvDetails() !== undefined)).pipe(filter(Boolean)),
  );
  private readonly context = injectSessionContext();
  protected readonly isAgent = toSignal(this.userStoreService.isAgent());
  /**
   * A bundle without a configurator address gives an empty string, and so does a failure. That
   * counts as known, unlike undefined, so the list can appear, and the row for editing the product
   * falls back to the portal through ||.
   */
  private readonly configuratorUrl = sideAnswer(
    this.bundle,
    (bundle) =>
      this.configurator.getBundleConfiguratorModifyBundleUrlIfEligible(getBundleItemModel(bundle)).pipe(
        map((url) => url ?? ''),
        inTime(),
      ),
    { subject: ({ integrationId }) => integrationId, ifFailed: () => '' },
  );
  /**
   * The two release fields call a method that uses the injected services and toSignal. They have
   * to stay below those services, as fields are set in order, and in an initializer, as toSignal
   * needs the injection context.
   */
  private readonly hasLineupsPage = this.isReleased(FeatureToggle.DARKLAUNCH_TV_LINEUPS_PARTICIPANTS);
  private readonly hasYouthProtectionPage = this.isReleased(
    FeatureToggle.DARKLAUNCH_YOUTH_PURCHASE_PROTECTION_PARTICIPANTS,
  );

  protected readonly t = injectTexts('TV_HUB.LINKS');
  /** They come together, so that no row pushes away another that the customer is about to tap. */
  protected readonly outboundLinks = computed(() => {
    const context = this.context();
    // The first entry turns true with the first details, or with null for failed ones, and stays
    // true. When the details become undefined again during a reload, the list therefore doesn't
    // vanish.
    const answers = [
      this.areDetailsAnswered(),
      this.isAgent(),
      this.configuratorUrl(),
      this.hasLineupsPage(),
      this.hasYouthProtectionPage(),
    ];
    // Only undefined means unknown. With a context, the answers true, false, '', false, true let
    // the list be built, though three of them are falsy; a single undefined keeps it empty.
    if (!context || answers.includes(undefined)) return [];
    return this.createLinks(context).filter(({ show = true }) => show);
  });

  /** When no address comes nothing happens, and the customer may tap again. */
  protected onClick({ askAddress, trackingLabel }: TvHubLink): void {
    // Rows with a plain href end here, so this method neither tracks nor opens them.
    if (!askAddress) return;

    // Tracked before the address is asked for, so the tap counts even when none comes.
    this.tracker.track('link', trackingLabel);
    this.open(askAddress(), trackingLabel);
  }

  /**
   * Runs inside the outboundLinks computed, so every signal read here, such as tvItem or
   * isSmeCustomer, also rebuilds the list when it changes.
   */
  private createLinks(context: SessionContext): TvHubLink[] {
    // Null and undefined details both become an empty object. The two values taken from it are
    // then undefined, which hides the rows for TV options and Netflix and leaves the others alone.
    const { adjustOptionsLink, netflixIncluded } = this.tvDetails() ?? {};
    const { id, integrationId, selectedAccessId } = this.tvItem();
    const bundle = this.bundle();
    const assetNumber = bundle.bundleAdditionalParameters?.assetNumber ?? '';
    return [
      {
        name: 'TV_PROGRAMS',
        trackingLabel: 'tv-programs',
        href: this.hasLineupsPage()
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
          this.configuratorUrl() ||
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
        // Wrapped in a function so that building the list, which may happen many times, asks for
        // no token. Only onClick calls it.
        askAddress: () => this.netflixTokenService.getNetflixToken(integrationId),
        show: !!netflixIncluded,
      },
      {
        name: 'AGE_PROTECTION',
        trackingLabel: 'youth-purchase-protection',
        href: this.hasYouthProtectionPage()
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

  /** While the toggle is active, only the accounts on its list have the page; a customer without one is on no list. */
  private isReleased(toggle: FeatureToggle): Signal<boolean | undefined> {
    // Without an account number the answer is the toggle turned round: an active toggle gives
    // false and so the portal's page, an inactive one gives true and so the subpage. A failure
    // gives false too, which leads to the portal.
    return sideAnswer(
      toSignal(this.customerStoreService.selectCustomerBavnOrUndefined()),
      (bavn) =>
        (bavn
          ? this.whitelistToggleService.isBavnInWhitelistOrWhitelistExpired(toggle, bavn)
          : this.whitelistToggleService.isFeatureToggleActive(toggle).pipe(map((isActive) => !isActive))
        ).pipe(inTime()),
      { ifFailed: () => false },
    );
  }
}
