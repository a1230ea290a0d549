import { IconName } from '@design-system';

type TextParameters = Record<string, unknown>;

export interface ListingTableCell {
  /** Drawn as sanitised markup. */
  text?: string;
  textKey?: string;
  textKeyParams?: TextParameters;
  iconName?: IconName;
  /** Left out on small screens. */
  noMobilePresentation: boolean;
  sortable: boolean;
  /** Holds the chevron that opens the row. */
  isChevronCell: boolean;
  /** Style classes, for the column's width. */
  css?: string;
}

export interface ListingTableHeaderModel {
  headerCells: ListingTableCell[];
  /** The number of rows. */
  numberOfElements?: number;
}

export interface ListingTableRow<Entity = unknown> {
  isOpened: boolean;
  cells: ListingTableCell[];
  /** What the row stands for; the table hands it back on selection. */
  entity?: Entity;
  orderPosition: number;
  ariaLabelKey?: string;
  ariaLabelKeyParams?: TextParameters;
}

/** Describes the header of a listing table. */
export class ListingTableBuilder {
  private readonly header: ListingTableHeaderModel = { headerCells: [] };

  static builder(): ListingTableBuilder {
    return new ListingTableBuilder();
  }

  withNumberOfElements(numberOfElements: number): this {
    this.header.numberOfElements = numberOfElements;
    return this;
  }

  withHeaderCell(): ListingTableHeaderCellBuilder<this> {
    return new ListingTableHeaderCellBuilder(this);
  }

  addCell(cell: ListingTableCell): void {
    this.header.headerCells = [...this.header.headerCells, cell];
  }

  buildTable(): ListingTableHeaderModel {
    return { ...this.header };
  }
}

/** Describes one row of a listing table. Some methods have no caller. */
export class ListingTableItemBuilder<Entity = unknown> {
  private readonly row: ListingTableRow<Entity> = { isOpened: false, cells: [], orderPosition: 0 };

  static builder<Entity = unknown>(): ListingTableItemBuilder<Entity> {
    return new ListingTableItemBuilder();
  }

  withEntity(entity: Entity): this {
    return this.set({ entity });
  }

  withOrderPosition(orderPosition: number): this {
    return this.set({ orderPosition });
  }

  withAriaLabelKey(ariaLabelKey: string, ariaLabelKeyParams?: TextParameters): this {
    return this.set({ ariaLabelKey, ariaLabelKeyParams });
  }

  makeOpened(): this {
    return this.set({ isOpened: true });
  }

  withCell(): ListingTableHeaderCellBuilder<this> {
    return new ListingTableHeaderCellBuilder(this);
  }

  addCell(cell: ListingTableCell): void {
    this.set({ cells: [...this.row.cells, cell] });
  }

  buildItem(): ListingTableRow<Entity> {
    return { ...this.row };
  }

  private set(fields: Partial<ListingTableRow<Entity>>): this {
    Object.assign(this.row, fields);
    return this;
  }
}

/** Describes one cell, of the header or of a row. */
class ListingTableHeaderCellBuilder<Parent extends { addCell(cell: ListingTableCell): void }> {
  private readonly cell: ListingTableCell = { noMobilePresentation: false, sortable: false, isChevronCell: false };

  constructor(private readonly parent: Parent) {}

  withText(text?: string | null): this {
    return this.set({ text: text || EMPTY_CELL });
  }

  withTextKey(key?: string | null, textKeyParams?: TextParameters): this {
    return this.set({ textKey: key || EMPTY_CELL, textKeyParams });
  }

  /** Has no caller. */
  withIconName(iconName: IconName): this {
    return this.set({ iconName });
  }

  dropForMobilePresentation(): this {
    return this.set({ noMobilePresentation: true });
  }

  makeSortable(): this {
    return this.set({ sortable: true });
  }

  makeChevronCell(): this {
    return this.set({ isChevronCell: true });
  }

  withCss(css: string): this {
    return this.set({ css });
  }

  /** Adds the cell, and goes on with its header or row. */
  buildCell(): Parent {
    this.parent.addCell({ ...this.cell });
    return this.parent;
  }

  private set(fields: Partial<ListingTableCell>): this {
    Object.assign(this.cell, fields);
    return this;
  }
}

/** Stands in place of an empty text or key. */
export const EMPTY_CELL = '&ndash;';
