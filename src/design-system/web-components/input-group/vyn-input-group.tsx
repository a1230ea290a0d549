import { Component, Element, Host, Method, Prop, State, Watch, h } from '@stencil/core';
import { toCallback, type Callback, type Values } from '../foundation/callback';
import { nextInRing, previousInRing } from '../foundation/lists';
import { createStore, type Store } from '../foundation/store';
import {
  initialState,
  reducer,
  type InputGroupAction,
  type InputGroupState,
  type InputItemEl,
  type InputTheme,
  type InputType,
} from './input-group-store';

/** Makes one radio group, or one set of checkboxes, of the input items inside it. */
@Component({ tag: 'vyn-input-group', styleUrl: 'vyn-input-group.scss', shadow: true })
export class VynInputGroup {
  @Element() el!: HTMLElement;

  @Prop() type: InputType = 'radio';
  /** "container" draws each item as a box. Read once. */
  @Prop() theme: InputTheme = 'none';
  @Prop() name = '';
  @Prop() inline = false;
  @Prop() label = '';
  @Prop() required = false;
  @Prop() validationMessage?: string;
  @Prop() changeCallback?: Callback<[values: Values]>;

  @State() themeState: InputTheme = 'none';
  @State() inputItemElsSorted: InputItemEl[] = [];
  @State() selectedInputItemEls: InputItemEl[] = [];
  @State() selectNextInputItemElFrom?: InputItemEl;
  @State() selectPreviousInputItemElFrom?: InputItemEl;

  private store?: Store<InputGroupState, InputGroupAction>;
  private stopMirroring?: () => void;
  private reportsChanges = false;

  /** The values of the selected items */
  @Method()
  async getSelection(): Promise<unknown[]> {
    return this.selectedValues();
  }

  componentWillLoad() {
    this.store = createStore(this.el, reducer, initialState);
    this.store.dispatch({ type: 'setVariationState', themeState: this.theme });
    this.shareWithItems();
    this.mirrorStore();
  }

  componentDidLoad() {
    this.reportsChanges = true;
  }

  /** Back in the page, the items join again: that is no change of the selection. */
  connectedCallback() {
    if (!this.store) return;
    this.mirrorStore();
    queueMicrotask(() => (this.reportsChanges = this.el.isConnected));
  }

  disconnectedCallback() {
    this.reportsChanges = false;
    this.stopMirroring?.();
  }

  @Watch('type')
  @Watch('name')
  @Watch('label')
  @Watch('inline')
  shareWithItems() {
    this.store?.dispatch({ type: 'setTypeState', typeState: this.type });
    this.store?.dispatch({ type: 'setNameState', nameState: this.name });
    this.store?.dispatch({ type: 'setGroupLabel', groupLabel: this.label });
    this.store?.dispatch({ type: 'setInline', inline: this.inline });
  }

  @Watch('selectedInputItemEls')
  reportSelection() {
    if (this.reportsChanges) toCallback(this.changeCallback)(this.selectedValues());
  }

  @Watch('selectNextInputItemElFrom')
  selectNext(start?: InputItemEl) {
    if (start) this.moveSelection(start, nextInRing);
  }

  @Watch('selectPreviousInputItemElFrom')
  selectPrevious(start?: InputItemEl) {
    if (start) this.moveSelection(start, previousInRing);
  }

  private moveSelection(start: InputItemEl, step: typeof nextInRing) {
    let item = start;
    do item = step(this.inputItemElsSorted, item) ?? start;
    while (item.disabled && item !== start);
    this.store?.dispatch({ type: 'selectInputItemEl', inputItemEl: item });
  }

  private mirrorStore() {
    this.stopMirroring = this.store?.mirror(
      [
        'themeState',
        'inputItemElsSorted',
        'selectedInputItemEls',
        'selectNextInputItemElFrom',
        'selectPreviousInputItemElFrom',
      ],
      this,
    );
  }

  private selectedValues() {
    return this.selectedInputItemEls.map(({ value }) => value);
  }

  render() {
    const isRadio = this.type === 'radio';
    return (
      <Host role={isRadio ? 'radiogroup' : undefined} aria-label={(isRadio && this.label) || undefined}>
        {this.label && (
          <div class="label">
            {this.label}
            {this.required && <span aria-hidden="true"> *</span>}
          </div>
        )}
        <div
          key="items"
          class={{ slot: true, inline: this.inline, 'input-container': this.themeState === 'container' }}
          style={{ '--items': String(this.inputItemElsSorted.length) }}
        >
          <slot />
        </div>
        {this.validationMessage && <vyn-validation-message validationMessage={this.validationMessage} />}
        <span key="alert" class="sr-only" aria-live="polite">
          {this.validationMessage}
        </span>
      </Host>
    );
  }
}
