/*
 * Turns a call's status into a coloured icon and a translated word. The icon is hidden from screen
 * readers, so the word alone carries the meaning there.
 */
import { Component, computed, input } from '@angular/core';
import { VynIcon } from '@design-system';
import { CallHistoryStatus } from '../telephony.model';
import { injectTexts } from '../texts/texts';

/**
 * Received and missed calls share the arrow and differ only in colour.
 */
const ICONS = {
  [CallHistoryStatus.RECEIVED]: { iconName: 'icon-arrow-right', iconColor: 'int-green--active' },
  [CallHistoryStatus.MISSED]: { iconName: 'icon-arrow-right', iconColor: 'int-red--active' },
  [CallHistoryStatus.BLOCKED_MANUAL]: { iconName: 'icon-cancel', iconColor: 'int-red--active' },
  [CallHistoryStatus.BLOCKED_REVIREVIDI]: { iconName: 'icon-security', iconColor: 'int-red--active' },
} as const;

/** What became of a call. */
@Component({
  selector: 'care-call-status',
  imports: [VynIcon],
  template: `
    @if (icon(); as icon) {
      <vyn-icon size="1" aria-hidden="true" [iconName]="icon.iconName" [colorClass]="icon.iconColor" />
      {{ t(status()) }}
    }
  `,
  host: { class: 'with-icon' },
})
export class CallStatusComponent {
  readonly status = input.required<CallHistoryStatus>();

  protected readonly t = injectTexts('TELEPHONY_HUB.SUBPAGES.CALL_HISTORY.RECENT_CALLS');
  /**
   * A status from the back end that has no entry in the table gives undefined, and the template
   * then shows neither icon nor text.
   */
  protected readonly icon = computed(() => ICONS[this.status()]);
}
