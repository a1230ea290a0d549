import { Component, Element, Host, Listen, Prop, State, h } from '@stencil/core';
import { classFlag } from '../foundation/class-flag';
import { Membership } from '../foundation/store';
import { registerArrow, type FlyoutDirection, type MenuFlyoutAction, type MenuFlyoutState } from './menu-flyout-store';

/** A link in a flyout's list. Without an address it acts through its click listeners. */
@Component({ tag: 'vyn-menu-flyout-list-item', styleUrl: 'vyn-menu-flyout-list-item.scss', shadow: true })
export class VynMenuFlyoutListItem {
  @Element() el!: HTMLElement;

  @Prop() selectable = true;
  @Prop() href = 'javascript:void(0)';
  @Prop() disabled = false;

  @State() directionState: FlyoutDirection = 'bottom-right';

  private readonly membership = new Membership<MenuFlyoutState, MenuFlyoutAction>();

  componentWillLoad() {
    this.membership.join(this.el, (store) => [store.mirror(['directionState'], this)]);
  }

  componentDidLoad() {
    this.membership.join(this.el, (store) => [registerArrow(store, this.el)]);
  }

  connectedCallback() {
    this.membership.resume();
  }

  disconnectedCallback() {
    this.membership.leave();
  }

  /** On the way down, so that the page's listeners on a disabled entry do not hear it either. */
  @Listen('click', { capture: true })
  onClick(event: MouseEvent) {
    if (!this.disabled) return;
    event.preventDefault();
    event.stopImmediatePropagation();
  }

  render() {
    const { disabled } = this;
    return (
      <Host class={{ selectable: this.selectable && !disabled, disabled, ...classFlag(this.directionState) }}>
        <div class="item">
          <div class="arrow"></div>
          <a class={{ body: true, disabled }} href={this.href} aria-disabled={disabled ? 'true' : undefined}>
            <slot />
          </a>
        </div>
      </Host>
    );
  }
}
