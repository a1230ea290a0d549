import { ItemStatus } from '../products/item.model';

/** One filter of a listing's filter bar. */
export interface ListingFilterModel {
  /** The value that the filter lets through. */
  name: string;
  /** Translation key. */
  displayName: string;
  isSelected: boolean;
  isEnabled: boolean;
  /** Names of the filters that this one switches off. */
  disablesFilters: string[];
  disabledBy: Set<string>;
}

/** How a listing of mobile lines was left. */
export interface ListingFilterSettings {
  filters: ListingFilterModel[];
  sortedColumn: string;
  sortAscending: boolean;
  numberOfShownResults: number;
  searchInput?: string;
}

export function createListingFilterSettings(): ListingFilterSettings {
  return {
    filters: [
      createFilter(ItemStatus.SUSPENDED, 'STATUS.SUSPENDED'),
      createFilter(ItemStatus.BLOCKED, 'STATUS.BLOCKED'),
    ],
    sortedColumn: 'reference',
    sortAscending: true,
    numberOfShownResults: 20,
  };
}

function createFilter(name: string, displayName: string): ListingFilterModel {
  return { name, displayName, isSelected: false, isEnabled: true, disablesFilters: [], disabledBy: new Set() };
}
