import { WlanEncryptionType } from './wlan-encryption-type';

/** The text of the QR code with which a phone joins a WLAN. */
export function generate(
  ssid: string,
  encryptionType?: WlanEncryptionType | null,
  key?: string | null,
  hidden = false,
): string {
  const type = encryptionType && mapEncryptionType(encryptionType, !!key);
  const fields = [type && `T:${type}`, `S:${escape(ssid)}`, key && `P:${escape(key)}`, hidden && 'H:true'];
  return `WIFI:${fields.filter(Boolean).join(';')};;`;
}

/** The format has no word for networks with a log-in of their own. */
function mapEncryptionType(encryptionType: WlanEncryptionType, hasKey: boolean): string | undefined {
  switch (encryptionType) {
    case WlanEncryptionType.NONE:
      // After a change elsewhere the records can still call a WLAN open that has a password by now.
      return hasKey ? 'WPA' : 'nopass';
    case WlanEncryptionType.WEP:
      return 'WEP';
    case WlanEncryptionType.WPA:
    case WlanEncryptionType.WPA2:
    case WlanEncryptionType.WPA3:
    case WlanEncryptionType.WPA_WPA2:
    case WlanEncryptionType.WPA2_WPA3:
      return 'WPA';
    default:
      return undefined;
  }
}

const escape = (text: string) => text.replace(/[\\;,:]/g, '\\$&');
