import { Component, Element, Prop, State, Watch, h } from '@stencil/core';
import { EASE_IN_QUINT } from '../foundation/easings';
import { enter } from '../foundation/motion';
import { CIRCLE, VIEW_BOX, dashPattern, growArc } from '../foundation/ring';
import { PieChartItem, toSegments } from './segments';

const PALETTE = new Map([
  ['aluminium', '#dde3e7'],
  ['aluminium-tint-2', '#e4e9ec'],
  ['horizon', '#eef3f6'],
  ['turquoise', '#0eaba9'],
  ['azure', '#1781e3'],
  ['iris', '#5944c6'],
  ['orchid', '#a63297'],
  ['pink', '#e61e64'],
  ['light', 'rgba(0, 0, 0, .1)'],
  ['dark', 'rgba(255, 255, 255, .4)'],
]);
const GAP = 3;
/** For each arc and each legend entry */
const STEP_TIME = 300;

/** A ring with an arc for each item. The small one shows only the first item's share, on a track. */
@Component({ tag: 'vyn-pie-chart', styleUrl: 'vyn-pie-chart.scss', shadow: true })
export class VynPieChart {
  @Element() el!: HTMLElement;

  /** A list, or its JSON text */
  @Prop() data: PieChartItem[] | string = [];
  /** The large text in the centre */
  @Prop() value = '';
  @Prop() description?: string;
  @Prop() legendPosition: 'bottom' | 'right' = 'bottom';
  @Prop() size: 'medium' | 'small' = 'medium';
  @Prop() backgroundTheme: 'light' | 'dark' = 'light';

  @State() items: PieChartItem[] = [];

  @Watch('data')
  readData() {
    const items = typeof this.data === 'string' ? parse(this.data) : (this.data ?? []);
    if (Array.isArray(items)) this.items = items;
  }

  componentWillLoad() {
    this.readData();
  }

  componentDidRender() {
    const drawn = (selector: string) => this.el.shadowRoot?.querySelectorAll(selector) ?? [];
    drawn('.segment circle').forEach((arc, index) => growArc(arc, 0, STEP_TIME, STEP_TIME * index));
    drawn('.legend li').forEach((entry, index) =>
      enter(entry, { opacity: 0 }, { duration: STEP_TIME, delay: STEP_TIME * index, easing: EASE_IN_QUINT }),
    );
  }

  private colorOf(name?: string): string | undefined {
    return PALETTE.get(name || this.backgroundTheme);
  }

  render() {
    const isSmall = this.size === 'small';
    const values = this.items.map(({ value }) => value);
    const segments = toSegments(values, this.size === 'medium' ? GAP : 0).slice(0, isSmall ? 1 : undefined);
    const named = this.items.filter(({ label, srHint }) => label || srHint);
    return (
      <div class={`component ${this.legendPosition} ${this.size} ${this.backgroundTheme}`}>
        <div class="ring" aria-hidden="true">
          <div class="chart">
            {isSmall && (
              <svg key="track" class="track" viewBox={VIEW_BOX}>
                <circle {...CIRCLE} stroke={this.colorOf()} />
              </svg>
            )}
            {segments.map(({ rotation, width }, index) => (
              <svg key={index} class="segment" viewBox={VIEW_BOX} style={{ transform: `rotate(${rotation}deg)` }}>
                <circle
                  {...CIRCLE}
                  stroke={this.colorOf(this.items[index].color)}
                  stroke-dasharray={dashPattern(width)}
                />
              </svg>
            ))}
          </div>
          <div class="centre">
            <div class="value">{this.value}</div>
            {!isSmall && <div class="description">{this.description}</div>}
          </div>
        </div>
        {named.length > 0 && (
          <ul class={{ legend: true, 'sr-only': isSmall }}>
            {named.map(({ color, label, srHint }) => (
              <li>
                <span aria-hidden="true">
                  <vyn-icon iconName="icon-record-filled" style={{ color: this.colorOf(color) }} /> {label}
                </span>
                <span class="sr-only">{srHint}</span>
              </li>
            ))}
          </ul>
        )}
      </div>
    );
  }
}

function parse(json: string): unknown {
  try {
    return JSON.parse(json);
  } catch {
    return undefined;
  }
}
