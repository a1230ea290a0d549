import { Component, Element, Host, Prop, State, h } from '@stencil/core';
import { classFlag } from '../foundation/class-flag';
import { Membership } from '../foundation/store';
import { optionElsIn } from './matching';
import { initialState, type SelectAction, type SelectState } from './select-store';

/** Options of a select under a title. It is shown as long as one of them is. */
@Component({ tag: 'vyn-select-optgroup', styleUrl: 'vyn-select-optgroup.scss', shadow: true })
export class VynSelectOptgroup {
  @Element() el!: HTMLElement;

  @Prop() name = '';

  @State() direction = initialState.direction;
  @State() filter = '';
  @State() filterFunction = initialState.filterFunction;

  private readonly membership = new Membership<SelectState, SelectAction>();

  componentWillLoad() {
    this.membership.join(this.el, (store) => {
      const toggleRegistration = () => store.dispatch({ type: 'toggleOptGroupEl', optgroupEl: this.el });
      toggleRegistration();
      return [toggleRegistration, store.mirror(['direction', 'filter', 'filterFunction'], this)];
    });
  }

  connectedCallback() {
    this.membership.resume();
  }

  disconnectedCallback() {
    this.membership.leave();
  }

  render() {
    const isShown = optionElsIn(this.el).some((optionEl) => this.filterFunction(optionEl, this.filter));
    return (
      <Host class={classFlag(this.direction)} hidden={!isShown} role="group" aria-label={this.name || undefined}>
        {this.name && (
          <div class="title" aria-hidden="true">
            {this.name}
          </div>
        )}
        <slot />
      </Host>
    );
  }
}
