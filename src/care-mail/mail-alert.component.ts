import { Component, CUSTOM_ELEMENTS_SCHEMA } from '@angular/core';

/** Says what is wrong with an entry. */
@Component({
  selector: 'care-mail-alert',
  template: `<vyn-icon icon-name="icon-exclamation-mark-circle" /><span><ng-content /></span>`,
  styles: ':host { color: var(--error); overflow-wrap: anywhere; }',
  host: { role: 'alert', class: 'input-field__hint text-small' },
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
})
export class MailAlertComponent {}
