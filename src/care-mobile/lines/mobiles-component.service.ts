import { Injectable } from '@angular/core';
import { InfoBoxType, ItemModel, ItemStatus, ProductType } from '@care-core';

type Item = ItemModel | null | undefined;

/** How a mobile line, or the stacked tile of many, presents itself. */
@Injectable({ providedIn: 'root' })
export class MobilesComponentService {
  isStacked(item: Item): boolean {
    return this.isVoiceStackedOrDataStacked(item) || item?.productType === ProductType.MOBILE_PREPAID_PPB_STACKED;
  }

  isVoiceStackedOrDataStacked(item: Item): boolean {
    return (
      item?.productType === ProductType.MOBILE_VOICE_STACKED || item?.productType === ProductType.MOBILE_DATA_STACKED
    );
  }

  /** Only prepaid lines with a hub of their own; the others are links to the portal. */
  isPrepaid(item: Item): boolean {
    return item?.productType === ProductType.MOBILE_PREPAID;
  }

  isSuspended({ status }: ItemModel): boolean {
    return status === ItemStatus.SUSPENDED;
  }

  stateIsSuspendedOrBlocked(item: ItemModel): boolean {
    return this.isSuspended(item) || item.status === ItemStatus.BLOCKED;
  }

  totalWarnings({ numBlocked = 0, numSuspended = 0 }: ItemModel): number {
    return numBlocked + numSuspended;
  }

  shouldShowState(item: ItemModel): boolean {
    return this.isStacked(item) ? this.totalWarnings(item) > 0 : this.stateIsSuspendedOrBlocked(item);
  }

  tileHasAWarningState(item: ItemModel): boolean {
    return !this.isStacked(item) && this.stateIsSuspendedOrBlocked(item);
  }

  shouldShowChevron({ productType }: ItemModel): boolean {
    return productType !== ProductType.MOBILE_PREPAID_PPB;
  }

  /** One for each reason why the line is blocked; a reason that the app doesn't know keeps its place. */
  getMobileStatus({ blockedReason = [] }: ItemModel): (InfoBoxType | undefined)[] {
    const types: Partial<Record<string, InfoBoxType>> = InfoBoxType;
    return blockedReason.map((reason) => types[reason]);
  }

  /** Sorts the given list itself. Equal items keep their order; an unknown column leaves all as it is. */
  sortList(items: ItemModel[], column: string, ascending: boolean): void {
    const key = sortKeys[column];
    if (key) items.sort((a, b) => this.stringSort(a[key], b[key], ascending));
  }

  stringSort(a: string | null | undefined, b: string | null | undefined, ascending: boolean): -1 | 0 | 1 {
    const [first, second] = [a, b].map((text) => (text ?? '-').toUpperCase());
    if (first === second) return 0;
    return first > second === ascending ? 1 : -1;
  }
}

const sortKeys: Partial<Record<string, 'status' | 'name' | 'description' | 'reference'>> = {
  status: 'status',
  phoneNumber: 'name',
  productName: 'description',
  reference: 'reference',
};
