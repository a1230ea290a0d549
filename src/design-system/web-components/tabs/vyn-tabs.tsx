/*
 * Draws a button for each panel, keeps one tab selected and slides the row when it is too long. A
 * click is dispatched to the store; the mirrored fields then change, which redraws the buttons and
 * moves the indicator. The watcher on the selection brings the tab into view and tells the page.
 * Arrows, swipes, focus and selection all slide the row through `moveStrip`, which shares `moving`
 * and `translation` with the other methods. Positions are measured on drawn elements, so listening
 * and measuring have to wait for the first render.
 */
import { Component, Element, Prop, State, Watch, h } from '@stencil/core';
import { animate } from '../foundation/animate';
import { toCallback, type Callback } from '../foundation/callback';
import { EASE_OUT_QUAD } from '../foundation/easings';
import { afterResize } from '../foundation/resize';
import { createStore, type Store } from '../foundation/store';
import { hiddenSide, moveToShow, overflows, type Measures, type Side } from './strip';
import { onSwipe } from './swipe';
import {
  initialState,
  reducer,
  TabsActionTypes,
  type TabsAction,
  type TabsItemElement,
  type TabsState,
} from './tabs-store';

const DURATION = 200;

/** A row of tabs above the panel of the selected one. A row that is too long scrolls sideways. */
@Component({ tag: 'vyn-tabs', styleUrl: 'vyn-tabs.scss', shadow: true })
export class VynTabs {
  @Element() el!: HTMLElement;

  /** Hears every selection but the first */
  @Prop() changeCallback?: Callback<[item: TabsItemElement]>;

  @State() tabsItemElsSorted: TabsItemElement[] = [];
  @State() selectedTabsItemEl?: TabsItemElement;
  @State() hideLeftArrow = true;
  @State() hideRightArrow = true;

  private store?: Store<TabsState, TabsAction>;
  private undos: (() => void)[] = [];
  private loaded = false;
  /**
   * While this is true the indicator jumps to its place instead of gliding. The first change from
   * one tab to another after loading ends that.
   */
  private initialSelection = true;
  /**
   * True while the strip slides. Further moves are then dropped, not queued, and the arrows keep
   * their state.
   */
  private moving = false;
  /**
   * The offset in pixels that the strip has or is sliding to; a negative one shows tabs further to
   * the right.
   */
  private translation = 0;

  private header!: HTMLElement;
  private strip!: HTMLElement;
  private indicator!: HTMLElement;
  private list!: HTMLElement;
  private readonly arrows: Partial<Record<Side, HTMLElement>> = {};
  private buttons = new Map<TabsItemElement, HTMLElement>();

  connectedCallback() {
    // The store outlives a move of the element within the page. Only the mirror is set up again,
    // since disconnecting undoes it.
    this.store ??= createStore(this.el, reducer, initialState);
    this.undos.push(this.store.mirror(['tabsItemElsSorted', 'selectedTabsItemEl'], this));
    // On the first connection there is no header to listen on yet, so `componentDidLoad` does it.
    // That method does not run again when the element returns, and this line takes over.
    if (this.loaded) this.listen();
  }

  componentDidLoad() {
    this.showArrows();
    this.ensureSelection();
    // An element taken out before it has loaded has already run its undos, so listeners added now
    // would stay behind. If it comes back, `connectedCallback` adds them.
    if (this.el.isConnected) this.listen();
    this.loaded = true;
  }

  componentDidUpdate() {
    // When the selected tab is removed, the shorter list is drawn first and the replacement chosen
    // here. The next update finds a valid selection and dispatches nothing, so this does not go
    // round in circles.
    if (this.loaded) this.ensureSelection();
    this.showArrows();
    void this.moveIndicator();
  }

  disconnectedCallback() {
    // `splice(0)` empties the list as it hands out the undos, so each runs once and a later
    // connection starts afresh.
    this.undos.splice(0).forEach((undo) => undo());
  }

  @Watch('selectedTabsItemEl')
  onSelectionChange(item: TabsItemElement, previous?: TabsItemElement) {
    // The first selection has no predecessor, and changes before loading is over are settled
    // silently. Neither reaches the page.
    if (!this.loaded || !previous) return;
    this.initialSelection = false;
    this.bringIntoView(item);
    // The page may be in the middle of drawing itself, and then must not change its state.
    queueMicrotask(() => toCallback(this.changeCallback)(item));
  }

  private listen() {
    // A swipe to the left pulls in what is hidden on the right, hence the swapped sides.
    this.undos.push(
      onSwipe(this.header, (towards) => this.scrollToSide(towards === 'left' ? 'right' : 'left')),
      afterResize(() => {
        this.showArrows();
        // When the window grows until the whole strip fits, an offset left from before would keep
        // the row shifted.
        if (this.header.clientWidth >= this.strip.clientWidth) void this.moveStrip(0);
      }),
    );
  }

  private select(tabsItemEl: TabsItemElement) {
    this.store?.dispatch({ type: TabsActionTypes.selectTabsItemEl, tabsItemEl });
  }

