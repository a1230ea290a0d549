/*
 * Renders a field with a list and keeps the chosen options, the `value` prop and the hidden form
 * inputs in step. Options and selection live in a store bound to the element: this class
 * dispatches actions and gets the results mirrored into its own fields, whose watchers carry on
 * the work. A choice runs from select() through the store to the sorted selection, and from there
 * to `value` and the callbacks; a value set by the page takes the way back to the options. In
 * autocomplete the text in the field is the value, and options only supply suggestions.
 */
import { Component, Element, Host, Listen, Method, Prop, State, Watch, forceUpdate, h } from '@stencil/core';
import { animate } from '../foundation/animate';
import { toCallback, type Callback, type Values } from '../foundation/callback';
import { isOpenOrOpening, type Display } from '../foundation/display';
import { findAncestorOrSelf } from '../foundation/document-order';
import { addHiddenInput, updateHiddenInput } from '../foundation/hidden-input';
import { scrollIntoView } from '../foundation/list-box';
import { fitList, type ListDirection } from '../foundation/list-position';
import { nextInRing, previousInRing } from '../foundation/lists';
import { watchSlotContent } from '../foundation/slots';
import { createStore, type Store } from '../foundation/store';
import { KeyboardMark } from './keyboard-mark';
import { containsFilter, suggestions } from './matching';
import {
  initialState,
  reducer,
  type FilterFunction,
  type OptionEl,
  type SelectAction,
  type SelectState,
  type Strategy,
} from './select-store';

const COLLAPSED = { opacity: '0.2', transform: 'scaleY(0)' };
const UNFOLDED = { opacity: '1', transform: 'scaleY(1)' };
const MIN_FILTER_LENGTH = 2;
const MIN_AUTOCOMPLETE_LENGTH = 3;

/** A field with a list to choose from. It holds options, alone or in groups. */
@Component({ tag: 'vyn-select', styleUrl: 'vyn-select.scss', shadow: true })
export class VynSelect {
  @Element() el!: HTMLElement;

  /** Shown while nothing is chosen. Without one, the first option is chosen instead. */
  @Prop() placeholder = '';
  @Prop() multiple = false;
  @Prop() label = '';
  @Prop() srHint = '';
  @Prop() disabled = false;
  @Prop() loading = false;
  /** What typing does: it marks an option by its first letter, filters the options, or is the value itself */
  @Prop() keyboardBehavior: 'focus' | 'filter' | 'autocomplete' = 'focus';
  /** The same as the behaviour "filter" */
  @Prop() filterable = false;
  @Prop() noMatchesFoundLabel = 'No matches found...';
  @Prop() backgroundTheme: 'light' | 'dark' = 'light';
  /** The values of the chosen options */
  @Prop({ mutable: true }) value: unknown[] = [];
  @Prop() name?: string;
  @Prop() required = false;
  @Prop() animated = true;
  /** Of the list: pixels, or any length */
  @Prop() maxHeight?: number | string;
  @Prop() valid?: boolean;
  @Prop() validationMessage?: string;
  @Prop() filterFunction?: FilterFunction;
  /** Hears every new value, even one that the page has set */
  @Prop() changeCallback?: Callback<[values: Values]>;
  /** The same, but never in autocomplete */
  @Prop() selectCallback?: Callback<[values: Values]>;
  @Prop() focusCallback?: Callback<[]>;
  @Prop() blurCallback?: Callback<[]>;

  @State() display: Display = 'closed';
  @State() direction: ListDirection = 'bottom';
  @State() focussed = false;
  @State() filterInputElValue = '';
  @State() placeholderWhenOpened?: boolean;

  // Mirrored from the store. A new batch asks for the rendering after which it is committed.
  @State() selectionBatch = initialState.selectionBatch;
  @State() selectionSorted = initialState.selectionSorted;
  @State() optionElsBatch = initialState.optionElsBatch;
  @State() optionElsSorted = initialState.optionElsSorted;
  @State() optgroupEls = initialState.optgroupEls;
  @State() filter = '';
  animationDuration = initialState.animationDuration;
  listEl?: HTMLElement;

