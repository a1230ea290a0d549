/*
 * Draws a bar out of the first two data items, with their figures and, in the plain variant,
 * entries in a legend elsewhere on the page. The constructor takes the items from its argument or
 * from the page and hands them to update, which empties what the chart drew before and builds it
 * anew. The items and the list of the chart's own legend entries are the state that drawing and
 * clearing share.
 */
import { motionTime } from '../../web-components/foundation/motion';
import { DomElement } from '../dom-element';
import { create, getAttributeReference } from '../dom-functions';
import { searchAndInitialize } from '../utils';
import {
  ChartItem,
  STEP_TIME,
  addTooltip,
  appear,
  createLegendItem,
  paint,
  removeAllChildren,
  tryGetData,
} from './chart-functions';

export function initBarChartHorizontal(): void {
  searchAndInitialize('.bar-chart-horizontal', (element) => new BarChartHorizontal(element));
}

/** One bar of up to two parts, which `data-max` fills. */
export class BarChartHorizontal extends DomElement {
  private readonly _unit = this.getAttribute('data-unit') ?? '';
  private readonly _maximum = parseFloat(this.getAttribute('data-max') ?? '');
  private readonly _precision = parseInt(this.getAttribute('data-precision') ?? '', 10) || 0;
  /**
   * Has to stay above the fields that follow, whose initialisers read it to pick the element for
   * the figures and to go without a legend.
   */
  private readonly _isLimited = this.hasClass('bar-chart-horizontal--limited');
  private readonly _isUnlimited = !this._isLimited && this.hasClass('bar-chart-horizontal--unlimited');
  private readonly _bar = this.element.querySelector('.bar-chart__progress');
  private readonly _figures = this.element.querySelector(this._isLimited ? '.detail-bottom' : '.detail-right');
  private readonly _legend =
    this._isLimited || this._isUnlimited ? undefined : getAttributeReference(this.element, 'data-legend');

  private _data: ChartItem[] = [];
  /** Several charts may share one legend. */
  private _legendItems: HTMLElement[] = [];

  constructor(element: HTMLElement, data?: ChartItem[]) {
    super(element);
    this.update(data ?? tryGetData(element));
  }

  /**
   * Without data it draws the last items again.
   */
  update(data?: ChartItem[]): void {
    this._data = data ?? this._data;
    this._clear();
    this._addFigures();
    // The second part waits 500 ms, which is just as long as the first one grows.
    this._data.slice(0, 2).forEach((item, index) => {
      this._addBarPart(item, STEP_TIME * index);
      this._addLegendItem(item, STEP_TIME * index);
    });
  }

  destroy(): void {
    this._data = [];
    this._clear();
  }

  private _clear(): void {
    removeAllChildren(this._figures);
    removeAllChildren(this._bar);
    // The splice empties the list and hands over its entries in one go, so that a second call
    // finds nothing left to remove.
    this._legendItems.splice(0).forEach((item) => item.remove());
  }

  private _addFigures(): void {
    const [first, second] = this._data;
    // Limited, 2.6 of 10 with a precision of 1 reads 3 and then 10.0; unlimited, 3 and 4 give only
    // +4.0.
    if (first && this._isLimited) this._figures?.append(countUp(first.value));
    else if (first && !(this._isUnlimited && second)) this._addFigure(first.value);
    if (second) this._addFigure(second.value);
    if (this._isLimited) this._addFigure(this._maximum);
  }

  private _addFigure(value: number): void {
    // For values that are not above 0: .0 with a precision of 1, and 0 without decimals.
    const zero = this._precision === 0 ? '0' : `.${'0'.repeat(this._precision)}`;
    const figure = `${this._isUnlimited ? '+' : ''}${value > 0 ? value.toFixed(this._precision) : zero}`;
    this._figures?.append(create('div', 'value', figure), create('div', 'unit', ` ${this._unit}`));
  }

  private _addBarPart({ value, color }: ChartItem, delay: number): void {
    const indicator = paint(create('div', 'indicator'), color);
    const wrapper = create('div', 'indicator-wrapper', indicator);
    // With a maximum of 10, a value of 2.5 takes 25% of the bar.
    wrapper.style.width = `${(100 / this._maximum) * value}%`;
    wrapper.setAttribute('onclick', 'void(0)'); // makes a tap count as hovering on iOS
    if (!this._isLimited) {
      // Lists every item, even those past the second, which get no part of the bar.
      const lines = this._data.map((item) => `${item.title}: ${item.value} ${this._unit}`);
      addTooltip(wrapper, lines, 'tooltip--multiline');
    }
    this._bar?.append(wrapper);
    appear(indicator, { width: '0px' }, delay);
  }

  private _addLegendItem(item: ChartItem, delay: number): void {
    if (!this._legend) return;
    const entry = this._legend.appendChild(createLegendItem(item));
    this._legendItems.push(entry);
    appear(entry, { opacity: 0 }, delay);
  }
}

/** A figure that runs from 0 to the value, slower and slower. */
function countUp(value: number): HTMLElement {
  const figure = create('div', 'value');
  const duration = motionTime(STEP_TIME);
  const start = performance.now();
  const draw = () => {
    // A duration of 0 gives 0 here without dividing by it, so the first draw already shows the end
    // value.
    const remaining = duration && Math.max(1 - (performance.now() - start) / duration, 0);
    // Halfway through, 0.5 to the fifth power leaves about 0.03, so a value of 100 already reads
    // 97.
    figure.textContent = String(Math.round(value * (1 - remaining ** 5)));
    if (remaining > 0) requestAnimationFrame(draw);
  };
  draw();
  return figure;
}
