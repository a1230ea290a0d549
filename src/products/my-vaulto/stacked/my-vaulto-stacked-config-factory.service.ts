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
    return rowOf(product, {
      user: markup(userName),
      edition: markup(editionName),
      subscription: markup(pairedSubscriptionName),
    })
      .withAriaLabelKey('MY_VAULTO_STACKED.ROW_HEADER.ARIA.PRODUCT', { username: userName ?? '', product: editionName })
      .buildItem();
  }

  createAllowanceItemConfig(allowance: MyVaultoAllowance): ListingTableRow<MyVaultoEntry> {
    const subscription = markup(allowance.unpairedSubscriptionName);
    // A phone has no third column, and would show nothing but dashes.
    const edition =
      subscription && `<span class="hidden-sm-down">–</span><span class="hidden-md-up">${subscription}</span>`;
    return rowOf(allowance, { edition, subscription })
      .withAriaLabelKey('MY_VAULTO_STACKED.ROW_HEADER.ARIA.ALLOWANCE')
      .buildItem();
  }
}

const markup = (text?: string) => text && escapeMarkup(text);

function rowOf(entry: MyVaultoEntry, cells: { user?: string; edition?: string; subscription?: string }) {
  const row = ListingTableItemBuilder.builder<MyVaultoEntry>().withEntity(entry);
  const cell = (text: string | undefined, css: string) => row.withCell().withText(text).withCss(css);
  cell(cells.user, classHeaderMain).buildCell();
  cell(cells.edition, classHeaderSub).buildCell();
  cell(cells.subscription, classHeaderProduct).dropForMobilePresentation().buildCell();
  return appendChevronCell(row);
}

function appendChevronCell(row: ListingTableItemBuilder<MyVaultoEntry>) {
  return row.withCell().makeChevronCell().withCss(classChevron).buildCell();
}
