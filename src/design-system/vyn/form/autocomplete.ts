/*
 * Offers suggestions under a text field and writes the picked one into it. A keyup with enough
 * text asks the source, whose callback refills the list and then opens or closes it; arrow keys
 * move a mark, and Enter, Tab or a click picks. Listeners come in two groups: those of the input
 * last while the field is enabled, those for clicks while the list is open. The open class and the
 * list items hold the state, and the handlers read it back from the DOM.
 */
import { DomElement } from '../dom-element';
import { create, getRequired } from '../dom-functions';
import { OPEN } from '../expanded';
import { KEY_ARROW_DOWN, KEY_ARROW_UP, KEY_ENTER, KEY_ESCAPE, KEY_TAB, containsKey, getKeyCode } from '../inputs';
import { Listeners, passesThrough } from '../listeners';
import { clamp, scrollIntoView, searchAndInitialize } from '../utils';
import { emphasise } from './emphasise';

export interface AutocompleteOptions {
  minChars?: number;
  /** Calls back with the suggestions for the text, and the term to emphasise in them. */
  source?: (text: string, callback: (suggestions: string[], term: string) => void) => void;
}

const MARKED = 'js-hover';
const DEFAULT_MIN_CHARS = 2;
/**
 * A keyup of these keys must not ask the source; otherwise releasing Escape would open the list
 * that pressing it had just closed.
 */
const LIST_KEYS = [KEY_ARROW_UP, KEY_ARROW_DOWN, KEY_ENTER, KEY_TAB, KEY_ESCAPE];
/** Leaves time for the click on a suggestion that took the focus away. */
const BLUR_DELAY = 400;

/**
 * Counts across all instances, so that each list has its own id for `aria-controls` and for the
 * ids of its items.
 */
let lastId = 0;

export function initAutocomplete(): void {
  searchAndInitialize('.input-field--autocomplete', (container) => new Autocomplete(container));
}

/** Lists suggestions under a field while one types, and fires "change" on the container when one is picked. */
export class Autocomplete extends DomElement {
  private readonly _input = getRequired<HTMLInputElement>(this.element, 'input');
  private readonly _holder = getRequired(this.element, '.js-autocomplete');
  private readonly _list = new DomElement('ul').setId(`autocomplete-${++lastId}`).setAttribute('role', 'listbox');
  private _minChars: number;
  private _source: AutocompleteOptions['source'];

  private readonly _inputListeners = new Listeners();
  private readonly _openListeners = new Listeners();

  constructor(container: HTMLElement, { minChars = 0, source }: AutocompleteOptions = {}) {
    super(container);
    // Missing, zero and negative minimums all become 2 here.
    this._minChars = minChars > 0 ? minChars : DEFAULT_MIN_CHARS;
    this._source = source;

    const input = this._input;
    // The name comes from the first label, then from `aria-label`, then from the placeholder. `??`
    // passes over null and undefined only, so a label with empty text still wins.
    this._list.setAttribute('aria-label', input.labels?.[0]?.textContent ?? input.ariaLabel ?? input.placeholder);
    this._list.setAttribute('tabindex', '-1'); // a list that scrolls would be a stop of the Tab key
    this._holder.append(this._list.element);
    new DomElement(input)
      .setAttribute('autocomplete', 'off')
      .setAttribute('role', 'combobox')
      .setAttribute('aria-autocomplete', 'list')
      .setAttribute('aria-controls', this._list.element.id)
      .setAttribute('aria-expanded', 'false');

    if (input.hasAttribute('disabled')) this.disable();
    else this.enable();
  }

  get value(): string {
    return this._input.value;
  }

  configure({ minChars, source }: AutocompleteOptions = {}): void {
    // Unlike in the constructor, undefined and 0 keep the present minimum, and a negative number
    // is raised to 1.
    if (minChars) this._minChars = Math.max(minChars, 1);
    if (source) this._source = source;
    // Suggestions already listed may stem from the former source, so they go.
    this._fill([], '');
  }

  enable(): void {
    this._input.removeAttribute('disabled');
    // Clearing first lets this run repeatedly without handling each key twice.
    this._inputListeners
      .clear()
      .add(this._input, 'keyup', (event) => this._onKeyUp(event))
      .add(this._input, 'keydown', (event) => this._onKeyDown(event))
      .add(this._input, 'blur', () => this._inputListeners.after(BLUR_DELAY, () => this.close()));
  }

  disable(): void {
    this._input.setAttribute('disabled', 'true');
    this._inputListeners.clear();
    this.close();
  }

