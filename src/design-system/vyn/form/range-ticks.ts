import { DomElement } from '../dom-element';
import { create } from '../dom-functions';
import { clamp } from '../utils';

/** Kept free at both ends of the track. */
export const INSET = 32;

interface Tick {
  value: number;
  block: HTMLElement;
  label: HTMLElement;
  /** Of the block, in its row. */
  left: number;
  width: number;
}

interface Snap {
  value: number;
  /** Where the middle of the thumb belongs. */
  centre: number;
}

/** The row of ticks under a slider, from the options of a list. */
export class RangeTicks extends DomElement {
  private readonly ticks: Tick[];

  constructor(list: Element | null) {
    super('div');
    this.ticks = [...(list?.querySelectorAll('option') ?? [])]
      .map(createTick)
      .filter(({ value }) => !Number.isNaN(value))
      .sort((one, other) => one.value - other.value);
    this.addClass('range-slider').element.append(...this.ticks.map(({ block }) => block));
  }

  get values(): number[] {
    return this.ticks.map(({ value }) => value);
  }

  /** A single tick is only a label. */
  get snaps(): boolean {
    return this.ticks.length > 1;
  }

  layout(trackWidth: number, container: HTMLElement): void {
    if (!this.snaps) return;
    const [first, last] = this.ends;
    const itemWidth = trackWidth / (this.ticks.length - 1);
    let left = 0;
    for (const tick of this.ticks) {
      tick.left = left;
      tick.width = Math.floor(tick === first || tick === last ? itemWidth / 2 + INSET : itemWidth);
      tick.block.style.width = `${tick.width}px`;
      left += tick.width;
    }
    placeEdgeLabel(first.label, 'left', container);
    placeEdgeLabel(last.label, 'right', container);
  }

  /** A value between two ticks belongs to the lower one. */
  snapByValue(value: number): Snap {
    if (Number.isNaN(value)) throw new Error('Could not determine snap value');
    return this.snapTo(this.ticks.findLast((tick) => tick.value <= value) ?? this.ticks[0]);
  }

  snapByPosition(position: number): Snap {
    if (Number.isNaN(position)) throw new Error('position is not a number');
    const [first] = this.ends;
    return this.snapTo((position > first.width && this.ticks.findLast(({ left }) => left <= position)) || first);
  }

  /** The value that many ticks away. One that is no tick's stays. */
  neighbour(value: number, steps: number): number {
    const { values } = this;
    const index = values.indexOf(value);
    return index < 0 ? value : values[clamp(index + steps, 0, values.length - 1)];
  }

  markActive(value: number): void {
    if (!this.snaps) return;
    this.ticks.forEach((tick) => tick.block.classList.toggle('range-tick--active', tick.value === value));
  }

  private get ends(): [Tick, Tick] {
    return [this.ticks[0], this.ticks[this.ticks.length - 1]];
  }

  private snapTo(tick: Tick): Snap {
    const [first, last] = this.ends;
    const { value, left, width } = tick;
    if (tick === first) return { value, centre: INSET };
    return { value, centre: tick === last ? left + width - INSET - 1 : left + width / 2 };
  }
}

/** At most two decimals, without trailing zeros. */
export function formatValue(value: number): string {
  return String(Number(value.toFixed(2)));
}

function createTick(option: HTMLOptionElement): Tick {
  const value = parseFloat(option.text);
  const label = create('span', 'range-tick__label', option.getAttribute('label') || formatValue(value));
  const block = create('div', 'range-tick', label);
  block.dataset['value'] = String(value);
  return { value, block, label, left: 0, width: 0 };
}

/** Centres a short label under its tick; a long one begins at the edge. */
function placeEdgeLabel(label: HTMLElement, side: 'left' | 'right', container: HTMLElement): void {
  const copy = label.cloneNode(true) as HTMLElement;
  copy.style.cssText = 'display: inline-block; visibility: hidden';
  container.append(copy);
  const halfWidth = copy.offsetWidth / 2;
  copy.remove();
  label.style.cssText = halfWidth < INSET ? `${side}: ${Math.floor(INSET - halfWidth)}px; text-align: ${side}` : '';
}
