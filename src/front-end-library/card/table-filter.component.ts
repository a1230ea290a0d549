import { Component, input, signal } from '@angular/core';
import { VynIcon } from '@design-system';
import { TranslatePipe } from '@ngx-translate/core';

/** A button that opens the filters of a table below it. */
@Component({
  selector: 'qox-table-filter',
  imports: [TranslatePipe, VynIcon],
  template: `
    <button type="button" class="button button--link" [attr.aria-expanded]="isOpen()" (click)="isOpen.set(!isOpen())">
      <vyn-icon iconName="icon-253-filter" size="2" aria-hidden="true" />
      <span aria-hidden="true">{{ 'SHARED_FRONTEND.TABLE_FILTER.LABEL' | translate }}</span>
      <span aria-hidden="true" class="badge--notification">{{ numberOfActiveFilter() }}</span>
      <span class="sr-only">
        {{ 'SHARED_FRONTEND.TABLE_FILTER.ARIA' | translate: { numberOfActiveFilter: numberOfActiveFilter() } }}
      </span>
    </button>
    @if (isOpen()) {
      <ng-content />
    }
  `,
})
export class TableFilterComponent {
  readonly numberOfActiveFilter = input(0);
  protected readonly isOpen = signal(false);
}
