/*
 * Offers one checkbox for each status and a link that clears them all. The ticks live with the
 * parent: it passes the current selection in, and each press emits a complete new selection
 * without keeping it here. A parent that ignores the event leaves the selection as it was.
 */
import { Component, input, output } from '@angular/core';
import { CallHistoryStatus } from '../telephony.model';
import { injectTexts } from '../texts/texts';

/** Narrows the list of calls to the ticked statuses. */
@Component({
  selector: 'care-table-filter-body',
  template: `
    <fieldset>
      <legend class="input-field__label">{{ t('STATUS') }}</legend>
      @for (status of statuses; track status) {
        <label class="choice">
          <input
            type="checkbox"
            [id]="'segmented-controls4-' + status"
            [checked]="statusFilter().includes(status)"
            (change)="valueChanged(status)"
          />
          {{ t(status) }}
        </label>
      }
    </fieldset>
    <button type="button" class="text-link" (click)="clearAllFilters()">{{ t('DELETE_FILTER') }}</button>
  `,
  styles: `
    :host {
      display: block;
      padding: var(--inset);
      border-radius: var(--radius-sheet);
      background: var(--sheet);
    }

    fieldset {
      display: grid;
      grid-template-columns: repeat(auto-fit, minmax(min(100%, 13rem), 1fr));
    }
  `,
})
export class TableFilterBodyComponent {
  readonly statusFilter = input.required<CallHistoryStatus[]>();
  readonly statusFilterChanged = output<CallHistoryStatus[]>();

  protected readonly t = injectTexts('TELEPHONY_HUB.SUBPAGES.CALL_HISTORY.RECENT_CALLS');
  /**
   * Follows the order in which the enum declares its values, and a value added there gets a
   * checkbox too, which then needs a text under its own name.
   */
  protected readonly statuses = Object.values(CallHistoryStatus);

  /**
   * Toggles one status: with `['MISSED']`, ticking RECEIVED emits `['MISSED', 'RECEIVED']`, and
   * pressing MISSED emits `[]`. It builds a new array each time, because a signal given the same
   * changed array would not notice a difference.
   */
  protected valueChanged(status: CallHistoryStatus): void {
    const ticked = this.statusFilter();
    this.statusFilterChanged.emit(
      ticked.includes(status) ? ticked.filter((other) => other !== status) : [...ticked, status],
    );
  }

  /**
   * The empty selection stands for "no filter", so this brings back the whole list rather than
   * hiding it.
   */
  protected clearAllFilters(): void {
    this.statusFilterChanged.emit([]);
  }
}
