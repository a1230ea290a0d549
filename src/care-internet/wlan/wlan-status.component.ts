import { Component, effect, input, untracked } from '@angular/core';
import { injectTracker } from '@front-end-library';
import { WlanStatus } from '../device/wlan';
import { injectTexts } from '../texts/texts';

/** Whether a WLAN is switched on. */
@Component({
  selector: 'care-wlan-status',
  template: `
    @switch (wlanStatus()) {
      @case ('ON') {
        <span class="text-ok">{{ t('ENABLED') }}</span>
      }
      @case ('OFF') {
        {{ t('DISABLED') }}
      }
      @default {
        {{ t('LOADING') }}
      }
    }
  `,
})
export class WlanStatusComponent {
  readonly wlanStatus = input<WlanStatus>();
  readonly trackingLocation = input<string>();
  readonly trackingCategory = input<string>();

  protected readonly t = injectTexts('WLAN_SUBPAGE.WLAN_CONFIG.STATUS');

  constructor() {
    const tracker = injectTracker(this.trackingLocation, this.trackingCategory);
    effect(() => {
      const status = this.wlanStatus();
      if (status) untracked(() => tracker.track('view', status === WlanStatus.ON ? 'on' : 'off'));
    });
  }
}
