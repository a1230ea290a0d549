import { Component, Prop, h } from '@stencil/core';
import { Callback, toCallback } from '../foundation/callback';

/** One step of `vyn-progress-full`, which sets all of its props. Its content is its label. */
@Component({ tag: 'vyn-progress-full-step', styleUrl: 'vyn-progress-full-step.scss', shadow: true })
export class VynProgressFullStep {
  @Prop() value = 0;
  @Prop() status: 'none' | 'active' | 'completed' = 'none';
  @Prop() position: 'first' | 'last' | 'middle' | 'middle-left' | 'middle-right' | 'none' = 'none';
  /** Called only while the step is completed */
  @Prop() stepClickCallback?: Callback<[]>;

  private readonly goBack = () => {
    if (this.status === 'completed') toCallback(this.stepClickCallback)();
  };

  render() {
    const isCompleted = this.status === 'completed';
    const isMiddle = this.position.startsWith('middle');
    return (
      <div class={{ component: true, [this.status]: true }}>
        <span class="line left" hidden={!isMiddle && this.position !== 'last'}></span>
        <span class="line right" hidden={!isMiddle && this.position !== 'first'}></span>
        <button
          type="button"
          tabIndex={isCompleted ? 0 : -1}
          aria-disabled={String(!isCompleted)}
          aria-current={this.status === 'active' ? 'step' : undefined}
          aria-describedby="label"
          onClick={this.goBack}
        >
          {this.value}
        </button>
        <div id="label" class="label" onClick={this.goBack}>
          <slot />
        </div>
      </div>
    );
  }
}
