import { Component, Host, Prop, h } from '@stencil/core';

/** Lays out the buttons inside it. */
@Component({ tag: 'vyn-button-group', styleUrl: 'vyn-button-group.scss', shadow: true })
export class VynButtonGroup {
  @Prop() layout: 'responsive' | 'fixed' | 'fullwidth' | 'fill' = 'responsive';

  render() {
    return (
      <Host class={this.layout}>
        <div class={{ component: true, [this.layout]: true }}>
          <slot />
        </div>
      </Host>
    );
  }
}
