import { Component, input } from '@angular/core';

/** The home picture, with its content above it. It is never scaled, so the house is there on every phone. */
@Component({
  selector: 'kiv-progressive-image',
  template: `
    <img src="assets/img/preworld.png" alt="" />
    <ng-content />
  `,
  host: { '[style.height]': 'height()' },
  styles: `
    :host {
      position: relative;
      isolation: isolate;
      display: block;
      overflow: clip;
      background: var(--night);
      transition: height 300ms ease-out 300ms;
    }

    img {
      position: absolute;
      z-index: -1;
      bottom: 0;
      left: 50%;
      width: max(1440px, 100%);
      transform: translateX(-50%);
    }
  `,
})
export class ProgressiveImageComponent {
  readonly height = input('auto');
}
