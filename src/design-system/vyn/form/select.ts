/*
 * Puts a button and a list in front of a native select and keeps them in step. A click or key
 * leads to one place that changes the selection: it writes to the native option first, then to the
 * item and the shown text, and fires "change" last. Typing in a filterable field replaces the
 * select's options with matching copies of the initial ones, after which the list is drawn again.
 * The choice therefore has to be remembered outside the options, by value or as the last selected
 * option. Two timers decide how clicks just after a focus or a choice are taken.
 */
import { fitList } from '../../web-components/foundation/list-position';
import { DomElement } from '../dom-element';
import { create } from '../dom-functions';
import {
  getKeyCode,
  getKeyValue,
  KEY_ARROW_DOWN,
  KEY_ARROW_UP,
  KEY_ENTER,
  KEY_ESCAPE,
  KEY_SPACE,
  KEY_TAB,
} from '../inputs';
import { Listeners, passesThrough } from '../listeners';
import { preventDefault, searchAndInitialize } from '../utils';
import { isEnabled, markSelected, PLACEHOLDER_OPTION, SelectDropdown } from './select-dropdown';

type OptionOrGroup = HTMLOptionElement | HTMLOptGroupElement;

/** Long enough to see what was chosen. */
const CLOSE_DELAY = 150;
/** The click that gave the focus arrives within this time, and must not close the list again. */
const FOCUS_CLICK_TIME = 400;

export function initSelect(): void {
  searchAndInitialize<HTMLSelectElement>('select', (select) => new Select(select));
}

/**
 * Draws a native select as a button with a list, in the select's parent. The select keeps holding the choice and
 * fires "change". Its style sheet is `select.scss`.
 */
export class Select extends DomElement<HTMLSelectElement> {
  private readonly _multiselection = this.element.multiple;
  private readonly _minFilterLength = 2;
  /**
   * Filters cut copies from these nodes and never alter them, so the full list can come back at
   * any time.
   */
  private readonly _initialOptions = [...this.element.children] as OptionOrGroup[];
  /**
   * Remembered across filters, which may remove this very option from the select; its value and
   * text can still be read then.
   */
  private _lastSelectedOption = this._findOption('option[selected]') ?? this._findOption('option');
  private _placeholderOption?: HTMLOptionElement;
  private _placeholderText = '';
  /** Empty while the typed text is too short to filter. */
  private _activeFilter?: string;
  private _openByFocus = false;
  private _leftWithWindow = false;
  /** A multiple choice keeps the values whose options a filter has taken out for now. */
  private readonly _chosenValues = new Set<string>();

  private readonly _wrapperElement: DomElement;
  private readonly _selectButtonElement = createButton();
  private readonly _placeholderElement: DomElement;
  private readonly _dropdownElement: SelectDropdown;
  /** What a screen reader knows as the field: the filter input, or else the wrapper. */
  private readonly _control: DomElement;

  private readonly _listeners = new Listeners();
  /** Runs while the list is about to close. What comes then, such as a double tap, is no choice any more. */
  private _closeTimer?: ReturnType<typeof setTimeout>;
  private _focusTimer?: ReturnType<typeof setTimeout>;

  constructor(select: HTMLSelectElement) {
    super(select);
    if (!select.parentElement) throw new Error('Element is not attached');
    this._wrapperElement = new DomElement(select.parentElement);
    // The wrapper takes over the select's classes before it is asked for "select--filterable", so
    // that class works on either element.
    this._wrapperElement.classes.add('select--closed', ...this.classes);

    const filterable = this._wrapperElement.hasClass('select--filterable');
    this._placeholderElement = new DomElement(filterable ? 'input' : 'span').addClass('select__placeholder');
    this._control = filterable ? this._placeholderElement.setAttribute('autocomplete', 'off') : this._wrapperElement;
    this._dropdownElement = new SelectDropdown(this._control.element, this._multiselection);
    this._takeOverAttributes();

    this._selectButtonElement.appendChild(this._placeholderElement);
    this._wrapperElement.appendChild(this._selectButtonElement).appendChild(this._dropdownElement);
    this._setupPlaceholder();
    this._showItems();
    // Comes last, since it adds the listeners, or leaves them off for a disabled select.
    this.disabled = select.disabled;
  }

