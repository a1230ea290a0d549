/*
 * Shows a prepaid package as an accordion with one card per free unit. It holds no state of its
 * own: the parent says which package is the first, and the phone view signal decides whether that
 * one is expanded.
 */
import { booleanAttribute, Component, input } from '@angular/core';
import { PrepaidFreeunit } from '@care-core';
import { AccordionComponent, injectIsPhoneView } from '@care-ui';
import { PrepaidFreeunitWidgetComponent } from './prepaid-freeunit-widget.component';

/** One package, with a card for each thing that it includes. Where there is room, the first one stands open. */
@Component({
  selector: 'care-prepaid-freeunit-package-accordion',
  imports: [AccordionComponent, PrepaidFreeunitWidgetComponent],
  template: `
    <care-accordion [accordionTitle]="title()" [isExpanded]="isFirst() && !isPhone()">
      <div accordion-content class="card-grid">
        @for (unit of freeUnits(); track $index) {
          <care-prepaid-freeunit-widget [freeUnit]="unit" [renewalText]="renewalText()" />
        }
      </div>
    </care-accordion>
  `,
  styles: `
    /* Its title is one more sheet among the cards, and its own cards line up with them. */
    care-accordion {
      --accordion-side: var(--inset);

      margin-top: var(--space-4);
      border: 0;
      border-radius: var(--radius-sheet) var(--radius-sheet) 0 0;
    }

    care-accordion:not(.open) {
      border-radius: var(--radius-sheet);
    }

    .card-grid {
      margin: 0 calc(-1 * var(--inset));
    }
  `,
})
export class PrepaidFreeunitPackageAccordionComponent {
  readonly title = input<string>();
  /**
   * `booleanAttribute` lets a parent write the bare attribute: its empty string becomes true,
   * while the text "false" becomes false.
   */
  readonly isFirst = input(false, { transform: booleanAttribute });
  readonly freeUnits = input.required<readonly PrepaidFreeunit[]>();
  /**
   * Belongs to the package as a whole, so the same text goes to the card of each unit.
   */
  readonly renewalText = input<string>();

  /**
   * Read in the template, so the value bound to `isExpanded` follows a change of the view: for the
   * first package it is false on a phone and true elsewhere. For the others it is false in both
   * cases.
   */
  protected readonly isPhone = injectIsPhoneView();
}
