import { Component, Element, Host, Listen, Prop, State, Watch, h } from '@stencil/core';
import { toCallback, type Callback } from '../foundation/callback';
import { findAncestorOrSelf } from '../foundation/document-order';
import { addHiddenInput, updateHiddenInput } from '../foundation/hidden-input';
import { Membership, type Store } from '../foundation/store';
import type { IconName } from '../icon/vyn-icon';
import {
  tabStopOf,
  type InputGroupAction,
  type InputGroupState,
  type InputItemEl,
  type InputTheme,
  type InputType,
} from './input-group-store';

const arrowKeys: Record<string, 'selectNextInputItemEl' | 'selectPreviousInputItemEl' | undefined> = {
  ArrowDown: 'selectNextInputItemEl',
  ArrowRight: 'selectNextInputItemEl',
  ArrowUp: 'selectPreviousInputItemEl',
  ArrowLeft: 'selectPreviousInputItemEl',
};

/** A radio button or checkbox, alone or in a group. Its content is its label; the slot "description" says more. */
@Component({ tag: 'vyn-input-item', styleUrl: 'vyn-input-item.scss', shadow: true })
export class VynInputItem {
  @Element() el!: HTMLElement;

  /** A group's type wins */
  @Prop() type: InputType = 'radio';
  @Prop({ mutable: true }) checked = false;
  @Prop() disabled = false;
  /** A group's name wins */
  @Prop() name?: string;
  /** What a group reports for this item: a text or any record */
  // eslint-disable-next-line @typescript-eslint/no-explicit-any -- only "any" is both an attribute and a record
  @Prop() value?: any;
  @Prop() required = false;
  @Prop() valid?: boolean;
  @Prop() validationMessage?: string;
  /** Shown in the container theme */
  @Prop() iconName?: IconName;
  @Prop() iconSize = 2;
  /** For an item inside another control: it takes no focus and ignores clicks */
  @Prop() disableFocus = false;
  /** Hears what the user does to this item, not what the page or the group does */
  @Prop() changeCallback?: Callback<[checked: boolean]>;

  @State() typeState?: InputType;
  @State() themeState: InputTheme = 'none';
  @State() nameState = '';
  @State() groupLabel = '';
  @State() inline = false;
  @State() selectedInputItemEls: InputItemEl[] = [];
  @State() inputItemElsSorted: InputItemEl[] = [];

  private readonly membership = new Membership<InputGroupState, InputGroupAction>();
  private store?: Store<InputGroupState, InputGroupAction>;
  private inputEl?: HTMLInputElement;
  private hiddenInput?: HTMLInputElement;

  private get item() {
    return this.el as InputItemEl;
  }

  private get effectiveType() {
    return this.typeState ?? this.type;
  }

  private get isTabStop() {
    if (this.disableFocus) return false;
    return !this.store || this.effectiveType !== 'radio' || tabStopOf(this) === this.el;
  }

  componentWillLoad() {
    this.hiddenInput = addHiddenInput(this.el);
    this.membership.join(this.el, (store) => this.joinGroup(store));
    this.updateFormValue();
  }

  connectedCallback() {
    this.membership.resume();
  }

  disconnectedCallback() {
    this.membership.leave();
  }

  @Watch('checked')
  onCheckedChange() {
    // Not left to the rendering, which sees no change in a click that the page took back at once.
    if (this.inputEl) this.inputEl.checked = this.checked;
    // The group hears of it a moment later: a page that is drawing itself must not be called back.
    queueMicrotask(() => {
      const isSelected = this.selectedInputItemEls.includes(this.item);
      if (this.checked !== isSelected && (this.checked || this.effectiveType === 'checkbox')) this.select();
    });
  }

  @Watch('selectedInputItemEls')
  followSelection([selected]: InputItemEl[]) {
    if (this.effectiveType !== 'radio') return;
    const wasChecked = this.checked;
    this.checked = selected === this.el;
    if (this.checked && !wasChecked) this.inputEl?.focus();
  }

