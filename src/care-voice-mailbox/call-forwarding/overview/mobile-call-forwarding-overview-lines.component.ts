import { Component, computed, input } from '@angular/core';
import { CallForwardingCaseModel, CarePhoneNumberFormattedPipe, getConfiguredCases } from '@care-core';
import { TranslatePipe } from '@ngx-translate/core';
import { CASE_LABELS } from '../case-labels';

interface CallForwardingOverviewLine {
  titleKey: string;
  phoneNumber: string;
}

/** Which calls go where; while the forwarding is off, where they would go. */
@Component({
  selector: 'care-call-forwarding-overview-lines',
  imports: [CarePhoneNumberFormattedPipe, TranslatePipe],
  template: `
    @if (lines().length) {
      <ul class="bullet-list">
        @for (line of lines(); track $index) {
          <li>
            {{ line.titleKey | translate }}:
            <span class="care-text-nowrap">{{
              line.phoneNumber | carePhoneNumberFormatted: true : phoneNumber()
            }}</span>
          </li>
        }
        @if (quickActionChecked()) {
          <li>{{ 'VOXILO.QUICKACTION.STATUS.ACTIVATED' | translate }}</li>
        } @else if (quickActionChecked() === false) {
          <li>{{ 'VOXILO.QUICKACTION.STATUS.DEACTIVATED' | translate }}</li>
        }
      </ul>
    }
  `,
})
export class MobileCallForwardingOverviewLinesComponent {
  /** Of the line itself: only its own mailbox is shown by name. */
  readonly phoneNumber = input.required<string>();
  readonly callForwardingCases = input.required<CallForwardingCaseModel[]>();
  /** Unset until the quick action is known. */
  readonly quickActionChecked = input<boolean | null>();

  protected readonly lines = computed((): CallForwardingOverviewLine[] =>
    getConfiguredCases(this.callForwardingCases()).map(({ name, phoneNumber }) => ({
      titleKey: CASE_LABELS[name],
      phoneNumber,
    })),
  );
}
