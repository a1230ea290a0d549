/*
 * Builds bundle models for two kinds of company contract, base bundles and those for machines.
 * Both start with a default item that links to the contract, add items for the assets found, and
 * pass the list to one shared function that drops the gaps and fills in the place. Unlike in
 * BundleService, a bundle without assets is kept and then holds just its default item.
 */
import { inject, Injectable } from '@angular/core';
import { SessionContext } from '@front-end-library';
import { TranslateService } from '@ngx-translate/core';
import { defer } from 'rxjs';
import { InternetUrlFactoryService } from '../../urls/portals/internet-url-factory.service';
import { KelmUrlFactoryService } from '../../urls/portals/kelm-url-factory.service';
import { InventoryEntry, ofCategory } from '../inventory';
import { ItemModel } from '../item.model';
import { createSimpleItemModel } from '../product-item';
import { ProductType } from '../product-type';
import { createInternetItem, createTvItem, getBundleDefaultItem } from './bundle-items';
import { getAddress, getBundleAdditionalParameters, getCity, getMainAccessId, UNKNOWN_CITY } from './bundle-place';
import { BundleModel } from './bundle.model';

/** The bundles of companies. All their items lead to the operator's business portals. */
@Injectable({ providedIn: 'root' })
export class PlexoBundleService {
  private readonly translate = inject(TranslateService);
  private readonly internetUrls = inject(InternetUrlFactoryService);
  private readonly kelmUrls = inject(KelmUrlFactoryService);

  createPlexoBundleModels(inventory: InventoryEntry[], vcn: string, context: SessionContext): BundleModel[] {
    return ofCategory(inventory, ProductType.PLEXO_BUNDLE_BASE).map((bundle) => {
      const contractLink = this.createContractLink(bundle, vcn, context);
      const internet = findAsset(bundle, ProductType.INTERNET);
      // One TV item at most, whichever of the three types it comes from; createTvItem gives it the
      // plain TV type.
      const tv = findAsset(bundle, ProductType.TV_HOSPITALITY, ProductType.TV, ProductType.TV_PUBLIC);
      const trunk = findAsset(bundle, ProductType.PLEXO_TRUNK);
      // The link is set after the spread, so it replaces whatever link the created item brought
      // along. The internet link is deferred and built on subscription, with the account number of
      // this asset. The trunk link depends on the session alone and is the same for every bundle.
      return createBundleModel(bundle, [
        this.createDefaultItem(bundle, ProductType.PLEXO_BUNDLE_BASE, contractLink),
        internet && {
          ...createInternetItem(internet, bundle),
          link: defer(() =>
            this.internetUrls.createBusinessInternetAccountOverviewUrl(vcn, internet.assetNumber, context),
          ),
        },
        tv && { ...createTvItem(tv, bundle), link: contractLink },
        trunk &&
          createSimpleItemModel(ProductType.PLEXO_TRUNK, trunk.name, {
            link: this.kelmUrls.createKelmHelmdeckOverviewUrl(context),
          }),
      ]);
    });
  }

  /** Bundles that connect machines. */
  createPlexoM2MBundleModels(inventory: InventoryEntry[], vcn: string, context: SessionContext): BundleModel[] {
    return ofCategory(inventory, ProductType.PLEXO_M2M).map((bundle) => {
      const contractLink = this.createContractLink(bundle, vcn, context);
      const internet = findAsset(bundle, ProductType.INTERNET);
      // The internet item is created with a type of its own, not INTERNET, so a search by that
      // type, as in getBavn, does not match it. The account number is still in the additional
      // parameters, which are read from the asset itself.
      return createBundleModel(bundle, [
        this.createDefaultItem(bundle, ProductType.PLEXO_M2M, contractLink),
        internet &&
          createSimpleItemModel(ProductType.PLEXO_M2M_INTERNET, internet.name, {
            selectedAccessId: getMainAccessId(bundle),
            link: contractLink,
          }),
      ]);
    });
  }

  private createContractLink(bundle: InventoryEntry, vcn: string, context: SessionContext): string {
    return this.kelmUrls.createKelmContractOverviewUrl(bundle.integrationId, vcn, context);
  }

  /**
   * Name, description and link replace those of the common default item. With internet account
   * 9100000002 the description is the translated text, a space and that number; without internet
   * it is empty, so no text stands there without its number.
   */
  private createDefaultItem(bundle: InventoryEntry, productType: ProductType, link: string): ItemModel {
    const internet = findAsset(bundle, ProductType.INTERNET);
    return {
      ...getBundleDefaultItem(bundle, productType),
      name: this.translate.instant('PRODUCTLISTING.PLEXO.DEFAULT.BUNDLE.NAME'),
      description: internet
        ? `${this.translate.instant('PRODUCTLISTING.PLEXO.DEFAULT.BUNDLE.SUBDESCRIPTION')} ${internet.assetNumber}`
        : '',
      link,
    };
  }
}

/**
 * The missing assets arrive as undefined and are removed here, so callers can list their items in
 * a fixed order. An unknown city stays a text key, where BundleService puts the translated text.
 * Additional phone numbers are null, as they are not looked up for companies.
 */
function createBundleModel(bundle: InventoryEntry, items: (ItemModel | undefined)[]): BundleModel {
  return {
    bundleItemId: bundle.id,
    integrationId: bundle.integrationId,
    location: getAddress(bundle),
    city: getCity(bundle) ?? UNKNOWN_CITY,
    items: items.filter((item) => !!item),
    additionalPhoneNumberSubscriptionIds: null,
    bundleAdditionalParameters: getBundleAdditionalParameters(bundle),
  };
}

/**
 * Further matches are ignored; without a match the result is undefined.
 */
const findAsset = ({ assets }: InventoryEntry, ...types: ProductType[]) => ofCategory(assets, ...types).at(0);
