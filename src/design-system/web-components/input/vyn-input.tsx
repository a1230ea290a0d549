import { Component, Element, Listen, Prop, State, Watch, h } from '@stencil/core';
import type { DatePickerOptions } from '../../date-picker/date-picker';
import { toCallback, type Callback } from '../foundation/callback';
import { addHiddenInput, updateHiddenInput } from '../foundation/hidden-input';
import { createDateField, type DateField } from './date-field';

type Field = HTMLInputElement | HTMLTextAreaElement;

/** A labelled field for a line of text, a number, several lines or a date. */
@Component({ tag: 'vyn-input', styleUrl: 'vyn-input.scss', shadow: { delegatesFocus: true } })
export class VynInput {
  @Element() el!: HTMLElement;

  /** "textarea", or the type of an input */
  @Prop() type = 'text';
  @Prop({ mutable: true }) value = '';
  @Prop() placeholder = '';
  @Prop() label = '';
  @Prop() srHint = '';
  @Prop() required = false;
  @Prop() disabled = false;
  @Prop() readonly = false;
  /** False shows the value of a one-line field as text */
  @Prop() editable = true;
  @Prop() selectTextOnFocus = false;
  @Prop() inputStyle: Record<string, string | undefined> = {};
  @Prop() name?: string;
  @Prop() autocomplete?: string;
  @Prop() maxlength?: number;
  @Prop() min?: number;
  @Prop() max?: number;
  @Prop() step?: number;
  @Prop() valid?: boolean;
  @Prop() validationMessage?: string;
  /** As a record or as JSON */
  @Prop() datePickerOptions?: DatePickerOptions | string;
  /** Makes the field the head of a list to choose from, for screen readers */
  @Prop() popup?: { list?: Element; expanded: boolean; activeOption?: Element };
  @Prop() hitEnterCallback?: Callback<[]>;
  /** Hears every new value, even one that the page has set */
  @Prop() changeCallback?: Callback<[value: string]>;
  /** Hears what is typed. With it, the value is the page's to set. */
  @Prop() inputCallback?: Callback<[text: string]>;
  @Prop() focusCallback?: Callback<[]>;
  @Prop() blurCallback?: Callback<[]>;
  @Prop() keyDownCallback?: Callback<[event: KeyboardEvent]>;

  @State() inputElValue = '';
  @State() hasInputElFocus = false;

  private inputEl?: Field;
  private hiddenInput?: HTMLInputElement;
  private dateField?: DateField;

  componentWillLoad() {
    this.inputElValue = this.value;
    this.hiddenInput = addHiddenInput(this.el);
    this.updateFormValue();
  }

  componentDidLoad() {
    this.attachCalendar();
  }

  connectedCallback() {
    this.attachCalendar();
  }

  componentDidRender() {
    if (this.type === 'textarea') this.fitHeight();
    this.describePopup();
  }

  disconnectedCallback() {
    this.dateField?.destroy();
    this.dateField = undefined;
  }

  @Watch('value')
  onValueChange(value: string) {
    if (!this.hiddenInput) return; // the first value is no change
    if (value !== this.inputElValue) this.dateField?.show(value);
    this.inputElValue = value;
    this.updateFormValue();
    // The page may be in the middle of drawing itself, and then must not change its state.
    queueMicrotask(() => toCallback(this.changeCallback)(value));
  }

  @Watch('name')
  updateFormValue() {
    if (this.hiddenInput) updateHiddenInput(this.hiddenInput, this.value ? this.name : undefined, this.value);
  }

  @Listen('focus')
  onHostFocus() {
    this.hasInputElFocus = true;
    if (this.selectTextOnFocus) setTimeout(() => this.hasInputElFocus && this.inputEl?.select());
  }

  @Listen('blur')
  onHostBlur() {
    this.hasInputElFocus = false;
  }

  private readonly onInput = (event: Event) => {
    const text = (event.target as Field).value;
    this.inputElValue = text;
    if (this.inputCallback) toCallback(this.inputCallback)(text);
    else this.value = text;
  };

  private readonly onKeyDown = (event: KeyboardEvent) => {
    const isEnter = event.key === 'Enter' && !event.isComposing;
    if (isEnter && this.dateField) {
      event.stopImmediatePropagation(); // the picker itself would close and leave the field
      this.dateField.open();
    }
    toCallback(this.keyDownCallback)(event);
    if (isEnter && !event.defaultPrevented) toCallback(this.hitEnterCallback)();
  };

  private attachCalendar() {
    const wrapper = this.inputEl?.parentElement;
    if (this.type !== 'date' || !wrapper || !this.el.isConnected) return;
    this.dateField ??= createDateField(wrapper, this.datePickerOptions);
    this.dateField.show(this.inputElValue); // a destroyed picker leaves its field empty
  }

