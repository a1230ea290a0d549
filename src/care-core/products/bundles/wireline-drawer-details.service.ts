/*
 * Fetches the details of a bundle, TV, telephony or internet product from one back-end path that
 * differs only in id and last segment. Each public method builds its query, hands it to a shared
 * getter and, except for telephony, fails when the answer holds none of the expected fields.
 * Queries are built when the method is called, but a request goes out only on subscription, and
 * again for each further one.
 */
import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { backEndAddress, LocationRef } from '@front-end-library';
import { map, Observable } from 'rxjs';
import { requireAny } from '../../http/required';
import { ItemModel } from '../item.model';
import { BundleAdditionalParameters } from './bundle.model';
import {
  WirelineBundleDetails,
  WirelineInternetDetails,
  WirelineTelephonyDetails,
  WirelineTvDetails,
} from './wireline-details';

/**
 * The values are the last segment of the path, so changing one changes the address that is called.
 */
enum WirelineDetailType {
  Bundle = 'bundle-details',
  Tv = 'tv-details',
  Telephony = 'voip-details',
  Internet = 'internet-details',
}

type Query = Record<string, string>;

/** Details of the products in a bundle, with the addresses of the portal pages that change them. */
@Injectable({ providedIn: 'root' })
export class WirelineDrawerDetailsService {
  private readonly http = inject(HttpClient);
  private readonly location = inject(LocationRef);

  getWirelineBundleDetails(vcn: string, bundleIntegrationId: string): Observable<WirelineBundleDetails> {
    // One of the three fields is enough; an answer with only a price passes.
    return this.getDetails<WirelineBundleDetails>(bundleIntegrationId, WirelineDetailType.Bundle, { vcn }).pipe(
      map((details) => requireAny(details, 'price', 'serviceLevel', 'promotions')),
    );
  }

  getWirelineTvDetails(
    vcn: string,
    tvItem: ItemModel,
    bundleAdditionalParameters?: BundleAdditionalParameters,
  ): Observable<WirelineTvDetails> {
    // The access id is among the optional values here and is left out when empty, unlike for
    // telephony and internet. No account number is sent.
    return this.getDetails<WirelineTvDetails>(tvItem.integrationId, WirelineDetailType.Tv, {
      vcn,
      ...this.getReturnAddresses(),
      ...withoutEmptyValues({
        targetTechnology: bundleAdditionalParameters?.mainAccessTechnology,
        targetAccessId: tvItem.selectedAccessId,
        uniqueAddressId: bundleAdditionalParameters?.zorinId,
        skuCode: bundleAdditionalParameters?.skuCode,
      }),
    }).pipe(map((details) => requireAny(details, 'channelsText', 'replayText', 'recordingText', 'options')));
  }

  /** `bavn` is the customer's own account number, not that of the internet account. */
  getWirelineTelephonyDetails(
    vcn: string,
    telephonyItem: Pick<ItemModel, 'integrationId' | 'selectedAccessId'>,
    bundleAdditionalParameters: BundleAdditionalParameters | undefined,
    bavn: string,
    voipAssetIntegrationIds?: string[] | null,
  ): Observable<WirelineTelephonyDetails> {
    // The ids are joined with commas, so A and B become "A,B". An empty list gives an empty text
    // and null gives undefined, and in both cases the parameter is left out. The answer is not
    // checked, as its one field may be missing.
    return this.getDetails(telephonyItem.integrationId, WirelineDetailType.Telephony, {
      vcn,
      targetAccessId: telephonyItem.selectedAccessId,
      ...this.getReturnAddresses(),
      bavn,
      ...describeAccess(bundleAdditionalParameters),
      ...withoutEmptyValues({ voipAssetIntegrationIds: voipAssetIntegrationIds?.join() }),
    });
  }

  getWirelineInternetDetails(
    vcn: string,
    internetItem: ItemModel,
    targetAccessId: string,
    bundleAdditionalParameters?: BundleAdditionalParameters,
  ): Observable<WirelineInternetDetails> {
    // The access id is passed in separately and can differ from the item's own selectedAccessId.
    // The account number is that of the internet account and is sent as an empty text when there
    // are no parameters.
    return this.getDetails<WirelineInternetDetails>(internetItem.integrationId, WirelineDetailType.Internet, {
      vcn,
      targetAccessId,
      ...this.getReturnAddresses(),
      bavn: bundleAdditionalParameters?.assetNumber ?? '',
      ...describeAccess(bundleAdditionalParameters),
    }).pipe(map((details) => requireAny(details, 'downloadSpeed', 'uploadSpeed', 'internetBooster', 'options')));
  }

  /** Where the portal leads the customer back to. */
  private getReturnAddresses(): Query {
    // Read at each call, so the customer returns to the page that was open when the details were
    // asked for.
    const { href } = this.location.nativeLocation;
    return { returnUrl: href, cancelUrl: href };
  }

  /**
   * The type argument only tells the compiler what to expect; nothing here checks the answer
   * against it, which is why callers add their own check. The address tag encodes the id, so a
   * slash in it stays within its segment.
   */
  private getDetails<Details>(
    integrationId: string,
    detailType: WirelineDetailType,
    params: Query,
  ): Observable<Details> {
    return this.http.get<Details>(
      backEndAddress`/qox/rir/contracts/v1/wireline-subscriptions/${integrationId}/${detailType}`,
      { params },
    );
  }
}

/**
 * Shared by telephony and internet. Without parameters, or with all three values null, it gives an
 * empty object and the spread adds nothing to the query.
 */
const describeAccess = (parameters?: BundleAdditionalParameters) =>
  withoutEmptyValues({
    uniqueAddressId: parameters?.zorinId,
    targetTechnology: parameters?.mainAccessTechnology,
    skuCode: parameters?.skuCode,
  });

/** For the optional parameters; the back end wants the others even when they are empty. */
const withoutEmptyValues = (query: Record<string, string | null | undefined>): Query =>
  Object.fromEntries(Object.entries(query).filter((entry): entry is [string, string] => !!entry[1]));