  get value(): string[] | string | null {
    // A placeholder with an empty value reads as null in a single select.
    return this._multiselection ? this._chosenOptions.map(({ value }) => value) : this.element.value || null;
  }

  set disabled(disabled: boolean) {
    if (disabled) this.disable();
    else this.enable();
  }

  enable(): void {
    this._showDisabled(false);
    const wrapper = this._wrapperElement.element;
    this._listeners
      .clear()
      .add(window, 'click', (event) => this._handleWindowClick(event))
      .add(wrapper, 'click', (event) => this._handleClick(event))
      .add(wrapper, 'keydown', (event) => this._handleKeydown(event))
      .add(wrapper, 'focus', () => this._handleFocus())
      .add(wrapper, 'blur', () => this._handleBlur())
      .add(this._dropdownElement.element, 'tap', (event) => this._handleClick(event))
      .add(this._dropdownElement.element, 'mousedown', preventDefault); // the field keeps the focus

    const input = this._filterInput;
    if (!input) return;
    // These run before the wrapper's keydown handler, because the event bubbles up from the input.
    // The text is selected a moment after the focus, once the focusing event has been dealt with.
    this._listeners
      .add(input, 'keyup', () => this._handleFilterText(input.value))
      .add(input, 'keydown', (event) => this._handleFilterKeydown(event))
      .add(input, 'focus', () => setTimeout(() => input.select()));
  }

  disable(): void {
    this._showDisabled(true);
    this._listeners.clear();
    this.close();
  }

  isOpen(): boolean {
    return this._wrapperElement.hasClass('select--open');
  }

  open(): void {
    if (!this.isOpen()) this._showOpen(true);
  }

  close(): void {
    // Done even when the list is closed already. The undefined timer is what allows
    // _changeSelection to accept a choice again.
    clearTimeout(this._closeTimer);
    this._closeTimer = undefined;
    if (!this.isOpen()) return;
    this._showOpen(false);
    this._dropdownElement.focus(undefined);
    this._leaveFilterInput();
  }

  toggle(): void {
    if (this.isOpen()) this.close();
    else this.open();
  }

  /** To be called after the select's options have changed. */
  reload(): void {
    // An active filter, even an empty one, means that someone is typing, and setting up the
    // placeholder would overwrite the text.
    if (this._activeFilter === undefined) this._setupPlaceholder();
    this._showItems();
    if (!this._filterInput) this._updatePlaceholder(this.value !== null);
  }

  setOptions(options: OptionOrGroup[]): void {
    // Notes what is chosen among the present options before they go. Values that an earlier filter
    // took out are not visited and keep their entry: Cow, chosen before filtering for "dog", is
    // selected again when its option returns.
    for (const { value, selected } of this.element.options) {
      if (selected) this._chosenValues.add(value);
      else this._chosenValues.delete(value);
    }
    this.element.replaceChildren(...options);
    if (this._multiselection) {
      for (const option of this.element.options) option.selected = this._chosenValues.has(option.value);
    } else {
      // If the chosen value is not among the new options, the select is left without a selection
      // until they change again.
      this.element.value = this._lastSelectedOption?.value ?? '';
    }
    this.reload();
  }

  /** Copies of the options and groups that the select began with, as far as they match the active filter. */
  getInitialOptions(): OptionOrGroup[] {
    // Without a filter this is an empty text, which every option contains, so all of them are
    // copied.
    const filter = this._activeFilter?.toLowerCase() ?? '';
    const matching = (entries: OptionOrGroup[]): OptionOrGroup[] =>
      entries.flatMap((entry) => {
        if (entry instanceof HTMLOptionElement) {
          return entry.text.toLowerCase().includes(filter) ? (entry.cloneNode(true) as OptionOrGroup) : [];
        }
        // A shallow copy keeps the group's label and leaves its options out; just the matching
        // ones are added below.
        const group = entry.cloneNode() as OptionOrGroup;
        group.append(...matching([...entry.querySelectorAll('option')]));
        // A group without a match is dropped, or its heading would stand alone in the list.
        return group.hasChildNodes() ? group : [];
      });
    return matching(this._initialOptions);
  }

