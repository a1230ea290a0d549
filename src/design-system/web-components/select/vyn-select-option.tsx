import { Component, Element, Host, Listen, Prop, State, Watch, h } from '@stencil/core';
import { classFlag } from '../foundation/class-flag';
import { Membership } from '../foundation/store';
import { initialState, type OptionEl, type SelectAction, type SelectState } from './select-store';

/** One choice of a select. Its content is its text. */
@Component({ tag: 'vyn-select-option', styleUrl: 'vyn-select-option.scss', shadow: true })
export class VynSelectOption {
  @Element() el!: HTMLElement;

  /** A text or any record, compared by identity */
  @Prop() value?: string | number | boolean | object;
  @Prop() selected = false;
  @Prop() disabled = false;
  /** Marks the entry for choosing nothing, which the select draws itself */
  @Prop() placeholder = false;

  @State() selectionSorted = initialState.selectionSorted;
  @State() multiple = false;
  @State() direction = initialState.direction;
  @State() filter = '';
  @State() filterFunction = initialState.filterFunction;
  select = initialState.select;

  private readonly membership = new Membership<SelectState, SelectAction>();
  /** An option that is moved in its list keeps its state. */
  private leftChosen?: boolean;

  private get optionEl() {
    return this.el as OptionEl;
  }

  private get isChosen() {
    return this.selectionSorted.includes(this.optionEl);
  }

  componentWillLoad() {
    this.membership.join(this.el, (store) => {
      const stopMirroring = store.mirror(
        ['selectionSorted', 'multiple', 'direction', 'select', 'filter', 'filterFunction'],
        this,
      );
      if (this.placeholder) return [stopMirroring];

      const toggleRegistration = () => store.dispatch({ type: 'toggleOptionEl', optionEl: this.optionEl });
      toggleRegistration();
      if (this.leftChosen ?? this.selected) this.select(this.optionEl, 'add');
      return [toggleRegistration, () => this.select(this.optionEl, 'remove'), stopMirroring];
    });
  }

  connectedCallback() {
    this.membership.resume();
  }

  disconnectedCallback() {
    this.leftChosen = this.isChosen;
    this.membership.leave();
  }

  @Watch('selected')
  selectedChanged(selected: boolean) {
    this.select(this.optionEl, selected ? 'add' : 'remove');
  }

  @Listen('click')
  onClick() {
    this.select(this.optionEl, 'add', true);
  }

  render() {
    const { isChosen, multiple, disabled } = this;
    const text = (
      <vyn-text-truncate>
        <slot />
      </vyn-text-truncate>
    );
    return (
      <Host
        class={{ selected: isChosen, multiple, disabled, ...classFlag(this.direction) }}
        hidden={!this.filterFunction(this.optionEl, this.filter)}
        role="option"
        aria-selected={String(isChosen)}
        aria-disabled={disabled ? 'true' : undefined}
        aria-label={multiple ? this.el.textContent?.trim() : undefined}
      >
        {multiple ? (
          // Only a picture of the state: the option itself takes the click and speaks.
          <vyn-input-item type="checkbox" checked={isChosen} disabled={disabled} disableFocus inert>
            {text}
          </vyn-input-item>
        ) : (
          text
        )}
      </Host>
    );
  }
}
