/*
 * Checks the text that generate builds for a WLAN, one call per row: the escaping, the type and
 * the optional fields.
 */
import { WlanEncryptionType } from './wlan-encryption-type';
import { generate } from './wlan-qr-code';

describe('the text of a WLAN’s QR code', () => {
  // String.raw keeps backslashes as typed. The name in the second row is a\:b; its backslash and
  // its colon each gain one, which makes a\\\:b.
  it.each<[Parameters<typeof generate>, string]>([
    [['Cafe;Gast', WlanEncryptionType.NONE, '', true], String.raw`WIFI:T:nopass;S:Cafe\;Gast;H:true;;`],
    [['a\\:b', WlanEncryptionType.WPA2_WPA3, 'x,"y";'], String.raw`WIFI:T:WPA;S:a\\\:b;P:x\,"y"\;;;`],
    [['Closed by now', WlanEncryptionType.NONE, 'key'], 'WIFI:T:WPA;S:Closed by now;P:key;;'],
    [['Old', WlanEncryptionType.WEP, 'key'], 'WIFI:T:WEP;S:Old;P:key;;'],
    [['Office', WlanEncryptionType.WPA2_ENT, 'key'], 'WIFI:S:Office;P:key;;'],
    [['Home'], 'WIFI:S:Home;;'],
  ])('for %j is %s', (wlan, text) => {
    expect(generate(...wlan)).toBe(text);
  });
});
