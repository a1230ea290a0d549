/*
 * Slides a side panel in and out and keeps three elements in step: the panel, the site wrapper and
 * the hamburger inside that wrapper. A press on the hamburger toggles by the panel's own open
 * class, so that class is the state which the rest follows. Opening also reveals the items in turn
 * and, after a delay, starts a watch for presses outside the panel, which close it.
 */
import { animate, jump } from '../../web-components/foundation/animate';
import { DomElement } from '../dom-element';
import { OPEN } from '../expanded';
import { Listeners, OUTSIDE_WATCH_DELAY, passesThrough } from '../listeners';
import { searchAndInitialize } from '../utils';
import { cancelPlans, plan } from './timers';
import { setActive } from './toggles';

const FIRST_ITEM_DELAY = 300;
const ITEM_INTERVAL = 50;
const ITEM_TIME = 100;

export function initNavigationSide(): void {
  searchAndInitialize('.nav-side', (element) => new NavigationSide(element));
}

/** Slides in beside the site wrapper when the hamburger in that wrapper is pressed. */
export class NavigationSide extends DomElement {
  private _siteWrapper = document.querySelector('.js-site-wrapper');
  private _hamburger = document.querySelector('.js-site-wrapper .js-hamburger');
  private _items = [...this.element.querySelectorAll<HTMLElement>('.js-nav-item')];

  private readonly _hamburgerListeners = new Listeners();
  private readonly _outsideListeners = new Listeners();

  constructor(element: HTMLElement) {
    super(element);
    if (!this._hamburger) return;
    const press = (event: Event) => {
      event.preventDefault(); // a touch would come once more as a click
      this.toggle();
    };
    this._hamburgerListeners.add(this._hamburger, 'click', press).add(this._hamburger, 'touchend', press);
    setActive(this._hamburger, this.hasClass(OPEN));
  }

  /**
   * The hamburger lies outside the panel, so the watch must not start within the very press that
   * opens it. Clearing first drops what an earlier opening has set up.
   */
  open(): void {
    this._outsideListeners.clear().after(OUTSIDE_WATCH_DELAY, () => this._watchOutside());
    this._markOpen(true);
    // The third item, at index 2, starts at 300 + 50 * 2 = 400 ms and takes 100 ms more.
    this._items.forEach((item, index) => reveal(item, FIRST_ITEM_DELAY + ITEM_INTERVAL * index));
  }

  close(): void {
    this._outsideListeners.clear();
    this._markOpen(false);
  }

  toggle(): void {
    if (this.hasClass(OPEN)) this.close();
    else this.open();
  }

  /**
   * Does not close the panel: the open classes stay as they are, while the listeners and
   * references go.
   */
  destroy(): void {
    this._outsideListeners.clear();
    this._hamburgerListeners.clear();
    this._siteWrapper = this._hamburger = null;
    this._items = [];
  }

  private _markOpen(open: boolean): void {
    this.classes.toggle(OPEN, open);
    this._siteWrapper?.classList.toggle(OPEN, open);
    if (this._hamburger) setActive(this._hamburger, open);
  }

  private _watchOutside(): void {
    this._outsideListeners.onPress((event) => passesThrough(event, this.element) || this.close());
  }
}

function reveal(item: HTMLElement, delay: number): void {
  // A step left from an earlier opening would otherwise start its animation in the middle of this
  // one.
  cancelPlans(item);
  jump(item, { opacity: '0', transform: 'scale(0.9)' });
  plan(item, delay, () => void animate(item, { opacity: '1', transform: 'scale(1)' }, ITEM_TIME, { easing: 'linear' }));
}
