import { Component, input } from '@angular/core';

/** A page without header: what is marked `picture`, a title, a sentence and at the bottom the buttons. */
@Component({
  selector: 'kiv-picture-page',
  template: `
    <div class="line">
      <div class="picture"><ng-content select="[picture]" /></div>
    </div>
    <h1>{{ heading() }}</h1>
    <p>{{ text() }}</p>
    <div class="buttons"><ng-content /></div>
  `,
  styleUrl: './picture-page.component.scss',
})
export class PicturePageComponent {
  readonly heading = input.required<string>();
  readonly text = input.required<string>();
}
