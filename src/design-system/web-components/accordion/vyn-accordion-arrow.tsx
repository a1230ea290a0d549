import { Component, Prop, h } from '@stencil/core';
import type { ArrowPosition } from './arrow-position';

/** The chevron of a header: two bars that turn. */
@Component({ tag: 'vyn-accordion-arrow', styleUrl: 'vyn-accordion-arrow.scss', shadow: true })
export class VynAccordionArrow {
  @Prop({ reflect: true }) direction: 'up' | 'down' = 'down';
  @Prop() hover = false;
  @Prop({ reflect: true }) arrowPosition: ArrowPosition = 'right';

  render() {
    return <div class={{ component: true, hover: this.hover }} />;
  }
}
