import { ItemModel, ItemStatus } from './item.model';

/** Member names are the back end's reasons for a block, values the ends of the text keys. */
export const InfoBoxType = {
  LEGACY: 'LEGACY',
  SUSPENDED: 'SUSPENDED',
  BARRING_GENERIC_BLOCKED_ACCESS: 'BARRING.GENERIC.BLOCKED.ACCESS',
  BARRING_VOIP_IN_OUT_BLOCKED: 'BARRING.VOIP.IN.OUT.BLOCKED',
  BARRING_MOBILE_SIM_LOCKED: 'BARRING.MOBILE.SIM.LOCKED',
  BARRING_INTERNET_BLOCKED: 'BARRING.INTERNET.BLOCKED',
  BLOCKED_ABUSE: 'BLOCKED_ABUSE',
  BOOSTER_TEASER: 'BOOSTER_TEASER',
  INTERNET_RECOMMENDATION: 'INTERNET_RECOMMENDATION',
  ROUTER_END_OF_LIFE: 'ROUTER_END_OF_LIFE',
  XGSPON_SIDEGRADE_HINT: 'XGSPON_SIDEGRADE_HINT',
  TEMP_SPEEDUP_CORONA_HINT: 'TEMP_SPEEDUP_CORONA_HINT',
} as const;
export type InfoBoxType = (typeof InfoBoxType)[keyof typeof InfoBoxType];

/** The info boxes that explain why an item is blocked. */
export function getInfoBoxTypes(item: ItemModel | null | undefined): InfoBoxType[] {
  if (item?.status !== ItemStatus.BLOCKED) return [];
  const types: Partial<Record<string, InfoBoxType>> = InfoBoxType;
  return (item.blockedReason ?? []).flatMap((reason) => types[reason] ?? []);
}
