import { Component, input } from '@angular/core';

/** One of the speed page's drawings. It has its height before it has loaded. */
@Component({
  selector: 'care-speed-picture',
  template: `<img aria-hidden="true" [src]="'assets/care-internet/images/' + file()" [alt]="alt()" />`,
  styles: `
    img {
      display: block;
      width: 336px;
      max-width: 100%;
      margin-inline: auto;
      aspect-ratio: 336 / 200;
    }
  `,
})
export class SpeedPictureComponent {
  readonly file = input.required<string>();
  readonly alt = input.required<string>();
}
