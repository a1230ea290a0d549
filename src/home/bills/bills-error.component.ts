import { Component, computed, input, output } from '@angular/core';
import { VynIcon } from '@design-system';
import { TranslatePipe } from '@ngx-translate/core';

export enum BillsErrorState {
  NONE = 'none',
  REG_LEVEL_STEP_UP = 'regLevelStepUp',
  NOT_RETRIEVED = 'notRetrieved',
  NO_BILLS = 'noBills',
}

const notRetrieved = { header: 'BILLS_ERROR.BILLS_NOT_RETRIEVED.HEADER', text: 'BILLS_ERROR.BILLS_NOT_RETRIEVED.TEXT' };

const messages: Partial<Record<BillsErrorState, { header: string; text: string; button?: string }>> = {
  noBills: { header: 'BILLS_ERROR.NO_BILLS.HEADER', text: 'BILLS_ERROR.NO_BILLS.TEXT' },
  notRetrieved: { ...notRetrieved, button: 'BILLS_ERROR.BILLS_NOT_RETRIEVED.REFRESH_ACTION' },
  regLevelStepUp: { ...notRetrieved, button: 'BILLS_ERROR.BILLS_NOT_RETRIEVED.REG_LEVEL_STEP_UP_ACTION' },
};

/** Says why no bills show, and what helps. */
@Component({
  selector: 'kiv-bills-error',
  imports: [TranslatePipe, VynIcon],
  template: `
    @if (message(); as message) {
      <div class="statement" role="status">
        <span class="statement__icon"><vyn-icon size="6" iconName="icon-bill" colorClass="navy" /></span>
        <h2>{{ message.header | translate }}</h2>
        <p>{{ message.text | translate }}</p>
        @if (message.button) {
          <button class="button" type="button" (click)="action.emit(error())">{{ message.button | translate }}</button>
        }
      </div>
    }
  `,
})
export class BillsErrorComponent {
  readonly error = input.required<BillsErrorState>();
  readonly action = output<BillsErrorState>();

  protected readonly message = computed(() => messages[this.error()]);
}
