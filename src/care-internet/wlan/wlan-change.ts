import { inject, Signal } from '@angular/core';
import { CardWalk, Change, Tracker } from '@front-end-library';
import { Observable, tap } from 'rxjs';
import { InternetDeviceIdentifier } from '../device/router';
import { RouterStoreService } from '../device/router-store.service';
import { profilesOf, Wlan } from '../device/wlan';
import { WlanStoreService } from '../device/wlan-store.service';
import { injectTexts } from '../texts/texts';

/** What the cards of one WLAN are about. */
export const wlanSubject = (accountNumber: string, wlan: Wlan) => `WLAN ${accountNumber} ${profilesOf(wlan)}`;

interface WlanCard {
  /** What its orders are called. */
  order: 'WLAN_CONFIG.ORDER' | 'WLAN_PASSWORD.TITLE';
  walk: CardWalk<undefined>;
  tracker: Tracker;
  wlan: Signal<Wlan>;
  accountNumber: Signal<string>;
  onSaved: () => void;
}

type Write = (identifier: InternetDeviceIdentifier) => Observable<unknown>;

/** Saves a card's change. All screens then show it, even when the customer has left meanwhile. */
export function injectSaveToRouter(card: WlanCard): (write: Write, change: Change<Wlan>) => void {
  const routers = inject(RouterStoreService);
  const wlanStore = inject(WlanStoreService);
  const t = injectTexts('WLAN_SUBPAGE');
  const { walk, tracker } = card;

  return (write, change) => {
    const [accountNumber, wlan] = [card.accountNumber(), card.wlan()];
    walk.order({
      title: t(card.order),
      send: () =>
        routers.sendToRouter(accountNumber, write).pipe(tap(() => wlanStore.noteSaved(accountNumber, wlan, change))),
      done: () => {
        card.onSaved();
        tracker.track('view', 'success');
      },
      failed: () => tracker.track('view', 'no-success'),
    });
  };
}
