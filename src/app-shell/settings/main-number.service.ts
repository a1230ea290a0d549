import { inject, Injectable } from '@angular/core';
import { ItemModel, ProductStoreService } from '@care-core';
import { map, Observable, of, switchMap, take } from 'rxjs';
import { mainNumberSetting, SettingsService } from './settings.service';

/** Which mobile line the home page shows. The log-out forgets it. */
@Injectable({ providedIn: 'root' })
export class MainNumberService {
  private readonly settings = inject(SettingsService);
  private readonly productStore = inject(ProductStoreService);

  /** Who has a single line need not choose it. */
  getMainNumber(): Observable<ItemModel | null> {
    return this.settings
      .getItem(mainNumberSetting)
      .pipe(switchMap((stored) => (stored ? of<ItemModel>(JSON.parse(stored)) : this.getOnlyNumber())));
  }

  setMainNumber(item: ItemModel): void {
    this.settings.setItem(mainNumberSetting, JSON.stringify(item));
  }

  hasMobileNumber(): Observable<boolean> {
    return this.productStore.selectUnwrappedMobileSubscriptions().pipe(map((items) => !!items?.length));
  }

  private getOnlyNumber(): Observable<ItemModel | null> {
    return this.productStore.selectUnwrappedMobileSubscriptions().pipe(
      take(1),
      map((items) => (items?.length === 1 ? items[0] : null)),
    );
  }
}
