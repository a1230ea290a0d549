import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { ItemModel, ProductStoreService, ProductType } from '@care-core';
import { WindowRef } from '@front-end-library';
import { map, Observable } from 'rxjs';
import { SeasonEventType } from './season-event-type';

const mobileProductTypesWithHub: ItemModel['productType'][] = [ProductType.MOBILE_VOICE, ProductType.MOBILE_PREPAID];

/** Which campaigns run, and what they need to know about the customer. */
@Injectable({ providedIn: 'root' })
export class SeasonEventsService {
  private readonly http = inject(HttpClient);
  private readonly productStoreService = inject(ProductStoreService);
  private readonly windowRef = inject(WindowRef);

  /** Has no caller: nothing switches the campaigns on. */
  getSeasonEvents(): Observable<SeasonEventType[] | undefined> {
    return this.http
      .get<{ activeEvents?: SeasonEventType[] }>('/qox/dax/v1/qox_dax_common/season-events')
      .pipe(map(({ activeEvents }) => activeEvents));
  }

  hasInternet(): Observable<boolean> {
    return this.productStoreService
      .selectBundleSubscriptions()
      .pipe(map((bundles = []) => bundles.some(({ items }) => items.some(isInternet))));
  }

  /** Lines that a stacked tile stands for do not count. */
  hasMobileSubscriptionWithHub(): Observable<boolean> {
    return this.productStoreService.selectMobileSubscriptions().pipe(map((items = []) => items.some(isMobileWithHub)));
  }

  isIE(): boolean {
    return /msie|trident/i.test(this.windowRef.nativeWindow.navigator.userAgent);
  }
}

const isInternet = ({ productType }: ItemModel) => productType === ProductType.INTERNET;

const isMobileWithHub = ({ productType }: ItemModel) => mobileProductTypesWithHub.includes(productType);
