import { Component, Element, Prop, State, h } from '@stencil/core';
import { toCallback, type Callback } from '../foundation/callback';
import { isDesktop } from '../foundation/device';
import { afterResize } from '../foundation/resize';

/** A search field with its submit button and, on small devices, a button that empties it. */
@Component({ tag: 'vyn-search', styleUrl: 'vyn-search.scss', shadow: true })
export class VynSearch {
  @Element() el!: HTMLElement;

  @Prop({ mutable: true }) value = '';
  @Prop() placeholder = '';
  @Prop() srHint = '';
  /** Without it, the submit button is named like the field */
  @Prop() srHintForButton = '';
  /** Hears every keystroke */
  @Prop() valueChangeCallback?: Callback<[text: string]>;
  /** Hears every keystroke, second */
  @Prop() changeCallback?: Callback<[text: string]>;
  @Prop() searchSubmitCallback?: Callback<[text: string]>;

  @State() onDesktop = false;

  private stopListening?: () => void;

  connectedCallback() {
    this.onDesktop = isDesktop();
    this.stopListening = afterResize(() => (this.onDesktop = isDesktop()));
  }

  disconnectedCallback() {
    this.stopListening?.();
  }

  private readonly onInput = (text: string) => {
    this.value = text;
    toCallback(this.valueChangeCallback)(text);
    toCallback(this.changeCallback)(text);
  };

  private readonly submit = () => toCallback(this.searchSubmitCallback)(this.value);

  private readonly clear = () => (this.value = '');

  render() {
    const canClear = !this.onDesktop && !!this.value;
    const isLandmark = this.el.getAttribute('role') === 'search';
    return (
      <div class="component">
        <vyn-input
          type="search"
          role={isLandmark ? undefined : 'search'}
          value={this.value}
          placeholder={this.placeholder}
          srHint={this.srHint}
          inputStyle={{ paddingRight: canClear ? '88px' : '48px' }}
          inputCallback={this.onInput}
          hitEnterCallback={this.submit}
        />
        <vyn-button
          class="submit"
          theme="transparent"
          iconName="icon-search"
          iconSize={3}
          srHint={this.srHintForButton || this.srHint || this.placeholder}
          onClick={this.submit}
        />
        <vyn-animation class="clear" animationName={canClear ? 'scale-in' : 'scale-out'}>
          <vyn-button
            theme="transparent"
            iconName="icon-close"
            aria-hidden="true"
            tabindex="-1"
            onMouseDown={(event: MouseEvent) => event.preventDefault()} // the focus stays in the field
            onClick={this.clear}
          />
        </vyn-animation>
      </div>
    );
  }
}
