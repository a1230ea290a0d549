import { Component, input } from '@angular/core';
import { VynIcon } from '@design-system';

/** One row of a list to choose from; the chosen one has a check mark. */
@Component({
  selector: 'button[kivChoiceRow]',
  imports: [VynIcon],
  template: `
    <span class="row__text" [class.row__title]="checked()"><ng-content /></span>
    @if (checked()) {
      <vyn-icon size="2" iconName="icon-check-mark" colorClass="int-green--active" />
    }
  `,
  host: { class: 'row', type: 'button', role: 'checkbox', '[attr.aria-checked]': 'checked()' },
})
export class ChoiceRowComponent {
  readonly checked = input.required<boolean>();
}
