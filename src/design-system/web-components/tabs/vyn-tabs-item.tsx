/*
 * Enters one panel in the store of the tabs around it and shows the panel as selected or not.
 * While loading it dispatches a toggle for its own element and starts to mirror the selection. A
 * panel marked as selected announces itself to the store, and the choice comes back through the
 * mirror to the next render.
 */
import { Component, Element, Prop, State, Watch, h } from '@stencil/core';
import { findStore, Membership } from '../foundation/store';
import type { IconName } from '../icon/vyn-icon';
import { TabsActionTypes, type TabsAction, type TabsItemElement, type TabsState } from './tabs-store';

/** The panel of one tab; `vyn-tabs` draws its button. */
@Component({ tag: 'vyn-tabs-item', styleUrl: 'vyn-tabs-item.scss', shadow: true })
export class VynTabsItem {
  @Element() el!: HTMLElement;

  @Prop() label = '';
  /** Turning it true selects the tab. It stays true when another one is selected. */
  @Prop() selected = false;
  @Prop() disabled = false;
  @Prop() iconName: IconName = '';

  @State() selectedTabsItemEl?: TabsItemElement;

  private readonly membership = new Membership<TabsState, TabsAction>();

  componentWillLoad() {
    this.membership.join(this.el, (store) => {
      const toggle = () => store.dispatch({ type: TabsActionTypes.toggleTabsItemEl, tabsItemEl: this.item });
      toggle();
      return [toggle, store.mirror(['selectedTabsItemEl'], this)];
    });
  }

  componentDidLoad() {
    // Stencil does not run a watcher for the initial value, so a panel that starts out selected
    // has to announce itself here.
    this.announceSelection();
  }

  connectedCallback() {
    this.membership.resume();
  }

  disconnectedCallback() {
    this.membership.leave();
  }

  @Watch('selected')
  announceSelection() {
    // Turning the property false dispatches nothing, so it does not deselect the tab.
    if (!this.selected) return;
    findStore<TabsState, TabsAction>(this.el)?.dispatch({
      type: TabsActionTypes.selectTabsItemEl,
      tabsItemEl: this.item,
    });
  }

  private get item() {
    return this.el as TabsItemElement;
  }

  render() {
    const classes = { component: true, selected: this.selectedTabsItemEl === this.el, disabled: this.disabled };
    return (
      <div class={classes} role="tabpanel" aria-label={this.label}>
        <slot />
      </div>
    );
  }
}
