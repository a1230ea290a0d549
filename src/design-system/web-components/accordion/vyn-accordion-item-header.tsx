import { Component, Listen, Method, Prop, State, h } from '@stencil/core';
import type { ArrowPosition } from './arrow-position';

@Component({ tag: 'vyn-accordion-item-header', styleUrl: 'vyn-accordion-item-header.scss', shadow: true })
export class VynAccordionItemHeader {
  @Prop() arrowPosition: ArrowPosition = 'right';
  @Prop() expand = false;
  /** Set by the accordion */
  @Prop() toggle: () => unknown = () => '';

  @State() hover = false;

  @Method()
  async openItem(): Promise<void> {
    if (!this.expand) this.toggle();
  }

  @Method()
  async closeItem(): Promise<void> {
    if (this.expand) this.toggle();
  }

  @Listen('click')
  onClick() {
    this.toggle();
  }

  @Listen('mouseover')
  @Listen('mouseout')
  onHover({ type }: MouseEvent) {
    this.hover = type === 'mouseover';
  }

  render() {
    return (
      <button type="button" class={this.arrowPosition} aria-expanded={String(this.expand)}>
        <span class={{ content: true, 'sr-only': this.arrowPosition === 'center' }}>
          <slot />
        </span>
        <vyn-accordion-arrow
          arrowPosition={this.arrowPosition}
          direction={this.expand ? 'up' : 'down'}
          hover={this.hover}
        />
      </button>
    );
  }
}
