import { computed, linkedSignal } from '@angular/core';
import { CardState, Tracker } from '@front-end-library';

/** Keeps a phone that is elsewhere from what only works in the home network. */
export function homeNetworkGate(isUserInHomeNetwork: () => boolean | undefined, tracker: () => Tracker) {
  /** Whoever joins the network finds the card at its start again. */
  const isShut = linkedSignal({ source: computed(() => !!isUserInHomeNetwork()), computation: () => false });
  return {
    /** The card's error slot says why nothing happens. */
    isShut: isShut.asReadonly(),
    /** For the card's walk. */
    rest: () => (isShut() ? CardState.INITIAL_ERROR : CardState.DEFAULT),
    /** Says whether the customer may go on. */
    pass(): boolean {
      if (isUserInHomeNetwork()) return true;
      isShut.set(true);
      tracker().track('view', 'not-in-home-wlan');
      return false;
    },
  };
}
