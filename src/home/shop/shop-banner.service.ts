/*
 * Asks the native app for the shop banner, a JSON text keyed by language, and reduces it to the
 * offer for the current language. The parsed answer stays in memory and serves later calls without
 * the app until log-out clears it. A timeout, a failed call or unreadable JSON ends as null, so
 * subscribers get no error from these.
 */
import { inject, Injectable } from '@angular/core';
import { environment, NativeAction, NativeBridgeService } from '@app-shell';
import { injectLanguage, onLogOut } from '@care-core';
import { catchError, map, Observable, of, tap, timeout } from 'rxjs';

/** An offer, with its picture in up to three widths. */
export interface ShopBanner {
  mCard: string;
  lCard: string;
  xlCard: string;
  link: string;
  trackingId: string;
}

/** By language. */
type BannerData = Partial<
  Record<string, { 'card-m'?: string; 'card-l'?: string; 'card-xl'?: string; link: string; trackingId: string }>
>;

/** What stands below waits no longer. */
const TIME_LIMIT_MS = 5000;

/** The customer's personal offer. The native app is asked until it has one. */
@Injectable({ providedIn: 'root' })
export class ShopBannerService {
  private readonly nativeBridge = inject(NativeBridgeService);
  private readonly language = injectLanguage();
  /**
   * Holds the entries of all languages, not the chosen offer, so a change of language needs no new
   * call.
   */
  private bannerData?: BannerData;

  constructor() {
    onLogOut(() => (this.bannerData = undefined));
  }

  getShopBanner(): Observable<ShopBanner | null> {
    if (this.bannerData) return of(this.getShopBannerForLanguage(this.bannerData));

    // An empty answer gives null and leaves the field unset, so the next call asks the app again.
    return this.nativeBridge.call(NativeAction.GET_SHOP_BANNER_DATA, [environment.banner_preworld]).pipe(
      timeout(TIME_LIMIT_MS),
      map((answer) => (answer ? (JSON.parse(answer) as BannerData) : undefined)),
      tap((data) => (this.bannerData = data ?? this.bannerData)),
      map((data) => this.getShopBannerForLanguage(data)),
      catchError(() => of(null)),
    );
  }

  private getShopBannerForLanguage(data: BannerData | undefined): ShopBanner | null {
    const entry = data?.[this.language()];
    // The medium picture is required: an entry with only card-l gives null, one with only card-m
    // gives empty strings for the two larger ones.
    if (!entry?.['card-m']) return null;

    const { link, trackingId } = entry;
    return { mCard: entry['card-m'], lCard: entry['card-l'] ?? '', xlCard: entry['card-xl'] ?? '', link, trackingId };
  }
}
