import { Signal } from '@angular/core';
import { CardState, CardWalk, Tracker } from '@front-end-library';
import { Observable } from 'rxjs';
import { InternetDeviceIdentifier, Router } from '../device/router';
import { Wlan } from '../device/wlan';
import { profilesOf } from './wlan-list';

/** What the cards of one WLAN are about. */
export const wlanSubject = (accountNumber: string, wlan: Wlan) => `WLAN ${accountNumber} ${profilesOf(wlan)}`;

interface WlanCard {
  walk: CardWalk<undefined>;
  tracker: Tracker;
  router: Signal<Router | undefined>;
}

type Write = (identifier: InternetDeviceIdentifier) => Observable<unknown>;

/** Gives a function that saves a card's change. */
export function saveToRouter(card: WlanCard): (write: Write, done: () => void) => void {
  const { walk, tracker } = card;

  return (write, done) => {
    const router = card.router();
    if (!router) return walk.goTo(CardState.PROCESS_ERROR);

    walk.order({
      send: () => write(router.identifier),
      done: () => {
        done();
        tracker.track('view', 'success');
      },
      failed: () => tracker.track('view', 'no-success'),
    });
  };
}
