import { Component, input, output } from '@angular/core';
import { ListingTableHeaderModel, ListingTableRow } from '@care-core';
import { StackedDrawerComponent, StackedDrawerItemComponent } from '@care-ui';
import { TrackingDirective } from '@front-end-library';

/** Stands in the place of a hub when the customer has several of its kind. Taps go to the nearest `qoxTracker`. */
@Component({
  selector: 'kiv-product-table',
  imports: [StackedDrawerComponent, StackedDrawerItemComponent, TrackingDirective],
  template: `
    <care-stacked-drawer class="sheet" [tableConfig]="tableConfig()" (stackedItemSelected)="select($event)">
      @for (row of rows(); track row) {
        <care-stacked-drawer-item qoxTracking trackingAction="open" trackingLabel="open-stacked-item" [config]="row" />
      }
    </care-stacked-drawer>
  `,
  styles: ':host { display: block; }',
  host: { class: 'sheets column' },
})
export class ProductTableComponent<Entity> {
  readonly tableConfig = input.required<ListingTableHeaderModel>();
  readonly rows = input.required<ListingTableRow<Entity>[]>();
  readonly selected = output<Entity>();

  /** The drawer hands back what one of the rows stands for. */
  protected select(entity: unknown): void {
    this.selected.emit(entity as Entity);
  }
}