  _updatePlaceholder(showSelection: boolean): void {
    // Falls back from the selection to the placeholder's text, and to a single space when there is
    // no placeholder option.
    this._showText((showSelection && this._selectionText) || (this._placeholderOption?.text ?? ' '));
  }

  destroy(): void {
    // Besides the wrapper's, this ends the window listener, which would otherwise outlive the
    // widget's elements. The wrapper keeps its classes, id and tab stop.
    this._listeners.clear();
    clearTimeout(this._closeTimer);
    clearTimeout(this._focusTimer);
    this._dropdownElement.element.remove();
    this._selectButtonElement.element.remove();
    for (const name of ['role', 'aria-expanded', 'aria-controls', 'aria-activedescendant']) {
      this._control.element.removeAttribute(name);
    }
  }

  private get _filterInput(): HTMLInputElement | undefined {
    const { element } = this._placeholderElement;
    return element instanceof HTMLInputElement ? element : undefined;
  }

  private get _chosenOptions(): HTMLOptionElement[] {
    // A selected placeholder is disabled, so it does not count as a choice.
    return [...this.element.options].filter(({ selected, disabled }) => selected && !disabled);
  }

  private get _selectionText(): string {
    return this._chosenOptions.map(({ text }) => text).join(', ');
  }

  private _findOption(selector: string): HTMLOptionElement | undefined {
    return this.find<HTMLOptionElement>(selector)?.element;
  }

  /** The select is out of sight from now on: what stands in for it takes its name and its place among the Tab stops. */
  private _takeOverAttributes(): void {
    // Read before the id is removed, since a label with a "for" attribute finds the select by that
    // id.
    const name = this.getAttribute('aria-label') ?? this.element.labels[0]?.textContent?.trim();
    if (name) this._control.setAttribute('aria-label', name);
    this._control.setAttribute('role', 'combobox').setAttribute('aria-expanded', 'false');

    for (const attribute of ['id', 'tabindex']) {
      const value = this.getAttribute(attribute);
      if (value) this._wrapperElement.setAttribute(attribute, value);
    }
    // The wrapper carries the id now, and a page must not have it twice.
    this.element.removeAttribute('id');
  }

  private _setupPlaceholder(): void {
    this._placeholderOption = this._findOption(PLACEHOLDER_OPTION);
    // In a multiple select the placeholder would otherwise remain selected beside the real
    // choices.
    if (this._placeholderOption && this._multiselection) this._placeholderOption.selected = false;

    // Goes by the attributes in the markup, so it finds the choice the page began with. Its text
    // is shown first, and then replaced by the texts of all that are selected.
    const preselected = this._findOption('option[selected]:not([disabled])');
    this._placeholderText = (preselected ?? this._placeholderOption)?.text ?? '';
    if (this._placeholderText) this._showText(this._placeholderText);
    if (preselected) this._updatePlaceholder(true);
  }

  private _showText(text: string): void {
    if (this._filterInput) this._filterInput.value = text;
    else this._placeholderElement.element.textContent = text;
  }

  private _showItems(): void {
    this._dropdownElement.show(this.element, this._activeFilter);
    const message = this._wrapperElement.find('.message');
    // Appending moves the message behind the list, which was added after it.
    if (message) this._wrapperElement.appendChild(message);
  }

  private _showDisabled(disabled: boolean): void {
    this.element.disabled = disabled;
    this._wrapperElement.classes.toggle('select--disabled', disabled);
    this._control.setAttribute('aria-disabled', String(disabled));
    this._filterInput?.toggleAttribute('disabled', disabled);
  }

