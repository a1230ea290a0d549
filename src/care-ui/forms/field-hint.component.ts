import { Component } from '@angular/core';
import { VynIcon } from '@design-system';

/** Says below a field what it asks for. Red in an invalid `.input-field`, elsewhere with the class `text-error`. */
@Component({
  selector: 'care-field-hint',
  imports: [VynIcon],
  template: `<vyn-icon iconName="icon-exclamation-mark-circle" /><ng-content />`,
  host: { class: 'input-field__hint' },
})
export class FieldHintComponent {}
