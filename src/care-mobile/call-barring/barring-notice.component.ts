import { Component } from '@angular/core';
import { VynIcon } from '@design-system';

/** Tells why a choice is locked. */
@Component({
  selector: 'care-barring-notice',
  imports: [VynIcon],
  template: `
    <vyn-icon iconName="icon-information-circle" colorClass="blue" size="1" />
    <p class="text-small"><ng-content /></p>
  `,
  styles:
    ':host { display: grid; grid-template-columns: auto minmax(0, 1fr); align-items: start; gap: var(--space-2); }',
})
export class BarringNoticeComponent {}
