import { inject, Injectable } from '@angular/core';
import { addDays, isFuture } from 'date-fns';
import { map, Observable, take } from 'rxjs';
import { CustomerStoreService } from '../customer/customer-store.service';
import { skipEmpty } from '../store/skip-empty';

export interface HiddenProactiveHint {
  proactiveHintType: string;
  /** Null hides every hint of the type. */
  id: string | null;
  expirationDate: string;
}

const daysToHide = 30;

/** The hints that are hidden on this device, one list for each account. */
@Injectable({ providedIn: 'root' })
export class ActivitiesBrowserLocalStorageService {
  private readonly customerStoreService = inject(CustomerStoreService);

  /** Answers once, and clears out the entries that have expired. */
  getHiddenProactiveHints(): Observable<HiddenProactiveHint[]> {
    return this.getStorageKey().pipe(map((key) => (key ? dropExpired(key) : [])));
  }

  /** Has no caller. */
  storeProactiveHintToHide({ proactiveHintType, id }: Omit<HiddenProactiveHint, 'expirationDate'>): void {
    const entry = { proactiveHintType, id, expirationDate: addDays(new Date(), daysToHide).toISOString() };
    this.getStorageKey()
      .pipe(skipEmpty())
      .subscribe((key) => saveHiddenProactiveHintsToStorage(key, [...getHiddenProactiveHintsFromStorage(key), entry]));
  }

  /** A customer without an account number has no list. */
  private getStorageKey(): Observable<string | undefined> {
    return this.customerStoreService.selectCustomer().pipe(
      take(1),
      map(({ bavn }) => bavn && `hiddenProactiveHints${createHash(bavn)}`),
    );
  }
}

function dropExpired(key: string): HiddenProactiveHint[] {
  const stored = getHiddenProactiveHintsFromStorage(key);
  const kept = stored.filter(({ expirationDate }) => isFuture(expirationDate));
  if (kept.length < stored.length) saveHiddenProactiveHintsToStorage(key, kept);
  return kept;
}

/** What cannot be read hides nothing. */
function getHiddenProactiveHintsFromStorage(key: string): HiddenProactiveHint[] {
  try {
    const stored: unknown = JSON.parse(localStorage.getItem(key) ?? '[]');
    return Array.isArray(stored) ? (stored as HiddenProactiveHint[]) : [];
  } catch {
    return [];
  }
}

function saveHiddenProactiveHintsToStorage(key: string, hints: HiddenProactiveHint[]): void {
  localStorage.setItem(key, JSON.stringify(hints));
}

/** Signed, 32 bits. The lists that devices already hold are filed under it. */
const createHash = (text: string) => text.split('').reduce((hash, unit) => (31 * hash + unit.charCodeAt(0)) | 0, 0);
