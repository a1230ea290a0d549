import { Component, input } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import {
  ListingTableBuilder,
  ListingTableItemBuilder,
  ListingTableRow,
  PresentationStyle,
  ResponsiveService,
} from '@care-core';
import { openCard, provideCardSurroundings } from '@front-end-library/testing';
import { of } from 'rxjs';
import { StackedDrawerItemComponent } from './stacked-drawer-item.component';
import { StackedDrawerComponent } from './stacked-drawer.component';

@Component({
  imports: [StackedDrawerComponent, StackedDrawerItemComponent],
  template: `
    <care-stacked-drawer [tableConfig]="table" (stackedItemSelected)="selected().push($event)">
      @for (row of rows(); track row.entity) {
        <care-stacked-drawer-item [config]="row" />
      }
    </care-stacked-drawer>
  `,
})
class TableComponent {
  readonly rows = input.required<ListingTableRow<string>[]>();
  readonly selected = input<string[]>([]);
  readonly table = ['Name', 'Plan']
    .reduce(
      (table, title) => table.withHeaderCell().withText(title).makeSortable().buildCell(),
      ListingTableBuilder.builder().withHeaderCell().withText('Wide').dropForMobilePresentation().buildCell(),
    )
    .buildTable();
}

const row = (name: string, plan = '') =>
  [name, plan]
    .reduce(
      (row, text) => row.withCell().withText(text).buildCell(),
      ListingTableItemBuilder.builder<string>().withCell().withTextKey('').dropForMobilePresentation().buildCell(),
    )
    .withEntity(name)
    .buildItem();

function open(rows: ListingTableRow<string>[], style = PresentationStyle.PHONE) {
  const responsiveService = { onPresentationStyleChange: () => of(style) };
  TestBed.configureTestingModule({
    providers: [provideCardSurroundings(), { provide: ResponsiveService, useValue: responsiveService }],
  });
  const selected: string[] = [];
  return { ...openCard(TableComponent, { rows, selected }), selected };
}

describe('care-stacked-drawer', () => {
  it.each([
    { taps: [1], order: '102', head: 'Name SCREEN_READER.SORTED_ASCENDING' },
    { taps: [1, 1], order: '120', head: 'Name SCREEN_READER.SORTED_DESCENDING' },
    { taps: [1, 1, 1], order: '102', head: 'Name SCREEN_READER.SORTED_ASCENDING' },
    { taps: [1, 2], order: '120', head: 'Plan SCREEN_READER.SORTED_ASCENDING' },
    { taps: [1, 2, 2], order: '012', head: 'Plan SCREEN_READER.SORTED_DESCENDING' },
  ])('places the rows at $order after taps on the heads $taps', ({ taps, order, head }) => {
    const { press, find, text } = open([row('b', 'M'), row('Ä', 'M'), row('c', 'L')]);

    taps.forEach((column) => press(`.care-stacked-header-cell:nth-child(${column}) button`));

    expect([1, 2, 3].map((n) => find(`[role="button"]:nth-of-type(${n})`)?.style.order).join('')).toBe(order);
    expect(text('button:has(.sortAsc, .sortDesc)')).toBe(head);
  });

  it.each([
    { style: PresentationStyle.PHONE, shown: 'Name Plan a –' },
    { style: PresentationStyle.TABLET, shown: 'Wide Name Plan – a –' },
  ])('shows "$shown" as $style', ({ style, shown }) => {
    expect(open([row('a')], style).text('.table__wrapper')).toBe(shown);
  });

  it('selects a row that came later, by tap and by the keys of a button', () => {
    const { setInputs, press, find, selected } = open([row('first')]);
    setInputs({ rows: [row('later')] });

    press('[role="button"]');
    const keepsItsAction = ['Enter', ' ', 'Tab'].map((key) =>
      find('[role="button"]')?.dispatchEvent(new KeyboardEvent('keydown', { key, cancelable: true })),
    );

    expect(selected).toEqual(['later', 'later', 'later']);
    expect(keepsItsAction).toEqual([false, false, true]);
  });
});
