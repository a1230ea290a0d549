import { Component, Prop, h } from '@stencil/core';
import { classFlag } from '../foundation/class-flag';
import type { FlipDirection } from './vyn-flip';

/** One glyph of the icon font. */
@Component({ tag: 'vyn-icon', styleUrl: 'vyn-icon.scss', shadow: true })
export class VynIcon {
  /** The glyph's class, "icon-" included */
  @Prop() iconName = '';
  /** A class of the palette; without one the glyph has the colour of the text around it */
  @Prop() colorClass = '';
  /** 1 to 6: 16, 24, 32, 40, 48 and 56 px */
  @Prop() size = 1;
  @Prop() flip: FlipDirection = 'none';
  /** Scales the glyph out of sight */
  @Prop() hidden = false;
  @Prop() srHint = '';

  render() {
    const glyph = { icon: true, ...classFlag(this.iconName), ...classFlag(this.colorClass), [`s${this.size}`]: true };
    return [
      <vyn-animation animationName={this.hidden ? 'scale-out' : 'scale-in'}>
        <vyn-flip direction={this.flip}>
          <span class={glyph} aria-hidden="true"></span>
        </vyn-flip>
      </vyn-animation>,
      <span class="sr-only">{this.srHint}</span>,
    ];
  }
}
