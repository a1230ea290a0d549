import { inject, Injectable } from '@angular/core';
import { ItemModel, ProductStoreService } from '@care-core';
import { map, Observable, switchMap } from 'rxjs';
import { mainNumberSetting, SettingsService } from './settings.service';

/** Which mobile line the home page shows. The log-out forgets it. */
@Injectable({ providedIn: 'root' })
export class MainNumberService {
  private readonly settings = inject(SettingsService);
  private readonly lines = inject(ProductStoreService).selectUnwrappedMobileSubscriptions();

  /**
   * The setting only says which line was chosen; the inventory knows what that line is today. A line that is missing
   * there counts as not chosen, and may be back with the next load. A customer's only line needs no choice.
   */
  getMainNumber(): Observable<ItemModel | null> {
    return this.settings.getItem(mainNumberSetting).pipe(
      map((stored): string | undefined => (stored ? JSON.parse(stored).name : undefined)),
      switchMap((chosen) => this.lines.pipe(map((lines) => findMainNumber(lines ?? [], chosen)))),
    );
  }

  setMainNumber(item: ItemModel): void {
    this.settings.setItem(mainNumberSetting, JSON.stringify(item));
  }

  hasMobileNumber(): Observable<boolean> {
    return this.lines.pipe(map((lines) => !!lines?.length));
  }
}

function findMainNumber(lines: ItemModel[], chosen: string | undefined): ItemModel | null {
  return lines.find(({ name }) => name === chosen) ?? (lines.length === 1 ? lines[0] : null);
}
