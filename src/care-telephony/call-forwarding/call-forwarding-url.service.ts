import { inject, Injectable } from '@angular/core';
import {
  CustomerStoreService,
  ItemModel,
  ProductStoreService,
  TelephonyUrlFactoryService,
  UserStoreService,
} from '@care-core';
import { combineLatest, map, Observable, take } from 'rxjs';
import { getBundleAssetNumber } from '../voip-bundle';

/** The pages of the telephony portal for the forwardings that the app cannot set. */
@Injectable({ providedIn: 'root' })
export class CallForwardingUrlService {
  private readonly urls = inject(TelephonyUrlFactoryService);
  private readonly userStoreService = inject(UserStoreService);
  private readonly productStoreService = inject(ProductStoreService);
  private readonly customerStoreService = inject(CustomerStoreService);

  createSchedulerUrl({ parentId, description }: ItemModel): Observable<string> {
    return combineLatest([
      this.userStoreService.selectLegacySessionContext(),
      this.productStoreService.selectBundleModelByBundleItemId(parentId),
    ]).pipe(
      take(1),
      map(([context, bundle]) => this.urls.createCallForwardingUrl(getBundleAssetNumber(bundle), description, context)),
    );
  }

  createRemainAvailableUrl(): Observable<string> {
    return combineLatest([
      this.userStoreService.selectLegacySessionContext(),
      this.customerStoreService.selectCustomerBavn(),
    ]).pipe(
      take(1),
      map(([context, bavn]) => this.urls.createRemainAvailableUrl(bavn, context)),
    );
  }
}
