import { Component, Host, Prop, h } from '@stencil/core';
import { classFlag } from '../foundation/class-flag';

/** Shows and hides its content; a change moves from the current look to the new one. */
@Component({ tag: 'vyn-animation', styleUrl: 'vyn-animation.scss', shadow: true })
export class VynAnimation {
  @Prop() animationName?: 'scale-in' | 'scale-out' | 'fade-in' | 'fade-out';

  render() {
    return (
      <Host class={classFlag(this.animationName)}>
        <slot />
      </Host>
    );
  }
}
