/*
 * Builds header and rows of the instalment table with the shared table builders. A name column and
 * a narrow chevron column run through both, and each row keeps its product as entity, which the
 * table gives back when the row is picked.
 */
import { Injectable } from '@angular/core';
import { ListingTableBuilder, ListingTableHeaderModel, ListingTableItemBuilder, ListingTableRow } from '@care-core';
import { escapeMarkup } from '@front-end-library';
import { InstallmentProduct } from './installment.service';

/**
 * Header and rows share these classes, so that their columns line up.
 */
const nameColumn = 'col-md-11 col-xs-11';
const chevronColumn = 'col-xs-1';

@Injectable({ providedIn: 'root' })
export class InstallmentStackedConfigFactoryService {
  createTableConfig(count: number): ListingTableHeaderModel {
    const table = ListingTableBuilder.builder().withNumberOfElements(count);
    table
      .withHeaderCell()
      .withTextKey('INSTALLMENT_HUB.DEVICE_DESCRIPTION')
      .makeSortable()
      .withCss(nameColumn)
      .buildCell();
    table.withHeaderCell().withCss(chevronColumn).buildCell();
    return table.buildTable();
  }

  createInstallmentItemConfig(product: InstallmentProduct): ListingTableRow<InstallmentProduct> {
    const { deviceName } = product;
    const row = ListingTableItemBuilder.builder<InstallmentProduct>().withEntity(product);
    if (deviceName) row.withAriaLabelKey('INSTALLMENT_HUB.ARIA_PRODUCT_DESCRIPTION', { deviceName });
    else row.withAriaLabelKey('PRODUCTLISTING.SIMPLEPAY.TILE');
    // Escaped so that markup in a device name shows as plain text, as the spec expects.
    row.withCell().withText(escapeMarkup(deviceName)).withCss(nameColumn).buildCell();
    row.withCell().makeChevronCell().withCss(chevronColumn).buildCell();
    return row.buildItem();
  }
}
