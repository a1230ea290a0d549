import { Component, contentChildren, effect, input, output, signal, ViewEncapsulation } from '@angular/core';
import { ListingTableHeaderModel, ListingTableRow } from '@care-core';
import { TranslatePipe } from '@ngx-translate/core';
import { injectShownCells } from './shown-cells';
import { StackedDrawerCellComponent } from './stacked-drawer-cell.component';
import { StackedDrawerItemComponent } from './stacked-drawer-item.component';

/** A sortable table of several products of one kind. Sorting writes each row's place into its record. */
@Component({
  selector: 'care-stacked-drawer',
  imports: [StackedDrawerCellComponent, TranslatePipe],
  template: `
    <div class="table-display">
      <p class="text-small text-quiet">{{ tableConfig().numberOfElements }} {{ 'COMMON.ENTRIES' | translate }}</p>
      <div class="table__wrapper">
        <div class="table__header">
          @for (shown of headerCells(); track shown.column) {
            <div class="care-stacked-header-cell" [class]="shown.cell.css">
              @if (shown.cell.sortable) {
                @let isAscending = ascSortedColumn() === shown.column;
                @let isDescending = descSortedColumn() === shown.column;
                <button type="button" (click)="sortBy(shown.column)">
                  <care-stacked-drawer-cell [cell]="shown.cell" />
                  <span class="arrow-icon" [class.sortAsc]="isAscending" [class.sortDesc]="isDescending"></span>
                  @if (isAscending || isDescending) {
                    <span class="sr-only">{{
                      (isAscending ? 'SCREEN_READER.SORTED_ASCENDING' : 'SCREEN_READER.SORTED_DESCENDING') | translate
                    }}</span>
                  }
                </button>
              } @else {
                <care-stacked-drawer-cell [cell]="shown.cell" />
              }
            </div>
          }
        </div>
        <ng-content />
      </div>
    </div>
  `,
  styleUrl: './stacked-drawer.component.scss',
  encapsulation: ViewEncapsulation.None,
})
export class StackedDrawerComponent<Entity> {
  readonly tableConfig = input.required<ListingTableHeaderModel>();
  readonly stackedItemSelected = output<Entity>();

  private readonly rows = contentChildren<StackedDrawerItemComponent<Entity>>(StackedDrawerItemComponent);

  protected readonly headerCells = injectShownCells(() => this.tableConfig().headerCells);
  protected readonly ascSortedColumn = signal<number | undefined>(undefined);
  protected readonly descSortedColumn = signal<number | undefined>(undefined);

  constructor() {
    effect((onCleanup) => {
      const subscriptions = this.rows().map((row) => row.selected.subscribe(() => this.select(row.config())));
      onCleanup(() => subscriptions.forEach((subscription) => subscription.unsubscribe()));
    });
  }

  protected sortBy(column: number): void {
    const descending = this.ascSortedColumn() === column;
    const textOf = ({ cells }: ListingTableRow) => cells[column]?.text ?? '';
    this.rows()
      .map((row) => row.config())
      .sort((first, second) => textOf(first).localeCompare(textOf(second)) * (descending ? -1 : 1))
      .forEach((row, position) => (row.orderPosition = position));
    this.ascSortedColumn.set(descending ? undefined : column);
    this.descSortedColumn.set(descending ? column : undefined);
  }

  private select({ entity }: ListingTableRow<Entity>): void {
    if (entity !== undefined) this.stackedItemSelected.emit(entity);
  }
}