  private readonly mark = new KeyboardMark(this);
  private store?: Store<SelectState, SelectAction>;
  private stopMirroring?: () => void;
  private stopWatchingTexts?: () => void;
  /**
   * The array last assigned to `value` from the options. valueChanged() compares by identity with
   * it to tell its own change from one made by the page.
   */
  private selection: unknown[] = [];
  private childrenRegistered = false;
  /**
   * Becomes true at the very end of loading, so that values settled before then are not reported.
   */
  private loaded = false;
  private clicking = false;
  private hasFilterInputElFocus = false;
  private hadFilterInputElFocus = false;
  private hiddenInputs: HTMLInputElement[] = [];
  private headerEl?: HTMLElement;
  private fieldEl?: HTMLElement;

  connectedCallback() {
    // The store outlives a removal from the page; only the mirroring is started anew when the
    // element returns.
    this.store ??= createStore(this.el, reducer, initialState);
    this.stopMirroring = this.store.mirror(
      [
        'selectionBatch',
        'selectionSorted',
        'optionElsBatch',
        'optionElsSorted',
        'optgroupEls',
        'filter',
        'direction',
        'animationDuration',
      ],
      this,
    );
    // On the first connection componentDidLoad() starts this watch; here it is resumed after a
    // move or re-insertion.
    if (this.loaded) this.watchTexts();
  }

  componentWillLoad() {
    // Called directly, because a watcher does not run for the initial value.
    this.updateHiddenInputs();
    this.dispatch({ type: 'setMultiple', multiple: this.multiple });
    this.dispatch({ type: 'setSelect', select: (...choice) => this.select(...choice) });
    this.dispatch({
      type: 'setAnimationDuration',
      animationDuration: this.animated ? initialState.animationDuration : 0,
    });
    this.filterAnew();
  }

  componentDidLoad() {
    this.childrenRegistered = true;
    this.commitChildren();
    // Options must be committed first, since values are looked up among them. Options that
    // announced themselves as selected win: with `value` ['Bern'] and Zug marked selected, the
    // result is ['Zug'].
    if (this.selectionBatch.length > 0) this.dispatch({ type: 'commitSelectionBatch' });
    else this.setSelectionFromValueProp();
    if (this.listEl) Object.assign(this.listEl.style, COLLAPSED);
    this.positionListContainerEl();
    if (this.el.isConnected) this.watchTexts();
    this.loaded = true;
  }

  /**
   * Commits what options have put into the batches since the last rendering. `multiple` has no
   * watcher, so it is passed on here, before the selection is committed.
   */
  componentDidUpdate() {
    this.dispatch({ type: 'setMultiple', multiple: this.multiple });
    this.commitChildren();
    this.dispatch({ type: 'commitSelectionBatch' });
  }

  disconnectedCallback() {
    this.stopMirroring?.();
    this.stopWatchingTexts?.();
  }

  /**
   * Gives the values of the chosen options; text typed in autocomplete goes to `value` but not in
   * here.
   */
  @Method()
  async getSelection(): Promise<unknown[]> {
    return this.selection;
  }

  /**
   * In autocomplete this only ever opens, and only with at least three characters in the field.
   */
  @Method()
  async toggle(): Promise<void> {
    if (!this.isAutocomplete) await (isOpenOrOpening(this.display) ? this.close() : this.open());
    else if (isValidAutocomplete(this.filterInputElValue)) await this.open();
  }

  @Method()
  async open(): Promise<void> {
    if (!this.listEl || isOpenOrOpening(this.display)) return;

    // Read before the wait below, to be compared with the focus afterwards. A list opened without
    // focus, as by a click on the label, is thus not closed at the end.
    const hadFocus = this.focussed;
    // Freezes the placeholder entry for as long as the list is in sight; close() releases it.
    this.placeholderWhenOpened = this.showPlaceholder;
    this.positionListContainerEl();
    this.display = 'opening';
    if (!(await animate(this.listEl, UNFOLDED, this.animationDuration))) return;
    this.display = 'open';
    this.listEl.style.transform = '';
    // An arrow key may have set the mark before the list was unfolded.
    if (this.mark.focussedEl) scrollIntoView(this.mark.focussedEl, this.listEl);
    if (hadFocus && !this.focussed) void this.close(); // left while it was opening
  }

