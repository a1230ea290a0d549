import { Component, h } from '@stencil/core';

/** Shows its content unchanged. */
@Component({ tag: 'vyn-dummy', shadow: true })
export class VynDummy {
  render() {
    return <slot />;
  }
}
