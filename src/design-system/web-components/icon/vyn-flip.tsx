import { Component, Host, Prop, h } from '@stencil/core';

export type FlipDirection = 'none' | 'horizontal' | 'vertical' | 'both';

const scales: Record<FlipDirection, string> = {
  none: 'scale(1, 1)',
  horizontal: 'scale(-1, 1)',
  vertical: 'scale(1, -1)',
  both: 'scale(-1, -1)',
};

/** Mirrors its content, once: a later direction changes nothing. */
@Component({ tag: 'vyn-flip', styleUrl: '../foundation/_element.scss', shadow: true })
export class VynFlip {
  @Prop() direction: FlipDirection = 'none';
  private transform = scales.none;

  componentWillLoad() {
    this.transform = scales[this.direction] ?? scales.none;
  }

  render() {
    return (
      <Host style={{ display: 'inline-block', transform: this.transform }}>
        <slot />
      </Host>
    );
  }
}
