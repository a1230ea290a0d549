import { Component, Element, h } from '@stencil/core';
import { Membership } from '../foundation/store';
import { registerPanel, type MenuFlyoutAction, type MenuFlyoutState } from './menu-flyout-store';

/** A flyout's panel for list items. */
@Component({ tag: 'vyn-menu-flyout-list', styleUrl: 'vyn-menu-flyout-list.scss', shadow: true })
export class VynMenuFlyoutList {
  @Element() el!: HTMLElement;

  private readonly membership = new Membership<MenuFlyoutState, MenuFlyoutAction>();

  componentWillLoad() {
    this.membership.join(this.el, (store) => [registerPanel(store, this.el)]);
  }

  connectedCallback() {
    this.membership.resume();
  }

  disconnectedCallback() {
    this.membership.leave();
  }

  render() {
    return <slot />;
  }
}
