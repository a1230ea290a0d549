import { Component, ElementRef, inject, input, output } from '@angular/core';
import { ListingTableRow } from '@care-core';
import { TranslatePipe } from '@ngx-translate/core';
import { injectShownCells } from './shown-cells';
import { StackedDrawerCellComponent } from './stacked-drawer-cell.component';

/** A row of the stacked drawer: one button, named, placed and marked as its record says. */
@Component({
  selector: 'care-stacked-drawer-item',
  imports: [StackedDrawerCellComponent, TranslatePipe],
  template: `
    @if (config().ariaLabelKey; as key) {
      <span class="sr-only">{{ key | translate: config().ariaLabelKeyParams }}</span>
    }
    @for (shown of cells(); track shown.column) {
      <care-stacked-drawer-cell
        aria-hidden="true"
        class="text-small"
        [class]="shown.cell.css"
        [cell]="shown.cell"
        [isStackedDrawerItemOpened]="config().isOpened"
      />
    }
  `,
  host: {
    role: 'button',
    tabindex: '0',
    '[class.active]': 'config().isOpened',
    '[style.order]': 'config().orderPosition',
    '[attr.aria-expanded]': 'config().isOpened',
    '(click)': 'selected.emit()',
    '(keydown)': 'clickByKey($event)',
  },
})
export class StackedDrawerItemComponent<Entity = unknown> {
  readonly config = input.required<ListingTableRow<Entity>>();
  readonly selected = output<void>();

  private readonly element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;

  protected readonly cells = injectShownCells(() => this.config().cells);

  protected clickByKey(event: KeyboardEvent): void {
    if (!['Enter', 'Spacebar', ' '].includes(event.key)) return;
    event.preventDefault();
    this.element.click();
  }
}
