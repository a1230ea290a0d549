/*
 * Wraps the units of one package in an accordion and hands each of them, with the shared renewal
 * text, to a widget of its own.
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
})
export class PrepaidFreeunitPackageAccordionComponent {
  readonly title = input<string>();
  /**
   * The transform lets the bare attribute count as true; without it the package starts closed.
   */
  readonly isFirst = input(false, { transform: booleanAttribute });
  /**
   * The template tracks the units by position, so two equal units still get a card each.
   */
  readonly freeUnits = input.required<readonly PrepaidFreeunit[]>();
  readonly renewalText = input<string>();

  protected readonly isPhone = injectIsPhoneView();
}
