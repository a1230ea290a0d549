/*
 * Works out one address from three sources: the configurator's answer, the kind of customer and
 * the session context. The outer function has to run in an injection context, such as a field
 * initialiser; the function it returns can be called at any time.
 */
import { inject } from '@angular/core';
import {
  BundleModel,
  CustomerStoreService,
  getBundleItemModel,
  OtherLegacyUrlFactoryService,
  UserStoreService,
  WirelineBundleConfiguratorStoreService,
} from '@care-core';
import { combineLatest, map, Observable, take } from 'rxjs';
import { VoipItem } from '../voip-item';

/** Where the product is changed: in the bundle configurator if it takes this bundle, else in the catalogue. */
export function injectModifyProductUrl(): (bundle: BundleModel, item: VoipItem) => Observable<string> {
  const configurator = inject(WirelineBundleConfiguratorStoreService);
  const isSme$ = inject(CustomerStoreService).isSmeCustomer();
  const context$ = inject(UserStoreService).selectLegacySessionContext();
  const urls = inject(OtherLegacyUrlFactoryService);

  return (bundle, { selectedAccessId }) => {
    // Even when the configurator gives an address, nothing comes before all three have answered.
    // An empty address counts as none.
    const configuratorUrl$ = configurator.getBundleConfiguratorModifyBundleUrlIfEligible(getBundleItemModel(bundle));
    return combineLatest([configuratorUrl$, isSme$, context$]).pipe(
      take(1),
      map(([url, isSme, context]) => url || urls.createCustomizeBundleProductUrl(selectedAccessId, isSme, context)),
    );
  };
}
