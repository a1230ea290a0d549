import { fromString, WlanEncryptionType } from './wlan-encryption-type';

export interface Wlan {
  ssid: string;
  title: string;
  /** Its name is visible to everyone. */
  broadcastEnabled: boolean;
  enabled: boolean;
  /** Missing until the router itself was asked. */
  wlanStatus?: WlanStatus;
  encryptionType: WlanEncryptionType;
  guest: boolean;
  wlanProfiles: WlanProfile[];
}

export const WlanStatus = {
  ON: 'ON',
  OFF: 'OFF',
} as const;
export type WlanStatus = (typeof WlanStatus)[keyof typeof WlanStatus];

/** A WLAN on one frequency band. */
interface WlanProfile {
  id: string | number;
  frequencyBand?: string;
}

/** Passwords: they belong in no store, address or log. */
export interface WlanKeys {
  /** In the order of the WLANs. */
  keys: WlanKey[];
}

export interface WlanKey {
  ssid: string;
  title: string;
  /** Empty for an open WLAN. */
  key: string;
}

export interface WlanConfigUpdate {
  ssid: string;
  broadcastEnabled: boolean;
  enabled: boolean;
  wlanProfileIds: WlanProfile['id'][];
}

export interface WlanEncryptionChange {
  encryptionType: WlanEncryptionType;
  newPassword: string;
  wlanProfileIds: WlanProfile['id'][];
}

/** A change names its WLAN by these, never by its name. */
export const getWlanProfileIds = ({ wlanProfiles }: Wlan) => wlanProfiles.map(({ id }) => id);

/** What tells a WLAN from the router's others, even after it was renamed. */
export const profilesOf = (wlan: Wlan) => getWlanProfileIds(wlan).sort().join();

export interface WlansDto {
  wlans?: (Omit<Wlan, 'wlanStatus' | 'encryptionType' | 'wlanProfiles'> & {
    wlanStatus?: string;
    encryptionType?: string;
    wlanProfiles?: WlanProfile[];
  })[];
}

export function mapWlansDto(answer: WlansDto | null): Wlan[] {
  return (answer?.wlans ?? []).map((wlan) => ({
    ssid: wlan.ssid,
    title: wlan.title,
    broadcastEnabled: wlan.broadcastEnabled,
    enabled: wlan.enabled,
    wlanStatus: mapWlanStatus(wlan.wlanStatus),
    encryptionType: fromString(wlan.encryptionType),
    guest: wlan.guest,
    wlanProfiles: mapWlanProfiles(wlan.wlanProfiles),
  }));
}

const mapWlanStatus = (text?: string) => Object.values(WlanStatus).find((status: string) => status === text);

function mapWlanProfiles(profiles?: WlanProfile[]): WlanProfile[] {
  if (!profiles) throw new Error('A WLAN has no profiles');
  return profiles.map(({ id, frequencyBand }) => ({ id, frequencyBand }));
}

export interface WlanKeysDto {
  wlanKeys?: { ssid: string; title: string; wlanKey?: string | null }[];
}

export function mapWlanKeysDto(answer: WlanKeysDto | null): WlanKeys {
  if (!answer?.wlanKeys) throw new Error('The router gave no WLAN keys');
  return { keys: answer.wlanKeys.map(({ ssid, title, wlanKey }) => ({ ssid, title, key: requireKey(wlanKey) })) };
}

/** An empty one is a key, too: without one nobody knows whether the WLAN is open. */
function requireKey(key: string | null | undefined): string {
  if (typeof key !== 'string') throw new Error('The router gave no key for a WLAN');
  return key;
}

/**
 * The passwords come in the order of the WLANs, and say of theirs only the name. After a change of name one of the two
 * lists lags behind: then the place counts, among those that no name claims.
 */
export function findPassword(keys: WlanKey[], wlans: Wlan[], wlan: Wlan): string {
  const claimed = new Map<Wlan, WlanKey>();
  const claim = (fits: (one: Wlan, key: WlanKey) => boolean) => {
    for (const one of wlans.filter((one) => !claimed.has(one))) {
      const key = keys.find((key) => ![...claimed.values()].includes(key) && fits(one, key));
      if (key) claimed.set(one, key);
    }
  };
  const hasItsName = (one: Wlan, key: WlanKey) => key.ssid === one.ssid;
  claim((one, key) => hasItsName(one, key) && keys.indexOf(key) === wlans.indexOf(one));
  claim(hasItsName);
  claim(() => true);

  const found = claimed.get(wlan) ?? keys.find((key) => hasItsName(wlan, key));
  if (!found) throw new Error('The router gave no key for this WLAN');
  return found.key;
}
