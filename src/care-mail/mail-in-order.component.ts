import { Component, input } from '@angular/core';

/** The address that a step is about, below a line that screen readers hear together with it. */
@Component({
  selector: 'care-mail-in-order',
  template: `
    <p>
      <ng-content /> <span class="sr-only">{{ mail() }}</span>
    </p>
    <ul class="bullet-list" aria-hidden="true">
      <li>
        <strong>{{ mail() }}</strong>
      </li>
    </ul>
  `,
  styles: ':host { display: block; outline: 0; overflow-wrap: anywhere; }',
})
export class MailInOrderComponent {
  readonly mail = input.required<string>();
}
