import { Component, Prop, h } from '@stencil/core';

/** A scroll arrow on a background that lets the content under it fade out. */
@Component({ tag: 'vyn-arrow', styleUrl: 'vyn-arrow.scss', shadow: true })
export class VynArrow {
  @Prop() direction: 'left' | 'right' | 'up' | 'down' = 'down';
  @Prop() hideArrow = false;
  @Prop() hideBackground = false;

  render() {
    return (
      <vyn-animation animationName={this.hideBackground ? 'fade-out' : 'fade-in'}>
        <div class={{ component: true, [this.direction]: true }}>
          <div class="container">
            <vyn-animation animationName={this.hideArrow ? 'scale-out' : 'scale-in'}>
              <div class="arrow">
                <span class="bar"></span>
                <span class="bar"></span>
              </div>
            </vyn-animation>
          </div>
        </div>
      </vyn-animation>
    );
  }
}
