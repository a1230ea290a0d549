/*
 * Gives a textarea an inline height that fits its text. The height and scroll height of a single
 * empty row are measured first and serve as the base for the later sums. Typing, focus, blur and a
 * change of layout all end in the same update, which counts the lines from the scroll height,
 * limits them and writes height and overflow.
 */
import { DomElement } from '../dom-element';
import { css, getRequired, isHidden } from '../dom-functions';
import { Listeners } from '../listeners';
import { clamp, searchAndInitialize } from '../utils';

const DEFAULT_MIN_ROWS = 3;

export function initTextarea(): void {
  searchAndInitialize('.input-multiline, .input-field--multiline', (container) => new Textarea(container));
}

/** Lets the textarea inside grow with its text, from `data-min-rows` to `data-max-rows`. */
export class Textarea extends DomElement {
  private readonly _area = getRequired<HTMLTextAreaElement>(this.element, 'textarea');
  /**
   * Missing, unreadable or 0 means no upper limit.
   */
  private readonly _maxRows = parseInt(this._area.dataset['maxRows'] ?? '') || Number.MAX_SAFE_INTEGER;
  /**
   * The maximum wins: with the default of 3 and a maximum of 2, the minimum is 2.
   */
  private readonly _minRows = Math.min(readMinRows(this._area), this._maxRows);
  private readonly _lineHeight = parseInt(css(this._area, 'line-height'));
  private _base = this._measureBase();
  private readonly _listeners = new Listeners();

  constructor(container: HTMLElement) {
    super(container);
    const updateHeight = () => this._updateHeight();
    this._listeners
      .add(this._area, 'focus', updateHeight)
      .add(this._area, 'blur', updateHeight)
      .add(this._area, 'input', () => this._onValueChanged())
      .onLayout(updateHeight);
    this._onValueChanged();
  }

  destroy(): void {
    this._listeners.clear();
  }

  /** An empty textarea has two rows by itself, so these are the heights of one. */
  private _measureBase() {
    const area = this._area;
    const { value } = area;
    area.value = '';
    area.style.height = '';
    const base = {
      height: area.offsetHeight - this._lineHeight,
      scrollHeight: area.scrollHeight - this._lineHeight,
      pending: isHidden(area, true),
    };
    area.value = value;
    return base;
  }

  private _onValueChanged(): void {
    this._area.classList.toggle('is-fixed', this._area.value !== '');
    this._updateHeight();
  }

  private _updateHeight(): void {
    const area = this._area;
    // A hidden textarea has no layout to measure, so the base is taken again once it shows.
    if (this._base.pending && !isHidden(area, true)) this._base = this._measureBase();

    // Empty and without focus, it folds to one row.
    const emptyRows = area === document.activeElement ? this._minRows : 1;
    const lines = area.value ? this._countLines() : emptyRows;
    const rows = area.value ? clamp(lines, this._minRows, this._maxRows) : emptyRows;
    area.style.overflow = lines > this._maxRows ? 'auto' : 'hidden';
    // With a line height of 20 and a base of 32, five rows give 4 * 20 + 32 = 112px.
    area.style.height = `${(rows - 1) * this._lineHeight + this._base.height}px`;
  }

  private _countLines(): number {
    // The scroll height is never less than the inside of the box, so with the old height in place
    // the count could not go down after text is deleted.
    this._area.style.height = 'auto';
    return Math.ceil((this._area.scrollHeight - this._base.scrollHeight) / this._lineHeight) + 1;
  }
}

function readMinRows(area: HTMLTextAreaElement): number {
  const rows = parseInt(area.dataset['minRows'] ?? '');
  return Number.isNaN(rows) ? DEFAULT_MIN_ROWS : rows;
}
