import { Component, computed, signal } from '@angular/core';
import { createListingFilterSettings, ItemStatus, ListingFilterModel, ListingTableCell } from '@care-core';
import {
  FilterBarComponent,
  ListingTableComponent,
  StackedDrawerComponent,
  StackedDrawerItemComponent,
} from '@care-ui';

@Component({
  selector: 'care-listings-section',
  imports: [FilterBarComponent, ListingTableComponent, StackedDrawerComponent, StackedDrawerItemComponent],
  template: `
    <care-stacked-drawer class="column" [tableConfig]="table" (stackedItemSelected)="selected.set($event)">
      @for (row of rows; track row) {
        <care-stacked-drawer-item [config]="row" />
      }
    </care-stacked-drawer>
    <div class="examples">
      <p>Selected: {{ selected() }}</p>
      <care-filter-bar [filters]="filters" (onFiltered)="activeFilters.set($event)" />
      <care-listing-table>
        <div table-head class="tr" aria-hidden="true">
          <div class="th col-xs-7">Rufnummer <span class="arrow-icon sortAsc"></span></div>
          <div class="th col-xs-5">Abo</div>
        </div>
        @for (line of lines(); track line.number) {
          <div table-body class="tr" role="button" tabindex="0" [class]="line.look">
            <div class="td col-xs-7">{{ line.number }}</div>
            <div class="td col-xs-5">Quadra mobile M</div>
          </div>
        }
      </care-listing-table>
    </div>
  `,
})
export default class ListingsSection {
  protected readonly selected = signal('');
  protected readonly table = {
    numberOfElements: 3,
    headerCells: [...cells(['Benutzername', 'Abo', 'Produkt'], true), cell({ css: 'col-xs-1' })],
  };
  protected readonly rows = [
    ['beat.beispiel@mail.example', '250 GB', 'Quadra home L'],
    ['anna', '2 TB', '&ndash;'],
    ['carla', '10 GB', 'Quadra mobile M'],
  ].map((texts, index) => ({
    entity: texts[0],
    ariaLabelKey: texts[0],
    isOpened: index === 2,
    orderPosition: 0,
    cells: [...cells(texts), cell({ css: 'col-xs-1', isChevronCell: true })],
  }));

  protected readonly filters = createListingFilterSettings().filters;
  protected readonly activeFilters = signal<ListingFilterModel[]>([]);
  protected readonly lines = computed(() => {
    const statuses = this.activeFilters().map(({ name }) => name);
    return LINES.filter(({ status }) => !statuses.length || statuses.includes(status));
  });
}

const LINES = [
  { number: '079 000 00 01', status: ItemStatus.ACTIVE, look: '' },
  { number: '079 000 00 02', status: ItemStatus.BLOCKED, look: 'int-orange--active' },
  { number: '079 000 00 03', status: ItemStatus.SUSPENDED, look: 'tr--selected int-orange--active' },
  { number: '079 000 00 04', status: ItemStatus.ACTIVE, look: 'tr--selected' },
];

const cells = ([name, plan, product]: string[], sortable = false) => [
  cell({ text: name, css: 'col-md-4 col-xs-6', sortable }),
  cell({ text: plan, css: 'col-md-4 col-xs-5', sortable }),
  cell({ text: product, css: 'col-md-3', sortable, noMobilePresentation: true }),
];

const cell = (fields: Partial<ListingTableCell>): ListingTableCell => ({
  noMobilePresentation: false,
  sortable: false,
  isChevronCell: false,
  ...fields,
});
