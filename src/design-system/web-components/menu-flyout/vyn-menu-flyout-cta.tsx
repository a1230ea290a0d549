import { Component, Element, Host, Prop, State, h } from '@stencil/core';
import { classFlag } from '../foundation/class-flag';
import { Membership } from '../foundation/store';
import { registerPanel, type FlyoutDirection, type MenuFlyoutAction, type MenuFlyoutState } from './menu-flyout-store';

/** A flyout's panel for a call to action. Its arrow has a fixed place. */
@Component({ tag: 'vyn-menu-flyout-cta', styleUrl: 'vyn-menu-flyout-cta.scss', shadow: true })
export class VynMenuFlyoutCta {
  @Element() el!: HTMLElement;

  @Prop() size: 'small' | 'medium' | 'large' | 'auto' = 'auto';

  @State() directionState: FlyoutDirection = 'bottom-right';

  private readonly membership = new Membership<MenuFlyoutState, MenuFlyoutAction>();

  componentWillLoad() {
    this.membership.join(this.el, (store) => [store.mirror(['directionState'], this), registerPanel(store, this.el)]);
  }

  connectedCallback() {
    this.membership.resume();
  }

  disconnectedCallback() {
    this.membership.leave();
  }

  render() {
    return (
      <Host class={{ ...classFlag(this.size), ...classFlag(this.directionState) }}>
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
