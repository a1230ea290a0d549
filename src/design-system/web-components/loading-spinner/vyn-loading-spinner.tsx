import { Component, Prop, h } from '@stencil/core';

@Component({ tag: 'vyn-loading-spinner', styleUrl: 'vyn-loading-spinner.scss', shadow: true })
export class VynLoadingSpinner {
  @Prop() size: 'small' | 'large' = 'small';
  @Prop() srHint = '';

  render() {
    return (
      <div class={{ component: true, [this.size]: true }}>
        <span class="sr-only">{this.srHint}</span>
      </div>
    );
  }
}
