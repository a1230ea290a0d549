/*
 * Sends the back end's requests about a line's router, its WLANs and its booster, and maps most
 * answers at once into the app's own types. A mapper that throws inside map makes the Observable
 * fail, so callers handle an unusable answer like a failed request. Changes of a WLAN share one
 * queue, enqueueWlanUpdate, and the reading of passwords first takes a turn in it; the other
 * requests go out without waiting. Requests about one device need the identifier that
 * getInternetRouter delivers, the others an account number or a vcn.
 */
import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { createTurns } from '@care-core';
import { backEndAddress } from '@front-end-library';
import { map, Observable, of, switchMap } from 'rxjs';
import { InternetDeviceIdentifier, mapRouterDto, Router, RouterDto } from './router';
import {
  mapToolkitDto,
  mapToolkitOrientationDtos,
  ToolkitConnectionInfo,
  ToolkitOrientationDto,
  ToolkitOrientationInfo,
} from './toolkit';
import {
  mapWlanKeysDto,
  mapWlansDto,
  Wlan,
  WlanConfigUpdate,
  WlanEncryptionChange,
  WlanKeys,
  WlanKeysDto,
  WlansDto,
} from './wlan';

interface HomeNetworkConnection {
  /** The device that runs the app is connected to the customer's router. */
  userInHomeNetwork: boolean;
}

interface FeatureAccess {
  feature: string;
  allowed: boolean;
}

/** The router of a line, its WLANs and its booster. Only the back end talks to these devices, never the app. */
@Injectable({ providedIn: 'root' })
export class InternetDeviceService {
  private readonly http = inject(HttpClient);
  /** For the changes, of whatever router they are. */
  private readonly enqueueWlanUpdate = createTurns();

  /** With `loadLiveData` the back end asks the router; without, it answers sooner, from its records. */
  getWlans(accountNumber: string, loadLiveData: boolean): Observable<Wlan[]> {
    // An empty answer becomes an empty list, but a WLAN without profiles makes the whole list
    // fail, because changes and comparisons rely on the profile ids.
    return this.http
      .get<WlansDto | null>(
        backEndAddress`/qox/rir/internetdevice/wlan/v1/${accountNumber}?loadLiveData=${loadLiveData}`,
      )
      .pipe(map(mapWlansDto));
  }

  /** Waits for the changes that are under way, since one may be a new password, and holds up none itself. */
  getWlanKeys(identifier: InternetDeviceIdentifier): Observable<WlanKeys> {
    // The turn itself is only of(null), which ends at once; the request starts in switchMap,
    // outside the queue. Were the GET the turn, a slow router would delay the next change.
    return this.enqueueWlanUpdate(() => of(null)).pipe(
      switchMap(() => this.http.get<WlanKeysDto | null>(`${wlanAddress(identifier)}/keys`)),
      map(mapWlanKeysDto),
    );
  }

  updateWlanConfig(update: WlanConfigUpdate, identifier: InternetDeviceIdentifier): Observable<unknown> {
    // Picks the four fields by name, so that other properties of the object passed in don't reach
    // the back end.
    const { ssid, broadcastEnabled, enabled, wlanProfileIds } = update;
    const body = { ssid, broadcastEnabled, enabled, wlanProfileIds };
    return this.enqueueWlanUpdate(() => this.http.put(wlanAddress(identifier), body));
  }

  updateWlanEncryption(update: WlanEncryptionChange, identifier: InternetDeviceIdentifier): Observable<unknown> {
    const { encryptionType, newPassword, wlanProfileIds } = update;
    // The back end calls the new password wlanKey, the same name under which it delivers the
    // passwords.
    const body = { encryptionType, wlanKey: newPassword, wlanProfileIds };
    return this.enqueueWlanUpdate(() => this.http.put(`${wlanAddress(identifier)}/keys`, body));
  }

