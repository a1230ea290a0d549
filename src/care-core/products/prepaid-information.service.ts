/*
 * Asks for the prepaid lines of one account and turns them into items that link to the mobile
 * portal, together with a stacked tile for their number. The entries of the last good answer are
 * kept for each account, and a failed request falls back on them. The memory is emptied when the
 * session ends.
 */
import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { backEndAddress, SESSION_END, SessionContext } from '@front-end-library';
import { catchError, map, Observable, of, tap } from 'rxjs';
import { createPhoneNumberModel } from '../phone-numbers/phone-number';
import { MobileUrlFactoryService } from '../urls/portals/mobile-url-factory.service';
import { InventoryAnswer, InventoryEntry, readInventory } from './inventory';
import { ItemModel } from './item.model';
import { createSimpleItemModel } from './product-item';
import { ProductType } from './product-type';
import { createStackedMobileTile } from './stacked-mobile-tile';

export interface PrepaidStackedModel {
  stackedPrepaidMobileItem?: ItemModel;
  prepaidMobiles: ItemModel[];
}

/** Prepaid lines that the inventory does not know; the app only links to them. */
@Injectable({ providedIn: 'root' })
export class PrepaidInformationService {
  private readonly http = inject(HttpClient);
  private readonly mobileUrls = inject(MobileUrlFactoryService);
  /** By account number. */
  private readonly known = new Map<string, InventoryEntry[]>();

  constructor() {
    // The service lives as long as the app, so what it keeps for one customer has to go before the
    // next one comes.
    inject(SESSION_END)
      .pipe(takeUntilDestroyed())
      .subscribe(() => this.known.clear());
  }

  /** The other products must not wait for these: a failure leaves the lines that are known, or counts as none. */
  getPrepaidMobileInformation(bavn: string, context: SessionContext): Observable<PrepaidStackedModel> {
    // The order of the steps matters. An answer is kept only after it could be read, and an
    // unreadable one is caught like a failed request. What is kept are entries, not items, so
    // after a failure the links are still built with the context of the present call.
    return this.http
      .get<InventoryAnswer | null>(backEndAddress`/qox/rir/prepaidproductlisting/v1/prepaidnumberassets?bavn=${bavn}`)
      .pipe(
        map((answer) => readInventory(answer ?? [])),
        tap((lines) => this.known.set(bavn, lines)),
        catchError(() => of(this.known.get(bavn) ?? [])),
        map((lines) => lines.map((line) => this.createPrepaidMobileItem(line, context))),
        map((prepaidMobiles) => ({
          prepaidMobiles,
          stackedPrepaidMobileItem: createStackedMobileTile(ProductType.MOBILE_PREPAID_PPB, prepaidMobiles.length),
        })),
      );
  }

  private createPrepaidMobileItem(
    { assetNumber, integrationId, name }: InventoryEntry,
    context: SessionContext,
  ): ItemModel {
    const nationalNumber = createPhoneNumberModel(assetNumber).nationalFormatWithoutSpace ?? '';
    // No id is passed, so the item's `id` stays empty; `integrationId` and the phone number in
    // `name` identify the line.
    return createSimpleItemModel(ProductType.MOBILE_PREPAID_PPB, assetNumber, {
      integrationId,
      description: name,
      link: this.mobileUrls.getMobileOverviewUrl(nationalNumber, context),
    });
  }
}
