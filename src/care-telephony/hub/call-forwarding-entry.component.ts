/*
 * Presents a single call forwarding as one row of the telephony hub, with its texts and a
 * formatter for phone numbers at hand.
 */
import { Component, input } from '@angular/core';
import { CarePhoneNumberFormattedPipe } from '@care-core';
import { CallForwarding } from '../telephony.model';
import { injectTexts } from '../texts/texts';

@Component({
  selector: 'care-telephony-call-forwarding-entry',
  imports: [CarePhoneNumberFormattedPipe],
  templateUrl: './call-forwarding-entry.component.html',
  styles: `
    :host {
      display: flex;
      gap: var(--space-4);
      margin-bottom: var(--space-2);
      color: var(--ink);
    }
  `,
})
export class CallForwardingEntryComponent {
  /**
   * Required, so the parent must render this row only when it has a forwarding to pass.
   */
  readonly activeCallForwarding = input.required<CallForwarding>();

  protected readonly t = injectTexts('TELEPHONY_HUB.CALL_FORWARDING');
}
