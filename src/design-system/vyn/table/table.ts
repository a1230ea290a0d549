import { DomElement } from '../dom-element';
import { create, text } from '../dom-functions';
import { KEY_ENTER, getKeyCode } from '../inputs';
import { Listeners } from '../listeners';
import { searchAndInitialize } from '../utils';

const ASCENDING = 'js-ascending';
const DESCENDING = 'js-descending';

type Comparer = (a: string, b: string) => number;

const byNumber: Comparer = (a, b) => parseFloat(a) - parseFloat(b);
const byCharacterCode: Comparer = (a, b) => Number(a > b) - Number(a < b);

export function initTable(): void {
  searchAndInitialize<HTMLTableElement>('table', (table) => new Table(table));
}

/** Sorts the rows by a column whose header cell has a `data-type`. */
export class Table extends DomElement<HTMLTableElement> {
  private readonly _headerCells = [...this.element.querySelectorAll<HTMLTableCellElement>('thead th')];
  private _body = this.element.querySelector('tbody');
  private readonly _listeners = new Listeners();

  constructor(table: HTMLTableElement) {
    super(table);
    for (const cell of this._headerCells.filter(({ dataset }) => dataset.type)) {
      cell.append(create('div', 'arrow-icon'));
      cell.tabIndex = 0;
      this._listeners
        .add(cell, 'click', () => this.sort(cell))
        .add(cell, 'keydown', (event) => event.target === cell && getKeyCode(event) === KEY_ENTER && this.sort(cell));
    }
  }

  /** The cell's mark alternates with every call; `direction` (1 ascending, -1 descending) decides only the order. */
  sort(tableHeader: EventTarget | null, direction?: number, comparer?: Comparer): void {
    if (!(tableHeader instanceof HTMLTableCellElement) || tableHeader.localName !== 'th') {
      throw new Error("The parameter 'tableHeader' must be a valid column header node");
    }
    if (direction && direction !== 1 && direction !== -1) {
      throw new Error(
        `Parameter out of range, parameter 'direction' with value '${direction}' must be either -1, 1 or undefined`,
      );
    }
    const column = tableHeader.cellIndex;
    if (column >= this._headerCells.length) throw new Error('Column out of range');

    const descends = tableHeader.classList.contains(ASCENDING);
    this._headerCells.forEach((cell) => cell.classList.remove(ASCENDING, DESCENDING));
    tableHeader.classList.add(descends ? DESCENDING : ASCENDING);

    const sign = direction || (descends ? -1 : 1);
    const compare = comparer ?? (tableHeader.dataset.type === 'number' ? byNumber : byCharacterCode);
    const valueOf = ({ cells }: HTMLTableRowElement) => cells[column].dataset.value || text(cells[column]);
    this._body?.append(...[...this._body.rows].sort((a, b) => sign * compare(valueOf(a), valueOf(b))));
  }

  /** The arrows and the mark stay. */
  destroy(): void {
    this._listeners.clear();
    this._body = null;
  }
}
