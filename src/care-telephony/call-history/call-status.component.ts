import { Component, computed, CUSTOM_ELEMENTS_SCHEMA, input } from '@angular/core';
import { CallHistoryStatus } from '../telephony.model';
import { injectTexts } from '../texts/texts';

const ICONS = {
  [CallHistoryStatus.RECEIVED]: { iconName: 'icon-arrow-right', iconColor: 'int-green--active' },
  [CallHistoryStatus.MISSED]: { iconName: 'icon-arrow-right', iconColor: 'int-red--active' },
  [CallHistoryStatus.BLOCKED_MANUAL]: { iconName: 'icon-cancel', iconColor: 'int-red--active' },
  [CallHistoryStatus.BLOCKED_REVIREVIDI]: { iconName: 'icon-security', iconColor: 'int-red--active' },
} as const;

/** What became of a call. */
@Component({
  selector: 'care-call-status',
  template: `
    @if (icon(); as icon) {
      <vyn-icon size="1" aria-hidden="true" [attr.icon-name]="icon.iconName" [attr.color-class]="icon.iconColor" />
      {{ t(status()) }}
    }
  `,
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  host: { class: 'with-icon' },
})
export class CallStatusComponent {
  readonly status = input.required<CallHistoryStatus>();

  protected readonly t = injectTexts('TELEPHONY_HUB.SUBPAGES.CALL_HISTORY.RECENT_CALLS');
  protected readonly icon = computed(() => ICONS[this.status()]);
}
