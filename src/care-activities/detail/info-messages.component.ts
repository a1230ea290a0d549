/*
 * Stacks the messages in full-width boxes, the first of which also gets the class `box--open`; an
 * undefined list draws no box.
 */
import { Component, input } from '@angular/core';
import { CommonBoxComponent } from './common-box.component';

/**
 * Messages are tracked by position, so two equal texts do not clash.
 */
@Component({
  selector: 'care-activities-info-messages',
  imports: [CommonBoxComponent],
  template: `
    @for (message of infoMessages(); track $index) {
      <care-activities-common-box fullWidth [boxType]="$first ? 'HORIZON_OPEN' : 'HORIZON'">
        <div [innerHTML]="message"></div>
      </care-activities-common-box>
    }
  `,
  host: { class: 'stack' },
})
export class InfoMessagesComponent {
  /** Markup, which the framework cleans. */
  readonly infoMessages = input<string[]>();
}
