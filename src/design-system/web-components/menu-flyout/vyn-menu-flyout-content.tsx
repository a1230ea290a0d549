import { Component, Element, Host, State, h } from '@stencil/core';
import { classFlag } from '../foundation/class-flag';
import { Membership } from '../foundation/store';
import {
  registerArrow,
  registerPanel,
  type FlyoutDirection,
  type MenuFlyoutAction,
  type MenuFlyoutState,
} from './menu-flyout-store';

/** A flyout's panel for any content. */
@Component({ tag: 'vyn-menu-flyout-content', styleUrl: 'vyn-menu-flyout-content.scss', shadow: true })
export class VynMenuFlyoutContent {
  @Element() el!: HTMLElement;

  @State() directionState: FlyoutDirection = 'bottom-right';

  private readonly membership = new Membership<MenuFlyoutState, MenuFlyoutAction>();

  componentWillLoad() {
    this.membership.join(this.el, (store) => [store.mirror(['directionState'], this), registerPanel(store, this.el)]);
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

  render() {
    return (
      <Host class={classFlag(this.directionState)}>
        <div class="item">
          <div class="arrow"></div>
          <div class="body">
            <slot />
          </div>
        </div>
      </Host>
    );
  }
}
