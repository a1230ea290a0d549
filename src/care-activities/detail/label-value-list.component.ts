/*
 * Derives one `row` from the pair, with label and texts trimmed, and draws it as a definition
 * list. Without a label or a list of values nothing is drawn.
 */
import { booleanAttribute, Component, computed, input } from '@angular/core';
import { withColon } from './label-value.component';
import { WireListPair } from './wire-pair';

/** A label with a list of plain texts. */
@Component({
  selector: 'care-activities-common-label-value-list',
  template: `
    @if (row(); as row) {
      <dl class="label-value">
        <dt>{{ row.label }}</dt>
        <dd>
          <ul class="bullet-list">
            @for (value of row.values; track $index) {
              <li>{{ value }}</li>
            }
          </ul>
        </dd>
      </dl>
    }
  `,
})
export class LabelValueListComponent {
  readonly labelValueListPair = input<WireListPair | null>();
  readonly addColonIfNotPresent = input(true, { transform: booleanAttribute });

  protected readonly row = computed(() => {
    const { label, values } = this.labelValueListPair() ?? {};
    // An empty array passes this check, so its label appears above an empty list.
    if (!label || !values) return undefined;

    // A null entry keeps its place as an empty text, and ' B ' becomes 'B'.
    return {
      label: this.addColonIfNotPresent() ? withColon(label) : label.trim(),
      values: values.map((value) => String(value ?? '').trim()),
    };
  });
}
