import { Component, input, output } from '@angular/core';
import { CardOutcomeComponent } from './card-outcome.component';

/** Says that a change failed, wherever it stands. */
@Component({
  selector: 'qox-card-process-error',
  imports: [CardOutcomeComponent],
  template: `
    <qox-card-outcome kind="error" (closed)="onClose.emit()">
      <p [innerHTML]="errorMessage()"></p>
    </qox-card-outcome>
  `,
})
export class CardProcessErrorComponent {
  /** Markup, which the framework cleans. */
  readonly errorMessage = input<string | null>();
  readonly onClose = output<void>();
}