  /** The first tab stands in when none is selected, or the selected one has left the page. */
  private ensureSelection() {
    const items = this.tabsItemElsSorted;
    if (items.length > 0 && !items.some((item) => item === this.selectedTabsItemEl)) this.select(items[0]);
  }

  private scrollToSide(side: Side) {
    const measures = this.measure();
    if (!overflows(measures, side)) return;
    // The search must start at the visible part, to find the nearest hidden tab. On the left that
    // means going backwards; in document order it would jump straight to the first tab.
    const items = side === 'left' ? [...this.tabsItemElsSorted].reverse() : this.tabsItemElsSorted;
    const next = items.find((item) => {
      const tab = this.boxOf(item);
      return tab && hiddenSide(measures, tab) === side;
    });
    if (next) this.bringIntoView(next);
  }

  private bringIntoView(item: TabsItemElement) {
    const tab = this.boxOf(item);
    // With a header from 0 to 300, arrows 20 wide, a list from 0 to 500 and no offset, a tab from
    // 290 to 350 needs min(350 - 300 + 20, 200) = 70. The offset becomes -70 and the tab ends at
    // 280, just beside the right arrow.
    if (tab) void this.moveStrip(this.translation - moveToShow(this.measure(), tab));
  }

  private async moveStrip(translation: number) {
    if (this.moving || translation === this.translation) return;
    this.moving = true;
    this.translation = translation;
    await animate(this.strip, { transform: `translateX(${translation}px)` }, DURATION, { easing: EASE_OUT_QUAD });
    this.strip.getAnimations().forEach((move) => move.finish()); // a busy browser lags behind the clock
    this.moving = false;
    // This has to follow the reset of `moving`, or `showArrows` would return at once and leave the
    // arrows as they were before the slide.
    this.showArrows();
  }

  private async moveIndicator() {
    const tab = this.selectedTabsItemEl && this.boxOf(this.selectedTabsItemEl);
    if (!tab) return;
    // Both boxes shift together while the strip slides, so their difference is the tab's place
    // within the strip at any moment.
    const left = tab.left - this.strip.getBoundingClientRect().left;
    const place = { transform: `translateX(${left}px)`, width: `${tab.width}px` };
    await animate(this.indicator, place, this.initialSelection ? 0 : DURATION, { easing: EASE_OUT_QUAD });
    this.indicator.style.visibility = 'inherit';
  }

  private showArrows() {
    // Measured in mid-slide, the boxes would give a passing position. `moveStrip` calls again when
    // it is done.
    if (this.moving) return;
    const measures = this.measure();
    // Assigning an unchanged value to a state field triggers no render in Stencil, so calling this
    // after each update comes to rest.
    this.hideLeftArrow = !overflows(measures, 'left');
    this.hideRightArrow = !overflows(measures, 'right');
  }

  private measure(): Measures {
    return {
      header: this.header.getBoundingClientRect(),
      list: this.list.getBoundingClientRect(),
      arrowWidth: { left: this.arrows.left?.offsetWidth ?? 0, right: this.arrows.right?.offsetWidth ?? 0 },
    };
  }

  /**
   * Gives undefined for a tab whose button has not been drawn; callers then skip it.
   */
  private boxOf(item: TabsItemElement) {
    return this.buttons.get(item)?.getBoundingClientRect();
  }

  render() {
    // A fresh map drops the buttons of tabs that are gone. The refs ignore null and so would not
    // remove an entry themselves.
    this.buttons = new Map();
    return (
      <div class="component">
        <div class="header" ref={(header) => header && (this.header = header)}>
          <div class="strip" ref={(strip) => strip && (this.strip = strip)}>
            <div class="indicator" ref={(indicator) => indicator && (this.indicator = indicator)} />
            <ul role="tablist" ref={(list) => list && (this.list = list)}>
              {this.tabsItemElsSorted.map((item) => this.renderTab(item))}
            </ul>
          </div>
          <div class="line" />
        </div>
        {this.renderArrow('left', this.hideLeftArrow)}
        {this.renderArrow('right', this.hideRightArrow)}
        <div class="body">
          <slot />
        </div>
      </div>
    );
  }

  /**
   * Focus slides the button into view without selecting it, so that somebody moving by keyboard
   * can see where they are.
   */
  private renderTab(item: TabsItemElement) {
    const selected = item === this.selectedTabsItemEl;
    return (
      <li role="presentation">
        <button
          type="button"
          role="tab"
          class={{ 'button-reset': true, selected }}
          title={item.label}
          disabled={item.disabled}
          aria-selected={String(selected)}
          aria-expanded={String(selected)}
          ref={(button) => button && this.buttons.set(item, button)}
          onClick={() => this.select(item)}
          onFocus={() => this.bringIntoView(item)}
        >
          {item.iconName && <vyn-icon iconName={item.iconName} />} {item.label}
        </button>
      </li>
    );
  }

  private renderArrow(side: Side, hidden: boolean) {
    return (
      <vyn-arrow
        class={{ [side]: true, idle: hidden }}
        direction={side}
        hideArrow={hidden}
        hideBackground={hidden}
        ref={(arrow) => (this.arrows[side] = arrow)}
        onClick={() => this.scrollToSide(side)}
      />
    );
  }
}
