/*
 * Draws each item as an arc in an SVG of its own, turned to where the arc before it ended. The
 * data comes from the constructor's argument or from the page; update clears the ring and the
 * legend, works out the shares and adds segments and entries in one pass. A running sum of the
 * drawn shares sets both the angle and the delay of each segment, so the ring closes piece by
 * piece.
 */
import { CIRCLE, CIRCUMFERENCE, VIEW_BOX, dashPattern, growArc } from '../../web-components/foundation/ring';
import { DomElement } from '../dom-element';
import { searchAndInitialize } from '../utils';
import { ChartItem, appear, createLegendItem, isColor, removeAllChildren, tryGetData } from './chart-functions';

const MINIMUM_SHARE = 0.03;
const GAP = 3;
const START_ANGLE = 9;
/** For the whole ring */
const DRAWING_TIME = 1500;

/**
 * Counts across all charts and redraws, since the ids made from it must be unique in the page.
 */
let segmentCount = 0;

export function initPieChart(): void {
  searchAndInitialize('.pie-chart', (element) => new PieChart(element));
}

/** A ring of segments, with the last item's figure in its middle. */
export class PieChart extends DomElement {
  private readonly _chart = this.element.querySelector('.js-chart');
  private readonly _legend = this.element.querySelector('.js-legend');
  private readonly _unit = this.getAttribute('data-unit') ?? '';
  private readonly _alwaysShowLegend = this.element.hasAttribute('data-always-show-legend');
  private _data: ChartItem[] = [];

  constructor(element: HTMLElement, data?: ChartItem[]) {
    super(element);
    this.update(data ?? tryGetData(element));
  }

  update(data?: ChartItem[]): void {
    this._data = data ?? this._data;
    this._clear();

    // Infinity makes every share 0 when the values add up to 0, where a division by 0 would give
    // NaN.
    const total = this._data.reduce((sum, { value }) => sum + value, 0) || Infinity;
    const drawnShares = withMinimum(this._data.map(({ value }) => value / total));
    let drawn = 0;
    this._data.forEach((item, index) => {
      // The name tells the true share, rounded down, while the arc may be drawn larger: 1 of 100
      // says 1% and covers 3%.
      this._addSegment(item, Math.floor((100 * item.value) / total), drawn, drawnShares[index]);
      this._addLegendItem(item, DRAWING_TIME * drawn);
      drawn += drawnShares[index];
    });
    // Without items this is undefined, which empties the centre.
    this._showInCentre(this._data.at(-1));
  }

  destroy(): void {
    this._data = [];
    this._clear();
  }

  private _clear(): void {
    removeAllChildren(this._chart);
    removeAllChildren(this._legend);
  }

  /** `start` and `share` are parts of the whole ring. */
  private _addSegment({ title, value, color = '' }: ChartItem, percent: number, start: number, share: number): void {
    // The first template raises the counter and the second reads it, so both ids carry the same
    // number.
    const [titleId, descId] = [`title-${++segmentCount}`, `desc-${segmentCount}`];
    const circle = createSvg('circle', {
      ...CIRCLE,
      role: 'presentation',
      [isColor(color) ? 'stroke' : 'class']: color,
      'stroke-dasharray': dashPattern(share * CIRCUMFERENCE - GAP),
    });
    const segment = createSvg(
      'svg',
      { viewBox: VIEW_BOX, role: 'img', 'aria-labelledby': `${titleId} ${descId}` },
      createSvg('title', { id: titleId }, `Pie chart segment ${percent}%`),
      createSvg('desc', { id: descId }, `${title}: ${value}`),
      circle,
    );
    // For the values 1, 1 and 98 the third segment starts at 0.06 of the ring, which is 9 + 21.6 =
    // 30.6 degrees.
    segment.style.transform = `rotate(${START_ANGLE + 360 * start}deg)`;
    this._chart?.append(segment);
    // Both times grow with the shares, to keep one pace around the ring: that third segment gets
    // 1410 and 90, together the full 1500.
    growArc(circle, 0.5, DRAWING_TIME * share, DRAWING_TIME * start);
  }

  private _addLegendItem(item: ChartItem, delay: number): void {
    if (!this._legend || (this._data.length === 1 && !this._alwaysShowLegend)) return;
    appear(this._legend.appendChild(createLegendItem(item)), { opacity: 0 }, delay);
  }

  private _showInCentre(item?: ChartItem): void {
    // Strings given to replaceChildren become text nodes, so markup in a title or unit is shown
    // and not parsed.
    this.element.querySelector('.meta .title')?.replaceChildren(item ? `${item.value} ${this._unit}` : '');
    this.element.querySelector('.meta .subtitle')?.replaceChildren(item?.title ?? '');
  }
}

/** Raises the shares that would not be seen, at the cost of the others. */
function withMinimum(shares: number[]): number[] {
  const small = shares.filter((share) => share < MINIMUM_SHARE);
  const deficit = small.reduce((sum, share) => sum + MINIMUM_SHARE - share, 0);
  // With shares of 0.01, 0.01 and 0.98 the deficit is 0.04 and one share is left to bear it.
  // Without a deficit the division is skipped, which matters for an empty list, where it would be
  // 0 by 0.
  const reduction = deficit && deficit / (shares.length - small.length);
  return shares.map((share) => Math.max(MINIMUM_SHARE, share - reduction));
}

function createSvg(tag: string, attributes: Record<string, string>, ...children: (Node | string)[]): SVGElement {
  // The namespace is needed, as createElement would make unknown HTML elements that draw nothing.
  const element = document.createElementNS('http://www.w3.org/2000/svg', tag);
  Object.entries(attributes).forEach(([name, value]) => element.setAttribute(name, value));
  element.append(...children);
  return element;
}