  /**
   * Runs for every answer with suggestions, even when the list is already open, hence the clearing
   * before the listeners are added. A click that does not pass through the holder closes the list.
   */
  open(): void {
    this._openListeners
      .clear()
      .add(this._holder, 'click', (event) => this._onClick(event))
      .add(window, 'click', (event) => passesThrough(event, this._holder) || this.close());
    this.addClass(OPEN);
    this._input.setAttribute('aria-expanded', 'true');
  }

  close(): void {
    this._openListeners.clear();
    this.removeClass(OPEN);
    this._input.setAttribute('aria-expanded', 'false');
    this._input.removeAttribute('aria-activedescendant');
  }

  destroy(): void {
    // The markup stays in the page and the input stays disabled, which also keeps a late answer
    // from opening the list.
    this.disable();
  }

  private get _suggestions(): HTMLElement[] {
    return [...this._list.element.querySelectorAll('li')];
  }

  private get _marked(): HTMLElement | undefined {
    return this._list.find(`.${MARKED}`)?.element;
  }

  /**
   * Works on keyup because the field then already contains the typed character; on keydown it
   * would still hold the previous text.
   */
  private _onKeyUp(event: KeyboardEvent): void {
    if (containsKey(getKeyCode(event), LIST_KEYS)) event.preventDefault();
    else if (this.value.length >= this._minChars) this._ask();
    else this.close();
  }

  private _onKeyDown(event: KeyboardEvent): void {
    const key = getKeyCode(event);
    // While the list is closed, Enter, Tab and the arrows keep their normal effect in the page.
    if (!this.hasClass(OPEN) || !containsKey(key, LIST_KEYS)) return;

    // Keeps Enter from submitting a form, Tab from leaving the field and the arrows from moving
    // the caret while they steer the list.
    event.preventDefault();
    if (key === KEY_ESCAPE) this.close();
    else if (key === KEY_ARROW_DOWN) this._moveMark(1);
    else if (key === KEY_ARROW_UP) this._moveMark(-1);
    else if (this._marked) this._pick(this._marked);
  }

  private _onClick(event: Event): void {
    const suggestion = this._suggestions.find((candidate) => passesThrough(event, candidate));
    if (!suggestion) return;
    event.preventDefault();
    this._pick(suggestion);
  }

  private _ask(): void {
    // Thrown only when a text is long enough to ask, so a widget can be created first and get its
    // source through `configure`.
    if (!this._source) throw new Error('The source function is undefined, cannot load suggestions');
    // The callback may come at once or much later, so whether the field is disabled is checked at
    // that time.
    this._source(this.value, (texts, term) => {
      this._fill(texts, term);
      if (texts.length && !this._input.disabled) this.open();
      else this.close();
    });
  }

  private _fill(texts: string[], term: string): void {
    const list = this._list.element;
    list.replaceChildren(...texts.map((text, index) => createSuggestion(`${list.id}-${index}`, text, term)));
    // The item that this attribute named has just been replaced, so the reference would point to
    // nothing.
    this._input.removeAttribute('aria-activedescendant');
  }

  private _moveMark(step: number): void {
    const { _suggestions: suggestions, _marked: marked } = this;
    // With three suggestions, a step down from index 2 gives 3, which is limited to 2, and a step
    // up from 0 stays at 0: the mark does not wrap round. Without a mark, either arrow chooses the
    // first. An empty list gives undefined and ends the move.
    const next = suggestions.at(marked ? clamp(suggestions.indexOf(marked) + step, 0, suggestions.length - 1) : 0);
    if (!next) return;

    // Goes through all suggestions, so that the former mark is removed in the same pass and
    // exactly one remains.
    for (const suggestion of suggestions) {
      suggestion.classList.toggle(MARKED, suggestion === next);
      suggestion.setAttribute('aria-selected', String(suggestion === next));
    }
    this._input.setAttribute('aria-activedescendant', next.id);
    scrollIntoView(next);
  }

  private _pick(suggestion: HTMLElement): void {
    // The original text comes from `data-value`, since the visible text is split into emphasised
    // pieces. An empty one only closes the list.
    const { value } = suggestion.dataset;
    if (value) {
      this._input.value = value;
      // Fired after the value is set, so listeners that read `value` get the picked text.
      this.dispatchEvent('change');
    }
    this.close();
  }
}

function createSuggestion(id: string, text: string, term: string): HTMLElement {
  // The pieces are appended as strings and nodes, never parsed, so markup in a suggestion appears
  // as plain characters.
  const result = create('div', 'autocomplete__result', create('span', '', ...emphasise(text, term)));
  return new DomElement(create('li', '', result))
    .setId(id)
    .setAttribute('role', 'option')
    .setAttribute('data-value', text).element;
}
