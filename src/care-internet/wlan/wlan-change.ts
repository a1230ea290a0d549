import { inject, Signal } from '@angular/core';
import { CardState, CardWalk, Tracker } from '@front-end-library';
import { Observable, tap } from 'rxjs';
import { InternetDeviceIdentifier, Router } from '../device/router';
import { Wlan } from '../device/wlan';
import { WlanStoreService } from '../device/wlan-store.service';
import { profilesOf } from './wlan-list';

/** What the cards of one WLAN are about. */
export const wlanSubject = (accountNumber: string, wlan: Wlan) => `WLAN ${accountNumber} ${profilesOf(wlan)}`;

interface WlanCard {
  walk: CardWalk<undefined>;
  tracker: Tracker;
  accountNumber: Signal<string>;
  router: Signal<Router | undefined>;
}

type Write = (identifier: InternetDeviceIdentifier) => Observable<unknown>;

/** Saves a card's change. The WLANs are then read from the router again, also when the customer has left meanwhile. */
export function injectSaveToRouter(card: WlanCard): (write: Write, done: () => void) => void {
  const wlanStore = inject(WlanStoreService);
  const { walk, tracker } = card;

  return (write, done) => {
    const [accountNumber, router] = [card.accountNumber(), card.router()];
    if (!router) return walk.goTo(CardState.PROCESS_ERROR);

    walk.order({
      send: () => write(router.identifier).pipe(tap(() => wlanStore.reloadWlansFromDevice(accountNumber))),
      done: () => {
        done();
        tracker.track('view', 'success');
      },
      failed: () => tracker.track('view', 'no-success'),
    });
  };
}
