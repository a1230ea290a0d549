import { InfoBoxType } from '@care-core';
import { IconName } from '@design-system';

interface InfoBoxKind {
  color?: string;
  icon?: IconName;
  /** The key of what a screen reader says for the icon. */
  hint?: string;
  hasButtons: boolean;
}

const WARNING = 'INFOBOX.ICON_HINT.WARNING';
const INFO = 'INFOBOX.ICON_HINT.INFO';

const blocked: InfoBoxKind = { color: 'infobox-orange', icon: 'icon-lock', hint: WARNING, hasButtons: true };
const idea: InfoBoxKind = { color: 'infobox-blue-active', icon: 'icon-lightbulb', hint: INFO, hasButtons: true };
const outdated: InfoBoxKind = { icon: 'icon-exclamation-mark-circle', hasButtons: false };

export const infoBoxKinds: Record<InfoBoxType, InfoBoxKind> = {
  [InfoBoxType.LEGACY]: { ...outdated, color: 'infobox-blue', hint: WARNING },
  [InfoBoxType.ROUTER_END_OF_LIFE]: { ...outdated, color: 'infobox-orange', hint: INFO },
  [InfoBoxType.SUSPENDED]: { ...blocked, icon: 'icon-calendar' },
  [InfoBoxType.BARRING_GENERIC_BLOCKED_ACCESS]: blocked,
  [InfoBoxType.BARRING_VOIP_IN_OUT_BLOCKED]: blocked,
  [InfoBoxType.BARRING_MOBILE_SIM_LOCKED]: blocked,
  [InfoBoxType.BARRING_INTERNET_BLOCKED]: blocked,
  [InfoBoxType.BLOCKED_ABUSE]: { hasButtons: false },
  [InfoBoxType.BOOSTER_TEASER]: idea,
  [InfoBoxType.INTERNET_RECOMMENDATION]: idea,
  [InfoBoxType.XGSPON_SIDEGRADE_HINT]: idea,
  [InfoBoxType.TEMP_SPEEDUP_CORONA_HINT]: { hasButtons: true },
};
