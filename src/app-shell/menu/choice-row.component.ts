import { Component, CUSTOM_ELEMENTS_SCHEMA, input } from '@angular/core';

/** One row of a list to choose from; the chosen one has a check mark. */
@Component({
  selector: 'button[kivChoiceRow]',
  template: `
    <span class="row__text" [class.row__title]="checked()"><ng-content /></span>
    @if (checked()) {
      <vyn-icon size="2" icon-name="icon-check-mark" color-class="int-green--active" />
    }
  `,
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  host: { class: 'row', type: 'button', role: 'checkbox', '[attr.aria-checked]': 'checked()' },
})
export class ChoiceRowComponent {
  readonly checked = input.required<boolean>();
}
