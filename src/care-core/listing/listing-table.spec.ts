import { ListingTableBuilder, ListingTableItemBuilder } from './listing-table';

const plain = { noMobilePresentation: false, sortable: false, isChevronCell: false };

describe('listing table builders', () => {
  it('keeps the cells in order, and each to its own fields', () => {
    const header = ListingTableBuilder.builder().withNumberOfElements(3);
    header.withHeaderCell().withTextKey('NAME', { n: 1 }).makeSortable().withCss('wide').buildCell();
    header.withHeaderCell().withIconName('icon-lock').dropForMobilePresentation().buildCell();

    expect(header.withHeaderCell().buildCell().buildTable()).toEqual({
      numberOfElements: 3,
      headerCells: [
        { ...plain, textKey: 'NAME', textKeyParams: { n: 1 }, sortable: true, css: 'wide' },
        { ...plain, iconName: 'icon-lock', noMobilePresentation: true },
        plain,
      ],
    });
  });

  it('starts a row closed, and shows a dash where a text is missing', () => {
    const row = ListingTableItemBuilder.builder<string>().withEntity('line');
    row.withCell().withText('').buildCell();
    row.withCell().withTextKey(undefined).makeChevronCell().buildCell();

    expect(row.buildItem()).toEqual({
      entity: 'line',
      isOpened: false,
      orderPosition: 0,
      cells: [
        { ...plain, text: '&ndash;' },
        { ...plain, textKey: '&ndash;', isChevronCell: true },
      ],
    });
  });
});
