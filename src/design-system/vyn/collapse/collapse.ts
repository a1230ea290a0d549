/*
 * Turns a trigger into a switch for all elements that its `data-target` selector matches. A click
 * leads to `toggle`, which flips the open class on the trigger; that class is the only record of
 * the state, and the announcements and slides of the targets follow from it. The targets are
 * looked up once, at construction, so elements added to the page later are not moved.
 */
import { DomElement } from '../dom-element';
import { getAttributeReference, isHidden } from '../dom-functions';
import { OPEN, markExpanded, markToggleExpanded } from '../expanded';
import { Listeners } from '../listeners';
import { slideOpen, slideShut } from '../slide';
import { searchAndInitialize } from '../utils';

export function initCollapse(): void {
  searchAndInitialize('[data-toggle="collapse"]', (trigger) => new Collapse(trigger));
}

/** Lets a trigger open and close all that its `data-target` names. */
export class Collapse extends DomElement {
  private _targets: HTMLElement[] = [];
  /** While this element is hidden, the targets stay as they are. */
  private readonly _hiddenIndicator = getAttributeReference(this.element, 'data-hidden');
  private readonly _listeners = new Listeners();

  constructor(trigger: HTMLElement) {
    super(trigger);
    // Without a selector the constructor stops here: there are no targets and no click listener.
    const selector = this.getAttribute('data-target');
    if (!selector) {
      console.error("A collapsible element requires a 'data-target' that specifies the element to collapse");
      console.info(trigger);
      return;
    }
    this._targets = [...document.querySelectorAll<HTMLElement>(selector)];
    markToggleExpanded(trigger, this.hasClass(OPEN));
    this._listeners.add(trigger, 'click', (event) => {
      event.preventDefault();
      this.toggle();
    });
  }

  toggle(): void {
    if (this._hiddenIndicator && isHidden(this._hiddenIndicator)) return;

    // `classList.toggle` returns true when it has just added the class, so `open` is the new
    // state, not the old one.
    const open = this.classes.toggle(OPEN);
    const slide = open ? slideOpen : slideShut;
    markToggleExpanded(this.element, open);
    for (const target of this._targets) {
      markExpanded(target, open);
      // The slide is not awaited, so all targets start together and are announced before any has
      // arrived.
      void slide(target);
    }
  }

  destroy(): void {
    this._targets = [];
    this._listeners.clear();
  }
}