  /** Does nothing while the list is still opening. */
  @Method()
  async close(): Promise<void> {
    if (!this.listEl || this.display !== 'open') return;

    this.display = 'closing';
    this.mark.setFocussedEl(undefined);
    // If the animation reports false, display and the frozen placeholder entry stay as they are
    // and the steps below are skipped.
    if (!(await animate(this.listEl, COLLAPSED, this.animationDuration))) return;
    this.display = 'closed';
    this.placeholderWhenOpened = undefined;
    if (this.isFilter) this.fieldEl?.blur();
  }

  /**
   * Turns the sorted selection into `value`. Without a placeholder an empty selection is replaced
   * by the first option; that commit runs this watcher again, now with one entry, so it ends
   * there.
   */
  @Watch('selectionSorted')
  selectionSortedChanged() {
    if (!this.childrenRegistered) return;

    const [first] = this.optionElsSorted;
    if (first && this.selectionSorted.length === 0 && !this.placeholder) return this.commitSelection([first]);

    // `selection` must be set before `value`: assigning `value` runs valueChanged() at once, which
    // would otherwise take the array for one from the page and look the options up again.
    this.selection = this.selectionSorted.map(({ value }) => value);
    this.value = this.selection;
    if (this.isFilterable) this.filterInputElValue = this.formattedSelection;
  }

  /**
   * Runs for changes from inside and outside alike. A page that sets ['Bern', 'Biel'] on a single
   * select is heard twice: once with that array, then with ['Bern'], after the options have been
   * matched.
   */
  @Watch('value')
  valueChanged(value: unknown[]) {
    this.updateHiddenInputs();
    if (this.loaded) toCallback(this.changeCallback)(value);
    if (this.isAutocomplete) {
      // The page may set null or an empty array; both leave the field empty.
      this.filterInputElValue = String(value?.[0] ?? '');
      this.setFilter(this.filterInputElValue);
      return;
    }
    if (this.loaded) toCallback(this.selectCallback)(value);
    if (this.childrenRegistered && this.value !== this.selection) this.setSelectionFromValueProp();
  }

  /**
   * Builds the inputs anew, one per value, so two chosen towns give two form entries of the same
   * name. Without a name there are none.
   */
  @Watch('name')
  updateHiddenInputs() {
    this.hiddenInputs.forEach((input) => input.remove());
    this.hiddenInputs = (this.name ? this.valueList : []).map((value) => {
      const input = addHiddenInput(this.el);
      updateHiddenInput(input, this.name, String(value));
      return input;
    });
  }

  @Watch('placeholder')
  resetFilter() {
    if (!this.isFilterable) return;
    this.filterInputElValue = this.formattedSelection;
    this.setFilter('');
  }

  /** A new function has every option and group ask again. */
  @Watch('filterFunction')
  @Watch('keyboardBehavior')
  filterAnew() {
    this.dispatch({ type: 'setFilterFunction', filterFunction: (...test) => this.optionElMatchesFilter(...test) });
  }

  @Listen('focus')
  onFocus() {
    this.focussed = true;
  }

  @Listen('blur')
  onBlur() {
    // Pressing the mouse inside can take the focus away; closing now would fold the list before
    // the click reaches its option.
    if (!this.clicking) void this.close();
    this.focussed = false;
  }

  @Listen('mousedown')
  onMouseDown() {
    this.clicking = true;
  }

  /**
   * Listens on the window because the button may be released outside the element.
   */
  @Listen('mouseup', { target: 'window' })
  onMouseUp() {
    this.clicking = false;
  }

  @Listen('click', { target: 'window' })
  onWindowClick(event: MouseEvent) {
    // The path also holds the elements inside shadow roots and slots, so a click on an option
    // counts as inside.
    if (!event.composedPath().includes(this.el)) void this.close();
  }

