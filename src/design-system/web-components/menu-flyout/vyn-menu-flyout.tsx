import { Component, Element, Listen, Method, Prop, State, Watch, h } from '@stencil/core';
import { animate, jump } from '../foundation/animate';
import { toCallback, type Callback } from '../foundation/callback';
import { isOpenOrOpening, type Display } from '../foundation/display';
import { createStore } from '../foundation/store';
import {
  initialState,
  MenuFlyoutActionTypes,
  reducer,
  type FlyoutDirection,
  type MenuFlyoutStore,
} from './menu-flyout-store';
import { isAbove, OFFSET, placePanel } from './placement';

const DURATION = 300;
const HIDDEN = { opacity: '0', transform: 'translateY(0px)' };

/** A panel that floats at its toggle. It holds a toggle and one of content, call to action and list. */
@Component({ tag: 'vyn-menu-flyout', styleUrl: 'vyn-menu-flyout.scss', shadow: true })
export class VynMenuFlyout {
  @Element() el!: HTMLElement;

  /** Where the panel opens when the window has room there */
  @Prop() direction: FlyoutDirection = 'bottom-right';
  /** Closes also at a click inside the panel */
  @Prop() closeOnClick = false;
  @Prop() displayChangeCallback?: Callback<[display: Display]>;

  @State() display: Display = 'closed';
  directionState = initialState.directionState;
  contentEl?: HTMLElement;
  toggleEl?: HTMLElement;
  arrowEls: HTMLElement[] = [];

  private store?: MenuFlyoutStore;
  private stopMirroring?: () => void;
  private clickedInside = false;

  connectedCallback() {
    this.store ??= createStore(this.el, reducer, initialState);
    this.stopMirroring = this.store.mirror(['display', 'directionState', 'contentEl', 'toggleEl', 'arrowEls'], this);
  }

  componentWillLoad() {
    this.setDirectionState(this.direction);
    this.store?.dispatch({ type: MenuFlyoutActionTypes.setToggle, toggle: () => this.toggle() });
  }

  disconnectedCallback() {
    this.stopMirroring?.();
  }

  /** Does nothing while the panel moves. */
  @Method()
  async toggle(): Promise<void> {
    if (this.display === 'open') await this.close();
    else if (this.display === 'closed') await this.open();
  }

  @Method()
  async open(): Promise<void> {
    const { contentEl: panel, toggleEl: toggle } = this;
    if (!panel || isOpenOrOpening(this.display)) return;

    this.setDisplay('opening');
    jump(panel, { ...HIDDEN, display: 'block', width: '' });
    if (toggle) {
      this.setDirectionState(
        placePanel({ flyout: this.el, panel, toggle, arrows: this.arrowEls }, this.directionState),
      );
    }
    const slide = isAbove(this.directionState) ? -OFFSET : OFFSET;
    if (await animate(panel, { opacity: '1', transform: `translateY(${slide}px)` }, DURATION)) this.setDisplay('open');
  }

  @Method()
  async close(): Promise<void> {
    const panel = this.contentEl;
    if (!panel || this.display === 'closed') return;

    this.setDisplay('closing');
    if (!(await animate(panel, HIDDEN, DURATION))) return;
    if (panel.contains(document.activeElement)) this.toggleEl?.focus(); // it would be lost with the panel
    Object.assign(panel.style, { display: 'none', width: '' });
    this.setDirectionState(this.direction);
    this.setDisplay('closed');
  }

  @Watch('direction')
  async directionChanged() {
    const wasShown = this.display !== 'closed';
    if (wasShown) await this.close();
    this.setDirectionState(this.direction);
    if (wasShown) await this.open();
  }

  @Watch('display')
  displayChanged(display: Display) {
    toCallback(this.displayChangeCallback)(display);
  }

  @Listen('click')
  onClick() {
    this.clickedInside = true;
  }

  @Listen('click', { target: 'window' })
  onWindowClick() {
    if (!this.clickedInside || (this.closeOnClick && this.display === 'open')) void this.close();
    this.clickedInside = false;
  }

  /** When the focus moves on, the panel must not cover what gets it. */
  @Listen('focusout')
  onFocusOut({ relatedTarget }: FocusEvent) {
    if (relatedTarget && !this.el.contains(relatedTarget as Node)) void this.close();
  }

  private setDisplay(display: Display) {
    this.store?.dispatch({ type: MenuFlyoutActionTypes.setDisplay, display });
  }

  private setDirectionState(directionState: FlyoutDirection) {
    this.store?.dispatch({ type: MenuFlyoutActionTypes.setDirectionState, directionState });
  }

  render() {
    return <slot />;
  }
}
