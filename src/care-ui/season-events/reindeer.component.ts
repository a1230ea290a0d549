import { booleanAttribute, Component, input } from '@angular/core';

/** Tobbo, drawn and moved by the style sheet alone: his peeking head, or on a subpage all of him above presents. */
@Component({
  selector: 'care-reindeer',
  template: `
    @if (subpage()) {
      <span class="shadow"></span>
      <span class="present"></span><span class="present"></span><span class="present"></span
      ><span class="present"></span>
    }
    <span class="deer">
      @if (subpage()) {
        <span class="leg"></span><span class="leg"></span><span class="leg"></span><span class="leg"></span>
        <span class="tail"></span>
      }
      <span class="trunk"></span>
      <span class="head">
        <span class="antler"></span><span class="antler right"></span> <span class="ear"></span
        ><span class="ear right"></span>
        <span class="face"></span>
        <span class="eye"></span><span class="eye right"></span>
        <span class="nose"></span>
      </span>
    </span>
  `,
  styleUrl: './reindeer.component.scss',
  host: { '[class.whole]': 'subpage()', 'aria-hidden': 'true' },
})
export class ReindeerComponent {
  readonly subpage = input(false, { transform: booleanAttribute });
}
