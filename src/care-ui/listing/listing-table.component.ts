import { Component, ViewEncapsulation } from '@angular/core';

/**
 * Frame and look of a long list whose rows (`tr`) and cells (`th`, `td`) the caller draws and names. Heads that do
 * nothing are hidden from screen readers, as each row says all of itself.
 */
@Component({
  selector: 'care-listing-table',
  template: `
    <div class="listing-table">
      <div class="thead"><ng-content select="[table-head]" /></div>
      <div class="tbody"><ng-content select="[table-body]" /></div>
    </div>
  `,
  styleUrl: './listing-table.component.scss',
  encapsulation: ViewEncapsulation.None,
})
export class ListingTableComponent {}