  @Listen('keydown')
  onKeyDown(event: KeyboardEvent) {
    if (!this.focussed) return;
    switch (event.key) {
      case ' ':
        // In the text field a space is a character to type.
        if (this.hasFilterInputElFocus) return;
        event.preventDefault();
        // In a single select the space bar chooses the marked option of an open list; in a
        // multiple one it closes the list, and Enter does the choosing.
        if (isOpenOrOpening(this.display) && !this.multiple && this.mark.focussedEl) this.mark.focussedEl.click();
        else void this.toggle();
        return;
      case 'Enter':
        event.preventDefault();
        this.mark.focussedEl?.click();
        return;
      case 'ArrowUp':
      case 'ArrowDown':
        event.preventDefault();
        this.mark.moveMark(event.key === 'ArrowUp' ? previousInRing : nextInRing);
        // With nothing to show, as in autocomplete before anything is typed, the list stays shut.
        if (this.optionElsSorted.some(this.isShown)) void this.open();
        return;
      case 'Escape':
        void this.close();
        return;
      default:
        // Named keys such as 'Tab' or 'Shift' are longer than one character and fall through here.
        if (event.key.length === 1 && !this.isFilterable) this.mark.setFocussedElByFirstLetter(event.key.toLowerCase());
    }
  }

  /**
   * `filterable` can be combined with autocomplete; then this getter and isAutocomplete are both
   * true.
   */
  private get isFilter() {
    return this.keyboardBehavior === 'filter' || this.filterable;
  }

  private get isAutocomplete() {
    return this.keyboardBehavior === 'autocomplete';
  }

  private get isFilterable() {
    return this.isFilter || this.isAutocomplete;
  }

  private get valueList(): unknown[] {
    return Array.isArray(this.value) ? this.value : [];
  }

  private get formattedSelection() {
    return this.selectionSorted.map(({ textContent }) => textContent?.trim()).join(', ');
  }

  /** The entry for choosing nothing. It neither comes nor goes while the list is in sight. */
  private get showPlaceholder(): boolean {
    // The frozen answer comes first, even when it is false, hence ?? and not ||. A choice made
    // while the list is open therefore shows or hides the entry only after closing.
    const canBeEmptied = this.selectionSorted.length > 0 && !!this.placeholder && !this.multiple && !this.required;
    return this.placeholderWhenOpened ?? canBeEmptied;
  }

  private dispatch(action: SelectAction) {
    this.store?.dispatch(action);
  }

  private commitChildren() {
    this.dispatch({ type: 'commitOptionElsBatch' });
    this.dispatch({ type: 'commitOptGroupElsBatch' });
  }

  private commitSelection(optionEls: OptionEl[]) {
    this.dispatch({ type: 'setSelectionBatch', optionEls });
    this.dispatch({ type: 'commitSelectionBatch' });
  }

  private setSelectionFromValueProp() {
    // The set drops duplicates, and values that no option has fall out below. Matching is by ===,
    // so a record is found only as the same object. A single select tries the first value alone:
    // ['Chur', 'Bern'] gives nothing if Chur is missing.
    const wanted = this.multiple ? new Set(this.valueList) : this.valueList.slice(0, 1);
    this.commitSelection([...wanted].flatMap((value) => this.optionElsSorted.find((one) => one.value === value) ?? []));
  }

  /** An option's text may come late, or change with the language. */
  private watchTexts() {
    // Texts are not state: the filter has to be asked again, and a forced rendering brings the new
    // text of a chosen option into the field.
    this.stopWatchingTexts = watchSlotContent(this.el, () => {
      this.filterAnew();
      forceUpdate(this);
    });
  }

  /**
   * The way of every choice, by click or by an option's `selected`. Without a click, adding what
   * is pending or dropping what is not ends at once. A disabled option cannot be added by click,
   * nor at all in a single select; in a multiple one code may still add it.
   */
  private select(optionEl: OptionEl, strategy: Strategy, fromClick = false) {
    // A page that binds `selected` to what it was told changes nothing; in a multiple select that would toggle.
    const isPending = this.selectionBatch.includes(optionEl);
    if (!fromClick && isPending === (strategy === 'add')) return;

    const isRefused = optionEl.disabled && strategy === 'add' && (fromClick || !this.multiple);
    // Choosing the pending option again, or a disabled one, in a single select still closes the
    // list on a click. The filter is reset only in the first case.
    if (!this.multiple && (isPending || isRefused)) {
      if (fromClick) void this.close();
      if (!isRefused) this.resetFilter();
    }
    if (isRefused) return;

    // Autocomplete only writes the text into the field, and onFilterChange() makes it the value.
    // The placeholder entry is passed on as undefined, which empties the choice.
    if (this.isAutocomplete && strategy === 'add') this.filterInputElValue = optionEl.textContent ?? '';
    else this.dispatch({ type: 'select', optionEl: optionEl.placeholder ? undefined : optionEl, strategy });
    if (!this.multiple) this.endSingleChoice(fromClick);
  }

