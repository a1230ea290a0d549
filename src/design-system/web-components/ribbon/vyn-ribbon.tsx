import { Component, Host, Prop, h } from '@stencil/core';

/** Lays a short label over an upper corner of its content. */
@Component({ tag: 'vyn-ribbon', styleUrl: 'vyn-ribbon.scss', shadow: true })
export class VynRibbon {
  @Prop() label = 'Ribbon';
  /** A diagonal band, or a tab */
  @Prop() design: 'loop' | 'bookmark' = 'loop';
  @Prop() position: 'left' | 'right' = 'right';
  @Prop() size: 'small' | 'normal' | 'large' = 'normal';

  render() {
    return (
      <Host class={{ [this.design]: true, [this.position]: true, [this.size]: true }}>
        <div class="wrapper">
          <slot />
          <div class="ribbon">
            <span class="label">{this.label}</span>
          </div>
        </div>
      </Host>
    );
  }
}
