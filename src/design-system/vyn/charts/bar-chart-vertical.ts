/*
 * Draws one column for each item, with a bar in it for each category that the item has a value
 * for. The data comes from the constructor's argument or from lists in the page, and update turns
 * it into a legend, columns and tooltips. Only when all columns stand are the bars animated,
 * across the columns, one category after the other. Categories, bars and legend entries are
 * matched by their index alone, so their order must agree.
 */
import { DomElement } from '../dom-element';
import { create, text } from '../dom-functions';
import { searchAndInitialize } from '../utils';
import {
  ChartCategory,
  STEP_TIME,
  addTooltip,
  appear,
  createLegendItem,
  paint,
  removeAllChildren,
} from './chart-functions';

interface VerticalBarItem {
  title: string;
  class?: string;
  /** One for each category, in their order; more are left out. */
  values: number[];
}

interface VerticalBarData {
  categories: ChartCategory[];
  items: VerticalBarItem[];
}

const NO_DATA: VerticalBarData = { categories: [], items: [] };

export function initBarChartVertical(): void {
  searchAndInitialize('.bar-chart-vertical', (element) => new BarChartVertical(element));
}

/** Columns of stacked bars, which grow category by category. */
export class BarChartVertical extends DomElement {
  private readonly _unit = this.getAttribute('data-unit') ?? '';
  /**
   * A maximum that is absent, unreadable or 0 becomes 100, which also keeps the scale from
   * dividing by 0.
   */
  private readonly _maximum = parseFloat(this.getAttribute('data-max') ?? '') || 100;
  private readonly _chart = this.element.querySelector<HTMLElement>('.js-chart');
  private readonly _legend = this.element.querySelector('.bar-chart__legend');
  private _data = NO_DATA;

  constructor(element: HTMLElement, data?: VerticalBarData) {
    super(element);
    this.update(data ?? readData(element));
  }

  update(data?: VerticalBarData): void {
    this._data = data ?? this._data;
    const { categories, items } = this._data;
    this._legend?.replaceChildren(...categories.map(createLegendItem));

    removeAllChildren(this._chart);
    // Pixels per unit, measured once the old columns are gone: 200 px for a maximum of 100 turns a
    // value of 10 into 20 px. The heights are fixed, so a chart that changes its size needs
    // another update.
    const scale = (this._chart?.offsetHeight ?? 0) / this._maximum;
    const columns = items.map((item, index) => {
      // The cut ensures that each bar has a category to take its colour from; an item with fewer
      // values gets fewer bars.
      const bars = item.values.slice(0, categories.length).map((value, k) => createBar(scale * value, categories[k]));
      // Of three columns the first opens its tooltip to the right, the other two to the left.
      const side = index < Math.floor(items.length / 2) ? 'right' : 'left';
      this._chart?.append(this._createColumn(item, bars, side));
      return bars;
    });
    categories.forEach((_category, index) => this._grow(columns, index));
  }

  /** The columns stay. */
  destroy(): void {
    // A later update without data then finds no items, and takes the columns away too.
    this._data = NO_DATA;
    removeAllChildren(this._legend);
  }

  private _createColumn(item: VerticalBarItem, bars: HTMLElement[], tooltipSide: 'left' | 'right'): HTMLElement {
    const stack = create('div', 'indicator-wrapper-inner', ...bars);
    // Reads the values themselves, so that a bar without height is still listed. The data must be
    // set before columns are made.
    const lines = bars.map((_bar, k) => `${this._data.categories[k].title}: ${item.values[k]} ${this._unit}`);
    addTooltip(stack, lines, `tooltip--${tooltipSide}`, ...(bars.length > 1 ? ['tooltip--multiline'] : []));
    const wrapper = create('ul', 'indicator-wrapper', stack);
    [wrapper, ...bars].forEach((part) => part.setAttribute('role', 'none')); // a picture, not a list
    return create('li', item.class, wrapper, create('div', 'axis-x-label', item.title));
  }

  private _grow(columns: HTMLElement[][], category: number): void {
    // Shorter columns have no bar at this index, and empty bars have nothing to grow.
    const bars = columns.map((column) => column[category]).filter((bar) => bar && !bar.matches('.empty'));
    const legendItem = this._legend?.children[category];
    bars.forEach((bar) => appear(bar, { height: '0px' }, STEP_TIME * category));
    // An entry whose category has no bar to grow stands there from the start, without fading in.
    if (legendItem && bars.length > 0) appear(legendItem, { opacity: 0 }, STEP_TIME * category);
  }
}

function createBar(height: number, { color }: ChartCategory): HTMLElement {
  // A height that is not a number fails this test too, and gets no colour.
  const bar = height > 0 ? paint(create('li', 'indicator'), color) : create('li', 'indicator empty');
  bar.style.height = `${height}px`;
  return bar;
}

/**
 * Page order decides what belongs together: in 10,20 the first number goes to the first category.
 * An item without values gets a column without bars.
 */
function readData(chart: Element): VerticalBarData {
  const sources = (name: string) => [...chart.querySelectorAll<HTMLElement>(`.js-data-list .${name}`)];
  return {
    categories: sources('js-category').map((source) => ({ title: text(source), color: source.dataset.color })),
    items: sources('js-data').map((source) => ({
      title: text(source),
      class: source.dataset.class,
      values: source.dataset.value ? source.dataset.value.split(',').map(parseFloat) : [],
    })),
  };
}