  private endSingleChoice(fromClick: boolean) {
    if (!this.isAutocomplete) this.filterInputElValue = this.formattedSelection;
    // close() has no effect while the list is opening; waiting one animation length lets an
    // unfolding finish first. The filter is cleared no earlier, and in autocomplete not at all,
    // since there it follows the value.
    setTimeout(() => {
      if (fromClick) void this.close();
      if (!this.isAutocomplete) this.setFilter('');
    }, this.animationDuration);
  }

  private positionListContainerEl() {
    if (!this.listEl || !this.headerEl) return;
    // The direction comes back through the mirror and decides which corners of the field are
    // squared.
    this.dispatch({ type: 'setDirection', direction: fitList(this.el, this.listEl, this.headerEl, this.maxHeight) });
  }

  private setFilter(filter: string) {
    this.dispatch({ type: 'setFilter', filter });
  }

  /**
   * The text of the current choice is no filter: a field that shows 'Bern' because Bern is chosen
   * must not hide the other towns.
   */
  private isValidFilter(text: string) {
    return text.length >= MIN_FILTER_LENGTH && text !== this.formattedSelection;
  }

  private optionElMatchesFilter(optionEl: OptionEl, filter: string): boolean {
    const matches = typeof this.filterFunction === 'function' ? this.filterFunction : containsFilter;
    // In autocomplete a match alone is not enough, the option must be among the suggestions: 'roa'
    // matches twenty roads, but ten are shown.
    return this.isAutocomplete ? suggestions(this.el, filter, matches).includes(optionEl) : matches(optionEl, filter);
  }

  /**
   * An arrow function, because it is handed to some() without its object.
   */
  readonly isShown = (optionEl: OptionEl) => this.optionElMatchesFilter(optionEl, this.filter);

  /**
   * A click that merely brings the focus into the field of an open list must not close it. The
   * focus is remembered from one header click to the next, so the following click in the field
   * does close.
   */
  private readonly onHeaderClick = ({ target }: MouseEvent) => {
    const inField = this.fieldEl && findAncestorOrSelf(target as Element, this.fieldEl);
    const onlyGivesFocus = this.isFilterable && isOpenOrOpening(this.display) && inField && !this.hadFilterInputElFocus;
    if (!onlyGivesFocus) void this.toggle();
    this.hadFilterInputElFocus = this.hasFilterInputElFocus;
  };

  private readonly onFilterInput = (text: string) => {
    this.filterInputElValue = text;
    if (!this.isFilter) void (isValidAutocomplete(text) ? this.open() : this.close());
    else if (this.isValidFilter(this.filter)) void this.open();
  };

  private readonly onFilterChange = (text: string) => {
    // The order matters from here on: `value` is set first, because its watcher writes the raw
    // text into the filter, and the next step then replaces text that is too short by ''.
    if (text !== this.filterInputElValue) return; // more has been typed since
    if (this.isAutocomplete) this.value = [text];
    this.setFilter(this.isValidFilter(text) ? text : '');
    // Relies on the new filter being mirrored already; a hidden option must not stay marked, or
    // Enter would choose it.
    if (this.mark.focussedEl && !this.isShown(this.mark.focussedEl)) this.mark.setFocussedEl(undefined);
  };

  /**
   * Only the filterable field is given this handler, so a plain select does not call
   * focusCallback.
   */
  private readonly onFilterFocus = () => {
    this.hasFilterInputElFocus = true;
    toCallback(this.focusCallback)();
  };

