import { profilesOf, Wlan } from '../device/wlan';

/** The new values. As long as they are those of the same WLANs, each keeps its place. */
export function applyWlans(shown: Wlan[], incoming: Wlan[]): Wlan[] {
  const placeOf = (wlan: Wlan) => shown.map(profilesOf).indexOf(profilesOf(wlan));
  const areTheSame = incoming.length === shown.length && incoming.every((wlan) => placeOf(wlan) >= 0);
  return areTheSame ? [...incoming].sort((one, other) => placeOf(one) - placeOf(other)) : incoming;
}
