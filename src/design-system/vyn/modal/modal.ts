/*
 * Opens a dialog in two steps and ends it in one. Opening locks the page, inserts the backdrop and
 * gives the dialog a display; only after a short delay come the classes, the listeners, the focus
 * and "opened". `close` and `cancel` share the same end, which releases the page, gives the focus
 * back and removes the backdrop once it has faded. Both directions clear the shared timers first,
 * so the latest call wins.
 */
import { DomElement } from '../dom-element';
import { getRootElement } from '../dom-functions';
import { KEY_ESCAPE, KEY_TAB, getKeyCode } from '../inputs';
import { Listeners } from '../listeners';
import { searchAndInitialize } from '../utils';
import { lockScrolling, releaseScrolling } from './scroll-lock';

/** The browser must have drawn the dialog and its backdrop before they can fade in. */
const OPEN_DELAY = 50;
const INLINE_DISPLAY_DURATION = 800;
const FADE_DURATION = 300;
const TAB_STOPS = ':is(a[href], button, input, select, textarea, [tabindex]):not(:disabled, [tabindex="-1"])';

export function initModal(): void {
  searchAndInitialize('.modal', (dialog) => new Modal(dialog));
}

/** A dialog over the page. A "modal-trigger" whose `href` is its id opens it. Fires "opened", "closed", "cancelled". */
export class Modal extends DomElement {
  private readonly _backdrop = new DomElement('div').addClass('backdrop');
  private readonly _backdropParent = getRootElement();
  private _focusBefore?: Element | null;

  private readonly _triggerListeners = new Listeners();
  private readonly _openListeners = new Listeners();
  /** Of the opening or the end under way; the other one cuts them short. */
  private readonly _timers = new Listeners();

  constructor(dialog: HTMLElement) {
    super(dialog);
    if (!dialog.id) return;
    for (const trigger of document.querySelectorAll('.modal-trigger')) {
      // The `href` must equal the id exactly, without a leading `#`.
      if (trigger.getAttribute('href') === dialog.id) this._triggerListeners.add(trigger, 'click', () => this.open());
    }
  }

  open(): void {
    // A backdrop removal left over from a recent end would otherwise take away the new backdrop.
    this._timers.clear();
    lockScrolling(this.element);
    this._backdropParent.append(this._backdrop.element);
    this.element.style.display = 'flex';
    this._timers
      .after(OPEN_DELAY, () => this._show())
      .after(INLINE_DISPLAY_DURATION, () => (this.element.style.display = ''));
  }

  /** Confirms. */
  close(): void {
    // Ended first, so handlers of "closed" find the dialog without its open class and the page
    // released.
    this._end();
    this.dispatchEvent('closed');
  }

  /** Dismisses. */
  cancel(): void {
    // Fired first, so handlers of "cancelled" still find the dialog as it was, open class
    // included.
    this.dispatchEvent('cancelled');
    this._end();
  }

  destroy(): void {
    // Fires "cancelled" too, whether the dialog is open or not.
    this.cancel();
    this._triggerListeners.clear();
  }

  private _show(): void {
    this.addClass('modal--open');
    this._backdrop.addClass('backdrop--open');
    this._listen();
    this._takeFocus();
    this.dispatchEvent('opened');
  }

  private _listen(): void {
    const dismiss = (event: Event) => {
      event.preventDefault();
      this.cancel();
    };
    // Cleared first, so that a second `open` without an end in between does not double these
    // handlers.
    const listeners = this._openListeners
      .clear()
      .add(document, 'keydown', (event) => getKeyCode(event) === KEY_ESCAPE && this.cancel())
      .add(this.element, 'keydown', (event) => getKeyCode(event) === KEY_TAB && keepTabInside(this.element, event))
      .add(this._backdrop.element, 'click', dismiss);
    this.element.querySelectorAll('.modal-cancel').forEach((button) => listeners.add(button, 'click', dismiss));
    this.element
      .querySelectorAll('.modal-close')
      .forEach((button) => listeners.add(button, 'click', () => this.close()));
    this.addEventListener('click', stopPropagation);
  }

  private _takeFocus(): void {
    // Kept from the first opening: at a second one the focus may already be inside the dialog.
    this._focusBefore ??= document.activeElement;
    // Makes the dialog focusable by script without making it a stop for the Tab key.
    if (!this.element.hasAttribute('tabindex')) this.setAttribute('tabindex', '-1');
    this.element.focus({ preventScroll: true });
  }

  private _end(): void {
    // Without this, an opening still in its delay would show the dialog after its end.
    this._timers.clear();
    this.element.style.display = '';
    releaseScrolling(this.element);
    this._openListeners.clear();
    this._backdrop.removeClass('backdrop--open');
    this.removeClass('modal--open');
    this._timers.after(FADE_DURATION, () => this._backdrop.element.remove());

    if (this._focusBefore instanceof HTMLElement) this._focusBefore.focus({ preventScroll: true });
    this._focusBefore = undefined;
  }
}

function keepTabInside(dialog: HTMLElement, event: KeyboardEvent): void {
  const stops = [...dialog.querySelectorAll<HTMLElement>(TAB_STOPS)].filter((stop) => stop.getClientRects().length);
  if (event.shiftKey) stops.reverse();
  // After the reversal, the last stop is the one where the key would leave the dialog. With stops
  // A, B, C, Shift+Tab on A sees C, B, A and goes to C. The dialog itself has the focus after
  // opening, so Shift+Tab leaves from there too.
  const leaves = event.target === (stops.at(-1) ?? dialog) || (event.shiftKey && event.target === dialog);
  if (!leaves) return;
  event.preventDefault();
  stops.at(0)?.focus();
}

function stopPropagation(event: Event): void {
  event.stopPropagation();
}
