import { Component, Prop, h } from '@stencil/core';

/** The red line under a field. Screen readers get its words through the field. */
@Component({ tag: 'vyn-validation-message', styleUrl: 'vyn-validation-message.scss', shadow: true })
export class VynValidationMessage {
  @Prop() validationMessage = '';

  render() {
    return (
      <div class="component" aria-hidden="true">
        <vyn-icon iconName="icon-exclamation-mark" /> {this.validationMessage}
      </div>
    );
  }
}
