import { Component, computed, inject } from '@angular/core';
import { injectLanguage, ReglevelStepupUrlBuilderService } from '@care-core';
import { LoaderComponent } from '@care-ui';
import { WindowRef } from '@front-end-library';
import { BillsStoreService } from '../bills-data/bills-store.service';
import { followBills } from '../bills-data/follow-bills';
import { BillsErrorComponent, BillsErrorState } from './bills-error.component';

/** Stands where bills would: they are on their way, or it says why there are none and what helps. */
@Component({
  selector: 'kiv-missing-bills',
  imports: [BillsErrorComponent, LoaderComponent],
  template: `
    @if (bills.isLoading()) {
      <care-loader class="page" />
    } @else {
      <kiv-bills-error [error]="billsError()" (action)="onBillErrorAction($event)" />
    }
  `,
  styles: ':host { display: block; }',
})
export class MissingBillsComponent {
  private readonly billsStoreService = inject(BillsStoreService);
  private readonly stepUpUrls = inject(ReglevelStepupUrlBuilderService);
  private readonly windowRef = inject(WindowRef);
  private readonly language = injectLanguage();

  protected readonly bills = followBills();
  protected readonly billsError = computed(() => {
    if (!this.bills.regLevelIsAbove24()) return BillsErrorState.REG_LEVEL_STEP_UP;
    return this.bills.hasError() ? BillsErrorState.NOT_RETRIEVED : BillsErrorState.NO_BILLS;
  });

  protected onBillErrorAction(state: BillsErrorState): void {
    if (state === BillsErrorState.NOT_RETRIEVED) this.billsStoreService.dispatchLoadInvoiceResidential();
    if (state === BillsErrorState.REG_LEVEL_STEP_UP) {
      this.windowRef.secureOpen(`${this.stepUpUrls.createReglevelStepupUrl()}&lang=${this.language()}`);
    }
  }
}
