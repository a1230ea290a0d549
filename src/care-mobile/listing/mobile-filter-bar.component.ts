import { Component, input, OnChanges, output, signal } from '@angular/core';
import { ItemModel, ListingFilterModel, ListingFilterSettings } from '@care-core';
import { FilterBarComponent } from '@care-ui';
import { VynIcon, VynSearch } from '@design-system';
import { TranslatePipe } from '@ngx-translate/core';
import { injectTexts } from '../texts/texts';
import { findMobiles } from './listing-criteria';

/** Search field and status filters of a long list. It writes them into the listing's state, which outlives it. */
@Component({
  selector: 'care-mobile-filter-bar',
  imports: [FilterBarComponent, TranslatePipe, VynIcon, VynSearch],
  templateUrl: './mobile-filter-bar.component.html',
  styleUrl: './mobile-filter-bar.component.scss',
})
export class MobileFilterBarComponent implements OnChanges {
  readonly allMobiles = input.required<ItemModel[]>();
  readonly listingTableState = input.required<ListingFilterSettings>();
  readonly onFiltered = output<ItemModel[]>();

  protected readonly t = injectTexts();
  protected readonly isFilterBarOpen = signal(false);

  protected readonly searchMobiles = (text: string) => {
    this.listingTableState().searchInput = text;
    this.applyCriteria();
  };

  /** Before the table below is drawn, so that it never shows what the stored criteria leave out. */
  ngOnChanges(): void {
    this.applyCriteria();
  }

  /** Its cross empties the field without a callback. */
  protected showAllWhenEmptied({ value }: HTMLElement & { value?: string }): void {
    if (!value && this.listingTableState().searchInput) this.searchMobiles('');
  }

  protected applyCriteria(): void {
    this.onFiltered.emit(findMobiles(this.allMobiles(), this.listingTableState()));
  }

  protected activeFilters(): ListingFilterModel[] {
    return this.listingTableState().filters.filter(({ isSelected }) => isSelected);
  }

  protected toggleFilter(filter: ListingFilterModel): void {
    filter.isSelected = !filter.isSelected;
    this.applyCriteria();
  }

  protected toggleFilterBar(): void {
    this.isFilterBarOpen.update((isOpen) => !isOpen);
  }
}
