/*
 * Joins the product listing and the prepaid lines into one response, putting the prepaid lines
 * after the other mobile ones. A missing customer or account number skips its request and
 * contributes an empty result instead.
 */
import { inject, Injectable } from '@angular/core';
import { SessionContext } from '@front-end-library';
import { forkJoin, map, Observable, of } from 'rxjs';
import { PrepaidInformationService, PrepaidStackedModel } from './prepaid-information.service';
import { ProductListingService } from './product-listing.service';
import { noProducts, ProductsResponse } from './products-response';

/** Loads everything that the customer has; only the voice mailboxes come from elsewhere. */
@Injectable({ providedIn: 'root' })
export class ProductsService {
  private readonly productListingService = inject(ProductListingService);
  private readonly prepaidInformationService = inject(PrepaidInformationService);

  getProducts(
    vcn: string | undefined,
    bavn: string | undefined,
    context: SessionContext,
  ): Observable<ProductsResponse> {
    // forkJoin emits once, after both sources have completed, so neither may stay open. An error
    // from either one fails the whole result; tolerance for unreadable prepaid answers has to come
    // from the prepaid service.
    return forkJoin([
      vcn ? this.productListingService.getProducts(vcn, context) : of(noProducts),
      bavn ? this.prepaidInformationService.getPrepaidMobileInformation(bavn, context) : of(noPrepaidLines),
    ]).pipe(
      map(([products, { prepaidMobiles, stackedPrepaidMobileItem }]) => ({
        ...products,
        mobileSubscriptions: [...products.mobileSubscriptions, ...prepaidMobiles],
        stackedMobilePrepaidItem: stackedPrepaidMobileItem,
      })),
    );
  }
}

const noPrepaidLines: PrepaidStackedModel = { prepaidMobiles: [] };