  /** By reference: an id does not reach out of a shadow root. */
  private describePopup() {
    const field = this.el.shadowRoot?.querySelector('.field');
    if (!this.popup || !field) return;
    const { list, expanded, activeOption } = this.popup;
    Object.assign(field, {
      role: 'combobox',
      ariaLabel: this.srHint || this.placeholder,
      ariaExpanded: String(expanded),
      ariaDisabled: String(this.disabled),
      ariaInvalid: String(this.valid === false),
      ariaControlsElements: list ? [list] : null,
      ariaActiveDescendantElement: activeOption ?? null,
    });
  }

  /** The style sheet sets the least and the greatest height. */
  private fitHeight() {
    if (!this.inputEl) return;
    const { style, offsetHeight, clientHeight } = this.inputEl;
    style.height = '0';
    style.height = `${this.inputEl.scrollHeight + offsetHeight - clientHeight}px`;
  }

  render() {
    const classes = {
      component: true,
      [this.type]: true,
      readonly: this.readonly,
      disabled: this.disabled,
      editable: this.editable,
      focus: this.hasInputElFocus,
      filled: !!this.inputElValue,
      valid: this.valid === true,
      invalid: this.valid === false,
    };
    return (
      <div class={classes} aria-disabled={this.disabled ? 'true' : undefined}>
        {this.renderLabel()}
        <div key="control" class="control">
          {this.renderField()}
        </div>
        {this.validationMessage && <vyn-validation-message validationMessage={this.validationMessage} />}
      </div>
    );
  }

  private renderLabel() {
    const hint = this.validationMessage ? `${this.srHint} ${this.validationMessage}` : this.srHint;
    if (!this.label) {
      return (
        hint &&
        !this.popup && ( // whose name is the hint
          <label class="sr-only" htmlFor="field">
            {hint}
          </label>
        )
      );
    }
    return (
      <label class="label" htmlFor="field">
        {this.label}
        {this.required && <span aria-hidden="true"> *</span>}
        {hint && <span class="sr-only"> {hint}</span>}
      </label>
    );
  }

  private renderField() {
    switch (this.type) {
      case 'textarea':
        return <textarea {...this.fieldAttributes()} value={this.inputElValue} />;
      case 'number':
        return (
          <input
            {...this.fieldAttributes()}
            type="number"
            value={this.value}
            step={this.step}
            min={this.min}
            max={this.max}
          />
        );
      case 'date':
        // A text input, as the picker wants it: one of type "date" would drop a value such as "05.11.2021".
        return [
          <input {...this.fieldAttributes()} type="text" value={this.value} data-input />,
          this.renderCalendarButton(),
        ];
      default:
        return [this.renderLine(), this.valid && <vyn-icon class="check-mark" iconName="icon-check-mark" size={3} />];
    }
  }

  private renderLine() {
    if (this.editable) {
      return <input {...this.fieldAttributes()} type={this.type} value={this.inputElValue} spellcheck="false" />;
    }
    return (
      <div class="field" style={this.inputStyle} tabindex={this.disabled ? undefined : 0}>
        <vyn-text-truncate>{this.value}</vyn-text-truncate>
      </div>
    );
  }

  private renderCalendarButton() {
    return (
      <vyn-button
        data-toggle
        theme="transparent"
        iconName="icon-calendar"
        iconSize={3}
        srHint="Calendar"
        tabindex="-1"
        disabled={this.disabled || this.readonly}
        valid={this.valid !== false || this.hasInputElFocus}
        onMouseDown={keepCalendarOpen}
        onTouchStart={(event: TouchEvent) => event.stopPropagation()}
      />
    );
  }

  private fieldAttributes() {
    return {
      id: 'field',
      class: 'field',
      ref: (field?: Field) => (this.inputEl = field),
      style: this.inputStyle,
      placeholder: this.placeholder,
      autocomplete: this.autocomplete,
      autoCorrect: 'off',
      autocapitalize: 'off',
      maxlength: this.maxlength,
      required: this.required,
      disabled: this.disabled,
      readOnly: this.readonly,
      'aria-invalid': this.valid === false ? 'true' : undefined,
      onInput: this.onInput,
      onKeyDown: this.onKeyDown,
      onFocus: () => toCallback(this.focusCallback)(),
      onBlur: () => toCallback(this.blurCallback)(),
    };
  }
}

/** The picker takes a press inside another shadow root for one outside: it would close, and the click open it again. */
function keepCalendarOpen(event: MouseEvent): void {
  event.stopPropagation();
  event.preventDefault();
}
