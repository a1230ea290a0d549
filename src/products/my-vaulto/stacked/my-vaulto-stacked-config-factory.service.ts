import { Injectable } from '@angular/core';
import { ListingTableBuilder, ListingTableHeaderModel, ListingTableItemBuilder, ListingTableRow } from '@care-core';
import { escapeMarkup } from '@front-end-library';
import { MyVaultoAllowance, MyVaultoEntry, MyVaultoProduct } from '../my-vaulto.service';

const classHeaderMain = 'col-md-4 col-xs-6';
const classHeaderSub = 'col-md-4 col-xs-5';
const classHeaderProduct = 'col-md-3';
const classChevron = 'col-xs-1';

@Injectable({ providedIn: 'root' })
export class MyVaultoStackedConfigFactoryService {
  createTableConfig(numberOfElements: number): ListingTableHeaderModel {
    const table = ListingTableBuilder.builder().withNumberOfElements(numberOfElements);
    const column = (key: string, css: string) => table.withHeaderCell().withTextKey(key).withCss(css).makeSortable();
    column('MY_VAULTO_STACKED.ROW_HEADER.USERNAME', classHeaderMain).buildCell();
    column('MY_VAULTO_STACKED.ROW_HEADER.SUBSCRIPTION', classHeaderSub).buildCell();
    column('MY_VAULTO_STACKED.ROW_HEADER.PRODUCT', classHeaderProduct).dropForMobilePresentation().buildCell();
    return table.withHeaderCell().withCss(classChevron).buildCell().buildTable();
  }

  createProductItemConfig(product: MyVaultoProduct): ListingTableRow<MyVaultoEntry> {
    const { userName, editionName, pairedSubscriptionName } = product;
    return rowOf(product, { userName, editionName, subscriptionName: pairedSubscriptionName })
      .withAriaLabelKey('MY_VAULTO_STACKED.ROW_HEADER.ARIA.PRODUCT', { username: userName ?? '', product: editionName })
      .buildItem();
  }

  /** On a phone, which has no column for the product, the subscription stands in the place of the edition. */
  createAllowanceItemConfig(allowance: MyVaultoAllowance, isPhone: boolean): ListingTableRow<MyVaultoEntry> {
    const subscriptionName = allowance.unpairedSubscriptionName;
    return rowOf(allowance, { editionName: isPhone ? subscriptionName : undefined, subscriptionName })
      .withAriaLabelKey('MY_VAULTO_STACKED.ROW_HEADER.ARIA.ALLOWANCE', { product: subscriptionName })
      .buildItem();
  }
}

function rowOf(entry: MyVaultoEntry, texts: { userName?: string; editionName?: string; subscriptionName?: string }) {
  const row = ListingTableItemBuilder.builder<MyVaultoEntry>().withEntity(entry);
  const cell = (text: string | undefined, css: string) =>
    row
      .withCell()
      .withText(text && escapeMarkup(text))
      .withCss(css);
  cell(texts.userName, classHeaderMain).buildCell();
  cell(texts.editionName, classHeaderSub).buildCell();
  cell(texts.subscriptionName, classHeaderProduct).dropForMobilePresentation().buildCell();
  return appendChevronCell(row);
}

function appendChevronCell(row: ListingTableItemBuilder<MyVaultoEntry>) {
  return row.withCell().makeChevronCell().withCss(classChevron).buildCell();
}
