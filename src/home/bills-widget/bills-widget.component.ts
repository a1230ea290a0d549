import { Component, computed } from '@angular/core';
import { RouterLink } from '@angular/router';
import { IconName, VynIcon, VynLoadingSpinner } from '@design-system';
import { TranslatePipe } from '@ngx-translate/core';
import { followBills } from '../bills-data/follow-bills';
import { isOpen, isOverdue } from '../bills-data/invoice.service';

interface Row {
  icon: IconName;
  color: string;
  key: string;
  /** Stands before the text. */
  count?: number;
}

const FALLBACK: Row = { icon: 'icon-bill', color: 'gray', key: 'VIEW_ALL_BILLS' };

/** How the bills stand, at a glance. Whatever it says, it leads to them. */
@Component({
  selector: 'kiv-bills-widget',
  imports: [RouterLink, TranslatePipe, VynIcon, VynLoadingSpinner],
  template: `
    <a class="row" routerLink="/preworld/bills">
      @if (bills.isLoading()) {
        <vyn-loading-spinner [srHint]="'PREWORLD.BILLS_WIDGET.LOADING' | translate" />
      } @else {
        <vyn-icon size="2" [iconName]="row().icon" [colorClass]="row().color" />
      }
      <span class="row__text row__title">{{ row().count }} {{ 'PREWORLD.BILLS_WIDGET.' + row().key | translate }}</span>
      <vyn-icon class="chevron" size="2" iconName="icon-chevron-small-right" colorClass="int-gray--active" />
    </a>
  `,
  styles: `
    .row {
      min-height: 72px;
    }

    vyn-loading-spinner {
      margin-inline: -1.5px;
    }
  `,
})
export class BillsWidgetComponent {
  protected readonly bills = followBills();

  private readonly showBillsStatus = computed(() => {
    const { invoices, isLoading, regLevelIsAbove24 } = this.bills;
    return invoices().length > 0 && !isLoading() && regLevelIsAbove24();
  });

  protected readonly row = computed((): Row => {
    if (!this.showBillsStatus()) return FALLBACK;

    const overdue = this.bills.invoices().filter(isOverdue).length;
    if (overdue) {
      const key = overdue === 1 ? 'SINGLE_BILL_OVERDUE' : 'MULTIPLE_BILLS_OVERDUE';
      return { icon: 'icon-exclamation-mark-circle', color: 'int-red', key, count: overdue };
    }
    const open = this.bills.invoices().filter(isOpen).length;
    if (open) {
      const key = open === 1 ? 'SINGLE_BILL_OPEN' : 'MULTIPLE_BILLS_OPEN';
      return { icon: 'icon-bill', color: 'tl-navy', key, count: open };
    }
    return { icon: 'icon-check-mark-2-circle', color: 'int-green--active', key: 'ALL_BILLS_PAID' };
  });
}
