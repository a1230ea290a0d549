import { Component, input } from '@angular/core';
import { CareDatePipe, CarePhoneNumberFormattedPipe } from '@care-core';
import { CollapsibleComponent } from '@care-ui';
import { injectTexts } from '../../texts/texts';
import { BlockedCaller } from './revirevidi.service';

@Component({
  selector: 'care-blocked-callers',
  imports: [CareDatePipe, CarePhoneNumberFormattedPipe, CollapsibleComponent],
  template: `
    <care-collapsible>
      <span collapsible-title>{{ t('SHOW_LAST_BLOCKED_NUMBERS') }}</span>
      <table collapsible-content class="figures text-small">
        @for (caller of callers(); track $index) {
          <tr>
            <td>{{ caller.anonymous ? t('ANONYMOUS') : (caller.phoneNumber | carePhoneNumberFormatted) }}</td>
            <td class="text-quiet">{{ caller.timestamp | careDate: 'dd.MM.yyyy, HH:mm' }}</td>
          </tr>
        }
      </table>
    </care-collapsible>
  `,
  styles: `
    table {
      border-collapse: collapse;
    }

    td {
      padding: var(--space-2) 0;
      border-top: 1px solid var(--line);
    }

    td + td {
      text-align: end;
    }
  `,
})
export class BlockedCallersComponent {
  readonly callers = input.required<readonly BlockedCaller[]>();

  protected readonly t = injectTexts('CALL_BARRING.REVIREVIDI');
}
