/*
 * Draws a title bar above three boxes as a placeholder, hidden from screen readers, and can
 * stagger the boxes by a class on the host.
 */
import { Component, input } from '@angular/core';

/** Holds the place of a section of the home or products page until that comes. */
@Component({
  selector: 'kiv-dashboard-skeleton-state',
  template: `
    <div class="skeleton title"></div>
    <div class="tiles">
      <div class="box"><div class="skeleton box__skeleton"></div></div>
      <div class="box"><div class="skeleton box__skeleton"></div></div>
      <div class="box"><div class="skeleton box__skeleton"></div></div>
    </div>
  `,
  host: { class: 'container group', '[class]': 'animDelayClass()', 'aria-hidden': 'true' },
  styles: `
    .title {
      width: 60%;
      height: 20px;
      margin-block: var(--space-1);
    }

    :host([class*='delayed-anim-']) {
      .box:nth-child(2) {
        --step: 0.2s;
      }

      .box:nth-child(3) {
        --step: 0.3s;
      }
    }
  `,
})
export class DashboardSkeletonStateComponent {
  /**
   * A class containing `delayed-anim-` also sets `--step` to 0.2s on the second box and 0.3s on
   * the third; other classes leave it alone.
   */
  readonly animDelayClass = input('');
}
