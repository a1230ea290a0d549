import { inject, Injectable } from '@angular/core';
import { BundleModel, ItemModel, ProductStoreService, ProductType, required } from '@care-core';
import { distinctUntilChanged, EMPTY, map, Observable, switchMap } from 'rxjs';

interface NavigationText {
  navigationBackText: string;
  /** May be the key of a text. */
  bundleCity: string;
  /** Empty, or with the comma that joins it to the city. */
  bundleLocation: string;
}

/** Every internet page is about one line, named by its account number. This finds the line's products. */
@Injectable({ providedIn: 'root' })
export class InternetBundleService {
  private readonly products = inject(ProductStoreService);

  /** Follows the products, and fails when the bundle is not among them. */
  getInternetBundle(accountNumber: string): Observable<BundleModel> {
    return this.findInternetBundle(accountNumber).pipe(
      map((bundle) => required(bundle, 'Cannot find internet bundle')),
    );
  }

  /** The same without the failure. */
  findInternetBundle(accountNumber: string): Observable<BundleModel | undefined> {
    return this.products.isLoading().pipe(
      // The products that a log-out takes away are not a missing bundle.
      switchMap((isLoading) => (isLoading ? EMPTY : this.products.selectBundleSubscriptions())),
      map((bundles) => bundles?.find((one) => one.bundleAdditionalParameters?.assetNumber === accountNumber)),
      distinctUntilChanged(),
    );
  }

  getInternetItem(bundle: BundleModel): ItemModel {
    return required(findItem(bundle, ProductType.INTERNET), 'Cannot find internet item');
  }

  /** No page calls it. */
  getInternetItemId(bundle: BundleModel): string {
    return this.getInternetItem(bundle).id;
  }

  getInternetProductName(bundle: BundleModel): string {
    return this.getInternetItem(bundle).name;
  }

  getBundleName(bundle: BundleModel): string {
    return findItem(bundle, ProductType.BUNDLE)?.name ?? '';
  }

  getNavigationText(bundle: BundleModel): NavigationText {
    return {
      navigationBackText: `${this.getBundleName(bundle)} ${this.getInternetProductName(bundle)}`,
      bundleCity: bundle.city,
      bundleLocation: bundle.location ? `, ${bundle.location}` : '',
    };
  }
}

const findItem = ({ items }: BundleModel, type: ProductType) => items.find(({ productType }) => productType === type);