  /** Changes nothing; fails when the customer may not change the password. */
  checkUpdateWlanEncryptionPermission(identifier: InternetDeviceIdentifier): Observable<unknown> {
    // Uses the method and path of the real change; only checkPermissionOnly keeps it from being
    // one, so the parameter must stay. The body is empty and the request takes no turn.
    return this.http.put(`${wlanAddress(identifier)}/keys?checkPermissionOnly=true`, {});
  }

  getInternetRouter(accountNumber: string): Observable<Router> {
    return this.http
      .get<RouterDto>(backEndAddress`/qox/rir/internetdevice/router/v1/${accountNumber}`)
      .pipe(map(mapRouterDto));
  }

  getAccessId(accountNumber: string): Observable<string> {
    return this.http
      .get<AccessIdDto>(backEndAddress`/qox/rir/internetdevice/onlineinfo/v1/accessid/${accountNumber}`)
      .pipe(map(mapAccessId));
  }

  hasFixedIps(accountNumber: string): Observable<boolean> {
    return this.http
      .get<FixedIpsDto>(backEndAddress`/qox/rir/internetdevice/onlineinfo/v1/fixedips/${accountNumber}`)
      .pipe(map(mapFixedIps));
  }

  checkHomeNetworkConnection(accountNumber: string): Observable<HomeNetworkConnection> {
    // The flag arrives as text: 'true' becomes true, 'false' and 'null' become false. Text that is
    // not JSON makes the Observable fail.
    return this.http
      .get<{ userInHomeNetwork: string }>(backEndAddress`/qox/rir/internetdevice/qox/metadata/v1/${accountNumber}`)
      .pipe(map(({ userInHomeNetwork }) => ({ userInHomeNetwork: JSON.parse(userInHomeNetwork) === true })));
  }

  /** Fails with status 404 while the booster is not set up. */
  getToolkitConnectionInfo(accountNumber: string): Observable<ToolkitConnectionInfo> {
    // A flag that the answer leaves out counts as not working: an empty object gives false for
    // both.
    return this.http
      .get<Partial<ToolkitConnectionInfo>>(`${toolkitAddress(accountNumber)}/connectionInfo`)
      .pipe(map(mapToolkitDto));
  }

  getToolkitOrientationInfo(accountNumber: string): Observable<ToolkitOrientationInfo[]> {
    return this.http
      .get<ToolkitOrientationDto[] | null>(`${toolkitAddress(accountNumber)}/orientationinfo`)
      .pipe(map(mapToolkitOrientationDtos));
  }

  checkFeatureAccess(vcn: string, feature: string): Observable<FeatureAccess> {
    return this.http
      .get<FeatureAccess>(backEndAddress`/qox/rir/internetdevice/featureaccess/v1/${vcn}/features/${feature}`)
      .pipe(map((answer) => ({ feature: answer.feature, allowed: answer.allowed })));
  }
}

/**
 * Three dollar signs separate the parts, as the fourth one opens the placeholder: A, B and C are
 * written as A$$$B$$$C.
 */
const wlanAddress = ({ oui, productClass, serialNumber }: InternetDeviceIdentifier) =>
  backEndAddress`/qox/rir/internetdevice/wlan/v1/${oui}$$$${productClass}$$$${serialNumber}`;

const toolkitAddress = (accountNumber: string) => backEndAddress`/qox/rir/internetdevice/toolkit/v1/${accountNumber}`;

type AccessIdDto = { accessId?: string } | null;

function mapAccessId(answer: AccessIdDto): string {
  // Covers an empty answer, a missing id and an empty one, so callers never receive an empty
  // string as an id.
  if (!answer?.accessId) throw new Error('Unable to map AccessId.');
  return answer.accessId;
}

type FixedIpsDto = { hasFixedIps?: boolean | null } | null;

function mapFixedIps(answer: FixedIpsDto): boolean {
  // Null and undefined differ here: an answer with hasFixedIps null means false, while an empty
  // answer or one without the field is an error.
  if (answer?.hasFixedIps === undefined) throw new Error('Unable to map FixedIps');
  return !!answer.hasFixedIps;
}
