/*
 * Shows a page number as a filled bar with ticks, figures and two arrows. A new value changes the
 * figures at once and lets the bar follow within 200 ms, whereas a new total lays out the ticks
 * afresh and sets the width without movement. The number is kept between 1 and the total
 * throughout, so the arrows need no check of their own.
 */
import { animate, jump } from '../../web-components/foundation/animate';
import { EASE_IN_OUT_QUINT } from '../../web-components/foundation/easings';
import { DomElement } from '../dom-element';
import { create, getOrDetached } from '../dom-functions';
import { Listeners } from '../listeners';
import { clamp, searchAndInitialize } from '../utils';

const MOVE_TIME = 200;
/** In percent: makes up at the last page for what rounding the item width has lost. */
const LAST_PAGE_SURPLUS = 5;

export function initProgressLight(): void {
  searchAndInitialize('.progress-light', (element) => new ProgressLight(element));
}

/** A slim bar with a tick for each page. Fires "changed" whenever `value` is set, and "totalchanged". */
export class ProgressLight extends DomElement {
  private readonly _bar = getOrDetached(this.element, '.progress-light__bar');
  private readonly _progress = getOrDetached(this.element, '.bar__progress');
  private readonly _currentFigure = getOrDetached(this.element, '.detail__currentpage');
  private readonly _totalFigure = getOrDetached(this.element, '.detail__totalpage');
  private readonly _leftButton = getOrDetached(this.element, '.arrow--left');
  private readonly _rightButton = getOrDetached(this.element, '.arrow--right');
  private readonly _listeners = new Listeners();

  private _total = Math.max(this._wholeNumber('total', 100), 1);
  /**
   * Relies on the total, which therefore has to be set up first.
   */
  private _value = clamp(this._wholeNumber('value', 1), 1, this._total);

  constructor(element: HTMLElement) {
    super(element);
    this._layOut();
    this.enable();
  }

  /** From 1 to `total` */
  get value(): number {
    return this._value;
  }

  set value(value: number) {
    this._value = clamp(value, 1, this._total);
    this._showFigures();
    void animate(this._progress, { width: this._progressWidth }, MOVE_TIME, { easing: EASE_IN_OUT_QUINT }).then(
      (finished) => finished && this._markComplete(),
    );
    this.dispatchEvent('changed');
  }

  get total(): number {
    return this._total;
  }

  set total(total: number) {
    if (total === this._total) return;
    this._total = Math.max(total, 1);
    // A smaller total can pull the value down, from 3 to 2 with a total of 2. That is told by
    // "totalchanged" alone.
    this._value = clamp(this._value, 1, this._total);
    this._layOut();
    this.dispatchEvent('totalchanged');
  }

  /**
   * Can be called repeatedly: without the clearing, a second call would make one click move two
   * pages.
   */
  enable(): void {
    this._listeners
      .clear()
      .add(this._leftButton, 'click', () => (this.value -= 1))
      .add(this._rightButton, 'click', () => (this.value += 1));
  }

  /**
   * Stops the arrows only; `value` and `total` can still be set from code.
   */
  disable(): void {
    this._listeners.clear();
  }

  /** In percent of the bar; whole, unless that would leave none. */
  private get _itemWidth(): number {
    // Three pages give 33 percent each. With 200 pages rounding down gives 0, so the exact 0.5 is
    // used.
    return Math.floor(100 / this._total) || 100 / this._total;
  }

  private get _progressWidth(): string {
    // Page 2 of 4 gives 50%, and page 4 of 4 gives 4 * 25 + 5 = 105%.
    return `${this._value * this._itemWidth + (this._value === this._total ? LAST_PAGE_SURPLUS : 0)}%`;
  }

  private _layOut(): void {
    this.element.querySelectorAll('.bar__tick').forEach((tick) => tick.remove());
    // There is no tick at the end of the last page: four pages get three, at 25%, 50% and 75%. As
    // each is put in front, they stand in the page in reverse order.
    for (let page = 1; page < this._total; page++) {
      const tick = create('div', 'bar__tick');
      tick.style.left = `${this._itemWidth * page}%`;
      this._bar.prepend(tick);
    }
    this._showFigures();
    jump(this._progress, { width: this._progressWidth });
    this._markComplete();
  }

  private _showFigures(): void {
    this._currentFigure.textContent = String(this._value);
    this._totalFigure.textContent = String(this._total);
    // Changes only the look. A click on such an arrow still sets the value and fires "changed",
    // but the limits hold the number.
    this._leftButton.classList.toggle('arrow--disabled', this._value <= 1);
    this._rightButton.classList.toggle('arrow--disabled', this._value >= this._total);
  }

  private _markComplete(): void {
    this._progress.classList.toggle('bar__progress--complete', this._value === this._total);
  }

  private _wholeNumber(attribute: string, fallback: number): number {
    // Reads leading digits, so "12px" gives 12. A missing or non-numeric attribute gives the
    // fallback, while 0 is kept and left to the limits of the caller.
    const number = parseInt(this.getAttribute(attribute) ?? '', 10);
    return Number.isNaN(number) ? fallback : number;
  }
}