  @Watch('checked')
  @Watch('value')
  @Watch('name')
  @Watch('nameState')
  updateFormValue() {
    if (!this.hiddenInput) return;
    const name = this.checked ? this.nameState || this.name : undefined;
    updateHiddenInput(this.hiddenInput, name, this.effectiveType === 'radio' ? String(this.value ?? '') : 'on');
  }

  /** The Tab key may have to stop at another item now. */
  @Watch('disabled')
  onDisabledChange() {
    this.store?.dispatch({ type: 'announceInputItemEls' });
  }

  @Listen('click')
  onClick(event: MouseEvent) {
    if (this.disableFocus) event.preventDefault();
  }

  @Listen('keydown')
  onKeyDown(event: KeyboardEvent) {
    const type = arrowKeys[event.key];
    if (!type) return;
    event.preventDefault();
    if (this.effectiveType === 'radio') this.store?.dispatch({ type, currentSelectedInputItemEl: this.item });
  }

  private readonly onChange = () => {
    if (this.checked && this.effectiveType === 'radio') return;
    const checked = !this.checked;
    this.checked = checked;
    this.select();
    toCallback(this.changeCallback)(checked);
  };

  private joinGroup(store: Store<InputGroupState, InputGroupAction>) {
    // Inside another control, the nearest store is that control's.
    if (!findAncestorOrSelf(this.el, 'vyn-input-group')) return [];
    this.store = store;
    if (this.checked) this.select();
    const stopMirroring = store.mirror(
      ['typeState', 'themeState', 'nameState', 'groupLabel', 'inline', 'selectedInputItemEls', 'inputItemElsSorted'],
      this,
    );
    store.dispatch({ type: 'registerInputItemEl', inputItemEl: this.item });
    const unregister = () => store.dispatch({ type: 'unregisterInputItemEl', inputItemEl: this.item });
    return [stopMirroring, unregister, () => (this.store = undefined)];
  }

  private select() {
    this.store?.dispatch({ type: 'selectInputItemEl', inputItemEl: this.item });
  }

  render() {
    const isBox = this.themeState === 'container';
    const classes = {
      component: true,
      checked: this.checked,
      disabled: this.disabled,
      invalid: this.valid === false,
      [this.effectiveType]: true,
    };
    const description = (
      <div id="description">
        <slot name="description" />
      </div>
    );
    return (
      <Host class={{ inline: this.inline, 'input-container': isBox }}>
        <div class={classes} aria-disabled={this.disabled ? 'true' : undefined}>
          {this.groupLabel && (
            <div id="groupLabel" class="sr-only">
              {this.groupLabel}
            </div>
          )}
          <label key="label" class={{ 'input-container': isBox, checked: this.checked }} htmlFor="input">
            {this.renderInput()}
            <span class="mark">{this.effectiveType === 'checkbox' && <vyn-icon iconName="icon-check-mark" />}</span>
            <span>
              <slot /> {this.required && '*'}
            </span>
            {isBox && description}
            {isBox && this.iconName && (
              <vyn-icon class="picture" iconName={this.iconName} size={this.iconSize} aria-hidden="true" />
            )}
          </label>
          {!isBox && description}
          {this.validationMessage && (
            <vyn-validation-message
              id="validationMessage"
              validationMessage={this.validationMessage}
              aria-hidden="true"
            />
          )}
        </div>
      </Host>
    );
  }

  private renderInput() {
    return (
      <input
        id="input"
        ref={(input) => (this.inputEl = input)}
        type={this.effectiveType}
        checked={this.checked}
        disabled={this.disabled}
        tabindex={this.isTabStop ? undefined : -1}
        aria-describedby="groupLabel description validationMessage"
        aria-invalid={this.valid === false ? 'true' : undefined}
        onChange={this.onChange}
      />
    );
  }
}
