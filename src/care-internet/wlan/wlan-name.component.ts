import { Component, input } from '@angular/core';
import { injectTexts } from '../texts/texts';

/** The line with which a card says which WLAN it is about. */
@Component({
  selector: 'care-wlan-name',
  template: `{{ t('WLAN_NAME') }}: <span>{{ ssid() }}</span>`,
  styles: `
    span {
      display: inline-block;
      max-width: 100%;
      color: var(--ink);
      font-weight: 600;
      hyphens: none;
    }
  `,
})
export class WlanNameComponent {
  readonly ssid = input.required<string>();

  protected readonly t = injectTexts('WLAN_SUBPAGE');
}
