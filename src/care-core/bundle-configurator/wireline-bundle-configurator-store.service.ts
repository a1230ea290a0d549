import { inject, Injectable } from '@angular/core';
import { Store } from '@ngrx/store';
import { map, Observable, take } from 'rxjs';
import { ItemModel } from '../products/item.model';
import { skipEmpty } from '../store/skip-empty';
import {
  bundleConfiguratorFeature,
  lazyLoadAddBundleUrl,
  lazyLoadModifyBundleUrl,
} from './wireline-bundle-configurator.store';

/** The addresses of the bundle configurator, asked for once. Each stream answers once, with nothing when not eligible. */
@Injectable({ providedIn: 'root' })
export class WirelineBundleConfiguratorStoreService {
  private readonly store = inject(Store);

  getBundleConfiguratorAddBundleUrlIfEligible(): Observable<string | undefined> {
    this.store.dispatch(lazyLoadAddBundleUrl());
    return this.store.select(bundleConfiguratorFeature.selectDravAddBundleUrl).pipe(
      skipEmpty(),
      take(1),
      map(({ dravAddBundleUrl }) => dravAddBundleUrl),
    );
  }

  getBundleConfiguratorModifyBundleUrlIfEligible(bundleItem: ItemModel): Observable<string | undefined> {
    this.store.dispatch(lazyLoadModifyBundleUrl({ bundleItem }));
    return this.store.select(bundleConfiguratorFeature.selectDravModifyBundleUrls).pipe(
      map((results) => results.find(({ bundleItemId }) => bundleItemId === bundleItem.id)),
      skipEmpty(),
      take(1),
      map(({ dravModifyBundleUrl }) => dravModifyBundleUrl),
    );
  }
}
