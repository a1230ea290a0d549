import { Component, Element, Host, Listen, Prop, h } from '@stencil/core';
import type { IconName } from '../icon/vyn-icon';

export type ButtonTheme = 'primary' | 'secondary' | 'confirm' | 'transparent';

/** A push button, or with an address a link that looks like one. Pages listen to its ordinary click. */
@Component({ tag: 'vyn-button', styleUrl: 'vyn-button.scss', shadow: true })
export class VynButton {
  @Element() el!: HTMLElement;

  @Prop() theme: ButtonTheme = 'primary';
  /** What lies behind the button */
  @Prop() background: 'light' | 'dark' = 'light';
  @Prop() disabled = false;
  @Prop() href = '';
  @Prop() target?: string;
  @Prop() label = '';
  @Prop() iconName: IconName = '';
  @Prop() iconSize = 1;
  @Prop() srHint = '';
  @Prop() type: 'button' | 'submit' | 'reset' = 'button';
  /** False turns a transparent button red */
  @Prop() valid?: boolean;
  @Prop() ariaExpandedOnButton?: boolean;

  @Listen('touchstart', { passive: true })
  onTouchStart() {
    // iOS shows the pressed look only where somebody listens for touches.
  }

  render() {
    const shared = {
      class: {
        component: true,
        'button-reset': true,
        [this.theme]: true,
        colorless: this.background === 'dark',
        disabled: this.disabled,
        invalid: this.valid === false,
      },
      tabindex: this.el.getAttribute('tabindex') === '-1' ? -1 : undefined,
    };
    return (
      <Host class={{ transparent: this.theme === 'transparent' }}>
        {this.href ? (
          <a {...shared} href={this.href} target={this.target}>
            {this.renderContent()}
          </a>
        ) : (
          <button
            {...shared}
            type={this.type}
            disabled={this.disabled}
            aria-expanded={this.ariaExpandedOnButton?.toString()}
          >
            {this.renderContent()}
          </button>
        )}
      </Host>
    );
  }

  private renderContent() {
    return [
      this.iconName && <vyn-icon iconName={this.iconName} size={this.iconSize} />,
      this.label && <span class="label">{this.label}</span>,
      ' ',
      <span class="sr-only">{this.srHint}</span>,
    ];
  }
}
