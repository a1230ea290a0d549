import { Component, input } from '@angular/core';
import { EMPTY_CELL, ListingTableCell } from '@care-core';
import { VynIcon } from '@design-system';
import { TranslatePipe } from '@ngx-translate/core';

@Component({
  selector: 'care-stacked-drawer-cell',
  imports: [TranslatePipe, VynIcon],
  template: `
    @if (cell().text; as text) {
      <div class="cell-truncate-text" [innerHTML]="text"></div>
    }
    @if (cell().textKey; as key) {
      <div class="cell-truncate-text">{{ key === EMPTY_CELL ? '–' : (key | translate: cell().textKeyParams) }}</div>
    }
    @if (cell().iconName; as iconName) {
      <vyn-icon size="2" [iconName]="iconName" [class]="cell().css" />
    }
    @if (cell().isChevronCell) {
      <vyn-icon
        class="cell-chevron"
        size="2"
        [iconName]="isStackedDrawerItemOpened() ? 'icon-chevron-normal-up' : 'icon-chevron-normal-right'"
      />
    }
  `,
})
export class StackedDrawerCellComponent {
  readonly cell = input.required<ListingTableCell>();
  readonly isStackedDrawerItemOpened = input(false);

  protected readonly EMPTY_CELL = EMPTY_CELL;
}