  private _showOpen(open: boolean): void {
    // Reset by every opening and closing, so a focus has to set it after it has opened the list.
    this._openByFocus = false;
    this._wrapperElement.classes.toggle('select--open', open);
    this._wrapperElement.classes.toggle('select--closed', !open);
    this._control.setAttribute('aria-expanded', String(open));
    if (open) this._placeDropdown();
  }

  /** Above the button where the window ends below it. */
  private _placeDropdown(): void {
    const list = this._dropdownElement.element;
    const direction = fitList(this._wrapperElement.element, list, this._selectButtonElement.element);
    list.classList.toggle('select__dropdown--top', direction === 'top');
  }

  /** The focus that comes back with the window must not open the list. */
  private _handleBlur(): void {
    // When the window loses the focus, the wrapper is still the active element; when the focus
    // moves elsewhere in the page, it is not.
    this._leftWithWindow = document.activeElement === this._wrapperElement.element;
    this.close();
  }

  private _handleFocus(): void {
    if (this._leftWithWindow) {
      // Skips one focus and no more, so the next one opens the list as usual.
      this._leftWithWindow = false;
      return;
    }
    this.open();
    // Set after open(), which has just reset it. Until the timer ends, a click on the button
    // leaves the list open.
    this._openByFocus = true;
    clearTimeout(this._focusTimer);
    this._focusTimer = setTimeout(() => (this._openByFocus = false), FOCUS_CLICK_TIME);
  }

  private _handleClick(event: Event): void {
    // Items are looked for first, and a click beside both item and button keeps its default
    // action.
    const item = this._dropdownElement.items.find((candidate) => passesThrough(event, candidate));
    if (item) this._changeSelection(item);
    else if (this._isOnButton(event) && !this._openByFocus) this.toggle();
    else return;
    event.preventDefault();
  }

  private _handleWindowClick(event: Event): void {
    // The window also hears clicks inside the wrapper, so the button and the list have to be
    // excepted. A click on the message closes the list.
    if (!this._isOnButton(event) && !passesThrough(event, this._dropdownElement.element)) this.close();
  }

  private _isOnButton(event: Event): boolean {
    return event.target === this._wrapperElement.element || passesThrough(event, this._selectButtonElement.element);
  }

  private _handleKeydown(event: KeyboardEvent): void {
    if (event.ctrlKey || event.metaKey || event.altKey) return; // a shortcut of the browser
    const list = this._dropdownElement;
    const key = getKeyCode(event);
    // Returns without preventing the default, so the focus moves on.
    if (key === KEY_TAB) return this._chooseAndLeave();
    // With the list closed, Enter passes this line and opens it below.
    if (key === KEY_ENTER && this.isOpen()) return this._changeSelection(list.focusedItem);

    // In a filterable field the characters belong to the text being typed, and so does the space.
    const character = this._filterInput ? '' : getKeyValue(key);
    const isOpener =
      [KEY_ENTER, KEY_ARROW_UP, KEY_ARROW_DOWN].includes(key) || (key === KEY_SPACE && !this._filterInput);
    if (key === KEY_ESCAPE) this.close();
    else if (character || isOpener) this.open();
    else return;
    event.preventDefault();

    // The list is open by now, so the key that opened it also marks an item.
    if (key === KEY_ARROW_UP) list.focusNeighbour('up');
    else if (key === KEY_ARROW_DOWN) list.focusNeighbour('down');
    else if (character) list.focusByCharacter(character);
  }

  /** The Tab key takes the marked item along, but never takes a choice back. */
  private _chooseAndLeave(): void {
    const item = this._dropdownElement.focusedItem;
    if (item && !this._dropdownElement.selectedItems.includes(item)) this._changeSelection(item);
    this._closeSoon();
  }

