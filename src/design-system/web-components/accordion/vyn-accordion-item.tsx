import { Component, Element, Prop, Watch, h } from '@stencil/core';
import type { VynAccordionItemBody } from './vyn-accordion-item-body';

/** One section of an accordion: a header and a body. */
@Component({ tag: 'vyn-accordion-item', styleUrl: 'vyn-accordion-item.scss', shadow: true })
export class VynAccordionItem {
  @Element() el!: HTMLElement;

  @Prop() open = false;

  private isLoaded = false;

  componentWillLoad() {
    this.updateHeader();
  }

  componentDidLoad() {
    this.isLoaded = true;
    this.updateBody();
  }

  @Watch('open')
  updateHeader() {
    this.el.querySelector('vyn-accordion-item-header')?.setAttribute('expand', String(this.open));
  }

  @Watch('open')
  updateBody() {
    if (this.isLoaded)
      void this.el.querySelector<HTMLElement & VynAccordionItemBody>('vyn-accordion-item-body')?.toggle(this.open);
  }

  render() {
    return <slot />;
  }
}
