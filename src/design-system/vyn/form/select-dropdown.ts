/*
 * Builds the list items from a select's options and moves a keyboard mark among them. The state
 * lives in the items' classes and is queried afresh, so it lasts until the next show() replaces
 * them. The mark is separate from the selection: it is announced through the control's
 * aria-activedescendant, while the focus stays on the control. Nothing here changes an option; the
 * caller does that and calls markSelected to keep the item in step.
 */
import { seekInRing } from '../../web-components/foundation/list-box';
import { nextInRing, previousInRing } from '../../web-components/foundation/lists';
import { DomElement } from '../dom-element';
import { create, hasClass, text } from '../dom-functions';
import { scrollIntoView } from '../utils';
import { emphasise } from './emphasise';

/**
 * Matches the attributes as written, so the option is still recognised as the placeholder after
 * another one has been chosen.
 */
export const PLACEHOLDER_OPTION = 'option[selected][disabled]';

const SELECTED = 'dropdown-item--selected';
const DISABLED = 'dropdown-item--disabled';
const FOCUSED = 'dropdown-item--focused';

/**
 * Shared by all lists, so that the ids of lists and items differ within a page.
 */
let lastId = 0;

/** The list of a select: its items, and the keyboard's mark on one of them. */
export class SelectDropdown extends DomElement {
  /** @param control holds the focus while the mark moves, and speaks for the list */
  constructor(
    private readonly control: Element,
    multiple: boolean,
  ) {
    super('div');
    this.addClass('select__dropdown')
      .setId(`select-dropdown-${++lastId}`)
      .setAttribute('role', 'listbox')
      .setAttribute('aria-multiselectable', String(multiple))
      .setAttribute('tabindex', '-1'); // a list that scrolls would be a stop of the Tab key
    control.setAttribute('aria-controls', this.element.id);
  }

  get items(): HTMLElement[] {
    return [...this.element.querySelectorAll<HTMLElement>('.dropdown-item')];
  }

  get selectedItems(): HTMLElement[] {
    return this.items.filter((item) => hasClass(item, SELECTED));
  }

  get focusedItem(): HTMLElement | undefined {
    return this.items.find((item) => hasClass(item, FOCUSED));
  }

  /** Shows the select's options and groups, with every occurrence of the filter emphasised. */
  show(select: HTMLSelectElement, filter = ''): void {
    // The mark goes before the items do. New items get the same ids by index, so a reference left
    // behind would point at another option.
    this.focus(undefined);
    this.element.replaceChildren(...createEntries(select, filter));
    this.items.forEach((item, index) => (item.id = `${this.element.id}-${index}`));
  }

  focusNeighbour(direction: 'up' | 'down'): void {
    // Without a mark the search starts from the last selected item, and without a selection either
    // direction begins at the first enabled one. In Cat, Cod (disabled), Cow, pressing down twice
    // gives Cat and then Cow.
    const from = this.focusedItem ?? this.selectedItems.at(-1);
    if (from) this.focus(seekInRing(this.items, from, direction === 'up' ? previousInRing : nextInRing, isEnabled));
    else this.focus(this.items.find(isEnabled));
  }

  /**
   * Expects a lower-case character. Typing it again moves on from a marked item that matches, so
   * "c" goes from Cat to Cow; from any other item the search starts over.
   */
  focusByCharacter(character: string): void {
    const startsWithIt = (item: Element) => text(item).trim().toLowerCase().startsWith(character);
    const focused = this.focusedItem;
    const from = focused && startsWithIt(focused) ? focused : undefined;
    this.focus(seekInRing(this.items, from, nextInRing, (item) => isEnabled(item) && startsWithIt(item)));
  }

  focus(item: HTMLElement | undefined): void {
    // The old mark is removed first, which keeps at most one item marked. Passing undefined stops
    // here and leaves none.
    this.focusedItem?.classList.remove(FOCUSED);
    this.control.removeAttribute('aria-activedescendant');
    if (!item) return;

    item.classList.add(FOCUSED);
    this.control.setAttribute('aria-activedescendant', item.id);
    scrollIntoView(item, this.element);
  }
}

export function isEnabled(item: Element): boolean {
  return !hasClass(item, DISABLED);
}

/**
 * The class is what selectedItems goes by, the attribute is for screen readers; they must change
 * together.
 */
export function markSelected(item: Element, selected: boolean): void {
  item.classList.toggle(SELECTED, selected);
  item.setAttribute('aria-selected', String(selected));
}

function createEntries(parent: Element, filter: string): HTMLElement[] {
  return [...parent.children].flatMap((child) => {
    if (child instanceof HTMLOptGroupElement) return createGroup(child, filter);
    return child instanceof HTMLOptionElement && !child.matches(PLACEHOLDER_OPTION) ? createItem(child, filter) : [];
  });
}

function createGroup(optgroup: HTMLOptGroupElement, filter: string): HTMLElement {
  const heading = create('div', 'dropdown-group__item', optgroup.label);
  // The group already carries this text as its label, and it would otherwise be read twice.
  heading.setAttribute('aria-hidden', 'true');
  const group = create('div', 'dropdown-group', heading, ...createEntries(optgroup, filter));
  group.setAttribute('role', 'group');
  group.setAttribute('aria-label', optgroup.label);
  return group;
}

function createItem(option: HTMLOptionElement, filter: string): HTMLElement {
  // The value kept in data-value is how a chosen item is later traced back to its option.
  const item = new DomElement('div')
    .addClass('dropdown-item')
    .setAttribute('role', 'option')
    .setAttribute('data-value', option.value);
  if (option.disabled) item.addClass(DISABLED).setAttribute('aria-disabled', 'true');
  markSelected(item.element, option.selected);
  item.element.append(...emphasise(option.text, filter));
  return item.element;
}
