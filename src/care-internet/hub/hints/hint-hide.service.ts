import { inject, Injectable, linkedSignal } from '@angular/core';

export enum HintHideKey {
  HIDE_INTERNET_BOOSTER = 'hideInternetBooster',
  HIDE_DDSO_RECOMMENDATION = 'hideDDSORecommendation',
  HIDE_STATUS_RECOMMENDATION = 'hideStatusRecommendation',
  HIDE_XGSPON_SIDEGRADE = 'hideXgsPonSidegrade',
  HIDE_ALL_HINTS = 'hideAllHints',
  HIDE_TEMP_SPEEDUP_CORONA_HINT = 'hideTempSpeedupCoronaHint',
}

/** Which hints the customer has closed. The marks belong to a line on this device, whoever is logged in. */
@Injectable({ providedIn: 'root' })
export class HintHideService {
  isHintHidden(key: HintHideKey, accountNumber: string): boolean {
    return this.areAllHintsHidden(accountNumber) || this.isHintHiddenPermanently(key, accountNumber);
  }

  areAllHintsHidden(accountNumber: string): boolean {
    return hasMark(sessionStorage, getStorageKey(HintHideKey.HIDE_ALL_HINTS, accountNumber));
  }

  isHintHiddenPermanently(key: HintHideKey, accountNumber: string): boolean {
    return hasMark(localStorage, getStorageKey(key, accountNumber));
  }

  /** After closing one hint, the customer gets no other for that line in this session. */
  hideHint(key: HintHideKey, permanently: boolean, accountNumber: string): void {
    sessionStorage.setItem(getStorageKey(HintHideKey.HIDE_ALL_HINTS, accountNumber), 'true');
    if (permanently) localStorage.setItem(getStorageKey(key, accountNumber), 'true');
  }
}

/** For the box of a hint: whether it is hidden, and what closing it does. */
export function injectHint(key: () => HintHideKey, accountNumber: () => string) {
  const hintHideService = inject(HintHideService);
  const hidden = linkedSignal(() => hintHideService.isHintHidden(key(), accountNumber()));
  return {
    hidden,
    close(permanently: boolean): void {
      hidden.set(true);
      hintHideService.hideHint(key(), permanently, accountNumber());
    },
  };
}

const getStorageKey = (key: HintHideKey, accountNumber: string) => `${key}.${accountNumber}`;

/** What cannot be read hides nothing. */
function hasMark(storage: Storage, key: string): boolean {
  try {
    return !!JSON.parse(storage.getItem(key) ?? 'false');
  } catch {
    return false;
  }
}
