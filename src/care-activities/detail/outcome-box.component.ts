/*
 * Sets an icon, the projected content and a corner slot on a coloured ground. `kind` decides the
 * icon and the role of the host, and the styles take the green ground from the role `status`, with
 * red as the default. Changing the roles therefore changes the colours too.
 */
import { Component, input } from '@angular/core';
import { VynIcon } from '@design-system';

/** Says in green or red how a change ended. A `care-close-icon` among its content goes to the corner. */
@Component({
  selector: 'care-activities-outcome-box',
  imports: [VynIcon],
  template: `
    <vyn-icon size="4" [iconName]="kind() === 'success' ? 'icon-check-mark-circle' : 'icon-clear-circle'" />
    <ng-content />
    <div class="corner"><ng-content select="care-close-icon" /></div>
  `,
  styles: `
    :host {
      --focus-ring: 3px solid #fff;
      --text-link: #fff;

      position: relative;
      display: grid;
      justify-items: center;
      gap: var(--space-2);
      padding: var(--space-5) var(--space-4);
      border-radius: var(--radius-control);
      background: var(--error-strong);
      color: #fff;
      font-weight: 600;
      text-align: center;
      overflow-wrap: anywhere;
    }

    :host([role='status']) {
      background: var(--ok);
    }

    .corner {
      position: absolute;
      inset: 0 0 auto auto;
    }
  `,
  host: { '[attr.role]': 'kind() === "success" ? "status" : "alert"' },
})
export class OutcomeBoxComponent {
  /**
   * Screen readers announce the role `status` politely, whereas `alert` interrupts what they are
   * reading.
   */
  readonly kind = input.required<'success' | 'error'>();
}
