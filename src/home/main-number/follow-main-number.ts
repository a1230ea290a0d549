import { inject, Signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { MainNumberService } from '@app-shell';
import { CustomerStoreService, ItemModel, LoadError } from '@care-core';
import { CurrentUsage, UsageStoreService } from '@care-mobile';
import { catchError, distinctUntilChanged, map, Observable, of, scan, startWith, switchMap, take } from 'rxjs';

interface MainNumber {
  /** There are lines, and none of them is chosen. */
  showPhoneNumberSelector: boolean;
  item?: ItemModel | null;
  /** Always that of the item. Undefined while line or usage are awaited, null when there is none to be had. */
  usage?: CurrentUsage | null;
}

const unknown: MainNumber = { showPhoneNumberSelector: false };

/** The line that the home page shows and what it has left, read anew at each of the `occasions`. */
export function followMainNumber(occasions: Observable<unknown>): Signal<MainNumber> {
  const mainNumberService = inject(MainNumberService);
  const customerStoreService = inject(CustomerStoreService);
  const usageStoreService = inject(UsageStoreService);

  function fetchMobileData(hasMobileNumber: boolean): Observable<MainNumber> {
    return mainNumberService.getMainNumber().pipe(
      // A stored choice that can't be read counts as none: choosing again mends it.
      catchError(() => of(null)),
      switchMap((item) =>
        fetchUsage(item).pipe(map((usage) => ({ item, usage, showPhoneNumberSelector: !item && hasMobileNumber }))),
      ),
    );
  }

  function fetchUsage(item: ItemModel | null): Observable<MainNumber['usage']> {
    if (!item?.subscriptionId) return of(null);
    return customerStoreService.selectCustomer().pipe(
      take(1),
      switchMap(({ vcn }) => (vcn ? usageStoreService.checkAndLoadFreeUnitAreas(vcn, item.subscriptionId) : of(null))),
      catchError(({ status }: LoadError) => {
        console.error('The usage of the main number could not be loaded.', status);
        return of(null);
      }),
      startWith(undefined),
    );
  }

  return toSignal(
    occasions.pipe(
      startWith(null),
      switchMap(() => mainNumberService.hasMobileNumber().pipe(distinctUntilChanged())),
      switchMap(fetchMobileData),
      scan(keepUsageOfSameLine, unknown),
    ),
    { initialValue: unknown },
  );
}

/** While their line is asked again, and when that fails, the rings stay; so does the state without any. */
function keepUsageOfSameLine(shown: MainNumber, next: MainNumber): MainNumber {
  const isSameLine = next.item?.subscriptionId === shown.item?.subscriptionId;
  return isSameLine && !next.usage && shown.usage !== undefined ? { ...next, usage: shown.usage } : next;
}
