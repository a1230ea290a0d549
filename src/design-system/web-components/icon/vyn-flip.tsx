import { Component, Host, Prop, h } from '@stencil/core';
import { type FlipDirection, flipOf } from './flip';

/** Mirrors its content, once: a later direction changes nothing. */
@Component({ tag: 'vyn-flip', styleUrl: '../foundation/_element.scss', shadow: true })
export class VynFlip {
  @Prop() direction: FlipDirection = 'none';
  private transform = flipOf('none');

  componentWillLoad() {
    this.transform = flipOf(this.direction);
  }

  render() {
    return (
      <Host style={{ display: 'inline-block', transform: this.transform }}>
        <slot />
      </Host>
    );
  }
}
