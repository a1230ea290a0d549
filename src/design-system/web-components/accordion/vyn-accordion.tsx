import { Component, Element, Method, Prop, Watch, h } from '@stencil/core';
import { watchSlotContent } from '../foundation/slots';
import type { ArrowPosition } from './arrow-position';
import type { VynAccordionItemHeader } from './vyn-accordion-item-header';

/** Sections that fold out. Its items may lie at any depth; a position outside their list names none. */
@Component({ tag: 'vyn-accordion', styleUrl: 'vyn-accordion.scss', shadow: true })
export class VynAccordion {
  @Element() el!: HTMLElement;

  @Prop() arrowPosition: ArrowPosition = 'right';
  /** Without it, opening an item closes the others */
  @Prop() keepOpen = false;

  private items: HTMLElement[] = [];
  private openedItems: number[] = [];
  private stopWatching?: () => void;

  @Method()
  async toggle(index: number): Promise<void> {
    this.closeOthers(index);
    this.setOpen(index, !isOpen(this.items[index]));
  }

  @Method()
  async open(index: number): Promise<void> {
    this.closeOthers(index);
    this.setOpen(index, true);
  }

  @Method()
  async close(index: number): Promise<void> {
    this.closeOthers(index);
    this.setOpen(index, false);
  }

  /** Only where all items may be open at once */
  @Method()
  async openAll(): Promise<void> {
    if (this.keepOpen || this.items.length === 1) this.setAllOpen(true);
  }

  @Method()
  async closeAll(): Promise<void> {
    this.setAllOpen(false);
  }

  componentWillLoad() {
    this.initialize();
  }

  componentDidLoad() {
    this.followContent();
  }

  connectedCallback() {
    if (this.stopWatching) this.followContent();
  }

  disconnectedCallback() {
    this.stopWatching?.();
  }

  @Watch('arrowPosition')
  @Watch('keepOpen')
  initialize() {
    this.items = [...this.el.querySelectorAll<HTMLElement>('vyn-accordion-item')];
    this.openedItems = [];
    this.items.forEach((item, index) => {
      const header = headerOf(item);
      if (!header) return;
      this.setOpen(index, isOpen(item));
      for (const part of [item, header, item.querySelector('vyn-accordion-item-body')]) {
        part?.setAttribute('arrow-position', this.arrowPosition);
      }
      header.toggle = () => this.toggle(index);
    });
  }

  /** Takes in what came while nobody was watching, too. */
  private followContent() {
    this.initialize();
    this.stopWatching = watchSlotContent(this.el, () => this.initialize());
  }

  private closeOthers(index: number) {
    const others = this.openedItems.filter((opened) => opened !== index);
    this.openedItems = [];
    others.forEach((other) => this.setOpen(other, false));
  }

  private setAllOpen(open: boolean) {
    this.openedItems = [];
    this.items.forEach((_item, index) => this.setOpen(index, open));
  }

  private setOpen(index: number, open: boolean) {
    const item = this.items[index];
    if (!headerOf(item)) return;
    item.setAttribute('open', String(open));
    if (open && !this.keepOpen) this.openedItems.push(index);
  }

  render() {
    return <slot />;
  }
}

function headerOf(item?: HTMLElement) {
  return item?.querySelector<HTMLElement & VynAccordionItemHeader>('vyn-accordion-item-header');
}

function isOpen(item?: HTMLElement): boolean {
  return (item?.getAttribute('open') ?? 'false') !== 'false';
}
