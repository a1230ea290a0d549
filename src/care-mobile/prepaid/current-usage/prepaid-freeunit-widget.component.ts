/*
 * Turns one free unit into the model for a usage bar and shows it in a tracked card. Model and
 * tracking label are both derived from the input, so they follow when another unit is passed in.
 */
import { Component, computed, input } from '@angular/core';
import { PrepaidFreeunit } from '@care-core';
import { CARD_KIT } from '@care-ui';
import { injectTracker } from '@front-end-library';
import { UsageUnitBarComponent } from '../../usage/bars/usage-unit-bar.component';
import { UsageUnitPeriodBarComponent } from '../../usage/bars/usage-unit-period-bar.component';
import { createFreeUnitModelFromPrepaid } from '../prepaid-free-units';

/** One thing that a package includes: data with its bar, anything else as unlimited. */
@Component({
  selector: 'care-prepaid-freeunit-widget',
  imports: [CARD_KIT, UsageUnitBarComponent, UsageUnitPeriodBarComponent],
  templateUrl: './prepaid-freeunit-widget.component.html',
  styles: 'vyn-icon { justify-self: center; color: var(--ink); }',
})
export class PrepaidFreeunitWidgetComponent {
  readonly freeUnit = input.required<PrepaidFreeunit>();
  readonly renewalText = input<string>();

  /**
   * Given as a function because a required input has no value yet while the fields are
   * initialised, and reading it then would throw.
   */
  protected readonly tracker = injectTracker(
    () => `tile-data-usage-${this.freeUnit().usageTitle}`,
    'prepaid-current-usage',
  );
  protected readonly bar = computed(() => createFreeUnitModelFromPrepaid(this.freeUnit()));
}
