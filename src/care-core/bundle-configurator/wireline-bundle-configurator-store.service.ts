import { inject, Injectable } from '@angular/core';
import { Store } from '@ngrx/store';
import { map, Observable, of, take } from 'rxjs';
import { ItemModel } from '../products/item.model';
import { skipEmpty } from '../store/skip-empty';
import {
  bundleConfiguratorFeature,
  lazyLoadAddBundleUrl,
  lazyLoadModifyBundleUrl,
} from './wireline-bundle-configurator.store';

/** The addresses of the bundle configurator, asked for once. Each one answers once, with nothing when not eligible. */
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

  /** A bundle without an item of its own is not eligible. */
  getBundleConfiguratorModifyBundleUrlIfEligible(bundleItem: ItemModel | undefined): Observable<string | undefined> {
    if (!bundleItem) return of(undefined);

    this.store.dispatch(lazyLoadModifyBundleUrl({ bundleItem }));
    return this.store.select(bundleConfiguratorFeature.selectDravModifyBundleUrls).pipe(
      map((results) => results.find(({ bundleItemId }) => bundleItemId === bundleItem.id)),
      skipEmpty(),
      take(1),
      map(({ dravModifyBundleUrl }) => dravModifyBundleUrl),
    );
  }
}
