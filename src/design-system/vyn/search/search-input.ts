import { DomElement } from '../dom-element';
import { getAttributeReference, getRequired } from '../dom-functions';
import { OPEN } from '../expanded';
import { KEY_ESCAPE, getKeyCode } from '../inputs';
import { Listeners, OUTSIDE_WATCH_DELAY, passesThrough } from '../listeners';
import { slideOpen, slideShut } from '../slide';
import { internetExplorerOrEdgeVersion, searchAndInitialize } from '../utils';

const FOOTER_DURATION = 100;
const FOOTER_DELAY = 200;

export function initSearchInput(): void {
  searchAndInitialize('.search.search__input', (container) => new SearchInput(container));
}

/** A search field. The page fills the panel that `data-live` names, and says when it opens and closes. */
export class SearchInput extends DomElement {
  private readonly _input = getRequired<HTMLInputElement>(this.element, 'input.search__field');
  private readonly _panel = getAttributeReference(this.element, 'data-live');
  private readonly _suggestions = this._panel?.querySelector<HTMLElement>('.js-suggestions');
  private readonly _footer = this._panel?.querySelector<HTMLElement>('.js-footer');
  private _isLiveSearchOpen = false;

  private readonly _listeners = new Listeners();
  private readonly _outsideListeners = new Listeners();

  constructor(container: HTMLElement) {
    super(container);
    this._listeners
      .add(this._input, 'focus', () => this.addClass('is-active'))
      .add(this._input, 'blur', () => this.removeClass('is-active'));
    const closeButton = this.find('.search__icon-close');
    if (closeButton) this._listeners.add(closeButton.element, 'click', () => this.close());

    if (internetExplorerOrEdgeVersion() > 0) {
      // These leave the focus in a field that is no longer displayed.
      this._listeners.onLayout(() => this.css('display') === 'none' && this._input.blur());
    }
  }

  get value(): string {
    return this._input.value;
  }

  isOpen(): boolean {
    return this.hasClass(OPEN);
  }

  open(): void {
    this.addClass(OPEN);
    this._input.focus();
    this._outsideListeners.clear().after(OUTSIDE_WATCH_DELAY, () => this._watchOutside());
  }

  close(): void {
    this.element.querySelector('form')?.reset();
    this.removeClass(OPEN);
    this.closeLiveSearch();
    this._outsideListeners.clear();
  }

  openLiveSearch(): void {
    const { _suggestions: suggestions, _footer: footer } = this;
    if (!suggestions || this._isLiveSearchOpen) return;

    this._isLiveSearchOpen = true;
    suggestions.parentElement?.classList.add(OPEN);
    void slideOpen(suggestions);
    if (footer) void slideOpen(footer, { duration: FOOTER_DURATION, delay: FOOTER_DELAY });
  }

  closeLiveSearch(): void {
    const { _suggestions: suggestions, _footer: footer } = this;
    if (!suggestions || !this._isLiveSearchOpen) return;

    this._isLiveSearchOpen = false;
    void slideShut(suggestions).then((finished) => finished && suggestions.parentElement?.classList.remove(OPEN));
    if (footer) void slideShut(footer, { duration: FOOTER_DURATION });
  }

  destroy(): void {
    this._listeners.clear();
    this._outsideListeners.clear();
  }

  private _watchOutside(): void {
    this._outsideListeners
      .onPress((event) => passesThrough(event, '.search') || this.close())
      .add(window, 'keydown', (event) => {
        if (getKeyCode(event) !== KEY_ESCAPE) return;
        this.close();
        event.preventDefault();
      });
  }
}
