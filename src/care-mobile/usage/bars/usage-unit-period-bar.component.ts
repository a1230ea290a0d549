import { Component, input } from '@angular/core';

export type PeriodBarHeading = 'h3' | 'h4' | 'h5';

/** The band that says for which period the units below it count. */
@Component({
  selector: 'care-usage-unit-period-bar',
  template: `
    @switch (heading()) {
      @case ('h3') {
        <h3>{{ remarkText() }}</h3>
      }
      @case ('h4') {
        <h4>{{ remarkText() }}</h4>
      }
      @case ('h5') {
        <h5>{{ remarkText() }}</h5>
      }
      @default {
        <p>{{ remarkText() }}</p>
      }
    }
  `,
  styles: ':is(h3, h4, h5, p) { max-width: none; margin: 0; color: var(--text); font: var(--type-body); }',
  host: { class: 'period' },
})
export class UsageUnitPeriodBarComponent {
  readonly remarkText = input<string | null>();
  /** A paragraph unless given. */
  readonly heading = input<PeriodBarHeading | null>();
}
