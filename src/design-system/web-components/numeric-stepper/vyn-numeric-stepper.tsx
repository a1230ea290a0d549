import { Component, Element, Prop, State, Watch, h } from '@stencil/core';
import { toCallback, type Callback } from '../foundation/callback';
import { clamp } from '../foundation/clamp';

const FIELD_STYLE = { textAlign: 'center', paddingLeft: '56px', paddingRight: '56px' };

/** A number within a range, to be typed or counted up and down. */
@Component({ tag: 'vyn-numeric-stepper', styleUrl: 'vyn-numeric-stepper.scss', shadow: true })
export class VynNumericStepper {
  @Element() el!: HTMLElement;

  @Prop() label = '';
  @Prop() srHint = '';
  @Prop() min = 1;
  @Prop() max = 999;
  @Prop() value = 1;
  @Prop() disabled = false;
  @Prop() valid?: boolean;
  @Prop() validationMessage?: string;
  /** Hears every value but the first */
  @Prop() changeCallback?: Callback<[value: number]>;

  @State() valueState = 0;
  /** What stands in the field while somebody types, be it a number of the range or not */
  @State() typed?: string;

  private field?: HTMLElement;

  componentWillLoad() {
    this.valueState = clamp(this.value, this.min, this.max);
  }

  @Watch('value')
  onValueChange(value: number) {
    if (!this.field || value === this.valueState) return;
    this.typed = undefined;
    this.offer(value);
  }

  private offer(candidate: number) {
    const isInRange = candidate >= this.min && candidate <= this.max;
    if (!isInRange || candidate === this.valueState) return;
    this.valueState = candidate;
    // The page may be in the middle of drawing itself, and then must not change its state.
    queueMicrotask(() => toCallback(this.changeCallback)(candidate));
  }

  private readonly onType = (text: string) => {
    this.typed = text;
    this.offer(parseFloat(text));
  };

  private readonly decrease = () => this.count(-1);
  private readonly increase = () => this.count(1);

  private count(by: number) {
    this.typed = undefined;
    this.offer(Number((this.valueState + by).toFixed(10))); // 2.3 - 1 is not quite 1.3
    this.el.blur();
  }

  render() {
    return (
      <div class="component">
        {this.label && (
          <label aria-hidden="true" onClick={() => this.field?.focus()}>
            {this.label}
          </label>
        )}
        <div class="wrapper">
          <vyn-input
            ref={(field) => (this.field = field)}
            type="number"
            srHint={`${this.label} ${this.srHint}`}
            value={this.typed ?? String(this.valueState)}
            min={this.min}
            max={this.max}
            disabled={this.disabled}
            valid={this.valid}
            validationMessage={this.validationMessage}
            inputStyle={FIELD_STYLE}
            inputCallback={this.onType}
            blurCallback={() => (this.typed = undefined)}
          />
          {this.renderButton('minus', this.valueState <= this.min, this.decrease)}
          {this.renderButton('plus', this.valueState >= this.max, this.increase)}
        </div>
      </div>
    );
  }

  private renderButton(sign: 'minus' | 'plus', isAtLimit: boolean, onClick: () => void) {
    const disabled = this.disabled || isAtLimit;
    return (
      <vyn-button
        class={sign}
        theme="transparent"
        iconName={`icon-${sign}`}
        iconSize={3}
        tabindex="-1"
        aria-hidden="true"
        disabled={disabled}
        valid={this.valid}
        onClick={disabled ? undefined : onClick}
      />
    );
  }
}