  private readonly onFilterBlur = () => {
    this.hasFilterInputElFocus = false;
    toCallback(this.blurCallback)();
  };

  /**
   * The keys keep the control and the live region the same elements while label and message come
   * and go. A live region has to be in place before its text changes for screen readers to
   * announce it.
   */
  render() {
    const classes = {
      component: true,
      [this.backgroundTheme]: true,
      [this.display]: true,
      [this.direction]: true,
      disabled: this.disabled,
      loading: this.loading,
      filterable: this.isFilterable,
      autocomplete: this.isAutocomplete,
      focus: this.focussed,
      invalid: this.valid === false,
    };
    return (
      <Host aria-expanded={String(this.display === 'open')}>
        <div class={classes} aria-disabled={this.disabled ? 'true' : undefined}>
          {this.label && (
            <label onClick={() => void this.toggle()}>
              {this.label} {this.required && <span aria-hidden="true">*</span>}
            </label>
          )}
          <div key="control" class="control">
            <div class="header" ref={(header) => (this.headerEl = header)} onClick={this.onHeaderClick}>
              {this.renderField()}
              {this.renderThumb()}
            </div>
            {this.renderList()}
          </div>
          {this.validationMessage && <vyn-validation-message validationMessage={this.validationMessage} />}
          <span key="alert" class="sr-only" aria-live="polite">
            {this.validationMessage}
          </span>
        </div>
      </Host>
    );
  }

  private renderField() {
    // The corners on the side of the list are squared until it is fully closed: with direction
    // 'bottom', the two lower ones.
    const squared = this.display === 'closed' ? undefined : '0';
    const field = {
      ref: (element?: HTMLElement) => (this.fieldEl = element),
      disabled: this.disabled,
      valid: this.valid,
      required: this.required,
      srHint: [this.label, this.srHint, this.validationMessage].filter(Boolean).join(' '),
      placeholder: this.placeholder,
      inputStyle: {
        paddingRight: this.isAutocomplete ? undefined : '48px',
        [`border-${this.direction}-left-radius`]: squared,
        [`border-${this.direction}-right-radius`]: squared,
      },
      popup: { list: this.listEl, expanded: isOpenOrOpening(this.display), activeOption: this.mark.focussedEl },
    };
    // The two fields have different keys, so a change of behaviour creates a new input instead of
    // reusing one with the other's callbacks.
    if (!this.isFilterable) {
      return (
        <vyn-input key="display" {...field} editable={false} value={this.formattedSelection || this.placeholder} />
      );
    }
    return (
      <vyn-input
        key="filter"
        {...field}
        value={this.filterInputElValue}
        autocomplete="off"
        selectTextOnFocus={this.isFilter}
        inputCallback={this.onFilterInput}
        changeCallback={this.onFilterChange}
        focusCallback={this.onFilterFocus}
        blurCallback={this.onFilterBlur}
      />
    );
  }

  private renderThumb() {
    if (this.isAutocomplete && !this.isFilter && !this.loading) return undefined;
    return <div class="thumb">{this.loading ? <vyn-loading-spinner /> : <span class="chevron"></span>}</div>;
  }

  private renderList() {
    // A filter that is too short hides nothing, so an empty list alone does not bring up the
    // message.
    const matchesNothing = this.isValidFilter(this.filter) && !this.optionElsSorted.some(this.isShown);
    return (
      <div
        class="list"
        ref={(list) => (this.listEl = list)}
        role="listbox"
        aria-label={this.label || this.srHint || this.placeholder}
        aria-multiselectable={String(this.multiple)}
        tabindex="-1"
        onMouseDown={(event) => event.preventDefault() /* the field keeps the focus */}
      >
        {this.showPlaceholder && (
          <vyn-select-option key="placeholder" placeholder>
            {this.placeholder}
          </vyn-select-option>
        )}
        <slot key="options" />
        {matchesNothing && (
          <div class="no-matches" role="option" aria-disabled="true">
            {this.noMatchesFoundLabel}
          </div>
        )}
      </div>
    );
  }
}

function isValidAutocomplete(text: string): boolean {
  return text.length >= MIN_AUTOCOMPLETE_LENGTH;
}
