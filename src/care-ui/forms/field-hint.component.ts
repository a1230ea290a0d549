import { Component, CUSTOM_ELEMENTS_SCHEMA } from '@angular/core';

/** Says below a field what it asks for. Red in an invalid `.input-field`, elsewhere with the class `text-error`. */
@Component({
  selector: 'care-field-hint',
  template: `<vyn-icon icon-name="icon-exclamation-mark-circle" /><ng-content />`,
  host: { class: 'input-field__hint' },
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
})
export class FieldHintComponent {}
