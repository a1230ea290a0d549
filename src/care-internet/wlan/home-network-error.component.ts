import { Component } from '@angular/core';
import { VynIcon } from '@design-system';
import { CardState, CardWalk, Tracker } from '@front-end-library';
import { injectTexts } from '../texts/texts';

/** Why a card does nothing for a phone outside the home network. */
@Component({
  selector: 'care-home-network-error',
  imports: [VynIcon],
  template: `
    <vyn-icon class="text-quiet" iconName="icon-exclamation-mark-circle" size="4" />
    <p>{{ t('NOT_IN_HOME_NETWORK') }}</p>
  `,
  host: { class: 'card-centre', role: 'alert' },
})
export class HomeNetworkErrorComponent {
  protected readonly t = injectTexts('WLAN_SUBPAGE');
}

/** Leads a card to its error slot, where this message stands. */
export function refuseAwayFromHome(walk: CardWalk<undefined>, tracker: Tracker): void {
  walk.goTo(CardState.INITIAL_ERROR);
  tracker.track('view', 'not-in-home-wlan');
}
