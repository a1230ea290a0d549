/*
 * Shows one caption at a time and lets the user step through them with numbered buttons, arrow
 * keys or digits. All input ends in the `value` setter, which limits the number, marks the
 * buttons, slides the old caption out and the new one in, and then fires the event. Steps count
 * from 1 while the arrays count from 0, hence the shifts by one.
 */
import { animate, jump } from '../../web-components/foundation/animate';
import { EASE_IN_OUT_QUINT } from '../../web-components/foundation/easings';
import { DomElement } from '../dom-element';
import { KEY_ARROW_LEFT, KEY_ARROW_RIGHT, KEY_NR_0, KEY_NR_9, getKeyCode } from '../inputs';
import { clamp, searchAndInitialize } from '../utils';

const ACTIVE = 'section--active';
const SLIDE_DISTANCE = 100;
const SLIDE_TIME = 300;

export function initProgressFull(): void {
  searchAndInitialize('.progress-full', (element) => new ProgressFull(element));
}

/** A numbered button for each caption. Fires "changed" whenever `value` is set. */
export class ProgressFull extends DomElement {
  private readonly _captions = [...this.element.querySelectorAll<HTMLElement>('.progress-full__sections > span')];
  private readonly _buttons = this._captions.map((_caption, index) => createButton(index + 1));
  /**
   * The last marked caption wins: index 1 gives step 2. Without a mark, -1 + 1 is 0, and the
   * fallback makes it step 1.
   */
  private _value = this._captions.findLastIndex((caption) => caption.classList.contains(ACTIVE)) + 1 || 1;

  constructor(element: HTMLElement) {
    super(element);
    // Without a bar in the markup, the buttons go into a new div that is not in the page.
    const bar = this.find('.progress-full__bar') ?? new DomElement('div');
    bar.element.prepend(...this._buttons);
    this._markButtons();
    // Leaves one caption active even if the markup marks several.
    this._captions.forEach((caption, index) => settle(caption, index + 1 === this._value));

    const tabIndex = this.getAttribute('tabindex');
    // The bar handles the keys, so it takes over the place in the tab order. The value "0" counts
    // as well, being a string that is not empty.
    if (tabIndex) {
      this.setAttribute('tabindex', '');
      bar.setAttribute('tabindex', tabIndex);
    }
    bar.addEventListener('click', ({ target }) => {
      if (target instanceof HTMLElement && target.matches('.indicator')) this.value = Number(target.dataset.value);
    });
    bar.addEventListener('keydown', (event: KeyboardEvent) => this._handleKey(event));
  }

  get total(): number {
    return this._captions.length;
  }

  /** From 1 to `total` */
  get value(): number {
    return this._value;
  }

  set value(value: number) {
    const previous = this._value;
    this._value = clamp(value, 1, this.total);
    this._markButtons();
    if (this._value !== previous) {
      // From step 2 to 3 the sign is -1: the old caption leaves to -100px and the new one comes in
      // from 100px. Going back, the directions swap.
      const shift = SLIDE_DISTANCE * Math.sign(previous - this._value);
      slideOut(this._captions[previous - 1], shift);
      slideIn(this._captions[this._value - 1], -shift);
    }
    // Fired even if the limit or a repeated press has left the value as it was.
    this.dispatchEvent('changed');
  }

  private _markButtons(): void {
    this._buttons.forEach((button, index) => {
      const isCurrent = index + 1 === this._value;
      button.classList.toggle('indicator--completed', index + 1 < this._value);
      button.classList.toggle('indicator--current', isCurrent);
      button.setAttribute('aria-current', isCurrent ? 'step' : 'false');
    });
  }

  private _handleKey(event: KeyboardEvent): void {
    const key = getKeyCode(event);
    if (key === KEY_ARROW_RIGHT) this.value += 1;
    else if (key === KEY_ARROW_LEFT) this.value -= 1;
    else if (key >= KEY_NR_0 && key <= KEY_NR_9) this.value = key - KEY_NR_0;
    else return;
    // Reached only by the keys handled above, so the tab key, for example, keeps its normal
    // effect.
    event.preventDefault();
  }
}

function createButton(step: number): HTMLElement {
  const button = new DomElement('button').addClass('indicator').setAttribute('type', 'button');
  return button.setAttribute('data-value', String(step)).setHtml(String(step)).element;
}

function slideOut(caption: HTMLElement | undefined, to: number): void {
  if (!caption) return;
  // If the caption is called back before it is out, this slide does not finish and must not take
  // the active class away.
  void slide(caption, { left: `${to}px`, opacity: '0' }).then((finished) => finished && settle(caption, false));
}

function slideIn(caption: HTMLElement | undefined, from: number): void {
  if (!caption) return;
  // Sets the starting point before the caption becomes active, so it does not show up at its final
  // place first.
  jump(caption, { left: `${from}px`, opacity: '0' });
  caption.classList.add(ACTIVE);
  void slide(caption, { left: '0px', opacity: '1' }).then((finished) => finished && settle(caption, true));
}

function slide(caption: HTMLElement, look: Record<string, string>): Promise<boolean> {
  return animate(caption, look, SLIDE_TIME, { easing: EASE_IN_OUT_QUINT });
}

function settle(caption: HTMLElement, active: boolean): void {
  caption.classList.toggle(ACTIVE, active);
  // Removes the whole attribute, so inline styles from the markup are lost too.
  caption.removeAttribute('style');
}
