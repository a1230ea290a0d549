/*
 * Builds one model for each bundle that has assets, with the item for the bundle itself first and
 * then internet, TV, telephony and business services. Texts are translated while the models are
 * built, so they do not follow a later change of language.
 */
import { inject, Injectable } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';
import { InventoryEntry, ofCategory } from '../inventory';
import { ItemModel } from '../item.model';
import { ProductType } from '../product-type';
import {
  createBusinessServiceItem,
  createInternetItem,
  createTvItem,
  createVoipItems,
  getBundleDefaultItem,
} from './bundle-items';
import { getAddress, getBundleAdditionalParameters, getCity, UNKNOWN_CITY } from './bundle-place';
import { BundleModel } from './bundle.model';

/** The bundles of private homes. */
@Injectable({ providedIn: 'root' })
export class BundleService {
  private readonly translate = inject(TranslateService);

  createBundleModels(inventory: InventoryEntry[]): BundleModel[] {
    // Takes the first asset of each entry and skips entries that have none or no id there. The ids
    // are not tied to one bundle: every model gets this same array, which is empty, not null, when
    // nothing is found.
    const additionalPhoneNumberSubscriptionIds = ofCategory(
      inventory,
      ProductType.BUNDLE_ADDITIONAL_PHONE_NUMBER,
    ).flatMap(({ assets }) => assets.at(0)?.integrationId || []);

    return ofCategory(inventory, ProductType.BUNDLE)
      .filter(({ assets }) => assets.length)
      .map((bundle) => ({
        bundleItemId: bundle.id,
        integrationId: bundle.integrationId,
        location: getAddress(bundle),
        city: getCity(bundle) ?? this.translate.instant(UNKNOWN_CITY),
        items: [getBundleDefaultItem(bundle, ProductType.BUNDLE), ...this.getBundleItems(bundle)],
        additionalPhoneNumberSubscriptionIds,
        bundleAdditionalParameters: getBundleAdditionalParameters(bundle),
      }));
  }

  /**
   * Telephony and business services are flattened because one asset can give several items or
   * none: a line with two numbers adds two. The label is looked up once for all lines.
   */
  private getBundleItems(bundle: InventoryEntry): ItemModel[] {
    const numbersLabel: string = this.translate.instant('PRODUCTLISTING.LABEL.NUMBERS');
    return [
      ...ofCategory(bundle.assets, ProductType.INTERNET).map((asset) => createInternetItem(asset, bundle)),
      ...ofCategory(bundle.assets, ProductType.TV).map((asset) => createTvItem(asset, bundle)),
      ...ofCategory(bundle.assets, ProductType.VOIP).flatMap((asset) => createVoipItems(asset, bundle, numbersLabel)),
      ...ofCategory(bundle.assets, ProductType.BUSINESS_SERVICE).flatMap((asset) =>
        createBusinessServiceItem(asset, bundle),
      ),
    ];
  }
}
