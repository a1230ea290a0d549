import { Component, input, output } from '@angular/core';
import { CloseIconComponent } from '@care-ui';
import { VynIcon } from '@design-system';

/** In the place of a card's error: the service has no room for another mailbox. */
@Component({
  selector: 'care-mail-limit',
  imports: [CloseIconComponent, VynIcon],
  template: `
    <vyn-icon class="text-quiet" iconName="icon-exclamation-mark-circle" size="4" />
    <p role="alert">{{ message() }}</p>
    <ng-content />
    <care-close-icon (onCloseButtonPressed)="closed.emit()" />
  `,
  styles: 'care-close-icon { display: contents; }',
  host: { class: 'card-centre' },
})
export class MailLimitComponent {
  readonly message = input.required<string>();
  readonly closed = output<void>();
}
