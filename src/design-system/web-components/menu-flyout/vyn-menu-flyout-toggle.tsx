import { Component, Element, Listen, State, h } from '@stencil/core';
import type { Display } from '../foundation/display';
import { Membership } from '../foundation/store';
import { initialState, MenuFlyoutActionTypes, type MenuFlyoutAction, type MenuFlyoutState } from './menu-flyout-store';

/** The button of a flyout. The panel is placed at the first element in it. */
@Component({
  tag: 'vyn-menu-flyout-toggle',
  styleUrl: 'vyn-menu-flyout-toggle.scss',
  shadow: { delegatesFocus: true },
})
export class VynMenuFlyoutToggle {
  @Element() el!: HTMLElement;

  @State() display: Display = 'closed';
  toggle = initialState.toggle;

  private readonly membership = new Membership<MenuFlyoutState, MenuFlyoutAction>();

  componentWillLoad() {
    this.membership.join(this.el, (store) => {
      const register = (toggleEl?: HTMLElement) =>
        store.dispatch({ type: MenuFlyoutActionTypes.setToggleEl, toggleEl });
      register(this.el);
      return [() => register(undefined), store.mirror(['display', 'toggle'], this)];
    });
  }

  connectedCallback() {
    this.membership.resume();
  }

  disconnectedCallback() {
    this.membership.leave();
  }

  @Listen('click')
  onClick() {
    void this.toggle();
  }

  @Listen('keydown')
  onKeyDown(event: KeyboardEvent) {
    if (![' ', 'Spacebar', 'Enter'].includes(event.key)) return;
    event.preventDefault();
    if (!event.repeat) void this.toggle();
  }

  render() {
    return (
      <button type="button" class="toggle" aria-expanded={String(this.display === 'open')}>
        <slot />
      </button>
    );
  }
}
