export enum CallForwardingQuickAction {
  ACTIVATED = 'activated',
  DEACTIVATED = 'deactivated',
  CALLFORWARDING = 'callforwarding',
  CALLFORWARDING_DISPLAY = 'HUB.QUICKACTIONS.CALL_FORWARDING.TITLE',
  ADVANCED = 'advanced',
  BASIC = 'basic',
  EXTENDED_CALLFORWARDING = 'HUB.QUICKACTIONS.CALL_FORWARDING.ADVANCED_FORWARDING',
  ALL_ON_VOXILO = 'HUB.QUICKACTIONS.CALL_FORWARDING.FORWARD_ALL_VOXILO',
  ALL_ON = 'HUB.QUICKACTIONS.CALL_FORWARDING.FORWARD_ALL_TO',
  VOXILO = 'VOXILO',
}

/** A switch on the hub of a mobile line. */
export interface QuickActionOption {
  /** Translation key. */
  title: string;
  /** Translation key. */
  description: string;
  /** The number that the description leads up to, else empty. */
  subDescription: string;
  id: string;
  checked: boolean;
  /** The address that toggles it. */
  href: string;
}

/** A quick action with what its own page needs: whether the hub shows it, and the links that change this. */
export interface QuickActionModel {
  name: string;
  isVisible: boolean;
  toggleState?: string;
  configuration: QuickActionConfiguration;
  links: QuickActionLink[];
}

export interface QuickActionConfiguration {
  type: string;
  /** The number that calls go to. */
  value: string;
}

interface QuickActionLink {
  rel: string;
  href?: string;
  hreflang?: string;
  media?: string;
  title?: string;
  type?: string;
  deprecation?: string;
}

export interface QuickActionResponse {
  name: string;
  isVisible?: string;
  toggleState?: string;
  configuration?: QuickActionConfiguration | null;
  links?: QuickActionLink[];
}
