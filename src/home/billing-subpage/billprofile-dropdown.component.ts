import { Component, input, output, signal } from '@angular/core';
import { VynSelect, VynSelectOption } from '@design-system';
import { injectTexts } from '../texts/texts';
import { BillprofileDropdownItem } from './billing-invoice';

@Component({
  selector: 'care-billprofile-dropdown',
  imports: [VynSelect, VynSelectOption],
  template: `
    <vyn-select
      [placeholder]="t('BILLPROFILE_DROPDOWN.ALL_BILLACCOUNTS')"
      [srHint]="t('SUBPAGE_INVOICES.COLUMN_TITLES.BILLACCOUNT')"
      [selectCallback]="choose"
    >
      @for (item of billprofiles(); track item.billprofileId) {
        <vyn-select-option [value]="item" [selected]="item.billprofileId === selected()?.billprofileId">
          <span [class.text-quiet]="!item.isActive">{{ item.billprofileLabel }}</span>
        </vyn-select-option>
      }
    </vyn-select>
  `,
})
export class BillprofileDropdownComponent {
  readonly billprofiles = input.required<BillprofileDropdownItem[]>();
  readonly selectBillprofile = output<BillprofileDropdownItem | undefined>();

  protected readonly t = injectTexts('BILLING');
  protected readonly selected = signal<BillprofileDropdownItem | undefined>(undefined);

  protected readonly choose = (items: BillprofileDropdownItem[]): void => {
    this.selected.set(items.at(0));
    this.selectBillprofile.emit(items.at(0));
  };
}
