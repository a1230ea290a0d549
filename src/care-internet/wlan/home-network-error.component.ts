import { Component, CUSTOM_ELEMENTS_SCHEMA } from '@angular/core';
import { injectTexts } from '../texts/texts';

/** Why a card does nothing for a phone outside the home network. */
@Component({
  selector: 'care-home-network-error',
  template: `
    <vyn-icon class="text-quiet" icon-name="icon-exclamation-mark-circle" size="4" />
    <p>{{ t('NOT_IN_HOME_NETWORK') }}</p>
  `,
  host: { class: 'card-centre', role: 'alert' },
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
})
export class HomeNetworkErrorComponent {
  protected readonly t = injectTexts('WLAN_SUBPAGE');
}
