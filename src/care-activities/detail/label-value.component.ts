/*
 * Accepts a pair in two forms, settles on one of them in `row`, and draws it as a button or as a
 * definition row.
 */
import { booleanAttribute, Component, computed, input, OnInit } from '@angular/core';
import { LabelValuePairType } from '@care-core';
import { WirePair } from './wire-pair';

/** A label with its value, which is markup, or a button that opens the value. */
@Component({
  selector: 'care-activities-common-label-value',
  template: `
    @if (row(); as row) {
      @if (row.isButton) {
        <div class="value-column">
          <a class="button" [attr.href]="row.value">{{ row.label }}</a>
        </div>
      } @else {
        <dl class="label-value">
          <dt>{{ row.label }}</dt>
          <dd [innerHTML]="row.value ?? ''"></dd>
        </dl>
      }
    }
  `,
})
export class LabelValueComponent implements OnInit {
  /** Either the pair, or `label` and `value`. */
  readonly labelValuePair = input<WirePair | null>();
  readonly label = input<string>();
  readonly value = input<string>();
  readonly addColonIfNotPresent = input(true, { transform: booleanAttribute });
  readonly showLabelWithoutValue = input(false, { transform: booleanAttribute });

  protected readonly row = computed(() => {
    const offered: (WirePair | null | undefined)[] = [
      { label: this.label(), value: this.value() },
      this.labelValuePair(),
    ];
    // The separate inputs win if they are complete; otherwise the pair is tried. An empty value
    // counts as missing unless `showLabelWithoutValue` is set.
    const pair = offered.find((pair) => pair?.label && (pair.value || this.showLabelWithoutValue()));
    if (!pair?.label) return undefined;

    const isButton = pair.type === LabelValuePairType.BUTTON;
    // A button keeps its label without a colon even when colons are asked for.
    const label = this.addColonIfNotPresent() && !isButton ? withColon(pair.label) : pair.label.trim();
    return { label, value: pair.value?.toString().trim(), isButton };
  });

  /**
   * Runs once, after the first inputs are set. It only warns: `row` still picks by its own order.
   */
  ngOnInit(): void {
    if (this.labelValuePair() && (this.label() || this.value())) {
      console.warn('Only pass a (LabelValuePair) OR (a label and/or a value)');
    }
  }
}

/**
 * The pattern matches a closing colon or just the end, so 'No.' becomes 'No.:' and ' State: '
 * becomes 'State:', not 'State::'.
 */
export const withColon = (label: string) => label.trim().replace(/:?$/, ':');
