/*
 * Draws a short title bar and three taller bars on a sheet, without any logic of its own;
 * `aria-hidden` keeps them from screen readers.
 */
import { Component, input } from '@angular/core';

/** Stands where a section of the home or products page comes. */
@Component({
  selector: 'kiv-dashboard-skeleton-state',
  template: `
    <div class="skeleton title"></div>
    <div class="skeleton"></div>
    <div class="skeleton"></div>
    <div class="skeleton"></div>
  `,
  host: { class: 'sheet', '[class]': 'animDelayClass()', 'aria-hidden': 'true' },
  styles: `
    :host {
      display: grid;
      gap: var(--space-3);
      padding: var(--edge);
    }

    .skeleton {
      height: 40px;
    }

    .title {
      width: 60%;
      height: 20px;
    }
  `,
})
export class DashboardSkeletonStateComponent {
  /**
   * Is added to the host's fixed `sheet` class and doesn't replace it.
   */
  readonly animDelayClass = input('');
}
