/**
 * Lists the kinds of WLAN encryption under the back end's spellings and finds the member for a
 * text.
 */
export enum WlanEncryptionType {
  NONE = 'NONE',
  WEP = 'WEP',
  WPA = 'WPA',
  WPA2 = 'WPA2',
  WPA3 = 'WPA3',
  WPA_WPA2 = 'WPA-WPA2',
  WPA2_WPA3 = 'WPA2-WPA3',
  WPA_ENT = 'WPA-ENT',
  WPA2_ENT = 'WPA2-ENT',
  WPA3_ENT = 'WPA3-ENT',
  WPA_WPA2_ENT = 'WPA-WPA2-ENT',
  WPA2_WPA3_ENT = 'WPA2-WPA3-ENT',
  UNKNOWN = 'UNKNOWN',
}

/**
 * Compares the values, not the members' names, and exactly: 'WPA-WPA2' gives WPA_WPA2, while
 * 'wpa2', null or a missing text gives UNKNOWN.
 */
export function fromString(text: string | null | undefined): WlanEncryptionType {
  return Object.values(WlanEncryptionType).find((type: string) => type === text) ?? WlanEncryptionType.UNKNOWN;
}
