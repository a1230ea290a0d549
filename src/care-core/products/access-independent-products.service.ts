/*
 * Builds two lists of link items from the inventory, one for telephony and one for IT and cloud.
 * Each is written as an array of items and false values; the false ones are dropped at the end, so
 * the order in the array is the order of the result. Nothing is kept between calls, and one
 * inventory can serve both methods: a BNS bundle then adds an item to each list.
 */
import { inject, Injectable } from '@angular/core';
import { SessionContext } from '@front-end-library';
import { defer } from 'rxjs';
import { EXTERNAL_SITES } from '../urls/external-sites';
import { HomescreenUrlFactoryService } from '../urls/portals/homescreen-url-factory.service';
import { InternetUrlFactoryService } from '../urls/portals/internet-url-factory.service';
import { KelmUrlFactoryService } from '../urls/portals/kelm-url-factory.service';
import { InventoryEntry, ofCategory } from './inventory';
import { ItemModel } from './item.model';
import { createSimpleItemModel, describeCount } from './product-item';
import { ProductType } from './product-type';

/** Business products that do not hang on a line. Their names are text keys. */
@Injectable({ providedIn: 'root' })
export class AccessIndependentProductsService {
  private readonly sites = inject(EXTERNAL_SITES);
  private readonly homescreenUrls = inject(HomescreenUrlFactoryService);
  private readonly internetUrls = inject(InternetUrlFactoryService);
  private readonly kelmUrls = inject(KelmUrlFactoryService);

  getAccessIndependentTelephonyProducts(
    inventory: InventoryEntry[],
    vcn: string,
    context: SessionContext,
  ): ItemModel[] {
    const trunkLink = this.kelmUrls.createKelmHelmdeckOverviewUrl(context);
    // The first three entries are yes-or-no, so two number ranges still give one item. The trunk
    // types are spread in and give one item for each match: two DCS trunk bundles give two items
    // with the same link. A virtual trunk bundle also needs a PLEXO_TRUNK among its assets.
    const items = [
      inventory.some(hasBusinessTelephony) &&
        createSimpleItemModel(ProductType.PLEXO_BUNDLE_BASE, 'PRODUCTLISTING.PLEXO.DEFAULT.BUNDLE.NAME', {
          link: this.kelmUrls.createKelmOverviewUrl(vcn, context),
        }),
      has(inventory, ProductType.HOSTED_USER_PACKAGE) &&
        createSimpleItemModel(ProductType.HOSTED_USER_PACKAGE, 'PRODUCTLISTING.PLEXO.HOSTED_USER_PACKAGE', {
          link: this.kelmUrls.createKelmHelmdeckSelectedCommunicationPackagesUrl(context),
        }),
      has(inventory, ProductType.NUMBER_RANGE) &&
        createSimpleItemModel(ProductType.NUMBER_RANGE, 'COMMON.PHONENUMBERS', {
          link: this.kelmUrls.createKelmHelmdeckSelectedNumbersUrl(context),
        }),
      ...ofCategory(inventory, ProductType.PLEXO_BUNDLE_TRUNK_DCS).map(() =>
        createSimpleItemModel(ProductType.PLEXO_BUNDLE_TRUNK_DCS, 'PRODUCTLISTING.PLEXO.BUNDLE_TRUNK_DCS', {
          link: trunkLink,
        }),
      ),
      ...ofCategory(inventory, ProductType.PLEXO_BUNDLE_TRUNK_VIRTUAL)
        .filter(({ assets }) => has(assets, ProductType.PLEXO_TRUNK))
        .map(() =>
          createSimpleItemModel(ProductType.PLEXO_BUNDLE_TRUNK_VIRTUAL, 'PRODUCTLISTING.PLEXO.BUNDLE_TRUNK_VIRTUAL', {
            link: trunkLink,
          }),
        ),
    ];
    // Besides dropping the false entries, this check narrows the element type to ItemModel, which
    // the return type needs.
    return items.filter((item) => !!item);
  }

  /**
   * The BNS link is deferred, so its URL is asked for on subscription and not while the list is
   * built. Marketplace entries are counted into one item: three of them give a single item
   * described by the count 3.
   */
  getAccessIndependentITCloudProducts(inventory: InventoryEntry[], vcn: string, context: SessionContext): ItemModel[] {
    const marketplaces = ofCategory(inventory, ProductType.MARKETPLACE).length;
    const items = [
      has(inventory, ProductType.BNS_BUNDLE) &&
        createSimpleItemModel(ProductType.BNS_BUNDLE, 'PRODUCTLISTING.PLEXO.BNS', {
          link: defer(() => this.internetUrls.createBusinessInternetOverviewUrl(vcn, context)),
        }),
      has(inventory, ProductType.IT_HOSTING) &&
        createSimpleItemModel(ProductType.IT_HOSTING, 'PRODUCTLISTING.ACCESS.INDEPENDENT.IT_HOSTING', {
          link: this.homescreenUrls.createHomePageUrl(context),
        }),
      marketplaces > 0 &&
        createSimpleItemModel(ProductType.MARKETPLACE, 'PRODUCTLISTING.ACCESS.INDEPENDENT.MARKETPLACE', {
          description: describeCount(marketplaces),
          link: this.sites.marketplace,
        }),
    ];
    return items.filter((item) => !!item);
  }
}

/**
 * Five types count by themselves. A base bundle counts only when its assets hold a trunk, internet
 * or TV product, so one without assets does not bring up the general bundle item.
 */
function hasBusinessTelephony(entry: InventoryEntry): boolean {
  return (
    has(
      [entry],
      ProductType.HOSTED_USER_PACKAGE,
      ProductType.PLEXO_BUNDLE_TRUNK_DCS,
      ProductType.PLEXO_BUNDLE_TRUNK_VIRTUAL,
      ProductType.NUMBER_RANGE,
      ProductType.BNS_BUNDLE,
    ) ||
    (entry.uiCategory === ProductType.PLEXO_BUNDLE_BASE &&
      has(
        entry.assets,
        ProductType.PLEXO_TRUNK,
        ProductType.INTERNET,
        ProductType.TV_HOSPITALITY,
        ProductType.TV,
        ProductType.TV_PUBLIC,
      ))
  );
}

/**
 * One match among the given types is enough; an empty list gives false.
 */
const has = (entries: InventoryEntry[], ...types: ProductType[]) => ofCategory(entries, ...types).length > 0;
