import { EASE_IN_OUT_QUINT } from '../../web-components/foundation/easings';
import { enter } from '../../web-components/foundation/motion';
import { create, text } from '../dom-functions';

/** How long a bar grows, and a legend entry fades in. */
export const STEP_TIME = 500;

export interface ChartCategory {
  title: string;
  /** A colour code, or a class of the palette */
  color?: string;
}

export interface ChartItem extends ChartCategory {
  value: number;
}

export function tryGetData(chart: Element): ChartItem[] {
  return [...chart.querySelectorAll<HTMLElement>('.js-data')].map((source) => ({
    title: text(source),
    value: parseFloat(source.dataset.value ?? ''),
    color: source.dataset.color,
  }));
}

export function removeAllChildren(element?: Element | null): void {
  element?.replaceChildren();
}

export function createLegendItem({ title, color }: ChartCategory): HTMLElement {
  if (typeof title !== 'string') throw new Error('Expected HTML string');
  return create('li', '', paint(create('span', 'bullet'), color), create('span', '', title));
}

export function isColor(value?: string): boolean {
  return value?.startsWith('#') ?? false;
}

export function paint(element: HTMLElement, color = ''): HTMLElement {
  if (isColor(color)) element.style.backgroundColor = color;
  else element.className = `${element.className} ${color}`.trim();
  return element;
}

/** The style sheet shows the label; screen readers hear it as the name of a picture. */
export function addTooltip(element: Element, lines: string[], ...classes: string[]): void {
  const label = lines.join('\n').trim();
  if (!label) return;
  element.classList.add('tooltip', ...classes);
  element.setAttribute('role', 'img');
  element.setAttribute('aria-label', label);
}

export function appear(element: Element, from: Keyframe, delay: number): void {
  enter(element, from, { duration: STEP_TIME, delay, easing: EASE_IN_OUT_QUINT });
}
