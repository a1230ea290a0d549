import { Component, CUSTOM_ELEMENTS_SCHEMA } from '@angular/core';

/** Tells why a choice is locked. */
@Component({
  selector: 'care-barring-notice',
  template: `
    <vyn-icon icon-name="icon-information-circle" color-class="blue" size="1" />
    <p class="text-small"><ng-content /></p>
  `,
  styles:
    ':host { display: grid; grid-template-columns: auto minmax(0, 1fr); align-items: start; gap: var(--space-2); }',
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
})
export class BarringNoticeComponent {}
