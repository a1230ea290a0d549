import { Component, Element, State, h } from '@stencil/core';
import { collectSlottedNodes } from '../foundation/slots';

/** Cuts plain text to one line; content with elements in it stays whole. */
@Component({ tag: 'vyn-text-truncate', styleUrl: 'vyn-text-truncate.scss', shadow: true })
export class VynTextTruncate {
  @Element() el!: HTMLElement;
  @State() onlyText = true;

  private readonly inspectContent = () => {
    this.onlyText = collectSlottedNodes(this.el).every((node) => node.nodeType !== Node.ELEMENT_NODE);
  };

  render() {
    return (
      <div class={{ component: true, truncate: this.onlyText }}>
        <slot onSlotchange={this.inspectContent} />
      </div>
    );
  }
}
