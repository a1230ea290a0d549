/*
 * Loads a customer's inventory with one request and builds everything the product pages show from
 * it. The answer is first brought into a regular shape by `readInventory`; then each builder picks
 * its own entries out of the same list. Whatever goes wrong on the way reaches the caller as an
 * `Error`, and the bundles of the three sources are merged and sorted at the end.
 */
import { HttpClient, HttpErrorResponse } from '@angular/common/http';
import { ErrorHandler, inject, Injectable } from '@angular/core';
import { backEndAddress, SessionContext } from '@front-end-library';
import { catchError, forkJoin, map, Observable } from 'rxjs';
import { injectFirstTexts } from '../language/language';
import { AccessIndependentProductsService } from './access-independent-products.service';
import { BundleModel } from './bundles/bundle.model';
import { BundleService } from './bundles/bundle.service';
import { PlexoBundleService } from './bundles/plexo-bundle.service';
import { InventoryAnswer, InventoryEntry, readInventory } from './inventory';
import { getMobiles } from './mobile-items';
import { OthersService } from './others.service';
import { ProductType } from './product-type';
import { ProductsResponse } from './products-response';
import { getStackedMobileItem } from './stacked-mobile-tile';

/**
 * `readInventory` turns a field that the answer lacks into an empty text, so a name forgotten here
 * raises no error but shows up as a blank value.
 */
const fields =
  'uiCategory,productId,serviceType,status,name,integrationId,parentId,characteristics,assetNumber,place,' +
  'startDate,endDate,reference,contractDuration,elasticPathId,billingProfile,subscriptionId';

/** Turns the customer's product inventory into bundles and tiles. */
@Injectable({ providedIn: 'root' })
export class ProductListingService {
  private readonly http = inject(HttpClient);
  private readonly errorHandler = inject(ErrorHandler);
  private readonly firstTexts = injectFirstTexts();
  private readonly bundleService = inject(BundleService);
  private readonly plexoBundleService = inject(PlexoBundleService);
  private readonly othersService = inject(OthersService);
  private readonly accessIndependentProductsService = inject(AccessIndependentProductsService);

  getProducts(vcn: string, context: SessionContext): Observable<ProductsResponse> {
    // Only page 0 is asked for; no request for a further page follows.
    const address = backEndAddress`/qox/gorv/v1/assetsBundle?vcn=${vcn}&page=0&numbRec=1000` + `&fields=${fields}`;
    // Nothing is mapped until both have completed. The texts themselves are not used here, only
    // waited for.
    return forkJoin([this.http.get<InventoryAnswer>(address), this.firstTexts]).pipe(
      map(([answer]) => this.createProducts(readInventory(answer), vcn, context)),
      catchError((error: unknown) => {
        // A failed request passes on its message and is not reported here. Any other error comes
        // from the code that handles the answer or from the texts; it is reported and keeps its
        // origin as `cause`.
        if (error instanceof HttpErrorResponse) throw new Error(error.message);
        const unreadable = new Error(`Failed to map products correctly - ${error}`, { cause: error });
        this.errorHandler.handleError(unreadable);
        throw unreadable;
      }),
    );
  }

  private createProducts(inventory: InventoryEntry[], vcn: string, context: SessionContext): ProductsResponse {
    // `as const` makes this a tuple, so that it can be spread into the three parameters of the
    // builders.
    const load = [inventory, vcn, context] as const;
    return {
      bundleSubscriptions: [
        ...this.bundleService.createBundleModels(inventory),
        ...this.plexoBundleService.createPlexoBundleModels(...load),
        ...this.plexoBundleService.createPlexoM2MBundleModels(...load),
      ].sort(byAddressAndCategory),
      mobileSubscriptions: getMobiles(inventory),
      otherSubscriptions: this.othersService.getOthersItems(inventory, context),
      accessIndependentTelephonySubscriptions:
        this.accessIndependentProductsService.getAccessIndependentTelephonyProducts(...load),
      accessIndependentITCloudSubscriptions: this.accessIndependentProductsService.getAccessIndependentITCloudProducts(
        ...load,
      ),
      stackedMobileVoiceItem: getStackedMobileItem(inventory, ProductType.MOBILE_VOICE),
      stackedMobileDataItem: getStackedMobileItem(inventory, ProductType.MOBILE_DATA),
    };
  }
}

/** By city and location; at one address the business telephony bundle leads, machines come last. */
function byAddressAndCategory(first: BundleModel, second: BundleModel): number {
  const [firstPlace, secondPlace] = [first, second].map(({ city, location }) => city + location);
  // Plain string comparison goes by character codes, not by the alphabet of a language.
  if (firstPlace !== secondPlace) return firstPlace < secondPlace ? -1 : 1;
  // The sort is stable: bundles of the same place and rank stay in the order in which they were
  // put together.
  return getRank(first) - getRank(second);
}

function getRank({ items }: BundleModel): number {
  const types = items.map(({ productType }) => productType);
  // The base is looked for first, so a bundle with both types would get 0. A bundle with neither,
  // even an empty one, gets 1.
  if (types.includes(ProductType.PLEXO_BUNDLE_BASE)) return 0;
  return types.includes(ProductType.PLEXO_M2M) ? 2 : 1;
}
