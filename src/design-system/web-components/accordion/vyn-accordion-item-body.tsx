import { Component, Host, Method, Prop, State, h } from '@stencil/core';
import type { ArrowPosition } from './arrow-position';

const DURATION = 300;

@Component({ tag: 'vyn-accordion-item-body', styleUrl: 'vyn-accordion-item-body.scss', shadow: true })
export class VynAccordionItemBody {
  @Prop() arrowPosition: ArrowPosition = 'right';

  /** Where the body is heading */
  @State() shown = false;
  /** Where it last came to rest */
  @State() isOpen = false;
  @State() animated = false;
  @State() expanded?: boolean;

  private isFirstCall = true;
  private timer?: number;

  /** The first call sets the start; later ones move, and the newest turns a running one round. */
  @Method()
  async toggle(open: boolean): Promise<void> {
    this.shown = open;
    if (this.isFirstCall) {
      this.isFirstCall = false;
      this.isOpen = open;
      return;
    }
    this.animated = true;
    clearTimeout(this.timer);
    this.timer = window.setTimeout(() => (this.isOpen = this.expanded = open), DURATION);
  }

  render() {
    return (
      <Host
        role="group"
        class={{ open: this.isOpen, closed: !this.isOpen && !this.shown }}
        aria-expanded={this.expanded?.toString()}
      >
        <div class={{ component: true, shown: this.shown, animated: this.animated }}>
          <div class="clip">
            <div class="content">
              <slot />
            </div>
          </div>
        </div>
      </Host>
    );
  }
}
