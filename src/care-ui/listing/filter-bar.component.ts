import { Component, input, output } from '@angular/core';
import { ListingFilterModel } from '@care-core';
import { TranslatePipe } from '@ngx-translate/core';

/** A band of toggle buttons, one for each status. It switches the caller's own records. */
@Component({
  selector: 'care-filter-bar',
  imports: [TranslatePipe],
  template: `
    <div class="filterBar">
      <div class="filterBar__content-container">
        <fieldset>
          <legend>{{ 'COMMON.STATUS' | translate }}</legend>
          <div class="toggle-button-group">
            @for (filter of filters(); track filter.name) {
              <input
                type="checkbox"
                class="sr-only"
                [name]="filter.name"
                [id]="filter.name"
                [checked]="filter.isSelected"
                (change)="toggle(filter)"
              />
              <label [for]="filter.name">{{ filter.displayName | translate }}</label>
            }
          </div>
        </fieldset>
      </div>
    </div>
  `,
  styleUrl: './filter-bar.component.scss',
})
export class FilterBarComponent {
  readonly filters = input.required<ListingFilterModel[]>();
  /** The selected filters, after each toggle. */
  readonly onFiltered = output<ListingFilterModel[]>();

  protected toggle(filter: ListingFilterModel): void {
    filter.isSelected = !filter.isSelected;
    this.onFiltered.emit(this.filters().filter(({ isSelected }) => isSelected));
  }
}