  /** Chooses the item, or takes the choice back when it is chosen already. */
  private _changeSelection(item: HTMLElement | undefined): void {
    if (!item) return this._closeSoon();
    // A running close timer means that a choice has just been made; a second Enter within 150 ms
    // would otherwise take it back.
    if (!isEnabled(item) || this._closeTimer) return;

    // For a single select this is whatever item is selected, for a multiple one just the clicked
    // item if it is selected already.
    const current = this._dropdownElement.selectedItems.find(
      (selected) => !this._multiselection || selected.dataset.value === item.dataset.value,
    );
    const deselection = current === item;
    // A single select without a placeholder has nothing to go back to, so its choice stays.
    if (deselection && !this._multiselection && !this._placeholderOption) return;

    if (current) this._setSelected(current, false);
    // With Cat chosen, a click on Cow clears Cat and remembers Cow. Another click on Cow finds it
    // as the current item and remembers the placeholder.
    this._lastSelectedOption = deselection ? this._placeholderOption : this._setSelected(item, true);
    // Once its choice is cleared, the browser may select the first enabled option by itself. The
    // placeholder is disabled, so _setSelected would not find it, and it is selected here.
    if (!this._multiselection && this._lastSelectedOption) this._lastSelectedOption.selected = true;

    // Needs the new choice in place, because the options are about to be replaced and it is
    // restored from the chosen values or the last selected option.
    if (this._activeFilter) this._setFilter(undefined);
    this._updatePlaceholder(true);
    if (!this._multiselection) this._closeSoon();
    // Listeners read the value at once, so everything else is up to date by then.
    this.dispatchEvent('change');
  }

  private _setSelected(item: HTMLElement, selected: boolean): HTMLOptionElement {
    const { value } = item.dataset;
    // Takes the first enabled option with that value, so options sharing a value cannot be told
    // apart.
    const option = [...this.element.options].find((candidate) => !candidate.disabled && candidate.value === value);
    if (!option) throw new Error(`The option with value ${value} does not exist`);
    option.selected = selected;
    markSelected(item, selected);
    return option;
  }

  private _closeSoon(): void {
    // Restarts the delay, so the list closes 150 ms after the latest call.
    clearTimeout(this._closeTimer);
    this._closeTimer = setTimeout(() => this.close(), CLOSE_DELAY);
  }

  /** What the widget itself wrote into the input is no filter. */
  private _handleFilterText(text: string): void {
    // After Cat has been chosen the field says "Cat", and an arrow key's keyup must not turn that
    // into a filter.
    const known = [this._activeFilter, this._placeholderText, this._lastSelectedOption?.text];
    if (this._multiselection && this._selectionText && !this._activeFilter) known.push(this._selectionText);
    if (known.includes(text)) return;
    // A single "c" gives an empty filter, which shows everything but still counts as typing; "ca"
    // filters.
    this._setFilter(text.length < this._minFilterLength ? '' : text);
    this.open(); // the Tab key leads into the input without opening the list
  }

  private _handleFilterKeydown(event: KeyboardEvent): void {
    const { items } = this._dropdownElement;
    if (getKeyCode(event) !== KEY_ENTER || items.length !== 1 || !this.isOpen()) return;
    // The wrapper would handle the same Enter again, after the choice has already been made.
    event.stopPropagation();
    // The only match is chosen without having been marked.
    this._changeSelection(items[0]);
  }

  private _setFilter(filter: string | undefined): void {
    // Set first, because getInitialOptions and reload both read it.
    this._activeFilter = filter;
    this.setOptions(this.getInitialOptions());
  }

  private _leaveFilterInput(): void {
    if (!this._filterInput) return;
    this._filterInput.blur();
    // While a filter of two or more characters is active, the typed text stays. Otherwise an
    // unfinished text gives way to the choice.
    if (this._activeFilter) return;
    if (this._multiselection) this._updatePlaceholder(true);
    else this._showText(this._lastSelectedOption?.text ?? '');
  }
}

function createButton(): DomElement {
  const spinner = create('div', 'loader-spinner loader-spinner--small');
  return new DomElement(
    create('div', 'select__button', create('div', 'select__thumb', spinner, create('div', 'thumb-icon'))),
  );
}
