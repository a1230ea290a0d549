import { Component, h } from '@stencil/core';

/** A block with space around it, for the content of a body. */
@Component({ tag: 'vyn-accordion-item-section', styleUrl: 'vyn-accordion-item-section.scss', shadow: true })
export class VynAccordionItemSection {
  render() {
    return <slot />;
  }
}
