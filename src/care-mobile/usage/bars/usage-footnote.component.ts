/*
 * Draws a raised number after a translated word meant for screen readers, and draws nothing for
 * null, undefined or 0, because the template tests for a truthy value.
 */
import { Component, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

/** The number of a unit's footnote, behind its name. */
@Component({
  selector: 'care-usage-footnote',
  imports: [TranslatePipe],
  template: `
    @if (disclaimerIndex(); as number) {
      <sup>
        <span class="sr-only">{{ 'USAGES.ARIA.FOOTNOTE' | translate }}</span>
        {{ number }}
      </sup>
    }
  `,
  styles: 'sup { position: relative; font-weight: 400; line-height: 0; }',
})
export class UsageFootnoteComponent {
  readonly disclaimerIndex = input<number | null>();
}
