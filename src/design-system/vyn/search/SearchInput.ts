import { DomElement } from '../DomElement';
import { getAttributeReference, getRequired } from '../DomFunctions';
import { KEY_ESCAPE, getKeyCode } from '../Inputs';
import { Listeners } from '../Listeners';
import { comeToRest, slideOpen, slideShut } from '../slide';
import { internetExplorerOrEdgeVersion, searchAndInitialize } from '../Utils';

const OPEN = 'is-open';
const FOOTER_DURATION = 100;
const FOOTER_DELAY = 200;
/** Keeps the click that opened the search from closing it. */
const OUTSIDE_WATCH_DELAY = 50;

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
  private _outsideTimer?: ReturnType<typeof setTimeout>;

  constructor(container: HTMLElement) {
    super(container);
    this._listeners
      .add(this._input, 'focus', () => this.addClass('is-active'))
      .add(this._input, 'blur', () => this.removeClass('is-active'));
    const closeButton = this.find('.search__icon-close');
    if (closeButton) this._listeners.add(closeButton.element, 'click', () => this.close());

    if (internetExplorerOrEdgeVersion() > 0) {
      // These leave the focus in a field that is no longer displayed.
      const blurIfHidden = () => this.css('display') === 'none' && this._input.blur();
      this._listeners.add(window, 'resize', blurIfHidden).add(window, 'orientationchange', blurIfHidden);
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
    this._stopWatchingOutside();
    this._outsideTimer = setTimeout(() => this._watchOutside(), OUTSIDE_WATCH_DELAY);
  }

  close(): void {
    this.element.querySelector('form')?.reset();
    this.removeClass(OPEN);
    this.closeLiveSearch();
    this._stopWatchingOutside();
  }

  openLiveSearch(): void {
    const { _suggestions: suggestions, _footer: footer } = this;
    if (!suggestions || this._isLiveSearchOpen) return;

    this._isLiveSearchOpen = true;
    suggestions.parentElement?.classList.add(OPEN);
    void slideOpen(suggestions).then((finished) => finished && comeToRest(suggestions, true));
    if (!footer) return;
    void slideOpen(footer, { duration: FOOTER_DURATION, delay: FOOTER_DELAY }).then(
      (finished) => finished && comeToRest(footer, true),
    );
  }

  closeLiveSearch(): void {
    const { _suggestions: suggestions, _footer: footer } = this;
    if (!suggestions || !this._isLiveSearchOpen) return;

    this._isLiveSearchOpen = false;
    void slideShut(suggestions).then((finished) => {
      if (!finished) return;
      comeToRest(suggestions, false);
      suggestions.parentElement?.classList.remove(OPEN);
    });
    if (!footer) return;
    void slideShut(footer, { duration: FOOTER_DURATION }).then((finished) => finished && comeToRest(footer, false));
  }

  destroy(): void {
    this._listeners.clear();
    this._stopWatchingOutside();
  }

  private _watchOutside(): void {
    const closeIfOutside = (event: Event) => {
      if (!event.composedPath().some((passed) => passed instanceof Element && passed.matches('.search'))) this.close();
    };
    this._outsideListeners
      .add(window, 'click', closeIfOutside)
      .add(window, 'touchend', closeIfOutside)
      .add(window, 'keydown', (event) => {
        if (getKeyCode(event) !== KEY_ESCAPE) return;
        this.close();
        event.preventDefault();
      });
  }

  private _stopWatchingOutside(): void {
    clearTimeout(this._outsideTimer);
    this._outsideListeners.clear();
  }
}
