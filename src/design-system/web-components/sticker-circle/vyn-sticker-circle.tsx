import { Component, Prop, h } from '@stencil/core';
import { classFlag } from '../foundation/class-flag';
import { afterResize } from '../foundation/resize';

const TEXT_MARGIN = 32;

/** A round sticker over its content. The slot "text" holds its words; screen readers hear only the hint. */
@Component({ tag: 'vyn-sticker-circle', styleUrl: 'vyn-sticker-circle.scss', shadow: true })
export class VynStickerCircle {
  /** Diameter in px, before scaling */
  @Prop() size = 112;
  @Prop() colorClass = 'tl-white';
  @Prop() bgColorClass = 'orchid';
  @Prop() srHint = '';
  /** Like the three other edges, in percent of the content area */
  @Prop() top?: number;
  @Prop() bottom?: number;
  @Prop() left?: number;
  @Prop() right?: number;
  /** The width in px that the layout is drawn for; the sticker scales with the real one */
  @Prop() contentWidth?: number;

  private areaEl?: HTMLElement;
  private stickerEl?: HTMLElement;
  private stopListening?: () => void;

  connectedCallback() {
    this.stopListening = afterResize(() => this.scale());
    this.scale();
  }

  componentDidLoad() {
    this.scale();
  }

  disconnectedCallback() {
    this.stopListening?.();
  }

  private scale() {
    if (!this.contentWidth || !this.areaEl || !this.stickerEl) return;
    this.stickerEl.style.transform = `scale(${this.areaEl.clientWidth / this.contentWidth})`;
  }

  render() {
    const size = `${this.size}px`;
    const textSize = `${this.size - TEXT_MARGIN}px`;
    const [top, bottom, left, right] = [this.top, this.bottom, this.left, this.right].map(percent);
    const transformOrigin = `${top ? 'top' : 'bottom'} ${left ? 'left' : 'right'}`;
    return [
      <div class="component" ref={(area) => (this.areaEl = area)}>
        <div
          class={{ sticker: true, ...classFlag(this.colorClass), [`bg-${this.bgColorClass}`]: true }}
          style={{ width: size, height: size, top, bottom, left, right, transformOrigin }}
          ref={(sticker) => (this.stickerEl = sticker)}
        >
          <div class="text" style={{ maxWidth: textSize, maxHeight: textSize }} aria-hidden="true">
            <slot name="text">
              <p>TEXT</p>
            </slot>
          </div>
        </div>
        <div class="slot" style={this.contentWidth ? {} : { minWidth: size, minHeight: size }}>
          <slot />
        </div>
      </div>,
      <span class="sr-only">{this.srHint}</span>,
    ];
  }
}

function percent(value?: number): string | undefined {
  return typeof value === 'number' ? `${value}%` : undefined;
}
