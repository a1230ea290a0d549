/*
 * Opens and closes a panel from its toggle, with a fade and a short slide. The open class on the
 * toggle is the state and changes at once; the same class on the panel follows only when the
 * movement has finished. Some time after opening, presses and focus are watched on the window, and
 * one that falls outside closes the panel. Under a parent with the class `tabs` the panel is also
 * placed by script, and that placement is dropped when the panel has closed or the widget is
 * destroyed.
 */
import { animate } from '../../web-components/foundation/animate';
import { DomElement } from '../dom-element';
import { addClass, getAttributeReference, isHidden, parentWithClass, removeClass } from '../dom-functions';
import { OPEN, markExpanded, markToggleExpanded } from '../expanded';
import { Listeners, OUTSIDE_WATCH_DELAY, passesThrough } from '../listeners';
import { searchAndInitialize } from '../utils';

const SHOWN = { opacity: '1', transform: 'translateY(0px)' };
const HIDDEN = { opacity: '0', transform: 'translateY(-20px)' };

export function initMenuFlyout(): void {
  searchAndInitialize('[data-toggle="flyout"]', (toggle) => new MenuFlyout(toggle));
}

/**
 * Lets a toggle open the panel that its `data-target` names, and fires "opened" and "closed" on the toggle. Its style
 * sheet is `menu-flyout.scss`.
 */
export class MenuFlyout extends DomElement {
  private _flyoutElement = getAttributeReference(this.element, 'data-target');
  /** While this element is hidden, the flyout stays as it is. */
  private readonly _hiddenIndicator = getAttributeReference(this.element, 'data-hidden');
  private readonly _dynamicPlacement = parentWithClass(this.element, 'tabs') !== undefined;
  private _animationDuration = 300;

  private readonly _toggleListeners = new Listeners();
  private readonly _outsideListeners = new Listeners();
  private _dropPlacement?: () => void;

  constructor(toggle: HTMLElement) {
    super(toggle);
    const flyout = this._flyoutElement;
    if (!flyout) {
      console.error("A flyout menu element requires a 'data-target' that specifies the element to collapse");
      console.info(toggle);
      return;
    }
    Object.assign(flyout.style, HIDDEN);
    markToggleExpanded(toggle, false);
    this._toggleListeners.add(toggle, 'click', () => this.toggle());
  }

  set animationDuration(milliseconds: number) {
    this._animationDuration = milliseconds;
  }

  open(): void {
    const flyout = this._flyoutElement;
    // The toggle loses its class as soon as closing starts, so a call during the closing movement
    // gets through and turns it round.
    if (!flyout || this._isBlocked || this.hasClass(OPEN)) return;

    // Must come before the placing: without a display the panel has no box to measure.
    flyout.style.display = 'block';
    if (this._dynamicPlacement) this._dropPlacement = placeBelow(flyout, this.element);
    void animate(flyout, SHOWN, this._animationDuration).then((finished) => finished && addClass(flyout, OPEN));
    this._outsideListeners.after(OUTSIDE_WATCH_DELAY, () => this._watchOutside());
    this._announce(flyout, true);
  }

  close(): void {
    const flyout = this._flyoutElement;
    if (!flyout || this._isBlocked || !this.hasClass(OPEN)) return;

    // Also drops the timer of a watch that has not begun yet; otherwise it would start listening
    // for a closed flyout.
    this._outsideListeners.clear();
    void animate(flyout, HIDDEN, this._animationDuration).then((finished) => {
      // Opened again in the meantime, so the panel must stay visible.
      if (!finished) return;
      flyout.style.display = 'none';
      removeClass(flyout, OPEN);
      this._dropPlacement?.(); // not earlier: the flyout would jump while it fades
    });
    this._announce(flyout, false);
  }

  toggle(): void {
    if (this.hasClass(OPEN)) this.close();
    else this.open();
  }

  /** The flyout stays open if it is. */
  destroy(): void {
    // From here on `open` and `close` return at their first check.
    this._flyoutElement = undefined;
    this._toggleListeners.clear();
    this._outsideListeners.clear();
    this._dropPlacement?.();
  }

  private get _isBlocked(): boolean {
    return this._hiddenIndicator !== undefined && isHidden(this._hiddenIndicator);
  }

  private _announce(flyout: HTMLElement, open: boolean): void {
    this.classes.toggle(OPEN, open);
    markExpanded(flyout, open);
    markToggleExpanded(this.element, open);
    this.dispatchEvent(open ? 'opened' : 'closed');
  }

  private _watchOutside(): void {
    const closeFromOutside = (event: Event) => this._isInside(event) || this.close();
    this._outsideListeners.onPress(closeFromOutside).add(window, 'focusin', closeFromOutside);
  }

  private _isInside(event: Event): boolean {
    // The path runs from the target outwards, so this is the innermost flyout. The panel must
    // carry `js-flyout` itself to be found, and a press in another flyout nested in it counts as
    // outside.
    const nearestFlyout = event
      .composedPath()
      .find((passed) => passed instanceof Element && passed.matches('.js-flyout'));
    return nearestFlyout === this._flyoutElement || passesThrough(event, this.element);
  }
}

/** Centres the flyout under the toggle, until the returned function is called. */
function placeBelow(flyout: HTMLElement, toggle: HTMLElement): () => void {
  Object.assign(flyout.style, { position: 'absolute', top: '0', left: '0', right: 'auto', bottom: 'auto' });
  const { top, left, width } = flyout.getBoundingClientRect();
  // The vertical offset is the last number of the computed matrix: `matrix(1, 0, 0, 1, 0, -20)`
  // gives -20, `none` gives 0.
  const shift = Number(getComputedStyle(flyout).transform.match(/([-\d.]+)\)$/)?.[1] ?? 0);
  const anchor = toggle.getBoundingClientRect();
  // The measured top includes the slide, which ends at 0, so the shift is added back. With a
  // toggle bottom of 100, a measured top of -20 and a shift of -20: 100 + 20 - 20 = 100px.
  flyout.style.top = `${anchor.bottom - top + shift}px`;
  flyout.style.left = `${anchor.left + (anchor.width - width) / 2 - left}px`;
  return () => Object.assign(flyout.style, { position: '', top: '', left: '', right: '', bottom: '' });
}
