/*
 * Puts together the menu of things a customer can add. It follows the customer number, gathers for
 * it what the choice depends on into one situation, and derives the entries from that alone. Small
 * and medium businesses get one set of offers and everyone else another; a link for managing a
 * bundle may follow, and the link to further products closes the list. Whenever a part of the
 * situation changes, the list is built and emitted again.
 */
import { inject, Injectable } from '@angular/core';
import {
  CustomerStoreService,
  FeatureToggle,
  HomescreenUrlFactoryService,
  ItemModel,
  KuboProductId,
  inTime,
  PortalUrlFactoryService,
  ProductStoreService,
  UserStoreService,
  WirelineBundleConfiguratorStoreService,
} from '@care-core';
import { CUSTOMER_BACK, keepFresh, SessionContext, WhitelistToggleService } from '@front-end-library';
import { combineLatest, defer, distinctUntilChanged, map, Observable, of, switchMap } from 'rxjs';

/**
 * The page tracks its rows by the label, so no two entries of one list may share it.
 */
interface AddProductEntry {
  /** Label and description are keys of texts. */
  label: string;
  description?: string;
  url: string;
}

interface Situation {
  /** A user with a low registration level has none. */
  vcn: string | undefined;
  isSme: boolean;
  sessionContext: SessionContext;
  canOrderPrepaid: boolean;
  bundleItems: ItemModel[];
  /**
   * Undefined or empty when the customer gets no configurator; the offers then use the general
   * order page.
   */
  configuratorUrl: string | undefined;
}

/** Chooses the offers that suit the customer. */
@Injectable({ providedIn: 'root' })
export class AddProductLinksService {
  private readonly customerStoreService = inject(CustomerStoreService);
  private readonly userStoreService = inject(UserStoreService);
  private readonly productStoreService = inject(ProductStoreService);
  private readonly configurator = inject(WirelineBundleConfiguratorStoreService);
  private readonly whitelistToggleService = inject(WhitelistToggleService);
  private readonly customerBack = inject(CUSTOMER_BACK);
  private readonly portalUrls = inject(PortalUrlFactoryService);
  private readonly homescreenUrls = inject(HomescreenUrlFactoryService);

  /**
   * Only a new customer number starts a new situation; other changes to the customer are held back
   * by distinctUntilChanged. On a new number switchMap drops the sources of the previous one, so
   * their late answers cannot mix in.
   */
  getAddProductLinks(): Observable<AddProductEntry[]> {
    return this.customerStoreService.selectCustomer().pipe(
      map(({ vcn }) => vcn),
      distinctUntilChanged(),
      switchMap((vcn) => this.getSituation(vcn)),
      map((situation) => [
        ...(situation.isSme ? this.smeOffers(situation) : this.residentialOffers(situation)),
        ...this.quadraBenefit(situation),
        { label: 'OTHER_PRODUCTS.FURTHER_PRODUCTS', url: '/vavavezir/products/add-product-subpage' },
      ]),
    );
  }

  /** The page can do without most of it, and waits for none of that for long. */
  private getSituation(vcn: string | undefined): Observable<Situation> {
    // Nothing is emitted until each source has given a value. The segment and the session context
    // have no time limit here, because no list can be chosen without them.
    return combineLatest({
      vcn: of(vcn),
      isSme: this.customerStoreService.isSmeCustomer(),
      sessionContext: this.userStoreService.selectLegacySessionContext(),
      canOrderPrepaid: this.whitelistToggleService.isFeatureToggleActive(FeatureToggle.FEATURE_NGPREPAID_ORDER).pipe(
        inTime(),
        keepFresh(this.customerBack, () => false),
      ),
      bundleItems: this.productStoreService.selectBundleItemsModel().pipe(
        inTime(),
        keepFresh(this.customerBack, () => []),
      ),
      configuratorUrl: vcn ? this.getConfiguratorUrl() : of(undefined),
    });
  }

  private getConfiguratorUrl(): Observable<string | undefined> {
    // The call is deferred until subscription, so even an error thrown directly by it arrives in
    // the stream, where the operators below can deal with it.
    return defer(() => this.configurator.getBundleConfiguratorAddBundleUrlIfEligible()).pipe(
      inTime(),
      keepFresh(this.customerBack, () => undefined),
    );
  }

  /**
   * The configurator takes precedence for the office offer. The test is for truth, not for
   * undefined, so an empty address also falls back to the portal.
   */
  private smeOffers({ sessionContext, configuratorUrl }: Situation): AddProductEntry[] {
    return [
      {
        label: 'PRODUCTLISTING.ADD_QUADRA_KMU_OFFICE',
        url: configuratorUrl || this.portalUrls.createAddProductSmeQuadraHomeUrl(sessionContext),
      },
      { label: 'PRODUCTLISTING.ADD_QUADRA_KMU_MOBILE', url: this.portalUrls.createAddProductSmeQuadraMobileUrl() },
    ];
  }

  /**
   * The configurator replaces only the address of the home offer; label and description stay the
   * same.
   */
  private residentialOffers({ sessionContext, configuratorUrl, canOrderPrepaid }: Situation): AddProductEntry[] {
    const prepaid = {
      label: 'PRODUCTLISTING.ADD_QUADRA_MOBILE_PREPAID',
      url: this.portalUrls.createAddProductQuadraMobilePrepaid(),
    };
    // Prepaid stands last and only when its toggle is on: two entries without it, three with it.
    return [
      {
        label: 'PRODUCTLISTING.ADD_QUADRA_HOME',
        description: 'PRODUCTLISTING.ADD_QUADRA_HOME_DESCRIPTION',
        url: configuratorUrl || this.portalUrls.createAddProductQuadraHomeUrl(sessionContext),
      },
      { label: 'PRODUCTLISTING.ADD_QUADRA_MOBILE', url: this.portalUrls.createAddProductQuadraMobileUrl() },
      ...(canOrderPrepaid ? [prepaid] : []),
    ];
  }

  /**
   * Returns a list of one or none, so that the caller can spread it in without a test.
   */
  private quadraBenefit({ bundleItems, sessionContext, vcn }: Situation): AddProductEntry[] {
    // The address needs the customer number, so a user without one gets no entry, whatever the
    // bundles hold.
    if (!vcn || !bundleItems.some(isQuadraBundle)) return [];

    const url = this.homescreenUrls.createManageQuadraUrl(sessionContext, vcn);
    return [{ label: 'PRODUCTLISTING.MANAGE_QUADRA_GROUP', url }];
  }
}

/**
 * Compares the product id alone; the state of the bundle plays no part.
 */
const isQuadraBundle = ({ productId }: ItemModel) =>
  productId === KuboProductId.KUBO_HOME || productId === KuboProductId.KUBO_PRO;
