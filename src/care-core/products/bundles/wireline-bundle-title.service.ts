/*
 * Finds the name, the product names and the back-end details for a bundle's title. Name and
 * details both depend on the item of type BUNDLE, while the product names come from the visible
 * items of the types in the title table.
 */
import { inject, Injectable } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';
import { EMPTY, Observable } from 'rxjs';
import { ItemModel } from '../item.model';
import { ProductType } from '../product-type';
import { BundleModel } from './bundle.model';
import { WirelineBundleDetails } from './wireline-details';
import { WirelineDrawerDetailsService } from './wireline-drawer-details.service';

/**
 * Types that are not listed here, such as the bundle itself, are left out of the product names.
 */
const productTitles: Partial<Record<ItemModel['productType'], string>> = {
  [ProductType.INTERNET]: 'DRAWER.INTERNET.TITLE',
  [ProductType.TV]: 'TV_HUB.TITLE',
  [ProductType.VOIP]: 'DRAWER.PHONE.TITLE',
};

/** The title line of a bundle. */
@Injectable({ providedIn: 'root' })
export class WirelineBundleTitleService {
  private readonly translate = inject(TranslateService);
  private readonly wirelineDrawerDetailsService = inject(WirelineDrawerDetailsService);

  /** Completes without a value when nothing stands for the bundle itself. */
  getBundle(vcn: string, bundle: BundleModel): Observable<WirelineBundleDetails> {
    const bundleItem = this.getBundleItem(bundle);
    return bundleItem
      ? this.wirelineDrawerDetailsService.getWirelineBundleDetails(vcn, bundleItem.integrationId)
      : EMPTY;
  }

  getBundleName(bundle: BundleModel): string | undefined {
    return this.getBundleItem(bundle)?.name;
  }

  /**
   * Searches by type and not by bundleItemId, so the default items of company bundles, which have
   * other types, are not found.
   */
  getBundleItem({ items }: BundleModel): ItemModel | undefined {
    return items.find(({ productType }) => productType === ProductType.BUNDLE);
  }

  /** "Internet, TV & Telephony" */
  getBundleProductNames({ items }: BundleModel): string {
    // A set names each type once, in the order of the items: two telephony items give one
    // "Telephony".
    const types = new Set(items.filter(({ isTileHidden }) => !isTileHidden).map(({ productType }) => productType));
    const names = [...types]
      .flatMap((type) => productTitles[type] ?? [])
      .map((title): string => this.translate.instant(title));
    // The last name is set apart for the "&": three names become "Internet, TV" and "Telephony".
    // With one name the first part is empty and is filtered out, so no separator remains.
    return [names.slice(0, -1).join(', '), ...names.slice(-1)].filter(Boolean).join(' & ');
  }
}
